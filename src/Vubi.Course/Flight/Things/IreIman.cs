using System.Numerics;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Flight.Things;

/// <summary>A spark that flies to the guide once his magnet has caught it, even if the magnet ends.</summary>
public sealed class IreIman : Component
{
    /// <summary>Tag and name of the magnet's field.</summary>
    public const string Magnet = "IreMagnet";

    const float Speed = 30;

    Body rb = null!;
    SceneObject? vubi;
    double timeStamp;

    /// <summary>It needs no body until it flies.</summary>
    protected override void OnStart()
    {
        rb = Object.Get<Body>();
        rb.Enabled = false;
    }

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Magnet || vubi is not null)
            return;
        timeStamp = Time.Now;
        rb.Enabled = true;
        vubi = Game.Objects.Find(Runner.Player);
    }

    protected override void OnFrame()
    {
        if (vubi is null)
            return;
        var way = vubi.Position - Object.Position;
        var direction = way.Length() <= 1e-5f ? Vector2.Zero : Vector2.Normalize(way);
        rb.Velocity = direction * (float)(Speed * (Time.Now / timeStamp));
    }
}
