using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A power that floats to the height of the flyer as he comes near, so that no child misses it.</summary>
public sealed class Eager : Component
{
    const float Near = 9, Speed = 4.5f;

    protected override void OnFrame()
    {
        var (place, flyer) = (Object.Position, Game.Objects.Find(Runner.Player)!.Position);
        if (flyer.X < place.X && place.X < flyer.X + Near)
            Object.Position += new System.Numerics.Vector2(0, Math.Clamp(flyer.Y - place.Y, -Speed * Time.Delta, Speed * Time.Delta));
    }
}
