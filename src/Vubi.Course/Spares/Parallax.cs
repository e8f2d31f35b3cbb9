using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Rolls a picture through itself, in pictures a second.</summary>
public sealed class Parallax : Component
{
    public Vector2 ScrollSpeed;

    protected override void OnFrame() => Object.Get<Sprite>().Scroll = ScrollSpeed * (float)Time.Now;
}
