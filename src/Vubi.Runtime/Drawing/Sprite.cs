using System.Numerics;

namespace Vubi.Runtime.Drawing;

/// <summary>A picture with its pivot where the object stands.</summary>
public sealed class Sprite : Drawable
{
    public Picture? Picture { get; set; }
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>How far the picture is rolled through itself, in parts of its size: water, a cloud band.</summary>
    public Vector2 Scroll { get; set; }

    /// <summary>1 shows it whole, 0 not at all; apart from the colour, so that an effect needn't know it.</summary>
    public float Fade { get; set; } = 1;

    public override IEnumerable<Picture> Pictures => Picture is null ? [] : [Picture];

    protected internal override void Draw(DrawList list)
    {
        if (Picture is null)
            return;
        var color = Color with { A = Color.A * Math.Clamp(Fade, 0, 1) };
        var flip = new Vector2(FlipX ? -1 : 1, FlipY ? -1 : 1);
        if (Scroll == Vector2.Zero)
            list.Add(Picture, color, flip);
        else
            list.AddScrolled(Picture, color, flip, Scroll);
    }
}
