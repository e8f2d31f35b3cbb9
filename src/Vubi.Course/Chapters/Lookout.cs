using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>Where the camera looks: ahead of Vavoruv, and up only when he has climbed, not at every jump.</summary>
public sealed class Lookout : Component
{
    /// <summary>From his feet to the middle of the picture, and how high he climbs before it follows.</summary>
    const float AboveFeet = 3.2f, Slack = 2.2f, Ahead = 1.5f;

    float ground;

    public Scholar scholar = null!;

    protected override void OnCreated()
    {
        Object.Position = scholar.Object.Position + new Vector2(Ahead, AboveFeet);
        ground = scholar.Object.Position.Y;
    }

    protected override void OnFrame()
    {
        var feet = scholar.Object.Position;
        ground = scholar.isGrounded ? feet.Y : Math.Min(ground, feet.Y);
        var middle = ground + AboveFeet;
        Object.Position = new(feet.X + Ahead, Math.Clamp(Object.Position.Y, middle - Slack, middle));
    }
}
