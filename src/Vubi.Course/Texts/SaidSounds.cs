using System.Globalization;

namespace Vubi.Course.Texts;

/// <summary>
/// When a recorded line says a single sound or syllable: "Esta letra suena mmm". What shows it can move along. Of a line that
/// follows lights, when it says each word.
/// </summary>
public sealed class SaidSounds
{
    static readonly IReadOnlyList<SaidSound> None = [];

    readonly Dictionary<string, IReadOnlyList<SaidSound>> lines = [];

    /// <param name="path">content/voices/sounds.txt. Without it nothing moves along.</param>
    public SaidSounds(string path)
    {
        if (!File.Exists(path))
            return;
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            var words = line.Words;
            lines[words[0]] = [.. words.Skip(1).Select(word => word.Split('@') is [var sound, var time]
                && double.TryParse(time, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds)
                    ? new SaidSound(sound, seconds)
                    : throw line.Mistake($"\"{word}\" is not a sound and its second, such as m@1.25"))];
        }
    }

    /// <param name="recording">Its file under content/voices, without .ogg.</param>
    public IReadOnlyList<SaidSound> In(string recording) => lines.GetValueOrDefault(recording, None);
}

/// <param name="Sound">As <see cref="Phonics"/> writes it, or a word.</param>
/// <param name="Seconds">From the start of the recording.</param>
public readonly record struct SaidSound(string Sound, double Seconds);
