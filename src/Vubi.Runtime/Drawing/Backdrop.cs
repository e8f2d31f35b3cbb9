using System.Numerics;

namespace Vubi.Runtime.Drawing;

/// <summary>A picture that repeats itself from one side of the view to the other. Its lower edge stands at the object.</summary>
public sealed class Backdrop : Drawable
{
    public required Picture Picture { get; set; }

    public override IEnumerable<Picture> Pictures => [Picture];

    protected internal override void Draw(DrawList list)
    {
        var size = Picture.Size / DrawList.PixelsPerUnit;
        var half = DrawList.ViewSize.X / DrawList.PixelsPerUnit / 2;
        var left = Game.View.X - half - Object.Position.X;
        for (var x = MathF.Floor(left / size.X) * size.X; x < left + 2 * half; x += size.X)
            list.Add(Picture, Color, new Area(Vector2.Zero, Picture.Size), new(x * DrawList.PixelsPerUnit, -Picture.Size.Y), Vector2.One);
    }
}
