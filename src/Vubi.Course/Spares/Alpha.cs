using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Comes and goes softly, in white light.</summary>
public sealed class Alpha : Component
{
    public Sprite m_SpriteRenderer = null!;

    /// <summary>Seconds from nothing to its brightest.</summary>
    public float time;

    protected override void OnFrame() => m_SpriteRenderer.Color = new Color(255, 255, 255, Pulse(Time.Now, time));

    /// <summary>Rises to a height in as many seconds, and falls again.</summary>
    internal static float Pulse(double now, float height) => height - (float)Math.Abs(now % (2 * height) - height);
}
