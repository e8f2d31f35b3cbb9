/*
 * Checks a written text against its timing form from the outside in: the number of words, then of
 * syllables in each word, then the pieces of each syllable and their kinds. Misfit passes pairs
 * down through Zip and returns the first complaint from the left, which TimedText.ReadLesson
 * throws as a mistake. Counts are compared before pairing because Zip drops what is left over on
 * the longer side.
 */
using System.Text.RegularExpressions;

namespace Vubi.Course.Texts;

/// <summary>The form that a text must have so that its timing fits: "xx-(xx)x. _", explained in content/course/timing/README.md.</summary>
sealed partial record Shape(int Pieces, string Form)
{
    /// <summary>Says what keeps a text from fitting, or null when it fits.</summary>
    public string? Misfit(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries), wanted = Form.Split(' ');
        return words.Length == wanted.Length
            ? words.Zip(wanted, WordMisfit).FirstOrDefault(misfit => misfit != null)
            : $"has {words.Length} words, wants {wanted.Length}: {Form}";
    }

    static string? WordMisfit(string word, string wanted)
    {
        string[] syllables = word.Split('-'), forms = wanted.Split('-');
        return syllables.Length == forms.Length
            ? syllables.Zip(forms, SyllableMisfit).FirstOrDefault(misfit => misfit != null)
            : $"\"{word}\" has {syllables.Length} syllables, wants {forms.Length}: {wanted}";
    }

    static string? SyllableMisfit(string syllable, string wanted)
    {
        var pieces = ReadingText.Parse(syllable).Pieces;
        var size = wanted.Count(c => c is 'x' or '_' or '.');
        if (pieces.Count != size)
            return $"\"{syllable}\" has {pieces.Count} pieces, wants {size}: {wanted}";
        // HasLetter is false for an accent, so a second accent in a row is refused too.
        for (var i = 0; i < pieces.Count; i++)
            if (pieces[i].IsAccent && (i == 0 || !pieces[i - 1].HasLetter))
                return $"\"{syllable}\": an accent stands after no letter";

        // Each match takes as many pieces as it has signs inside its brackets: (xx)x. takes 2, 1
        // and 1. The equal counts checked above keep a group from being empty.
        var next = 0;
        foreach (Match sound in SoundPattern().Matches(wanted))
        {
            var group = pieces.Skip(next).Take(sound.Value.Trim('(', ')').Length).ToList();
            next += group.Count;
            if (sound.Value == "." && group[0].HasLetter)
                return $"\"{syllable}\": \"{group[0].Letters}\" stands where a mark or ∅ belongs: {wanted}";
            // One letter is enough for a whole (xx), so a letter with its accent fits. A piece
            // under _ may be anything.
            if (sound.Value.Contains('x') && !group.Any(piece => piece.HasLetter))
                return $"\"{syllable}\": \"{ReadingText.Compose(group)}\" stands where a sound belongs: {wanted}";
        }
        return null;
    }

    [GeneratedRegex(@"\(x+\)|[x_.]")]
    private static partial Regex SoundPattern();
}
