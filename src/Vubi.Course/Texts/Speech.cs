using System.Security.Cryptography;
using System.Text;

namespace Vubi.Course.Texts;

public enum Speaker { Vubi, Vavoruv, Riri }

/// <summary>Something that is said, and the recording of it.</summary>
/// <param name="Recording">Its file under content/voices, without .ogg: what is said alike is recorded once.</param>
/// <param name="Text">Ordinary writing, with sounds in brackets: "Suena así: [m]." A time in braces, "{8}", lets the words after it begin that many seconds after the first.</param>
/// <param name="Times">The second at which each word begins, where the voice follows lights.</param>
public sealed record Speech(string Recording, Speaker Speaker, string Text, IReadOnlyList<double>? Times = null)
{
    const int LongestName = 60;

    /// <summary>A letter or syllable by its sounds, as <see cref="Phonics"/> writes them; a hyphen parts syllables.</summary>
    public static Speech OfSounds(string sounds) => new($"sounds/{sounds}", Speaker.Vubi, $"[{sounds}]");

    /// <summary>A syllable as it is written, said whole.</summary>
    public static Speech OfSyllable(string syllable) => OfSounds(Phonics.Join(Phonics.Letters(syllable)));

    /// <summary>The sounds of a syllable one by one.</summary>
    public static IReadOnlyList<Speech> OfParts(string syllable) => [.. Phonics.Parts(syllable).Select(OfSounds)];

    public static Speech OfWord(string word) => new($"words/{word}", Speaker.Vubi, word);

    public static Speech OfLine(Speaker speaker, string text) => new($"{speaker.ToString().ToLowerInvariant()}/{Name(text)}", speaker, text);

    /// <summary>Vavoruv reads it, each word when it lights.</summary>
    public static Speech OfBreath(Breath breath) => OfLine(Speaker.Vavoruv, breath.Text) with { Times = breath.Lights };

    public static Speech OfText(ReadingText text) =>
        text.Words.Count == 1 && text.Spoken.All(char.IsLetter) ? OfWord(text.Words[0].Spelling) : OfLine(Speaker.Vubi, text.Spoken);

    /// <summary>Everything that is said anywhere in the game, each once.</summary>
    public static IReadOnlyList<Speech> All(CourseTexts course, SpokenLines lines)
    {
        var lessons = Enumerable.Range(1, CourseTexts.Lessons).ToList();
        var items = lessons.SelectMany(lesson => course.Letters(lesson).Items);
        var texts = lessons.SelectMany(lesson => course.Words(lesson).Concat(course.Sentences(lesson)));
        var breaths = course.Chapters.SelectMany(chapter => chapter.Boxes).SelectMany(box => box.Breaths);
        return
        [
            .. items.SelectMany(item => OfParts(item).Append(OfSyllable(item)))
                .Concat(texts.SelectMany(text => new[] { text.Listen, text.Repeat }.OfType<Timeline>()
                    .SelectMany(timeline => Narration.Script(text.Text, timeline)).Select(utterance => utterance.Speech)))
                .Concat(breaths.Select(OfBreath))
                .Concat(lines.All())
                .DistinctBy(speech => speech.Recording),
        ];
    }

    /// <summary>The words of the text joined by hyphens; a long line is cut and gets a mark that tells it from its like.</summary>
    static string Name(string text)
    {
        var letters = text.ToLowerInvariant().Select(c => char.IsLetterOrDigit(c) ? c : ' ').ToArray();
        var name = string.Join('-', new string(letters).Split(' ', StringSplitOptions.RemoveEmptyEntries));
        if (name.Length <= LongestName)
            return name;
        var mark = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)))[..6];
        return $"{name[..name.LastIndexOf('-', LongestName)]}-{mark}";
    }
}
