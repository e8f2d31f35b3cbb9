/*
 * Checks how TextLayout breaks, shrinks and aligns text, reading the result from the placed glyphs
 * and from Extent, which describes the latest call to Place. The letters are loaded once and
 * shared, while the tests make their own layouts.
 */
using System.Numerics;
using Vubi.Runtime.Letters;

namespace Vubi.Tests.Letters;

public class TextLayoutTests
{
    static readonly Letterforms Letters = new(Path.Combine(AppContext.BaseDirectory, "content", "letters", "letters.txt"));

    /// <summary>
    /// A word is never broken: murciélago in a box 100 wide shrinks instead. A box of zero sets no
    /// limit, so there only the line breaks in the text count.
    /// </summary>
    [Theory]
    // text, box, size -> the lines it is broken into, and whether it keeps its size
    [InlineData("la luna", 1000, 200, 60, "la luna", true)]
    [InlineData("la luna sale", 170, 400, 60, "la|luna|sale", true)]
    [InlineData("la luna sale", 200, 100, 60, "la luna|sale", false)]
    [InlineData("canta mi luna sol murcielaguitos", 430, 400, 60, "canta mi|luna sol|murcielaguitos", true)]
    [InlineData("murciélago", 100, 400, 60, "murciélago", false)]
    [InlineData("la luna sale", 0, 0, 60, "la luna sale", true)]
    [InlineData("la\n luna  sale\n", 0, 0, 60, "la|luna sale", true)]
    [InlineData("", 200, 100, 60, "", true)]
    public void Text_wraps_by_words_and_shrinks_to_its_box(string text, float width, float height, float size, string lines, bool keepsSize)
    {
        var layout = new TextLayout(Letters);
        var style = new TextStyle(size);
        var glyphs = layout.Place(text, new Vector2(width, height), style).ToArray();

        // Glyphs at the same height form a line. Their Index values cut the line out of the text
        // again, and the split drops doubled spaces.
        var shown = glyphs.GroupBy(g => g.Position.Y)
            .Select(line => string.Join(" ", text[line.First().Index..(line.Last().Index + 1)].Split(' ', StringSplitOptions.RemoveEmptyEntries)));
        Assert.Equal(lines, string.Join("|", shown));
        if (width > 0)
            Assert.True(layout.Extent.Width <= width && layout.Extent.Height <= height);
        // A single letter without a box gives the scale of the full size. The comparison is exact,
        // so text that fits must not be rescaled even slightly.
        var full = new TextLayout(Letters).Place("o", default, style)[0].Scale;
        Assert.All(glyphs, g => Assert.Equal(keepsSize, g.Scale == full));
    }

    [Theory]
    [InlineData(Across.Left, Down.Top, 0, 0)]
    [InlineData(Across.Center, Down.Middle, .5, .5)]
    [InlineData(Across.Right, Down.Bottom, 1, 1)]
    public void Text_stands_at_its_side_of_the_box(Across across, Down down, float x, float y)
    {
        var layout = new TextLayout(Letters);
        var box = new Vector2(600, 400);
        var glyphs = layout.Place("sol\nluna", box, new TextStyle(60, across, down));

        // The room left over is shared out by x and y: with 400 free across, the text begins at 0,
        // 200 or 400.
        var free = box - layout.Extent.Size;
        Assert.True(free is { X: > 300, Y: > 200 });
        Assert.Equal(free.X * x, layout.Extent.X, .01f);
        Assert.Equal(free.Y * y, layout.Extent.Y, .01f);
        // Glyph 3 is the first of luna, as the line break gets no glyph. Being the wider line,
        // luna starts at the left edge of the extent on every side.
        Assert.Equal(free.X * x, glyphs[3].Position.X, .01f);
        Assert.InRange(glyphs[0].Position.X, layout.Extent.X, layout.Extent.X + layout.Extent.Width);
        Assert.InRange(glyphs[0].Position.Y, layout.Extent.Y, glyphs[3].Position.Y - 60);
    }

    [Fact]
    public void The_same_text_again_costs_nothing()
    {
        var layout = new TextLayout(Letters);
        var style = new TextStyle(60);
        // The first rounds may still allocate; the hundred that follow may not, not even one byte.
        for (var frame = 0; frame < 2; frame++)
            layout.Place("El murciélago", new Vector2(300, 90), style);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var frame = 0; frame < 100; frame++)
            layout.Place("El murciélago", new Vector2(300, 90), style);
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    /// <summary>
    /// The ë falls back to e, while ł and the lone half of a surrogate pair get no picture at all.
    /// </summary>
    [Fact]
    public void A_name_may_hold_any_character() =>
        Assert.Equal("letters/Z letters/o letters/e",
            string.Join(" ", new TextLayout(Letters).Place("Zoë ł\ud83d", default, new TextStyle(60)).ToArray().Select(g => g.Picture)));
}
