using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Interface;

/// <summary>A picture that fills its object's <see cref="Rect"/>; a panel keeps the shape of its corners.</summary>
public sealed class Image : Drawable
{
    public Picture? Picture { get; set; }

    /// <summary>How much of it is shown, 0 to 1.</summary>
    public float FillAmount { get; set; } = 1;

    /// <summary>It fills from below, not from the left.</summary>
    public bool FillsUpwards { get; set; }

    /// <summary>What can be seen covers what is behind it: a finger doesn't reach through.</summary>
    public bool CatchesTouches { get; set; } = true;

    public Rect Rect => field ??= Object.Get<Rect>();

    public override IEnumerable<Picture> Pictures => Picture is null ? [] : [Picture];

    protected internal override void Draw(DrawList list)
    {
        if (Picture is null)
            return;
        var fill = Math.Clamp(FillAmount, 0, 1);
        list.AddStretched(Picture, Color, Rect.Size, Rect.Pivot, FillsUpwards ? new(1, fill) : new(fill, 1));
    }
}
