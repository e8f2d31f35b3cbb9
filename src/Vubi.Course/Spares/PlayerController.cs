/*
 * Splits the steering between two callbacks: the physics step looks for ground and sets the
 * sideways velocity, and the frame reads the keys, counts down the memory of the ground and jumps.
 * They meet in isGrounded and moveInput, so each works with what the other found last.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Spares;

/// <summary>Still jumps a moment after it has run off an edge.</summary>
public sealed class PlayerController : Component
{
    Body m_rb = null!;
    bool m_facingRight = true;
    float m_groundedRemember;

    public float speed, jumpForce, groundCheckRadius;
    public SceneObject groundCheck = null!;
    public int whatIsGround;

    /// <summary>Standing, it can still jump.</summary>
    public bool canMove = true;

    /// <summary>Only the object tagged as the player listens.</summary>
    public bool isCurrentlyPlayable;

    /// <summary>Seconds for which it remembers the ground.</summary>
    public float m_groundedRememberTime = .25f;

    public bool isGrounded { get; private set; }
    public float moveInput { get; private set; }

    protected override void OnStart()
    {
        // Only ever switches it on: an object without the tag keeps a true that was set before the
        // start.
        isCurrentlyPlayable |= Object.Tag == Scholar.Player;
        m_rb = Object.Get<Body>();
    }

    protected override void OnPhysicsStep()
    {
        isGrounded = Game.Physics.Circle(groundCheck.Position, groundCheckRadius, whatIsGround).Count > 0;
        if (isCurrentlyPlayable)
            m_rb.Velocity = m_rb.Velocity with { X = canMove ? speed * moveInput : 0 };
    }

    protected override void OnFrame()
    {
        moveInput = Game.Input.Horizontal.Value;
        // Refilled on the ground, counted down off it. With .25 and frames of .1 seconds it goes
        // .15, .05, -.05, so a jump still works in the first two frames after the edge.
        m_groundedRemember = isGrounded ? m_groundedRememberTime : m_groundedRemember - Time.Delta;
        // The upward speed is set and not added, so a late jump is as strong as one from the
        // ground, however fast the fall.
        if (isCurrentlyPlayable && Game.Input.WentDown(Key.Space) && m_groundedRemember > 0)
            m_rb.Velocity = m_rb.Velocity with { Y = jumpForce };
    }

    public void Flip()
    {
        m_facingRight = !m_facingRight;
        // Mirrors by the sign alone, so the size stays and a second call turns it back.
        Object.LocalScale *= new Vector2(-1, 1);
    }
}
