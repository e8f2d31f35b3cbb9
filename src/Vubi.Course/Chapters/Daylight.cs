using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>The sky over a chapter. Its clouds drift, and on the way the sun or the moon wanders on, and the light with it.</summary>
public sealed class Daylight : Component
{
    /// <summary>Parts of the picture a second.</summary>
    const float Drift = .006f;

    static readonly Vector2 Fall = new(.13f, -.9f);

    /// <summary>How much of the way lies behind Vavoruv, from 0 to 1.</summary>
    public Func<float> Passed { get; set; } = () => 0;

    public required SceneObject Light { get; init; }
    public required Vector2 Rises { get; init; }
    public required Vector2 Sets { get; init; }

    /// <summary>How large it is at the end of the way.</summary>
    public float Grown { get; init; } = 1;

    /// <summary>What the colours turn to.</summary>
    public Color Evening { get; init; } = Color.White;

    public required Sprite Clouds { get; init; }
    public Sprite? Rain { get; init; }

    /// <summary>What it shines on.</summary>
    public List<Drawable> Country { get; } = [];

    protected override void OnFrame()
    {
        var part = Math.Clamp(Passed(), 0, 1);
        Light.LocalPosition = Vector2.Lerp(Rises, Sets, part);
        Light.LocalScale = new(1 + (Grown - 1) * part);
        foreach (var layer in Country)
            layer.Color = Color.Lerp(Color.White, Evening, part);
        Clouds.Scroll = new((float)(Time.Now * Drift % 1), 0);
        if (Rain is not null)
            Rain.Scroll = Fall * (float)(Time.Now % 100);
    }
}
