using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.LessonServices;

/// <summary>Shows a word or sentence whose letters light up one by one. What is being said stands out large.</summary>
public sealed class ReadingBoard : Component, ILights
{
    /// <summary>Sounded alone, read as a syllable, read fluently.</summary>
    public static readonly Color[] Tints = [Color.Bytes(57, 218, 255), Color.Bytes(247, 0, 53), Color.Bytes(40, 41, 255)];

    /// <summary>How much a letter grows while it is said, and in how many seconds. Neighbours share that, or a c and an o would run into each other.</summary>
    const float Growth = .27f, GrowthSeconds = .12f;

    /// <summary>Which piece each character belongs to.</summary>
    readonly List<int> pieceOf = [];
    Color[] colors = [];
    float[] sizes = [];
    IReadOnlyList<int> said = [];

    public Text Letters = null!;

    public ReadingText Shown { get; private set; } = null!;

    /// <summary>Brings it in and out.</summary>
    public Animator Animator = null!;

    protected override void OnCreated() => Letters.LookOf = character => Look(pieceOf[character]);

    /// <summary>Lit letters have a rim in the colour of the others, so that the light ones can be read on paper, too.</summary>
    LetterLook Look(int piece) => new(colors[piece], Letters.Color.WithAlpha(colors[piece] == Letters.Color ? 0 : colors[piece].A), sizes[piece]);

    /// <summary>Puts up a text, in the colour of the letters at rest.</summary>
    public void Show(ReadingText text)
    {
        Write(text);
        colors = [.. text.Pieces.Select(_ => Letters.Color)];
        sizes = [.. text.Pieces.Select(_ => 1f)];
        said = [];
    }

    /// <summary>Writes one piece anew. All others stay lit as they are.</summary>
    public void Change(int piece, string letters) =>
        Write(Shown with { Pieces = [.. Shown.Pieces.Select((old, i) => i == piece ? new Piece(letters) : old)] });

    void Write(ReadingText text)
    {
        Shown = text;
        pieceOf.Clear();
        var written = "";
        foreach (var word in text.Words)
        {
            if (written != "")
                Add(" ", word.First);
            for (var piece = word.First; piece <= word.Last; piece++)
            {
                Add(text.Pieces[piece].Letters, piece);
                // "mío, mío, mío" is lit as one word, but written as three
                if (piece < word.Last && text.Pieces[piece].Letters.EndsWith(',') && text.Pieces[piece + 1].HasLetter)
                    Add(" ", piece);
            }
        }
        Letters.Value = written;

        void Add(string letters, int piece)
        {
            written += letters;
            pieceOf.AddRange(Enumerable.Repeat(piece, letters.Length));
        }
    }

    public void Light(Glow glow)
    {
        Paint(glow.Pieces, Tints[(int)glow.Tint]);
        said = glow.Pieces;
    }

    /// <summary>It has been said: nothing stands out any more.</summary>
    public void Settle() => said = [];

    /// <summary>Pieces that the child hasn't found yet. They keep their room.</summary>
    public void Hide(IEnumerable<int> pieces) => Paint(pieces, Letters.Color.WithAlpha(0));

    public void Come() => Animator.Fire("In");

    public void Leave() => Animator.Fire("Out");

    /// <summary>A little jump: it's the child's turn.</summary>
    public void Hop() => Animator.Fire("Hop");

    public void Paint(IEnumerable<int> pieces, Color color)
    {
        foreach (var piece in pieces)
            colors[piece] = color;
    }

    /// <summary>All of it, and nothing stands out any more.</summary>
    public void Paint(Color color)
    {
        Array.Fill(colors, color);
        Settle();
    }

    /// <summary>The same in a colour of reading.</summary>
    public void Paint(Tint tint) => Paint(Tints[(int)tint]);

    protected override void OnFrame()
    {
        var step = Growth * Time.Delta / GrowthSeconds;
        var most = 1 + Growth / Math.Max(1, said.Count);
        for (var piece = 0; piece < sizes.Length; piece++)
            sizes[piece] = said.Contains(piece) ? Math.Min(sizes[piece] + step, most) : Math.Max(sizes[piece] - step, 1);
    }
}
