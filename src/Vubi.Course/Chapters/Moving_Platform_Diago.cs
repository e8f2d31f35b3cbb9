using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>Goes to and fro between two points on a straight line, and takes along whatever stands on it.</summary>
public sealed class Moving_Platform_Diago : MovingPlatform
{
    const float Near = .1f;

    Vector2 targetPos;

    public SceneObject posA = null!, posB = null!;

    /// <summary>Units a second.</summary>
    public float speed;

    protected override void OnStart() => targetPos = posB.Position;

    protected override void OnFrame()
    {
        if (Vector2.Distance(Object.Position, posA.Position) < Near)
            targetPos = posB.Position;
        if (Vector2.Distance(Object.Position, posB.Position) < Near)
            targetPos = posA.Position;
        var (way, step) = (targetPos - Object.Position, speed * Time.Delta);
        Object.Position = way.Length() <= step ? targetPos : Object.Position + Vector2.Normalize(way) * step;
    }
}
