using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>The picture of a chapter's story. It makes room for the texts, and comes back when the last has gone.</summary>
public sealed class Cover : Component
{
    /// <summary>The state of a text that isn't there.</summary>
    public const string Gone = "Gone";

    /// <summary>Seconds in which it comes or goes: before a text can be seen.</summary>
    const float Fading = .3f;

    public required Animator[] Texts { get; init; }

    protected override void OnFrame()
    {
        var step = Time.Delta / Fading;
        Object.Opacity = Math.Clamp(Object.Opacity + (Array.TrueForAll(Texts, text => text.State == Gone) ? step : -step), 0, 1);
    }
}
