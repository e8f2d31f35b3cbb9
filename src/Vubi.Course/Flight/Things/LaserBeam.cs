using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A beam of light to its object's right. It melts the first thing in its way that could stop the flyer.</summary>
public sealed class LaserBeam : Component
{
    public float Length = 8;

    protected override void OnFrame()
    {
        if (Game.Physics.Ray(Object.Position, Object.Right, Length) is { } hit && hit.Collider.Object.Tag == Runner.House)
            hit.Collider.Object.Find<LaserDestroy>()?.DestroyByLaser();
    }
}
