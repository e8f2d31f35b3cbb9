using System.Text.RegularExpressions;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>Records what a character says: ordinary writing, sounds in brackets and times in braces, as <see cref="Speech"/> explains.</summary>
sealed partial class Recorder(Synthesizer synthesizer)
{
    const int Rate = Synthesizer.SampleRate;

    /// <summary>Words a minute, for a child that hears them for the first time.</summary>
    const int SoundSpeed = 105, WordSpeed = 115;

    /// <summary>
    /// Of 100. The voice falls towards the end of what it says: a sound alone would be all end, and deeper than the words
    /// around it.
    /// </summary>
    const int SoundPitch = 60, SpeechPitch = 50;

    /// <summary>The breath before and after a sound that stands in a line: "Suena así: mmm."</summary>
    const double Breath = .22;

    public float[] Record(Speech speech)
    {
        if (SoundPattern().Match(speech.Text) is { Success: true } alone)
            return RecordSound(speech.Speaker, alone.Groups[1].Value);

        var samples = new List<float>();
        foreach (Match part in PartPattern().Matches(speech.Text))
        {
            if (part.Groups["time"].Success)
            {
                var late = samples.Count - int.Parse(part.Groups["time"].Value) * Rate;
                if (late > 0)
                    throw new InvalidOperationException($"The words before {part.Value} take {late / (double)Rate:0.0} s too long: {speech.Text}");
                samples.AddRange(new float[-late]);
            }
            else if (part.Groups["sounds"].Success)
            {
                var sound = RecordSound(speech.Speaker, part.Groups["sounds"].Value);
                samples.AddRange([.. samples.Count > 0 ? new float[(int)(Breath * Rate)] : [], .. sound, .. new float[(int)(Breath * Rate)]]);
            }
            else if (part.Value.Any(char.IsLetterOrDigit))
            {
                samples.AddRange(Speak(speech.Speaker, part.Value.TrimStart(' ', ',', '.')));
            }
        }
        return Finish([.. samples]);
    }

    float[] RecordSound(Speaker speaker, string sounds)
    {
        if (SpokenSounds.Find(sounds) is not { } alone)
            return Finish(Studio.Trim(synthesizer.Speak(speaker, $"[[{SpokenSounds.Syllable(sounds)}]]", SoundSpeed, SoundPitch)));

        var samples = Finish(alone.Shape(Studio.Trim(synthesizer.Speak(speaker, $"[[{alone.Phonemes}]]", SoundSpeed, SoundPitch)), alone.Seconds));
        Studio.Scale(samples, alone.Level);
        return samples;
    }

    float[] Speak(Speaker speaker, string text)
    {
        var speed = text.Contains(' ') ? speaker switch { Speaker.Vubi => 135, Speaker.Vavoruv => 130, _ => 150 } : WordSpeed;
        return Studio.Trim(synthesizer.Speak(speaker, Respell(text), speed, SpeechPitch));
    }

    /// <summary>What the synthesizer doesn't know: mexicano is said with a j, and ll like the y that the child has learnt.</summary>
    static string Respell(string text) =>
        MexicoPattern().Replace(text, "$1j$2").Replace("ll", "y").Replace("Ll", "Y");

    static float[] Finish(float[] samples)
    {
        Studio.RoundEdges(samples);
        samples = Studio.Warm(samples);
        Studio.Level(samples);
        return samples;
    }

    [GeneratedRegex(@"^\[([^\]]+)\]$")]
    private static partial Regex SoundPattern();

    [GeneratedRegex(@"\[(?<sounds>[^\]]+)\]|\{(?<time>\d+)\}|[^\[{]+")]
    private static partial Regex PartPattern();

    [GeneratedRegex("(m[eé])x(ic)", RegexOptions.IgnoreCase)]
    private static partial Regex MexicoPattern();
}
