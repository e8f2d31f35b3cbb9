/*
 * Writes a small drawing as bird.svg into a temporary folder and reads it back through a
 * PictureBook, to check the order, pivots and hidden flag of its parts and the messages of its
 * errors. xUnit makes a new instance for each case, so each has its own folder, which Dispose
 * removes.
 */
using System.Numerics;
using Vubi.Runtime;
using Vubi.Runtime.Drawing;

namespace Vubi.Tests.Drawing;

public sealed class PictureBookTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vubi-art-");

    public void Dispose() => folder.Delete(recursive: true);

    PictureBook Book(string svg)
    {
        File.WriteAllText(Path.Combine(folder.FullName, "bird.svg"), svg);
        return new PictureBook(folder.FullName);
    }

    [Fact]
    public void A_figures_parts_come_back_to_front_with_their_pivots()
    {
        var book = Book("""
            <svg xmlns="http://www.w3.org/2000/svg" viewBox="-10 0 200 100">
              <defs><linearGradient id="sky"/></defs>
              <g id="wing" data-pivot="40 50"><path d="M0 0"/></g>
              <g id="eye" data-hidden="true"/>
            </svg>
            """);

        Assert.Equal(["bird#wing", "bird#eye"], book.Parts("bird").Select(p => p.Name));
        // The pivot counts from the left edge of the viewBox, which begins at -10: 40 - (-10) =
        // 50.
        Assert.Equal(new Vector2(50, 50), book["bird#wing"].Pivot);
        // Without data-pivot it is the middle of the 200 x 100 box.
        Assert.Equal(new Vector2(100, 50), book["bird#eye"].Pivot);
        Assert.True(book["bird#eye"].StartsHidden);
    }

    /// <summary>
    /// In turn: no viewBox, an unknown part, XML that isn't closed, and a missing file.
    /// </summary>
    [Theory]
    [InlineData("<svg/>", "bird", "viewBox")]
    [InlineData("<svg viewBox='0 0 1 1'/>", "bird#beak", "beak")]
    [InlineData("<svg viewBox='0 0 1 1'>", "bird", "bird.svg")]
    [InlineData("<svg viewBox='0 0 1 1'/>", "fish", "fish.svg")]
    public void A_mistake_in_a_drawing_names_it(string svg, string asked, string named) =>
        Assert.Contains(named, Assert.Throws<ContentException>(() => Book(svg)[asked]).Message);
}
