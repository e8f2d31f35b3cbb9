/// <summary>A small wooden room: eight echoes that feed each other and grow darker.</summary>
sealed class Reverb
{
    static readonly int[] delays = [1153, 1327, 1559, 1733, 1907, 2129, 2311, 2539];

    /// <summary>
    /// Each line is a ring as long as its delay, so a cell is read just before line's new sound
    /// overwrites it, delays[i] samples after it was written.
    /// </summary>
    readonly double[][] lines = [.. delays.Select(delay => new double[delay])];
    readonly double[] dark = new double[delays.Length];
    readonly Filter noBass = Filter.HighPass(220);
    int now;

    public (double Left, double Right) Next(double sound)
    {
        var fresh = noBass.Next(sound);
        var sum = 0.0;
        for (var i = 0; i < lines.Length; i++)
        {
            dark[i] += 0.45 * (lines[i][now % delays[i]] - dark[i]);
            sum += dark[i];
        }
        double left = 0, right = 0;
        for (var i = 0; i < lines.Length; i++)
        {
            // Needs the finished sum, hence the second loop. Taking off a quarter of the sum of
            // eight mixes the lines without adding power; the factor alone makes them fade, by 60
            // dB in 1.3 s.
            lines[i][now % delays[i]] = fresh + Math.Pow(10, -3 * delays[i] / (1.3 * Studio.Rate)) * (dark[i] - sum / 4);
            if (i % 2 == 0)
                left += dark[i];
            else
                right += dark[i];
        }
        now++;
        return (left / 2, right / 2);
    }
}
