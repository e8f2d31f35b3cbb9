using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Chapters;

/// <summary>A platform that moves carries Vavoruv only from above. Where it comes down on him, it passes.</summary>
public sealed class JumpedThrough : Component
{
    const float Slack = .12f;

    BoxCollider box = null!;

    protected override void OnCreated() => box = Object.Get<BoxCollider>();

    protected override void OnPhysicsStep()
    {
        var above = Game.Instance<Scholar>()!.Object.Position.Y > Object.Position.Y + box.Size.Y / 2 - Slack;
        if (box.IsTrigger == above)
            box.IsTrigger = !above;
    }
}
