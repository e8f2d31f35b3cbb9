using Vubi.Runtime.Drawing;

namespace Vubi.Course.Flight.Things;

/// <summary>A spark of magic. A row of them shimmers from one to the next, the way the flyer goes.</summary>
public sealed class Glint : Drawable
{
    const float Size = .72f, Swell = .12f, Turn = 9;

    public required Picture Picture { get; init; }

    public override IEnumerable<Picture> Pictures => [Picture];

    protected override void Draw(DrawList list)
    {
        var place = Object.Position;
        var (sin, cos) = MathF.SinCos((float)(Time.Now * 3.6 - place.X * .9));
        list.AddFree(Picture, Color, place, Turn * cos, Size + Swell * sin);
    }
}
