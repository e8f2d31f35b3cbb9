/*
 * Change writes overlapping stretches at even steps into the result and takes each from about pace
 * times as far on in the source. BestFit shifts that place a little so that the waves meet in
 * step.
 */
namespace Vubi.Course.Texts;

/// <summary>Makes speech faster or slower without changing its pitch: overlaps short stretches where the waves fit each other best.</summary>
public static class Pace
{
    public static float[] Change(float[] samples, double pace, int sampleRate)
    {
        var hop = sampleRate / 80;
        var window = 2 * hop;
        var reach = sampleRate / 120;
        var last = samples.Length - window;
        var result = new float[(int)(samples.Length / pace)];
        if (last < 0)
            return samples[..result.Length];

        var previous = 0;
        for (var to = 0; to < result.Length; to += hop)
        {
            // Both places are held to last, so that a full window can still be read near the end.
            var from = to == 0 ? 0 : BestFit(samples, Math.Min(previous + hop, last), Math.Min((int)(to * pace), last), hop, reach);
            for (var i = 0; i < window && to + i < result.Length; i++)
            {
                // Two fades one hop apart add up to 1, which keeps the loudness even. The first
                // hop has nothing before it to overlap, so it gets full weight.
                var fade = to == 0 && i < hop ? 1 : .5f - .5f * MathF.Cos(2 * MathF.PI * i / window);
                result[to + i] += samples[from + i] * fade;
            }
            previous = from;
        }
        return result;
    }

    /// <summary>The place near <paramref name="around"/> that sounds most like what would naturally come next.</summary>
    static int BestFit(float[] samples, int natural, int around, int length, int reach)
    {
        var (best, bestFit) = (around, double.NegativeInfinity);
        for (var start = Math.Max(0, around - reach); start <= Math.Min(around + reach, samples.Length - 2 * length); start += 2)
        {
            double fit = 0, energy = 1e-9;
            for (var i = 0; i < length; i += 4)
            {
                fit += samples[natural + i] * samples[start + i];
                energy += samples[start + i] * samples[start + i];
            }
            // Without this a loud stretch would win by loudness alone. The tiny starting energy
            // avoids dividing by zero in silence.
            fit /= Math.Sqrt(energy);
            if (fit > bestFit)
                (best, bestFit) = (start, fit);
        }
        return best;
    }
}
