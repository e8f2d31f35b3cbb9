using System.Xml.Linq;
using SkiaSharp;
using Svg.Skia;
using Vubi.Runtime.Drawing;

namespace Vubi.Desktop.Pictures;

/// <summary>Turns drawings into pixels. It knows no window, so that any thread can do it.</summary>
public static class Rasterizer
{
    /// <summary>Pixels around a patch that belong to nobody else, so that neighbours in a texture never shine through.</summary>
    public const int Margin = 4;

    /// <summary>What is larger is cut into several patches. Three stand beside each other, so that a landscape leaves no gaps in a texture.</summary>
    const int LargestWidth = PicturePage.Side / 3 - 2 * Margin, LargestHeight = PicturePage.Side - 2 * Margin;

    /// <summary>Each is half as large as the one before, for pictures shown smaller than they were prepared.</summary>
    public const int Levels = 3;

    /// <summary>The parts of a picture that aren't empty, drawn with so many pixels for one of the picture's own.</summary>
    public static List<Patch> Draw(Picture picture, float scale)
    {
        using var svg = new SKSvg();
        var drawing = svg.FromSvg(picture.Part is { } part ? Only(part, picture.Svg) : picture.Svg)
            ?? throw new InvalidDataException($"{picture} can't be drawn");
        var whole = new SKSizeI(Pixels(picture.Size.X, scale), Pixels(picture.Size.Y, scale));

        var patches = new List<Patch>();
        foreach (var cell in Cut(whole))
            if (DrawCell(drawing, picture, whole, cell) is { } patch)
                patches.Add(patch);
        return patches;
    }

    /// <summary>Draws something of everything, so that the libraries are awake when the first picture comes.</summary>
    public static void WarmUp() => Draw(new Picture("", new(8, 8), default, () => """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8">
          <defs><linearGradient id="a" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#FFF"/><stop offset="1" stop-color="#000"/></linearGradient></defs>
          <g transform="translate(1 1)" opacity="0.5"><path d="M0 0C1 1 2 2 3 3L4 0Z" fill="url(#a)"/><circle r="2" stroke="#000" stroke-width="1"/></g>
        </svg>
        """), 1);

    static int Pixels(float length, float scale) => Math.Max(1, (int)MathF.Round(length * scale));

    /// <summary>The drawing without its other parts.</summary>
    static string Only(string part, string svg)
    {
        var root = XElement.Parse(svg);
        var shown = root.Descendants().First(e => (string?)e.Attribute("id") == part);
        foreach (var above in shown.Ancestors().ToList())
            above.Elements().Where(e => e != shown && !e.Descendants().Contains(shown) && e.Name.LocalName is not ("defs" or "linearGradient" or "radialGradient"))
                .Remove();
        return root.ToString(SaveOptions.DisableFormatting);
    }

    static IEnumerable<SKRectI> Cut(SKSizeI whole)
    {
        var (columns, rows) = (1 + (whole.Width - 1) / LargestWidth, 1 + (whole.Height - 1) / LargestHeight);
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < columns; x++)
                yield return new SKRectI(
                    whole.Width * x / columns, whole.Height * y / rows,
                    whole.Width * (x + 1) / columns, whole.Height * (y + 1) / rows);
    }

    static Patch? DrawCell(SKPicture drawing, Picture picture, SKSizeI whole, SKRectI cell)
    {
        // a little of the neighbouring cells, so that no seam shows between them
        var seen = SKRectI.Intersect(SKRectI.Inflate(cell, Margin, Margin), new SKRectI(0, 0, whole.Width, whole.Height));
        using var sheet = new Sheet(seen.Width, seen.Height);
        using (var canvas = new SKCanvas(sheet.Bitmap))
        {
            canvas.Translate(-seen.Left, -seen.Top);
            canvas.Scale(whole.Width / drawing.CullRect.Width, whole.Height / drawing.CullRect.Height);
            canvas.Translate(-drawing.CullRect.Left, -drawing.CullRect.Top);
            canvas.DrawPicture(drawing);
        }
        if (Inked(sheet) is not { } inked)
            return null;

        // one empty pixel around the ink keeps its edge soft when the picture turns
        inked.Inflate(1, 1);
        inked.Offset(seen.Left, seen.Top);
        inked.Intersect(cell);
        if (inked.IsEmpty)
            return null;

        var (width, height) = (Padded(inked.Width), Padded(inked.Height));
        var patch = new Sheet(width, height);
        patch.Fill(sheet, inked.Left - seen.Left - Margin, inked.Top - seen.Top - Margin);

        var (x, y) = (picture.Size.X / whole.Width, picture.Size.Y / whole.Height);
        return new Patch(
            new Area(inked.Left * x, inked.Top * y, inked.Width * x, inked.Height * y),
            inked.Width, inked.Height, width, height, Shrink(patch));
    }

    /// <summary>A patch's side with its margins, rounded up so that it can be halved for each level.</summary>
    public static int Padded(int length)
    {
        const int unit = 1 << (Levels - 1);
        return (length + 2 * Margin + unit - 1) / unit * unit;
    }

    static byte[][] Shrink(Sheet patch)
    {
        var levels = new byte[Levels][];
        levels[0] = patch.Bytes;
        var larger = patch;
        for (var level = 1; level < Levels; level++)
        {
            var half = new Sheet(larger.Width / 2, larger.Height / 2);
            larger.Bitmap.ScalePixels(half.Bitmap, new SKSamplingOptions(SKFilterMode.Linear));
            larger.Dispose();
            levels[level] = half.Bytes;
            larger = half;
        }
        larger.Dispose();
        return levels;
    }

    /// <summary>The smallest rectangle that holds all that is drawn.</summary>
    static SKRectI? Inked(Sheet sheet)
    {
        var found = new SKRectI(int.MaxValue, -1, -1, -1);
        for (var y = 0; y < sheet.Height; y++)
        {
            var row = sheet[y];
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            if (found.Top < 0)
                found.Top = y;
            found.Bottom = y + 1;
            found.Left = Math.Min(found.Left, first);
            found.Right = Math.Max(found.Right, row.LastIndexOfAnyExcept(0u) + 1);
        }
        return found.Bottom < 0 ? null : found;
    }
}
