using System.Text;
using System.Text.RegularExpressions;

namespace Vubi.Course.Texts;

/// <summary>A word or sentence that lights up while it is read, piece by piece.</summary>
/// <param name="Spoken">As it is written in a book: "¡Mamá! Vino una paloma."</param>
public sealed partial record ReadingText(string Spoken, IReadOnlyList<Piece> Pieces, IReadOnlyList<Word> Words)
{
    /// <summary>Parses "ta-pe-te": hyphens between syllables, {rr} one piece, ´ ¨ ~ a piece over the letter before it, ∅ a piece that shows nothing.</summary>
    public static ReadingText Parse(string text)
    {
        var pieces = new List<Piece>();
        var words = new List<Word>();
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var syllables = new List<Syllable>();
            foreach (var syllable in word.Split('-'))
            {
                var first = pieces.Count;
                pieces.AddRange(PiecePattern().Matches(syllable).Select(match => new Piece(match.Value.Trim('{', '}', '∅'))));
                syllables.Add(new Syllable(Letters(Compose(pieces.Skip(first))), first, pieces.Count - 1));
            }
            words.Add(new Word(string.Concat(syllables.Select(syllable => syllable.Spelling)), syllables));
        }
        var spoken = words.Select(word => Compose(pieces[word.First..(word.Last + 1)]));
        return new ReadingText(string.Join(' ', spoken).Replace(",", ", ").Replace(",  ", ", "), pieces, words);
    }

    /// <summary>Joins pieces into ordinary writing: accents that are pieces go back onto their letters.</summary>
    public static string Compose(IEnumerable<Piece> pieces) =>
        string.Concat(pieces.Select(piece => piece.Letters switch
        {
            "´" => "\u0301",
            "¨" => "\u0308",
            "~" => "\u0303",
            var letters => letters,
        })).Normalize(NormalizationForm.FormC);

    static string Letters(string text) => string.Concat(text.Where(char.IsLetter)).ToLowerInvariant();

    [GeneratedRegex(@"\{[^}]*\}|.")]
    private static partial Regex PiecePattern();
}

/// <summary>The smallest thing that lights up: mostly one letter, sometimes "rr" or "í,", an accent of its own, or nothing.</summary>
public readonly record struct Piece(string Letters)
{
    /// <summary>Drawn over the letter before it, and takes no room of its own.</summary>
    public bool IsAccent => Letters is "´" or "¨" or "~";

    public bool HasLetter => Letters.Any(char.IsLetter) && !IsAccent;
}

/// <param name="Spelling">Small letters, no marks.</param>
public sealed record Word(string Spelling, IReadOnlyList<Syllable> Syllables)
{
    public int First => Syllables[0].First;
    public int Last => Syllables[^1].Last;
}

/// <param name="Spelling">Small letters, no marks.</param>
/// <param name="First">Index of its first piece in the whole text.</param>
public sealed record Syllable(string Spelling, int First, int Last);
