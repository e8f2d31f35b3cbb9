using System.Text;

namespace Vubi.Course.Texts;

/// <summary>
/// How Spanish letters sound in Latin America. A sound is written as one would spell it: a e i o u b ch d f g j k l m n ñ p
/// r (lo-ro) rr (ro-sa) s t y, and ks for x. h is the letter that says nothing.
/// </summary>
public static class Phonics
{
    public const string Silence = "h";

    /// <summary>The sound of each letter of a word. The second letter of a pair that sounds as one (qu, ch, ll, rr, gu) is silent.</summary>
    public static IReadOnlyList<string> Letters(string word)
    {
        var plain = Plain(word);
        return [.. plain.Select((letter, i) => Sound(plain, i, letter, i > 0 ? plain[i - 1] : ' ', i < plain.Length - 1 ? plain[i + 1] : ' '))];
    }

    /// <summary>What is heard when these sounds run together: a syllable, or one letter of two signs.</summary>
    public static string Join(IEnumerable<string> sounds)
    {
        var heard = string.Concat(sounds.Where(sound => sound != Silence));
        return heard.Length > 0 ? heard : Silence;
    }

    /// <summary>The sounds that a child puts together to read a syllable: k and e for que, silence and a for ha.</summary>
    public static IReadOnlyList<string> Parts(string syllable) =>
        [.. Letters(syllable).Where((sound, i) => i == 0 || sound != Silence)];

    static string Sound(string word, int i, char letter, char before, char after)
    {
        var soft = after is 'e' or 'i';
        return letter switch
        {
            'b' or 'v' => "b",
            'c' => after == 'h' ? "ch" : soft ? "s" : "k",
            'g' => soft ? "j" : "g",
            'k' or 'q' => "k",
            'l' => before == 'l' ? Silence : after == 'l' ? "y" : "l",
            'r' => before == 'r' ? Silence : after == 'r' || i == 0 || before is 'n' or 'l' or 's' ? "rr" : "r",
            'u' => before == 'q' || before == 'g' && soft ? Silence : "u",
            'ü' or 'w' => "u",
            'x' => word.StartsWith("mexic") ? "j" : "ks",
            'y' => after is 'a' or 'e' or 'i' or 'o' or 'u' ? "y" : "i",
            'z' => "s",
            _ => letter.ToString(),
        };
    }

    /// <summary>Small letters without accents; ñ and ü stay.</summary>
    static string Plain(string word) =>
        word.ToLowerInvariant().Normalize(NormalizationForm.FormD).Replace("\u0301", "").Normalize(NormalizationForm.FormC);
}
