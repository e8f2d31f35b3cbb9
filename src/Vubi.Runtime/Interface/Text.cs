using System.Numerics;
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

    /// <summary>A look of its own for each character; null gives all the same.</summary>
    public Func<int, LetterLook>? LookOf { get; set; }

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

    /// <summary>The middle of a character's picture, seen from the object.</summary>
    public Vector2 PlaceOf(int character)
    {
        foreach (var glyph in Place())
            if (glyph.Index == character)
                return Corner(glyph) + new Vector2(glyph.Picture.Size.X, -glyph.Picture.Size.Y) * glyph.Scale / 2;
        return default;
    }

    ReadOnlySpan<PlacedGlyph> Place() => (layout ??= new(Game.Letters)).Place(Value, Rect.Size, Style);

    protected internal override void Draw(DrawList list)
    {
        // all rims first, so that none lies on its neighbour
        if (LookOf is { } lookOf)
            foreach (var glyph in Place())
                Draw(list, glyph with { Picture = glyph.Rim }, lookOf(glyph.Index).Rim, lookOf(glyph.Index).Size);
        foreach (var glyph in Place())
        {
            var look = LookOf?.Invoke(glyph.Index) ?? new(Color);
            Draw(list, glyph, look.Color, look.Size);
        }
    }

    void Draw(DrawList list, PlacedGlyph glyph, Color color, float size)
    {
        if (size != 1)
            glyph = glyph.Grown(size);
        list.AddPatch(glyph.Picture, color, new Area(default, glyph.Picture.Size), new Area(Corner(glyph), glyph.Picture.Size * glyph.Scale), 0);
    }

    /// <summary>The upper left corner of a letter's picture, seen from the object, y up.</summary>
    Vector2 Corner(PlacedGlyph glyph) =>
        new(glyph.View.M31 - Rect.Size.X * Rect.Pivot.X, Rect.Size.Y * (1 - Rect.Pivot.Y) - glyph.View.M32);
}
