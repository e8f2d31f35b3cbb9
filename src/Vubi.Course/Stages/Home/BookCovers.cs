/*
 * Makes four pictures of a book's cover, indexed by the number of stars from 0 to 3, by cutting
 * the elements of higher stages out of its SVG.
 */
using System.Xml.Linq;
using Vubi.Runtime.Drawing;

namespace Vubi.Course.Stages.Home;

static class BookCovers
{
    /// <summary>A book's cover with none to three of its stars.</summary>
    public static Picture[] Of(PictureBook pictures, int book)
    {
        var whole = pictures[$"shell/book{book}"];
        return [.. Enumerable.Range(0, 4).Select(stars => new Picture($"{whole.Name}-{stars}", whole.Size, whole.Pivot, () => With(stars, whole.Svg)))];
    }

    static string With(int stars, string svg)
    {
        var drawing = XElement.Parse(svg);
        // With stars = 1, top-level elements with the ids stage2 and stage3 go and stage1 stays.
        // What follows "stage" must be a number, or int.Parse throws.
        drawing.Elements().Where(e => (string?)e.Attribute("id") is { } id && id.StartsWith("stage") && int.Parse(id[5..]) > stars).Remove();
        return drawing.ToString(SaveOptions.DisableFormatting);
    }
}
