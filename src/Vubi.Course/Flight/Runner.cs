using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Flight;

/// <summary>
/// Flies the guide through a course as the child steers, and answers what he meets. It sits on the flyer, whose child is the
/// guide himself. Powers and what single lessons add are components beside it; their routines run on it, so that all of them
/// can be ended at once.
/// </summary>
public sealed class Runner : Component
{
    /// <summary>The flyer's own name and tag, by which others know him.</summary>
    public const string Player = "Player";

    /// <summary>What the course's things are tagged with: a spark, a zone of praise, a car that he greets, whatever he bumps into.</summary>
    public const string Spark = "Ire", Praise = "Fel", Car = "Car", House = "HouseCollider";

    /// <summary>Makes him small for the flight; fired on the flyer's own animator.</summary>
    public const string Small = "Pequeño";

    /// <summary>He stays that near to the middle of the picture's height.</summary>
    public const float Height = 3.8f;

    const float BumpSeconds = 1, PushBack = 1.2f;

    Body rb2d = null!;
    int collisionNumber;
    bool colision;

    /// <summary>What he has bumped into and may still slide along, and when he touched it last.</summary>
    (SceneObject? House, double At) bumped;

    /// <summary>The ring he flew through last. Whoever touches its rim twice is still praised once.</summary>
    SceneObject? ring;

    public RunnerProfile Profile { get; init; }

    public Vubi vubi = null!;
    public SingleJoystick singleJoystick = null!;
    public FlightDirector SoundManager = null!;

    /// <summary>The ways to the book and out of the scene.</summary>
    public PathMover splineCheckPoint1 = null!, splineCheckPoint5 = null!;

    /// <summary>The sparkle that a taken spark leaves.</summary>
    public Template magic = null!;

    /// <summary>Flashes at a bump, where the lesson has it.</summary>
    public Animator? damageScreen;

    /// <summary>A spark is taken; the scene begins.</summary>
    public Clip? Ire, magia;

    /// <summary>What he says when he bumps into something.</summary>
    public Clip[] Colision = [];

    /// <summary>The child steers. The director gives it, a checkpoint takes it.</summary>
    public bool canMove;

    /// <summary>By what the child steers; each that is on counts.</summary>
    public bool giroscopio, teclado, joystick;

    /// <summary>Forward by himself; with the keys up and down, or with the joystick anywhere; by tilting the device.</summary>
    public float moveSpeed = RunnerProfile.UsualSpeed, moveSpeedJoystick = 5, acelerometro = 5;

    /// <summary>He is on the way to the book; he is on the way out.</summary>
    public bool ischeckPoint, ischeckPoint2;

    /// <summary>Houses let him through while this is a trigger.</summary>
    public CapsuleCollider Shape => vubi.Object.Get<CapsuleCollider>();

    /// <summary>The guide's own.</summary>
    internal Animator AnimatorVubi => vubi.animatorVubi;

    public void MoveCan(bool x) => canMove = x;

    protected override void OnStart()
    {
        rb2d = Object.Get<Body>();
        if (Profile.StartClip)
            SoundManager.PlaySingleFx(magia);
    }

    // ---- steering

    protected override void OnPhysicsStep()
    {
        var place = Object.Position;
        if (Math.Abs(place.Y) > Height)
            Object.Position = place with { Y = Math.Clamp(place.Y, -Height, Height) };

        if (!canMove)
            rb2d.Velocity = Vector2.Zero;
        else
            Steer();

        if (colision)
            rb2d.AddForce(new Vector2(-PushBack * Time.Delta, 0));
    }

    void Steer()
    {
        if (giroscopio)
            rb2d.Velocity = new(moveSpeed, Game.Input.Acceleration.Y * acelerometro);
        if (teclado)
            rb2d.Velocity = new(moveSpeed, Game.Input.Vertical.Value * moveSpeedJoystick);
        if (joystick)
        {
            var way = singleJoystick.GetInputDirection() * moveSpeedJoystick * Time.Delta;
            Object.Position += colision ? way with { X = 0 } : way;
        }
    }

    // ---- what he meets

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Spark)
        {
            SoundManager.PlaySingleFx(Ire);
            other.Destroy();
            magic.Copy(this, other.Position, other.Rotation);
        }
        else if (other.Tag == Profile.FirstTag)
        {
            ischeckPoint = true;
            HandOver(splineCheckPoint1);
        }
        else if (other.Tag == Profile.ExitTag)
        {
            (ischeckPoint, ischeckPoint2) = (false, true);
            HandOver(splineCheckPoint5);
        }
        else if (other.Tag == Praise && other != ring)
        {
            ring = other;
            SayNext(SoundManager.ListaAciertosVuelos);
        }
        else if (other.Tag == Car)
            SayNext(SoundManager.Carros);
    }

    /// <summary>Turns to the child when he comes to the book, or says goodbye on the way out.</summary>
    internal void EndFlight()
    {
        if (ischeckPoint)
            Land(Vubi.Frontal);
        if (ischeckPoint2)
            Land(Vubi.Salida);
    }

    void Land(string trigger)
    {
        var clip = AnimatorVubi.Clip;
        if (clip is not ("PowerUpStar" or "VueloLateral"))
            return;
        AnimatorVubi.Fire(clip == "PowerUpStar" ? Vubi.OutStar : Vubi.Frontal);
        AnimatorVubi.Fire(trigger);
    }

    void HandOver(PathMover path)
    {
        singleJoystick.JoystickOff();
        path.StartMove();
        canMove = false;
    }

    /// <summary>Says what stands at this place of a list, and goes on to the next. Past its end nothing is left to say.</summary>
    internal void SayNext(Clip[] lines)
    {
        if (collisionNumber < lines.Length)
            SoundManager.PlaySingleVoice(lines[collisionNumber]);
        collisionNumber++;
    }

    protected override void OnContactEnter(Contact contact)
    {
        if (Profile.LogsCollisions)
            Game.Log.Write("collision");
        if (contact.Other.Tag != House)
            return;
        var slides = contact.Other == bumped.House && Time.Now < bumped.At + BumpSeconds;
        bumped = (contact.Other, Time.Now);
        if (slides)
            return;
        Game.Instance<ProgressBar>()?.LoseIre();
        SoundManager.RandomizeVoice(Colision);
        PlayCollision();
        vubi.choque();
        damageScreen?.Fire("Damage");
        contact.Other.Find<SoftObstacle>()?.Give(contact.Point);
    }

    protected override void OnContactStay(Contact contact)
    {
        if (contact.Other == bumped.House)
            bumped.At = Time.Now;
    }

    public void PlayCollision() => Run(_PlayCollision());

    Steps _PlayCollision()
    {
        moveSpeed = Profile.Speed;
        colision = true;
        try
        {
            yield return Wait.Seconds(BumpSeconds);
        }
        finally
        {
            // also when a new power ends all routines: else he would be held back for the rest of the flight
            colision = false;
        }
    }
}
