using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Dynamics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Physics;

/// <summary>
/// A shape that others bump into or, as a trigger, pass through and are noticed. It belongs to the body on its object or
/// the nearest above; without one it stands still, or goes where its object is put.
/// </summary>
public abstract class Collider : Component
{
    bool isTrigger;

    public Vector2 Offset { get; set; }

    public bool IsTrigger
    {
        get => isTrigger;
        set
        {
            isTrigger = value;
            if (Fixture is not null)
                PhysicsWorld.SetSolid(Fixture, !value);
        }
    }

    /// <summary>The body that carries it, if any.</summary>
    public Body? Body { get; internal set; }

    /// <summary>Whoever is told of its contacts beside its own object.</summary>
    internal SceneObject Owner => Body?.Object ?? Object;

    internal Fixture? Fixture { get; set; }

    /// <summary>Where and how large the fixture was made, relative to what carries it.</summary>
    internal Matrix3x2 MadeAt { get; set; }

    /// <summary>Colliders are told of their contacts in the order in which they came.</summary>
    internal long Number { get; set; }

    internal int SeenMoves { get; set; }

    /// <summary>The shape under a transformation that doesn't slant.</summary>
    internal abstract Shape Shape(Matrix3x2 place);

    protected internal override void OnEnabled() => Game.Physics.Add(this);

    protected internal override void OnDisabled() => Game.Physics.Remove(this);

    private protected static (Vector2 Center, Vector2 Scale, float Angle) Parts(Matrix3x2 m, Vector2 offset) =>
        (Vector2.Transform(offset, m),
            new(MathF.Sqrt(m.M11 * m.M11 + m.M12 * m.M12), MathF.Sqrt(m.M21 * m.M21 + m.M22 * m.M22)),
            MathF.Atan2(m.M12, m.M11));
}
