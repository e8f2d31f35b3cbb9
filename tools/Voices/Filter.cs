/*
 * Works out the five coefficients of a second-order filter and applies them to samples in place.
 * Each factory takes the cosine and the width term from Angle, fills in six raw coefficients and
 * leaves it to Make to divide them by a0, which is why Run needs no such factor.
 */
namespace Vubi.Voices;

/// <summary>A tone control: the usual second-order filters.</summary>
sealed record Filter(double B0, double B1, double B2, double A1, double A2)
{
    public static Filter HighPass(double frequency, int rate)
    {
        var (cos, alpha) = Angle(frequency, rate);
        return Make((1 + cos) / 2, -(1 + cos), (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter Bell(double frequency, double decibels, int rate)
    {
        var (cos, alpha) = Angle(frequency, rate);
        // Numerator and denominator share the gain, so a is its square root: 6 dB gives about
        // 1.41, which makes 2 at the centre.
        var a = Math.Pow(10, decibels / 40);
        return Make(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    public static Filter LowShelf(double frequency, double decibels, int rate) => Shelf(frequency, decibels, rate, 1);

    public static Filter HighShelf(double frequency, double decibels, int rate) => Shelf(frequency, decibels, rate, -1);

    /// <summary>
    /// Starts from silence on each call, so a recording must be passed whole. The feedback uses y
    /// before it is rounded to float.
    /// </summary>
    public void Run(float[] samples)
    {
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            double x = samples[i], y = B0 * x + B1 * x1 + B2 * x2 - A1 * y1 - A2 * y2;
            (x2, x1, y2, y1) = (x1, x, y1, y);
            samples[i] = (float)y;
        }
    }

    static Filter Shelf(double frequency, double decibels, int rate, int side)
    {
        var (cos, alpha) = Angle(frequency, rate);
        var a = Math.Pow(10, decibels / 40);
        var slope = 2 * Math.Sqrt(a) * alpha;
        // Turning the cosine's sign, together with that of b1 and a1, mirrors the low shelf into
        // the high one.
        cos *= side;
        return Make(
            a * (a + 1 - (a - 1) * cos + slope), side * 2 * a * (a - 1 - (a + 1) * cos), a * (a + 1 - (a - 1) * cos - slope),
            a + 1 + (a - 1) * cos + slope, side * -2 * (a - 1 + (a + 1) * cos), a + 1 + (a - 1) * cos - slope);
    }

    static (double Cos, double Alpha) Angle(double frequency, int rate)
    {
        var angle = 2 * Math.PI * frequency / rate;
        return (Math.Cos(angle), Math.Sin(angle) / Math.Sqrt(2));
    }

    static Filter Make(double b0, double b1, double b2, double a0, double a1, double a2) =>
        new(b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);
}
