using Vubi.Course.Chapters;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>
/// Another way of steering Vavoruv, for a scene that wants it: he feels walls at both sides, a jump asked for in the air is
/// made on landing, and remarks are triggers. The chapters themselves use <see cref="Scholar"/>.
/// </summary>
public abstract class CircleScholar : Walker
{
    const float Radius = .2f;
    const string Coin = "Coin";

    protected bool salto;
    bool adelante, atras, caminar, hablando;
    float horizontalMove, moveInput;

    /// <summary>He is seen walking with the buttons, and jumps with theirs.</summary>
    public bool botones;

    /// <summary>At his sides. Without them nothing stops him.</summary>
    public SceneObject? wall_IzqCheck, wall_DerCheck;

    public bool pasos { get; protected set; }

    /// <summary>Where he looks; nowhere in particular until he first walks.</summary>
    public bool derecha { get; private set; }
    public bool izquierda { get; private set; }

    /// <summary>From the button, in the first frame in which he stands.</summary>
    protected abstract void ButtonJump();

    protected abstract void KeyJump();

    public void Hablar() => Talk(true, "Hablar");

    public void Descansar() => Talk(false, "Idle");

    void Talk(bool talks, string state)
    {
        hablando = talks;
        if (derecha || izquierda)
            Game.Log.Write(derecha ? "Derecha" : "Izq");
        Show(state);
    }

    // ---- the buttons

    public void PointerDownAdelante()
    {
        adelante = true;
        Face(right: true);
    }

    public void PointerUpAdelante() => adelante = false;

    public void PointerDownAtras()
    {
        atras = true;
        Face(right: false);
    }

    public void PointerUpAtras() => atras = false;

    public void PointerDownSalto() => salto = true;

    // ---- moving

    protected override void OnPhysicsStep()
    {
        if (MayWalk())
            Step(horizontalMove);
    }

    bool MayWalk()
    {
        if (wall_DerCheck is null || wall_IzqCheck is null)
            return true;
        var (right, left) = (IsWall(wall_DerCheck), IsWall(wall_IzqCheck));
        return !right && !left || right && izquierda || left && derecha;
    }

    bool IsWall(SceneObject side) => Solid(side, Radius, layerMask) > 1;

    protected override void OnFrame()
    {
        isGrounded = Solid(groundCheck, Radius) > 1;
        horizontalMove = atras ? -speed : adelante ? speed : 0;
        caminar = horizontalMove != 0;
        footSource.Enabled = pasos;
        if (teclado)
            FollowKeys();
        if (botones)
            FollowButtons();
    }

    void FollowKeys()
    {
        var keys = Game.Input.Horizontal;
        if (keys.Held)
        {
            moveInput = keys.Value;
            if (MayWalk())
            {
                Step(moveInput);
                Stride();
            }
        }
        else
            Stand();
        if (moveInput != 0)
            Face(moveInput > 0);
        if (Game.Input.Jumped && isGrounded)
            KeyJump();
        Fly();
    }

    void FollowButtons()
    {
        if (caminar)
            Stride();
        else
            Stand();
        if (salto && isGrounded)
        {
            ButtonJump();
            salto = false;
        }
        Fly();
    }

    void Face(bool right) => (derecha, izquierda) = (right, !right);

    void Stride()
    {
        if (isGrounded)
            Show("Correr", steps: true);
    }

    void Stand()
    {
        if (isGrounded && !hablando)
            Show("Idle", steps: false);
    }

    void Fly()
    {
        if (!isGrounded)
            Show("Saltar", steps: false);
    }

    /// <summary>Nothing is shown before he has a side to look to.</summary>
    void Show(string state, bool? steps = null)
    {
        if (!derecha && !izquierda)
            return;
        ChangeAnimationState(state + (derecha ? "_D" : "_I"));
        pasos = steps ?? pasos;
    }

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Scholar.Remark)
            soundManager.RandomizeVoice(soundManager.frasesAleatorias);
        if (other.Tag is Coin or Scholar.Remark)
            other.Destroy();
    }
}
