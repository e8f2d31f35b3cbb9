using System.Numerics;
using System.Runtime.InteropServices;
using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Letters;

/// <summary>
/// Sets a text into a box, word by word, and smaller where it would not fit. Whoever draws a text keeps one of these:
/// the same text again costs nothing.
/// </summary>
public sealed class TextLayout(Letterforms letters)
{
    readonly record struct Mark(int Index, Glyph Glyph, Vector2 Position);
    readonly record struct Word(int FirstMark, int EndMark, float Left, float Right, bool OpensLine);
    readonly record struct Line(int FirstWord, int EndWord, float Left, float Right);

    // The letters measured on their grid, as if the text were one long line.
    readonly List<Mark> marks = [];
    readonly List<Word> words = [];
    readonly List<Line> lines = [];
    readonly List<PlacedGlyph> placed = [];
    string? text;
    Vector2 box;
    TextStyle style;

    /// <summary>Where the text stands in its box, spaces around it left out.</summary>
    public Area Extent { get; private set; }

    /// <summary>
    /// The letters of the text in reading order; spaces have none. The box's upper left corner is 0,0 and y grows
    /// downwards. A side of 0 sets no limit: the text then stands at that edge, or around it.
    /// </summary>
    public ReadOnlySpan<PlacedGlyph> Place(string text, Vector2 box, TextStyle style)
    {
        if (text != this.text || box != this.box || style != this.style)
        {
            (this.text, this.box, this.style) = (text, box, style);
            Measure();
            Arrange(LargestScale());
        }
        return CollectionsMarshal.AsSpan(placed);
    }

    void Measure()
    {
        marks.Clear();
        words.Clear();
        float x = 0, wordLeft = 0;
        var wordMark = 0;
        var opensLine = false;
        Glyph? before = null;
        var apart = style.Apart * (Letterforms.Above + Letterforms.Below);
        for (var i = 0; i <= text!.Length; i++)
        {
            var sign = i < text.Length ? text[i] : ' ';
            if (sign is ' ' or '\n')
            {
                if (marks.Count > wordMark)
                {
                    words.Add(new Word(wordMark, marks.Count, wordLeft, x, opensLine));
                    opensLine = false;
                }
                opensLine |= sign == '\n';
                x += letters[' '].Advance + apart;
                (wordMark, wordLeft, before) = (marks.Count, x, null);
                continue;
            }
            var glyph = letters[sign];
            if (before != null && Letterforms.IsAccent(sign) && char.IsLetter(before.Sign))
            {
                var under = marks[^1];
                marks[^1] = under with { Glyph = before = before.Bare ?? before };
                marks.Add(new Mark(i, glyph, under.Position + Letterforms.AccentOver(before, glyph)));
                continue;
            }
            if (before != null)
                x += apart - letters.Nearer(before, glyph);
            if (glyph.Strokes != "")
                marks.Add(new Mark(i, glyph, new Vector2(x, 0)));
            x += glyph.Advance;
            before = glyph;
        }
    }

    float LargestScale()
    {
        var most = style.Size / (Letterforms.Above + Letterforms.Below);
        if (Fits(most))
            return most;
        var least = 0f;
        for (var i = 0; i < 12; i++)
        {
            var middle = (least + most) / 2;
            if (Fits(middle))
                least = middle;
            else
                most = middle;
        }
        return least;
    }

    bool Fits(float scale)
    {
        Wrap(scale);
        var (width, height) = SizeOfLines();
        return (box.X <= 0 || width * scale <= box.X) && (box.Y <= 0 || height * scale <= box.Y);
    }

    void Wrap(float scale)
    {
        lines.Clear();
        for (var i = 0; i < words.Count; i++)
        {
            var word = words[i];
            if (lines.Count > 0 && !word.OpensLine && (box.X <= 0 || (word.Right - lines[^1].Left) * scale <= box.X))
                lines[^1] = lines[^1] with { EndWord = i + 1, Right = word.Right };
            else
                lines.Add(new Line(i, i + 1, word.Left, word.Right));
        }
    }

    float LineStep => (Letterforms.Above + Letterforms.Below) * style.LineHeight;

    (float Width, float Height) SizeOfLines()
    {
        var width = 0f;
        foreach (var line in lines)
            width = Math.Max(width, line.Right - line.Left);
        return (width, lines.Count == 0 ? 0 : Letterforms.Above + Letterforms.Below + (lines.Count - 1) * LineStep);
    }

    /// <summary>Breaks the text anew into as many lines, but of much the same length: no small word stands alone.</summary>
    void Even(float scale)
    {
        if (box.X <= 0 || lines.Count < 2)
            return;
        var (widest, _) = SizeOfLines();
        // another line costs more than any unevenness
        var line = lines.Count * widest * widest;
        var (costs, begins) = (new float[words.Count + 1], new int[words.Count + 1]);
        for (var end = 1; end <= words.Count; end++)
        {
            costs[end] = float.MaxValue;
            for (var first = end - 1; first >= 0; first--)
            {
                var width = words[end - 1].Right - words[first].Left;
                if (width * scale > box.X && first < end - 1)
                    break;
                if (costs[first] + line + width * width is var cost && cost < costs[end])
                    (costs[end], begins[end]) = (cost, first);
                if (words[first].OpensLine)
                    break;
            }
        }
        lines.Clear();
        for (var end = words.Count; end > 0; end = begins[end])
            lines.Insert(0, new Line(begins[end], end, words[begins[end]].Left, words[end - 1].Right));
    }

    /// <summary>Halfway from the top of the highest letter to the end of the lowest, from the top of the first line.</summary>
    float MiddleOfLetters()
    {
        var (highest, lowest) = (float.MaxValue, float.MinValue);
        for (var i = 0; i < lines.Count; i++)
            for (var m = words[lines[i].FirstWord].FirstMark; m < words[lines[i].EndWord - 1].EndMark; m++)
            {
                var line = Letterforms.Above + i * LineStep - marks[m].Position.Y;
                highest = Math.Min(highest, line - marks[m].Glyph.Most.Y);
                lowest = Math.Max(lowest, line - marks[m].Glyph.Least.Y);
            }
        return lines.Count > 0 ? (highest + lowest) / 2 : 0;
    }

    void Arrange(float scale)
    {
        Wrap(scale);
        Even(scale);
        placed.Clear();
        var (width, height) = SizeOfLines();
        var across = (int)style.Across / 2f;
        var top = style.Down == Down.Balanced
            ? box.Y / 2 - MiddleOfLetters() * scale
            : (box.Y - height * scale) * (int)style.Down / 2;
        Extent = new Area((box.X - width * scale) * across, top, width * scale, height * scale);
        for (var i = 0; i < lines.Count; i++)
        {
            var line = lines[i];
            var start = new Vector2(
                (box.X - (line.Right - line.Left) * scale) * across - line.Left * scale,
                top + (Letterforms.Above + i * LineStep) * scale);
            for (var m = words[line.FirstWord].FirstMark; m < words[line.EndWord - 1].EndMark; m++)
            {
                var (index, glyph, at) = marks[m];
                placed.Add(new PlacedGlyph(index, style.Bold ? glyph.Bold : glyph.Plain, glyph.Rim, start + new Vector2(at.X, -at.Y) * scale, scale));
            }
        }
    }
}
