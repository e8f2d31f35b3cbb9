using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Drawing;

/// <summary>A component that shows something where its object stands.</summary>
public abstract class Drawable : Component
{
    public Color Color { get; set; } = Color.White;
    public bool Visible { get; set; } = true;

    protected internal abstract void Draw(DrawList list);

    /// <summary>What the host should have ready before the scene begins.</summary>
    public virtual IEnumerable<Picture> Pictures => [];
}
