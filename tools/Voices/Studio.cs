using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>Turns what the synthesizer says into a recording: rounds off its hard edges, warms it a little, and makes all equally loud.</summary>
static class Studio
{
    const int Rate = Vocoder.SampleRate;
    const float Silent = .002f;
    const double Loudness = .1;
    const double Peak = .85;

    /// <summary>Cuts the silence around speech.</summary>
    public static float[] Trim(float[] samples)
    {
        var first = Array.FindIndex(samples, sample => Math.Abs(sample) > Silent);
        var last = Array.FindLastIndex(samples, sample => Math.Abs(sample) > Silent);
        return first < 0 ? [] : samples[first..(last + 1)];
    }

    /// <summary>Cuts off the silence of closed lips before a p or t: a sound has to begin when its letter lights up.</summary>
    public static float[] StartWithSound(float[] samples)
    {
        var heard = samples.Max(Math.Abs) * .04f;
        return samples[Math.Max(0, Array.FindIndex(samples, sample => Math.Abs(sample) > heard) - Rate / 200)..];
    }

    /// <summary>Cuts off the end of the room's echo, which nobody hears.</summary>
    public static float[] EndWithSound(float[] samples)
    {
        var heard = samples[..(Array.FindLastIndex(samples, sample => Math.Abs(sample) > Silent) + 1)];
        Fade(heard, 0, .02);
        return heard;
    }

    /// <summary>The pop of a p, t or k, without the silence before it and with its breath running out.</summary>
    public static float[] Pop(float[] samples)
    {
        var window = Rate / 500;
        var loudness = Enumerable.Range(0, samples.Length - window)
            .Select(start => samples.Skip(start).Take(window).Average(Math.Abs)).ToList();
        var pop = loudness.FindIndex(level => level > .3 * loudness.Max()) + window / 2;
        var result = samples[Math.Max(0, pop - Rate / 1000)..];
        for (var i = 0; i < result.Length; i++)
            result[i] *= MathF.Exp(-i / (.03f * Rate));
        return result;
    }

    public static void Scale(float[] samples, double factor)
    {
        for (var i = 0; i < samples.Length; i++)
            samples[i] *= (float)factor;
    }

    /// <summary>Fades in and out wherever speech meets silence: the synthesizer stops as if cut with scissors.</summary>
    public static void RoundEdges(float[] samples, double fadeIn = .004, double fadeOut = .035)
    {
        var gap = Rate / 7; // Longer than lips stay closed for a p.
        var start = -1;
        var quiet = 0;
        for (var i = 0; i <= samples.Length; i++)
        {
            var silent = i == samples.Length || Math.Abs(samples[i]) < Silent;
            quiet = silent ? quiet + 1 : 0;
            if (!silent && start < 0)
                start = i;
            if (start >= 0 && (quiet == gap || i == samples.Length))
            {
                Fade(samples, start, i - quiet + 1, fadeIn, fadeOut);
                start = -1;
            }
        }
    }

    /// <summary>Less rumble and buzz, more body, and the hint of a small room.</summary>
    public static float[] Warm(float[] samples)
    {
        var room = new float[samples.Length + Rate / 10];
        samples.CopyTo(room, 0);
        Filter.HighPass(90, Rate).Run(room);
        Filter.LowShelf(260, 2.5, Rate).Run(room);
        Filter.Bell(3300, -3, Rate).Run(room);
        Filter.HighShelf(6500, -3, Rate).Run(room);

        var echoes = (float[])room.Clone();
        Filter.HighShelf(2500, -8, Rate).Run(echoes);
        foreach (var (seconds, level) in new[] { (.0113, .10f), (.0197, .08f), (.0291, .06f), (.0427, .045f), (.0631, .03f) })
        {
            var delay = (int)(seconds * Rate);
            for (var i = delay; i < room.Length; i++)
                room[i] += echoes[i - delay] * level;
        }
        return room;
    }

    /// <summary>Brings the spoken parts, without the pauses between them, to the loudness that all recordings share.</summary>
    public static void Level(float[] samples)
    {
        var frames = samples.Chunk(Rate / 40).Select(frame => frame.Average(sample => (double)sample * sample)).ToList();
        var loudest = frames.Max();
        var spoken = Math.Sqrt(frames.Where(energy => energy > loudest / 100).Average());
        Scale(samples, Math.Min(Loudness / spoken, Peak / samples.Max(Math.Abs)));
    }

    public static void Fade(float[] samples, double fadeIn, double fadeOut) => Fade(samples, 0, samples.Length, fadeIn, fadeOut);

    static void Fade(float[] samples, int start, int end, double fadeIn, double fadeOut)
    {
        var rise = Math.Min((int)(fadeIn * Rate), (end - start) / 4);
        for (var i = 0; i < rise; i++)
            samples[start + i] *= (float)i / rise;
        var fall = Math.Min((int)(fadeOut * Rate), (end - start) / 3);
        for (var i = 0; i < fall; i++)
            samples[end - 1 - i] *= .5f - .5f * MathF.Cos(MathF.PI * i / fall);
    }
}
