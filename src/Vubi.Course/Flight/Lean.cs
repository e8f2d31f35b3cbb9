using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>He lifts his nose when he climbs and lowers it when he sinks, so that the child feels its hand on him.</summary>
public sealed class Lean : Component
{
    const float DegreesPerSpeed = 4.5f, Most = 24, PerSecond = 9;

    float height, angle;

    public SceneObject pose = null!;

    protected override void OnStart() => height = Object.Position.Y;

    protected override void OnFrame()
    {
        if (Time.Delta <= 0)
            return;
        var speed = (Object.Position.Y - height) / Time.Delta;
        height = Object.Position.Y;
        var wanted = Math.Clamp(speed * DegreesPerSpeed, -Most, Most);
        angle += (wanted - angle) * Math.Min(1, PerSecond * Time.Delta);
        pose.LocalRotation = angle;
    }
}
