using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Chapters;

/// <summary>A leaf that Vavoruv has missed is blown after him, so that no child goes on without it.</summary>
public sealed class Windblown : Component
{
    /// <summary>How far he is past it when the wind begins, and how fast it blows.</summary>
    const float Past = 2.5f, Speed = 9;

    bool blown;

    protected override void OnFrame()
    {
        var way = Game.Instance<Scholar>()!.Object.Position + Vector2.UnitY - Object.Position;
        blown |= way.X > Past;
        if (blown)
            Object.Position += way * Math.Min(1, Speed * Time.Delta / Math.Max(way.Length(), .01f));
    }
}
