/// <summary>How loud a sound seems: its power, weighted by how sensitive the ear is, in decibels (as LUFS).</summary>
static class Loudness
{
    /// <summary>Music: the mean over all that isn't a pause.</summary>
    public static double Mean(float[][] channels)
    {
        var windows = Windows(channels, 0.4).Where(power => Decibels(power) > -70).ToList();
        var gate = windows.Average() / 10;
        return Decibels(windows.Where(power => power > gate).Average());
    }

    /// <summary>An effect: its loudest moment, as long as the ear needs to judge it.</summary>
    public static double Peak(float[][] channels) => Decibels(Windows(channels, 0.2).Max());

    static double Decibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    static IEnumerable<double> Windows(float[][] channels, double seconds)
    {
        var step = (int)(seconds * Studio.Rate / 4);
        var steps = new double[channels[0].Length / step + 4];
        foreach (var channel in channels)
        {
            var (head, low) = (Filter.HighShelf(1680, 4), Filter.HighPass(38, 0.5));
            for (var i = 0; i < channel.Length; i++)
                steps[i / step] += Math.Pow(low.Next(head.Next(channel[i])), 2) / (4 * step);
        }
        return Enumerable.Range(0, steps.Length - 3).Select(i => steps[i] + steps[i + 1] + steps[i + 2] + steps[i + 3]);
    }
}
