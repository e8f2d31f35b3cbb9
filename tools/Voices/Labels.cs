/*
 * Builds one label for each phone of a sentence, with a pause before each phrase and one at the
 * end. Of flattens the sentence into lists of words, syllables and phones, then walks it once,
 * adding a pause and a phrase in turn. The local functions share wordAt and syllableAt, which run
 * on through the whole sentence, while labels.Count serves as the index of the current phone. So
 * labels must be added in exactly the order of phones, or Neighbours names the wrong ones.
 */
namespace Vubi.Voices;

/// <summary>
/// Tells the engine, phone by phone, where in its syllable, word and phrase each one stands: a line such as
/// m^a-m+a=pau@1_2/A:0_2/B:... The voice was trained on these fields and finds them by the signs around them.
/// </summary>
static class Labels
{
    const string Pause = Performance.Pause;

    public static IReadOnlyList<string> Of(Sentence sentence)
    {
        var phrases = sentence.Phrases;
        var words = phrases.SelectMany(phrase => phrase.Words).ToList();
        var syllables = words.SelectMany(word => word.Syllables).ToList();
        var phones = phrases.SelectMany(phrase => phrase.Words.SelectMany(word => word.Syllables).SelectMany(syllable => syllable.Phones).Prepend(Pause))
            .Append(Pause).ToList();
        var whole = $"/J:{syllables.Count}+{words.Count}-{phrases.Count}";

        var labels = new List<string>();
        var (wordAt, syllableAt) = (0, 0);
        for (var p = 0; p < phrases.Count; p++)
        {
            AddPause(p);
            AddPhrase(p);
        }
        AddPause(phrases.Count);
        return labels;

        // Between phrases the counters already point at what comes next, so the last word and
        // syllable are at the counter minus one and the coming ones at the counter itself. Inside
        // a phrase the counter is the current one.
        void AddPause(int next) => labels.Add(
            $"{Neighbours()}@x_x/A:{Stress(syllableAt - 1, '_')}/B:x-x@x-x&x-x#x-x$x-x;x/C:{Stress(syllableAt, '+')}" +
            $"/D:{Kind(wordAt - 1)}/E:x+x@x+x&x+x#x+x/F:{Kind(wordAt)}/G:{Size(next - 1, '_')}/H:x=x^x=x|s/I:{Size(next, '=')}{whole}" +
            "/K:x_x/L:x_x/M:x#x#x$x#x&x");

        void AddPhrase(int p)
        {
            var phrase = phrases[p];
            var inPhrase = phrase.Words.SelectMany(word => word.Syllables).ToList();
            var stressed = inPhrase.Select(syllable => syllable.Stressed).ToList();
            var content = phrase.Words.Select(word => word.Class == Word.Content).ToList();
            // Places are counted from both ends, itself included: the first of three phrases gets
            // 1=3.
            var surroundings = $"/G:{Size(p - 1, '_')}/H:{phrase.Syllables}={phrase.Words.Count}^{p + 1}={phrases.Count - p}|s/I:{Size(p + 1, '=')}{whole}";
            var s = 0;
            for (var w = 0; w < phrase.Words.Count; w++, wordAt++)
            {
                var word = phrase.Words[w];
                var length = word.Syllables.Sum(syllable => syllable.Phones.Count);
                var stress = word.Syllables.ToList().FindIndex(syllable => syllable.Stressed);
                // The & field counts the content words before this one plus one, but those after
                // it without; # gives the distance to the nearest on either side.
                var wordFields =
                    $"/D:{Kind(wordAt - 1)}/E:{word.Class}+{word.Syllables.Count}@{w + 1}+{phrase.Words.Count - w}" +
                    $"&{content.Take(w).Count(yes => yes) + 1}+{content.Skip(w + 1).Count(yes => yes)}#{Before(content, w)}+{After(content, w)}/F:{Kind(wordAt + 1)}";
                var at = 0;
                for (var i = 0; i < word.Syllables.Count; i++, s++, syllableAt++)
                {
                    var syllable = word.Syllables[i];
                    var syllableFields =
                        $"/A:{Stress(syllableAt - 1, '_')}/B:{Stress(syllableAt, '-')}@{i + 1}-{word.Syllables.Count - i}&{s + 1}-{inPhrase.Count - s}" +
                        $"#{stressed.Take(s).Count(yes => yes) + 1}-{stressed.Skip(s + 1).Count(yes => yes) + 1}${Before(stressed, s)}-{After(stressed, s)};{syllable.Vowel}" +
                        $"/C:{Stress(syllableAt + 1, '+')}";
                    // Syllables since the stress, then syllables until it: with the stress on the
                    // second of three they get 0_1, 0_0 and 1_0. A word without stress gets 0_0
                    // throughout.
                    var fromStress = stress < 0 ? "0_0" : $"{Math.Max(0, i - stress)}_{Math.Max(0, stress - i)}";
                    // First the next and the previous vowel in the sentence, then within the word
                    // the next, the previous, and those two away.
                    var vowels =
                        $"/M:{Vowel(syllables, syllableAt + 1)}#{Vowel(syllables, syllableAt - 1)}#{Vowel(word.Syllables, i + 1)}" +
                        $"${Vowel(word.Syllables, i - 1)}#{Vowel(word.Syllables, i + 2)}&{Vowel(word.Syllables, i - 2)}";
                    for (var phone = 0; phone < syllable.Phones.Count; phone++, at++)
                        labels.Add($"{Neighbours()}@{phone + 1}_{syllable.Phones.Count - phone}{syllableFields}{wordFields}{surroundings}" +
                            $"/K:{fromStress}/L:{at + 1}_{length - at}{vowels}");
                }
            }
        }

        string Neighbours()
        {
            // The label being built isn't in the list yet, so the count is this phone's index.
            var at = labels.Count;
            return $"{Phone(at - 2)}^{Phone(at - 1)}-{Phone(at)}+{Phone(at + 1)}={Phone(at + 2)}";
        }

        string Phone(int at) => at >= 0 && at < phones.Count ? phones[at] : "x";

        string Stress(int at, char sign) =>
            at >= 0 && at < syllables.Count ? $"{(syllables[at].Stressed ? 1 : 0)}{sign}{syllables[at].Phones.Count}" : $"0{sign}0";

        string Kind(int at) => at >= 0 && at < words.Count ? $"{words[at].Class}_{words[at].Syllables.Count}" : "0_0";

        string Size(int at, char sign) =>
            at >= 0 && at < phrases.Count ? $"{phrases[at].Syllables}{sign}{phrases[at].Words.Count}" : $"0{sign}0";
    }

    static string Vowel(IReadOnlyList<Syllable> syllables, int at) => at >= 0 && at < syllables.Count ? syllables[at].Vowel : "x";

    /// <summary>How far back the nearest marked one is, 0 if there is none.</summary>
    static int Before(List<bool> marked, int at) => at > 0 && marked.LastIndexOf(true, at - 1) is >= 0 and var found ? at - found : 0;

    /// <summary>
    /// At the last entry the search starts at the list's end, which IndexOf allows, and finds
    /// nothing. With marks at 1 and 3, position 1 gives 2.
    /// </summary>
    static int After(List<bool> marked, int at) => marked.IndexOf(true, at + 1) is >= 0 and var found ? found - at : 0;
}
