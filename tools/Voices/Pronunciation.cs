using System.Text.RegularExpressions;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>
/// From Latin American writing to the phones that the voice knows: a e i o u, the glides j and w, b d g and their soft
/// kinds bh dh gh, ch f k l m n ni (ñ) p r rr s t x (j) y.
/// </summary>
static partial class Pronunciation
{
    /// <summary>All other words are content. Those of the second list have no stress of their own.</summary>
    static readonly Dictionary<string, string> Classes = Read("""
        pp yo tú él ella usted ustedes nosotros nosotras ellos ellas
        dp este esta esto estos estas ese esa eso esos esas aquel aquella
        cop es son soy eres era está están estoy estás
        aux ha han he has había
        whw qué quién quiénes cómo cuándo dónde cuál cuánto
        """);

    static readonly Dictionary<string, string> Unstressed = Read("""
        def el la los las lo
        indef un una unos unas
        prp me te se nos
        pos mi mis tu tus su sus
        prep a al con de del desde en entre hacia hasta para por sin sobre
        uconj y e o u que si como cuando porque pero
        """);

    public static bool IsVowel(string phone) => phone is "a" or "e" or "i" or "o" or "u";

    public static bool IsGlide(string phone) => phone is "j" or "w";

    /// <summary>A text as it is written.</summary>
    public static IEnumerable<Sentence> OfText(string text)
    {
        foreach (Match sentence in SentencePattern().Matches(text.ToLowerInvariant().Normalize()))
        {
            var phrases = PausePattern().Split(sentence.Value).Select(phrase => WordPattern().Matches(phrase).Select(word => word.Value).ToList())
                .Where(words => words.Count > 0).ToList();
            if (phrases.Count > 0)
                yield return new([.. phrases.Select(words => OfPhrase([.. words.Select(OfWord)]))],
                    sentence.Value.Contains('?') && !phrases.SelectMany(words => words).Any(word => Classes.GetValueOrDefault(word) == "whw"));
        }
    }

    /// <summary>Syllables as <see cref="Phonics"/> writes them, as one word: gue is said as in cigüeña.</summary>
    public static Sentence OfSounds(string sounds, int stressed)
    {
        var syllables = sounds.Split('-').SelectMany(part => Syllables(Glide([.. SoundPattern().Matches(part).Select(sound => OfSound(sound.Value))])));
        return new([new([new(Word.Content, [.. syllables.Select((phones, i) => new Syllable(phones, i == stressed))])])]);
    }

    /// <summary>The same without its commas and dashes.</summary>
    public static string WithoutPauses(string text) => PausePattern().Replace(text, "");

    static string OfSound(string sound) => sound switch { "ñ" => "ni", "j" => "x", _ => sound };

    static Word OfWord(string word)
    {
        var syllables = Syllables(Glide(Phones(word)));
        var accent = Math.Max(0, syllables.Count - (word[^1] is 'n' or 's' || IsVowel($"{word[^1]}") ? 2 : 1));
        var written = syllables.FindIndex(syllable => syllable.Any(IsAccented));
        var stressed = Unstressed.ContainsKey(word) ? -1 : written >= 0 ? written : accent;
        return new(Unstressed.GetValueOrDefault(word) ?? Classes.GetValueOrDefault(word, Word.Content),
            [.. syllables.Select((phones, i) => new Syllable([.. phones.Select(Plain)], i == stressed))]);
    }

    /// <summary>The phones of a word's letters; accents are still on their vowels.</summary>
    static List<string> Phones(string word)
    {
        var phones = new List<string>();
        for (var i = 0; i < word.Length; i++)
        {
            var (before, letter, after) = (i > 0 ? word[i - 1] : ' ', word[i], i + 1 < word.Length ? word[i + 1] : ' ');
            var soft = after is 'e' or 'i' or 'é' or 'í';
            switch (letter)
            {
                case 'h':
                    break;
                case 'c' when after == 'h':
                case 'l' when after == 'l':
                case 'r' when after == 'r':
                    phones.Add(letter switch { 'c' => "ch", 'l' => "y", _ => "rr" });
                    i++;
                    break;
                case 'q' when after == 'u':
                case 'g' when after == 'u' && i + 2 < word.Length && word[i + 2] is 'e' or 'i' or 'é' or 'í':
                    phones.Add(letter == 'q' ? "k" : "g");
                    i++;
                    break;
                case 'x' when !MexicoPattern().IsMatch(word):
                    phones.AddRange(i > 0 ? ["k", "s"] : ["s"]);
                    break;
                default:
                    phones.Add(letter switch
                    {
                        'v' => "b",
                        'c' => soft ? "s" : "k",
                        'g' => soft ? "x" : "g",
                        'j' or 'x' => "x",
                        'q' => "k",
                        'r' => before is ' ' or 'n' or 'l' or 's' ? "rr" : "r",
                        'y' => after != ' ' && IsVowel(Plain($"{after}")) ? "y" : "i",
                        'z' => "s",
                        'ñ' => "ni",
                        'ü' => "w",
                        _ => $"{letter}",
                    });
                    break;
            }
        }
        return phones;
    }

    /// <summary>An i or u without accent beside another vowel glides; of two such, the first.</summary>
    static List<string> Glide(List<string> phones)
    {
        for (var i = 0; i < phones.Count; i++)
            if (phones[i] is "i" or "u" && (i + 1 < phones.Count && IsVowel(Plain(phones[i + 1])) || i > 0 && IsVowel(Plain(phones[i - 1]))))
                phones[i] = phones[i] == "i" ? "j" : "w";
        return phones;
    }

    /// <summary>Of the consonants between two vowels the last opens the next syllable, or the last two in pla, tra and their like.</summary>
    static List<List<string>> Syllables(List<string> phones)
    {
        var syllables = new List<List<string>>();
        var next = 0;
        var vowels = Enumerable.Range(0, phones.Count).Where(i => IsVowel(Plain(phones[i]))).ToList();
        foreach (var vowel in vowels.Skip(1))
        {
            var start = vowel;
            while (IsGlide(phones[start - 1]))
                start--;
            if (!IsVowel(Plain(phones[start - 1])))
                start -= IsCluster(phones[start - 2], phones[start - 1]) ? 2 : 1;
            syllables.Add(phones[next..start]);
            next = start;
        }
        syllables.Add(phones[next..]);
        return syllables;
    }

    static bool IsCluster(string first, string second) =>
        first is "p" or "b" or "f" or "k" or "g" && second is "l" or "r" || first is "t" or "d" && second == "r";

    /// <summary>Between vowels b, d and g are soft, across words too.</summary>
    static Phrase OfPhrase(IReadOnlyList<Word> words)
    {
        var phones = words.SelectMany(word => word.Syllables).SelectMany(syllable => syllable.Phones).ToList();
        var i = 0;
        return new([.. words.Select(word => word with
        {
            Syllables = [.. word.Syllables.Select(syllable => syllable with { Phones = [.. syllable.Phones.Select(_ => Soften(i++))] })],
        })]);

        string Soften(int at) =>
            phones[at] is "b" or "d" or "g" && at > 0 && at + 1 < phones.Count && (IsVowel(phones[at + 1]) || IsGlide(phones[at + 1])) &&
            phones[at - 1] is not ("m" or "n" or "ni") && (phones[at], phones[at - 1]) is not ("d", "l")
                ? phones[at] + "h"
                : phones[at];
    }

    static bool IsAccented(string phone) => Plain(phone) != phone;

    static string Plain(string phone) => phone switch { "á" => "a", "é" => "e", "í" => "i", "ó" => "o", "ú" => "u", _ => phone };

    static Dictionary<string, string> Read(string lists) =>
        lists.Split('\n').Select(line => line.Split(' ')).SelectMany(line => line.Skip(1).Select(word => (Word: word, Class: line[0])))
            .ToDictionary(entry => entry.Word, entry => entry.Class);

    [GeneratedRegex(@"[^.!?:…]+[.!?:…]*")]
    private static partial Regex SentencePattern();

    [GeneratedRegex(@"[,;()—–-]")]
    private static partial Regex PausePattern();

    [GeneratedRegex(@"\p{L}+")]
    private static partial Regex WordPattern();

    [GeneratedRegex("ch|rr|.")]
    private static partial Regex SoundPattern();

    [GeneratedRegex("m[eé]xic")]
    private static partial Regex MexicoPattern();
}
