using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>What every way of steering Vavoruv shares: his measures, his buttons, and the figure that shows what he does.</summary>
public abstract class Walker : Component
{
    string? currentAnimaton;

    protected Body rigidbody { get; private set; } = null!;

    public ChapterDirector soundManager = null!;

    /// <summary>Sounds exactly while it is enabled.</summary>
    public SoundSource footSource = null!;

    /// <summary>Units a second, and the push of a jump: divided by his mass it is the speed upwards.</summary>
    public float movingSpeed = 4.5f, jumpForce = 12.5f;

    public float speed = 5;

    /// <summary>At his feet. Whatever is there beside himself carries him.</summary>
    public SceneObject groundCheck = null!;

    public Animator animator = null!;

    /// <summary>Walk buttons, for a finger.</summary>
    public Button buttonDer = null!, buttonIzq = null!;

    /// <summary>He listens to the arrow keys.</summary>
    public bool teclado;

    /// <summary>Where walls lie.</summary>
    public int layerMask = 1 << Scholar.GroundLayer;

    /// <summary>He stands on something.</summary>
    public bool isGrounded { get; protected set; }

    protected override void OnCreated() => rigidbody = Object.Get<Body>();

    /// <summary>Takes the child's finger off the walk buttons.</summary>
    public virtual void clickUp()
    {
        buttonDer.Release();
        buttonIzq.Release();
    }

    /// <summary>How many solid things are there, he himself among them.</summary>
    protected int Solid(SceneObject place, float radius, int mask = PhysicsWorld.All) =>
        Game.Physics.Circle(place.Position, radius, mask).Count(c => !c.IsTrigger);

    /// <summary>One step to the side, as long as the time allows but never past the target.</summary>
    protected void Step(float way) =>
        Object.Position += Object.Right * Math.Clamp(way, -movingSpeed * Time.Delta, movingSpeed * Time.Delta);

    /// <summary>A state that is asked for again isn't begun anew.</summary>
    public void ChangeAnimationState(string newAnimation)
    {
        if (newAnimation == currentAnimaton)
            return;
        // he leaves the ground at once, and is softer in all else
        animator.Play(newAnimation, isGrounded ? .08f : 0);
        currentAnimaton = newAnimation;
    }
}
