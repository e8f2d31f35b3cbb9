using System.Numerics;
using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Letters;

/// <summary>One letter where it stands in its text's box. It is white; the colour is given when it is drawn.</summary>
/// <param name="Index">Which character of the text it shows.</param>
/// <param name="Rim">The same letter a little thicker, to lie under it.</param>
/// <param name="Position">Where the pictures' pivot stands: the line's height, where the letter's room begins.</param>
public readonly record struct PlacedGlyph(int Index, Picture Picture, Picture Rim, Vector2 Position, float Scale)
{
    /// <summary>From the picture's pixels to the box.</summary>
    public Matrix3x2 View => new(Scale, 0, 0, Scale, Position.X - Picture.Pivot.X * Scale, Position.Y - Picture.Pivot.Y * Scale);

    /// <summary>Larger or smaller around its own middle. A small letter grows downwards, too: standing on the line, a large o would read as a capital.</summary>
    public PlacedGlyph Grown(float size) => this with
    {
        Scale = Scale * size,
        Position = Position + new Vector2(Picture.Size.X / 2 - Picture.Pivot.X, -Letterforms.SmallHeight / 2) * Scale * (1 - size),
    };
}
