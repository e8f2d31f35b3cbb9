using Vubi.Runtime.Drawing;
using Vubi.Runtime.Letters;

namespace Vubi.Runtime.Interface;

/// <summary>Words in their object's <see cref="Rect"/>, broken into lines, and smaller where they wouldn't fit.</summary>
public sealed class Text : Drawable
{
    /// <summary>The plum of the pictures' outlines.</summary>
    public static readonly Color Ink = Color.Hex("#3B2A5C");

    TextLayout? layout;

    public Text() => Color = Ink;

    public string Value { get; set; } = "";

    public TextStyle Style { get; set; } = new(48);

    /// <summary>A colour of its own for each character; null gives all the same.</summary>
    public Func<int, Color>? ColorOf { get; set; }

    public Rect Rect => field ??= Object.Get<Rect>();

    /// <summary>Where the words themselves stand, from the rectangle's upper left corner, y down.</summary>
    public Area Extent
    {
        get
        {
            Place();
            return layout!.Extent;
        }
    }

    ReadOnlySpan<PlacedGlyph> Place() => (layout ??= new(Game.Letters)).Place(Value, Rect.Size, Style);

    protected internal override void Draw(DrawList list)
    {
        var (left, top) = (-Rect.Size.X * Rect.Pivot.X, Rect.Size.Y * (1 - Rect.Pivot.Y));
        foreach (var glyph in Place())
        {
            var corner = glyph.View.Translation;
            list.AddPatch(glyph.Picture, ColorOf?.Invoke(glyph.Index) ?? Color, new Area(default, glyph.Picture.Size),
                new Area(new(left + corner.X, top - corner.Y), glyph.Picture.Size * glyph.Scale), 0);
        }
    }
}
