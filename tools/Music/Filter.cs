/// <summary>A second-order filter; one for each channel that runs through it.</summary>
sealed class Filter
{
    readonly double b0, b1, b2, a1, a2;
    /// <summary>
    /// The last two inputs and outputs, 0 at the start. They belong to one signal, so channels
    /// sharing a filter would mix.
    /// </summary>
    double x1, x2, y1, y2;

    /// <summary>
    /// Dividing by a0 here saves Next from doing it for each sample.
    /// </summary>
    Filter(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    /// <summary>
    /// Must be called once for each sample, in order, as each result depends on the two before.
    /// </summary>
    public double Next(double x)
    {
        var y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        (x2, x1, y2, y1) = (x1, x, y1, y);
        return y;
    }

    public static Filter LowPass(double hertz, double q = 0.7)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighPass(double hertz, double q = 0.7)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter BandPass(double hertz, double q)
    {
        var (cos, alpha) = Angle(hertz, q);
        return new(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>
    /// The gain at the centre is a * a, hence the 40: 12 decibels give a = 2.0 and a gain of 4.0.
    /// </summary>
    public static Filter Bell(double hertz, double q, double decibels)
    {
        var (cos, alpha) = Angle(hertz, q);
        var a = Math.Pow(10, decibels / 40);
        return new(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    /// <summary>
    /// Lows keep a gain of 1 and the highest tones get a * a.
    /// </summary>
    public static Filter HighShelf(double hertz, double decibels)
    {
        var (cos, alpha) = Angle(hertz, 0.7);
        var a = Math.Pow(10, decibels / 40);
        var slope = 2 * Math.Sqrt(a) * alpha;
        return new(
            a * (a + 1 + (a - 1) * cos + slope), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - slope),
            a + 1 - (a - 1) * cos + slope, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - slope);
    }

    /// <summary>
    /// Hertz above 20000 count as 20000. A higher q gives a smaller alpha and so a narrower band; q
    /// must not be 0.
    /// </summary>
    static (double Cos, double Alpha) Angle(double hertz, double q)
    {
        var angle = 2 * Math.PI * Math.Min(hertz, 20000) / Studio.Rate;
        return (Math.Cos(angle), Math.Sin(angle) / (2 * q));
    }
}
