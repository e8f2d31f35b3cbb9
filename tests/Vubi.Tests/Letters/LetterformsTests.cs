/*
 * Compares letters by drawing them: Draw lays a text out, renders its glyphs into a grey bitmap
 * and returns the bytes, so two spellings are equal only if every pixel is. A second test writes
 * small letter files with one bad line and expects the error to name it.
 */
using System.Numerics;
using SkiaSharp;
using Svg.Skia;
using Vubi.Runtime;
using Vubi.Runtime.Letters;

namespace Vubi.Tests.Letters;

public class LetterformsTests
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");
    /// <summary>
    /// Static fields are set in the order they are written, so Content has to stand above this one.
    /// </summary>
    static readonly Letterforms Letters = new(Path.Combine(Content, "letters", "letters.txt"));

    /// <summary>A word's accent lights up as a piece of its own; the child must not see it jump when the word is written whole.</summary>
    [Theory]
    [InlineData("mamá", "mama´")]
    [InlineData("jardín", "jardi´n")]
    [InlineData("Él", "E´l")]
    [InlineData("ÍNDICE", "I´NDICE")]
    [InlineData("pingüino", "pingu¨ino")]
    [InlineData("Tú, niño", "Tu´, nin~o")]
    public void An_accent_piece_stands_where_the_whole_letter_has_it(string whole, string pieces) =>
        Assert.Equal(Draw(whole), Draw(pieces));

    [Theory]
    [InlineData("a 130 M99 100 V0 M99")]
    [InlineData("a 130 M99 100 W4")]
    [InlineData("a 130")]
    [InlineData("á = a´")]
    [InlineData("ab 130 M99 100")]
    public void A_mistake_in_the_letters_names_its_line(string line)
    {
        var file = Path.GetTempFileName();
        try
        {
            File.WriteAllText(file, $"pen 18 27\n\n{line}\n");
            Assert.Contains("line 3", Assert.Throws<ContentException>(() => new Letterforms(file)).Message);
        }
        finally
        {
            File.Delete(file);
        }
    }

    static byte[] Draw(string text)
    {
        using var bitmap = new SKBitmap(800, 120, SKColorType.Gray8, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Black);
        foreach (var glyph in new TextLayout(Letters).Place(text, new Vector2(800, 120), new TextStyle(90)))
        {
            using var svg = new SKSvg();
            var view = glyph.View;
            // SKMatrix takes its values row by row, with the shift at the end of each row, while
            // the view keeps its shift in M31 and M32; hence the swapped order.
            canvas.SetMatrix(new SKMatrix(view.M11, view.M21, view.M31, view.M12, view.M22, view.M32, 0, 0, 1));
            canvas.DrawPicture(svg.FromSvg(glyph.Picture.Svg));
        }
        // Two empty pictures would be equal as well, so at least one pixel has to be fully white.
        Assert.Contains(bitmap.Bytes, b => b == 255);
        return bitmap.Bytes;
    }
}
