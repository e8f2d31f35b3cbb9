/*
 * Steers a body in the physics step alone: it sets the sideways velocity from the keys, looks for
 * ground, and then lets Space jump.
 */
using System.Numerics;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Spares;

/// <summary>Runs by its velocity and stops dead when the key is let go.</summary>
public sealed class PlatformerController : Component
{
    const float Reach = .1f;

    Body rb = null!;
    BoxCollider boxCollider = null!;

    public float moveSpeed = 5, jumpForce = 10;
    public int groundLayer;

    public bool isGrounded { get; private set; }

    protected override void OnCreated() => (rb, boxCollider) = (Object.Get<Body>(), Object.Get<BoxCollider>());

    protected override void OnPhysicsStep()
    {
        // X is replaced and not added to, so no speed builds up: a Raw of 1 gives 5, and 0 gives 0
        // at once. Y is left to the physics, so falling goes on undisturbed.
        rb.Velocity = rb.Velocity with { X = Game.Input.Horizontal.Raw * moveSpeed };
        // Casts the collider's own box a tenth of a unit down, against groundLayer only. It must
        // come before the jump, which relies on this step's answer.
        isGrounded = Game.Physics.Box(Object.Position + boxCollider.Offset, boxCollider.Size, -Vector2.UnitY, Reach, groundLayer) is not null;
        if (isGrounded && Game.Input.WentDown(Key.Space))
            rb.AddImpulse(new(0, jumpForce));
    }
}
