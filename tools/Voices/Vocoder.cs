/*
 * Builds speech by adding two sources into one buffer, both shaped by the mouth. Shape first turns
 * each frame's mouth values into a spectrum of log amplitudes and a share of noise for every
 * frequency. AddVoice then places one pulse a period, gliding between neighbouring frames, and
 * AddBreath filters a stream of noise frame by frame. Both get the mouth's waveform from Response.
 */
using System.Numerics.Tensors;
using NWaves.Transforms;

namespace Vubi.Voices;

/// <summary>
/// Turns a performance into sound. As in a throat, there are pulses of the voice and the noise of breath; both are shaped
/// by the mouth.
/// </summary>
sealed class Vocoder
{
    public const int SampleRate = 24000;

    public const int Hop = (int)(SampleRate / Performance.FramesPerSecond);

    const int Length = 1024, Bins = Length / 2 + 1;

    /// <summary>How the voice's numbers spread over the frequencies: finely below, coarsely above, as an ear does.</summary>
    const double Warping = .466;

    /// <summary>
    /// Turns decibels into natural logarithms of amplitude, the unit of the loudness arrays: 6 dB
    /// become .69, a factor of 2.
    /// </summary>
    const double Nepers = 1 / 8.686;

    /// <summary>How much more clearly than the trained voice ours tells one mouth shape from another.</summary>
    const double Sharpness = 1.35;

    /// <summary>
    /// Pulses scaled by the root of their period have an average power of 1 a sample before the
    /// mouth shapes them; noise of this deviation has .56.
    /// </summary>
    const double NoiseLevel = .75;

    /// <summary>A voice that is perfectly even sounds like a machine.</summary>
    const double Unevenness = .004;

    /// <summary>
    /// Keeps the logarithm of a share finite: a share of 0 counts as -60 dB.
    /// </summary>
    const double Faintest = .001;

    /// <summary>The trained voice is as loud as 16-bit numbers are.</summary>
    const double FullScale = 32768;

    static readonly double[] Frequencies = [.. Enumerable.Range(0, Bins).Select(bin => (double)bin * SampleRate / Length)];

    /// <summary>The speaker was recorded dull.</summary>
    static readonly Curve Tone = new((0, -8), (250, -7), (450, 0), (900, 1), (1250, 8), (1850, 7), (2600, 6), (3500, 5), (4750, 2), (8000, 0));

    /// <summary>And he mumbles where a sentence ends.</summary>
    static readonly Curve Clearing = new((250, 0), (500, 8), (4500, 8), (6000, 2.4));

    /// <summary>
    /// The second term closes the top softly: -6 dB at 11200 Hz, about -46 dB at 12000. Static
    /// fields are set in the order of the text, so Frequencies and the curves must stay above.
    /// </summary>
    static readonly double[] ToneOfBins = [.. Frequencies.Select(f => Tone.At(f) * Nepers - Math.Log(1 + Math.Exp((f - 11200) / 150)))];

    static readonly double[] ClearingOfBins = [.. Frequencies.Select(f => Clearing.At(f) * Nepers)];

    /// <summary>How far each frequency turns within a sample.</summary>
    static readonly double[] Turns = [.. Frequencies.Select(f => 2 * Math.PI * f / SampleRate)];

    /// <summary>
    /// In hertz, matched by index with the values of a frame's Breath, which therefore can't be
    /// more than these.
    /// </summary>
    static readonly double[] BreathBands = [500, 1500, 3000, 5000, 7000, 9000, 11000];

    readonly RealFft64 fft = new(Length), longFft = new(2 * Length);
    readonly double size, pitch;
    readonly double[][] waves;
    /// <summary>
    /// The fixed seed gives a new Vocoder the same noise each time; a second call of Sound on the
    /// same one goes on in the sequence.
    /// </summary>
    readonly Random chance = new(1);

    public Vocoder(Character character)
    {
        (size, pitch) = (character.Size, character.Pitch);
        var warped = Frequencies.Select(f =>
        {
            // With a size of 1.2, the bin at 1200 Hz takes what the trained voice has at 1000, so
            // the resonances move up. The limit matters for sizes below 1, which would reach past
            // half the sample rate.
            var angle = 2 * Math.PI * Math.Min(f / size, SampleRate / 2) / SampleRate;
            // Stretches the low end and leaves both ends in place: 1000 Hz lands at .69 instead of
            // .26, out of π.
            return angle + 2 * Math.Atan(Warping * Math.Sin(angle) / (1 - Warping * Math.Cos(angle)));
        }).ToList();
        waves = [.. Enumerable.Range(0, Engine.MouthValues).Select(m => warped.Select(angle => Math.Cos(m * angle)).ToArray())];
    }

    public float[] Sound(Performance performance)
    {
        var touches = new Touches(performance);
        var frames = Enumerable.Range(0, performance.Frames).Select(frame => Shape(performance, touches, frame)).ToArray();
        // The extra room takes the tails of the last pulses and breaths, which are cut off again
        // below.
        var sound = new double[performance.Frames * Hop + 2 * Length];
        AddVoice(sound, performance, frames);
        AddBreath(sound, frames); // Last: it uses the frames up.
        return [.. sound.Take(performance.Frames * Hop).Select(sample => (float)(sample / FullScale))];
    }

    /// <summary>How strongly each frequency comes through the mouth, and how much of it is noise.</summary>
    Frame Shape(Performance performance, Touches touches, int frame)
    {
        double[] plain = new double[Bins], loudness = new double[Bins];
        var mouth = performance.Mouth[frame];
        for (var m = 0; m < mouth.Length; m++)
        {
            TensorPrimitives.MultiplyAdd(waves[m], mouth[m], plain, plain);
            // The first two values, overall level and broad tilt, stay as they are; sharpening
            // them would change loudness and tone rather than the mouth shape.
            TensorPrimitives.MultiplyAdd(waves[m], m < 2 ? mouth[m] : Sharpness * mouth[m], loudness, loudness);
        }
        // Undoes the change of power that sharpening brought: if it is four times as much,
        // log(1/4)/2 = -.69 halves the amplitude.
        var level = Math.Log(Power(plain) / Power(loudness)) / 2 + touches.Decibels[frame] * Nepers;
        TensorPrimitives.Add(loudness, level, loudness);
        TensorPrimitives.Add(loudness, ToneOfBins, loudness);
        var clearing = touches.Clearing[frame];
        TensorPrimitives.MultiplyAdd(ClearingOfBins, clearing, loudness, loudness);

        var noise = new double[Bins];
        // No pitch means no voice: the frame is all noise, and AddVoice skips it.
        if (performance.Pitch[frame] is null)
        {
            Array.Fill(noise, 1);
            return new(loudness, noise);
        }
        var breath = new Curve([.. performance.Breath[frame].Select((decibels, band) => (BreathBands[band] * size, Math.Pow(10, Math.Min(decibels, 0) / 20)))]);
        for (var bin = 0; bin < Bins; bin++)
            noise[bin] = breath.At(Frequencies[bin]) * (1 - .4 * clearing);
        return new(loudness, noise);
    }

    void AddVoice(double[] sound, Performance performance, Frame[] frames)
    {
        double[] loudness = new double[Bins], share = new double[Bins];
        var time = 0.0;
        while ((int)(time / Hop) is var frame && frame < frames.Length)
        {
            if (performance.Pitch[frame] is not { } tone)
            {
                // Jumps to the next frame's start, so a voiced stretch begins with a pulse right
                // there.
                time = (frame + 1) * Hop;
                continue;
            }
            // Before an unvoiced frame or the end, the frame is blended with itself, so the pitch
            // read below is never null.
            var next = frame + 1 < frames.Length && performance.Pitch[frame + 1] is not null ? frame + 1 : frame;
            var part = time / Hop - frame;
            TensorPrimitives.Lerp(frames[frame].Noise, frames[next].Noise, part, share);
            TensorPrimitives.Subtract(1, share, share);
            TensorPrimitives.Lerp(frames[frame].Loudness, frames[next].Loudness, part, loudness);
            AddShare(loudness, share);

            // The pitch is a logarithm of hertz: if it stands for 150 Hz and the character's
            // factor is 2, the period is about 80 samples.
            var period = SampleRate / (pitch * Math.Exp(Between(tone, performance.Pitch[next]!.Value, part))) * (1 + Unevenness * Gaussian());
            // Pulses start on whole samples; Response adds the remaining fraction as a delay, or
            // the pitch would jitter.
            var start = (int)time;
            var target = sound.AsSpan(start, Length);
            // Higher voices have more pulses a second; the root keeps their power the same.
            TensorPrimitives.MultiplyAdd(Response(loudness, time - start), Math.Sqrt(period), target, target);
            time += period;
        }
    }

    void AddBreath(double[] sound, Frame[] frames)
    {
        var air = new double[(frames.Length + 1) * Hop];
        for (var i = 0; i < air.Length; i++)
            air[i] = NoiseLevel * Gaussian();

        double[] piece = new double[2 * Length], mouth = new double[2 * Length], result = new double[2 * Length];
        double[] re = new double[Length + 1], im = new double[Length + 1], mouthRe = new double[Length + 1], mouthIm = new double[Length + 1];
        for (var frame = 0; frame < frames.Length; frame++)
        {
            var start = (frame - 1) * Hop;
            // Windows of neighbouring frames overlap by half and add up to 1, so steady noise has
            // no ripple.
            for (var i = 0; i < 2 * Hop; i++)
                piece[i] = start + i < 0 ? 0 : air[start + i] * (.5 - .5 * Math.Cos(Math.PI * i / Hop));
            // Overwrites the frame's own arrays, whereas AddVoice works on copies.
            AddShare(frames[frame].Loudness, frames[frame].Noise);
            // The second half stays zero, so that multiplying the spectra doesn't wrap the tail
            // round to the beginning. This needs 2 * Hop to be at most Length.
            Response(frames[frame].Loudness, 0).CopyTo(mouth, 0);
            longFft.Direct(piece, re, im);
            longFft.Direct(mouth, mouthRe, mouthIm);
            for (var bin = 0; bin <= Length; bin++)
                (re[bin], im[bin]) = (re[bin] * mouthRe[bin] - im[bin] * mouthIm[bin], re[bin] * mouthIm[bin] + im[bin] * mouthRe[bin]);
            longFft.InverseNorm(re, im, result);
            // The first frame's window starts one Hop before the sound; that part is skipped.
            for (var i = Math.Max(0, -start); i < Length + 2 * Hop; i++)
                sound[start + i] += result[i];
        }
    }

    /// <summary>What one short push of air sounds like behind such a mouth: all of it follows the push, nothing precedes it.</summary>
    /// <param name="late">The part of a sample by which it comes later.</param>
    double[] Response(double[] loudness, double late)
    {
        double[] echo = new double[Length], re = new double[Bins], im = new double[Bins], cos = new double[Bins];
        fft.InverseNorm(loudness, im, echo);
        // Folding the later half, which stands for negative times, onto the earlier one keeps the
        // amplitudes and yields the phases that put the energy after the push.
        for (var i = 1; i < Length / 2; i++)
        {
            echo[i] *= 2;
            echo[Length - i] = 0;
        }
        fft.Direct(echo, re, im);
        TensorPrimitives.MultiplyAdd(Turns, -late, im, im);
        // The exponential of a complex number: the cosine has to be taken before im is
        // overwritten, and im multiplied before re is.
        TensorPrimitives.Exp(re, re);
        TensorPrimitives.Cos(im, cos);
        TensorPrimitives.Sin(im, im);
        TensorPrimitives.Multiply(re, im, im);
        TensorPrimitives.Multiply(re, cos, re);
        fft.InverseNorm(re, im, echo);
        return echo;
    }

    /// <summary>
    /// Normally distributed, by Box and Muller; 1 - NextDouble() is never 0, so the logarithm stays
    /// finite.
    /// </summary>
    double Gaussian() => Math.Sqrt(-2 * Math.Log(1 - chance.NextDouble())) * Math.Cos(2 * Math.PI * chance.NextDouble());

    /// <summary>Lowers the loudness to a share of it.</summary>
    static void AddShare(double[] loudness, double[] share)
    {
        // Leaves share holding logarithms, so a caller can't use it as a share afterwards.
        TensorPrimitives.Max(share, Faintest, share);
        TensorPrimitives.Log(share, share);
        TensorPrimitives.Add(loudness, share, loudness);
    }

    static double Power(double[] loudness)
    {
        var power = new double[Bins];
        TensorPrimitives.Multiply(loudness, 2, power);
        TensorPrimitives.Exp(power, power);
        return TensorPrimitives.Sum(power);
    }

    static double Between(double first, double second, double part) => first + (second - first) * part;

    sealed record Frame(double[] Loudness, double[] Noise);
}
