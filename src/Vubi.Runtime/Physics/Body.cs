using System.Numerics;
using Vubi.Runtime.Objects;
using Solid = nkast.Aether.Physics2D.Dynamics.Body;

namespace Vubi.Runtime.Physics;

/// <summary>Lets an object be moved by physics. There is no weight unless gravity is given.</summary>
public sealed class Body : Component
{
    Vector2 velocity;

    public BodyKind Kind { get; init; } = BodyKind.Dynamic;

    /// <summary>Downward acceleration, in units a second each second.</summary>
    public float Gravity { get; set; }

    public bool FreezeRotation { get; set; } = true;

    internal Solid? Solid { get; set; }
    internal int SeenMoves { get; set; }
    internal Vector2? Target { get; set; }
    internal Vector2 Before { get; set; }

    public Vector2 Velocity
    {
        get => Solid?.LinearVelocity.ToNumerics() ?? velocity;
        set
        {
            velocity = value;
            if (Solid is not null)
                Solid.LinearVelocity = value.ToPhysics();
        }
    }

    /// <summary>Pushes for the length of the next step.</summary>
    public void AddForce(Vector2 force) => Solid?.ApplyForce(force.ToPhysics());

    /// <summary>Pushes at once.</summary>
    public void AddImpulse(Vector2 impulse) => Solid?.ApplyLinearImpulse(impulse.ToPhysics());

    /// <summary>Goes there with the next step, and bumps into what is in the way.</summary>
    public void MoveTo(Vector2 position) => Target = position;

    protected internal override void OnEnabled() => Game.Physics.Add(this);

    protected internal override void OnDisabled()
    {
        velocity = Velocity;
        Game.Physics.Remove(this);
    }
}
