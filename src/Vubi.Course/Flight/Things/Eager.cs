using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A power that floats to the flyer's height as he comes near, so that no child misses it.</summary>
public sealed class Eager : Component
{
    const float Near = 9, Speed = 4.5f;

    SceneObject flyer = null!;

    protected override void OnStart() => flyer = Game.Objects.Find(Runner.Player)!;

    protected override void OnFrame()
    {
        var way = flyer.Position - Object.Position;
        if (way.X is < 0 and > -Near)
            Object.Position += new Vector2(0, Math.Clamp(way.Y, -Speed * Time.Delta, Speed * Time.Delta));
    }
}
