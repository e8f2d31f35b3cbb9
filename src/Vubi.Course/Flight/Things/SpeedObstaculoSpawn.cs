using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>Drifts against the flyer and is gone after a while.</summary>
public sealed class SpeedObstaculoSpawn : Component
{
    const float Life = 5;

    public float Speed = 2;

    protected override void OnStart() => Object.Destroy(Life);

    protected override void OnFrame() => Object.Position -= new Vector2(Speed * Time.Delta, 0);
}
