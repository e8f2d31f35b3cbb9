using System.Numerics;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Chapters;

/// <summary>
/// Vavoruv the scholar, whom the child walks through a chapter: right, left and jump. He stops at walls, looks where he goes,
/// and makes a remark where the level has one.
/// </summary>
public abstract class Scholar : Walker
{
    /// <summary>What he stops at; it lies on <see cref="GroundLayer"/>, as all does that carries him.</summary>
    public const string Wall = "TerrenoVavoruv";

    /// <summary>An unseen place where he makes a remark.</summary>
    public const string Remark = "VavoruvVoz";

    /// <summary>His own tag, by which the lost leaves know him.</summary>
    public const string Player = "Player";

    public const int GroundLayer = 23;

    /// <summary>How far around <see cref="groundCheck"/> the ground is felt.</summary>
    const float FeetRadius = .21f;

    /// <summary>How near he stands to what he jumps up on by himself.</summary>
    const float Near = 1.5f;

    bool adelante, izquierda, muro, hablando, pasos, climbs;
    float horizontalMove, moveInput;

    /// <summary>His figure, which is mirrored when he turns.</summary>
    public SceneObject vavoruv = null!;

    /// <summary>How far ahead, from both heights, a wall stops him.</summary>
    public float raycastDistance = 10;

    public SceneObject wallDetection1 = null!, wallDetection2 = null!;

    public bool facingRight { get; private set; } = true;

    public event Action? Jumped;

    protected override void OnCreated()
    {
        base.OnCreated();
        Game.SetInstance(this);
    }

    // ---- what others ask of him

    /// <summary>He talks until he rests.</summary>
    public virtual void Hablar()
    {
        hablando = true;
        ChangeAnimationState(Facing("Hablar"));
    }

    public void Descansar()
    {
        hablando = false;
        ChangeAnimationState(Facing("Idle"));
    }

    public override void clickUp()
    {
        Game.Log.Write("exit");
        base.clickUp();
        climbs = false;
        horizontalMove = 0;
    }

    // ---- the buttons

    public void Salta()
    {
        if (!isGrounded)
            return;
        // a finger that is alone can't hold an arrow as well
        climbs = Game.Input.Touches.Count > 0 && horizontalMove == 0 && (IsWall(wallDetection1, Near) || IsWall(wallDetection2, Near));
        Jump();
        pasos = false;
    }

    public void PointerDownAdelante() => (adelante, izquierda) = (true, false);

    public void PointerUpAdelante() => adelante = false;

    public void PointerDownAtras() => (adelante, izquierda) = (false, true);

    public void PointerUpAtras() => izquierda = false;

    // ---- a physics step: where he stands and what is ahead

    protected override void OnPhysicsStep()
    {
        // nothing rubs: without this he would glide on for ever after slipping off an edge
        rigidbody.Velocity = rigidbody.Velocity with { X = 0 };
        isGrounded = Solid(groundCheck, FeetRadius) > 1;
        climbs &= !izquierda && !adelante && (!isGrounded || Rises);
        horizontalMove = izquierda || climbs && !facingRight ? -speed : adelante || climbs ? speed : 0;
        PerformRaycast();
    }

    void PerformRaycast()
    {
        muro = IsWall(wallDetection1, raycastDistance) || IsWall(wallDetection2, raycastDistance);
        if (!muro)
            return;
        Game.Log.Write("MuroDetectado: " + Wall);
        if (isGrounded && !hablando)
            Stand();
    }

    bool IsWall(SceneObject from, float distance) =>
        Game.Physics.Ray(from.Position, facingRight ? Vector2.UnitX : -Vector2.UnitX, distance, layerMask) is { } hit
        && hit.Collider.Object.Tag == Wall;

    // ---- a frame: he walks, jumps, turns and lands

    protected override void OnFrame()
    {
        // in a pause he neither steps nor takes a jump with him
        if (Time.Delta == 0)
        {
            footSource.Enabled = false;
            return;
        }
        if (teclado)
            MoveTeclado();
        else
            Move(horizontalMove != 0, horizontalMove);
        if (Game.Input.Jumped && isGrounded)
            Jump();
        if (!isGrounded)
        {
            ChangeAnimationState(Facing("Saltar"));
            pasos = false;
        }
        if (facingRight ? moveInput < 0 || horizontalMove < 0 : moveInput > 0 || horizontalMove > 0)
            Flip();
        if (isGrounded && animator.State is "Aire_D" or "Aire_I")
            ChangeAnimationState(Facing(hablando ? "Hablar" : "Idle"));
        footSource.Enabled = pasos;
    }

    void MoveTeclado()
    {
        if (Game.Input.Horizontal.Held)
            moveInput = Game.Input.Horizontal.Value;
        Move(Game.Input.Horizontal.Held, moveInput);
    }

    void Move(bool walks, float direction)
    {
        if (walks)
        {
            if (muro)
                return;
            Step(direction);
            if (!isGrounded)
                return;
            ChangeAnimationState(Facing("Correr"));
            pasos = true;
        }
        else if (isGrounded && !hablando)
            Stand();
    }

    void Stand()
    {
        ChangeAnimationState(Facing("Idle"));
        pasos = false;
    }

    /// <summary>He has just jumped.</summary>
    bool Rises => rigidbody.Velocity.Y >= jumpForce / 2;

    void Jump()
    {
        // the button and the space key together are still one jump
        if (Rises)
            return;
        rigidbody.AddImpulse(Object.Up * jumpForce);
        Fire(Jumped);
    }

    protected virtual void Flip()
    {
        facingRight = !facingRight;
        vavoruv.LocalScale *= new Vector2(-1, 1);
    }

    string Facing(string state) => state + (facingRight ? "_D" : "_I");

    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Other.Tag != Remark)
            return;
        soundManager.VozAleatoriaRecorrido();
        contact.Other.Destroy();
    }
}
