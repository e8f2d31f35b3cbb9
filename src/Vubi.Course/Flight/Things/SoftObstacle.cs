using System.Numerics;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Flight.Things;

/// <summary>
/// What the flyer bumps into. It wobbles, and helps him round: a child that only lets him fly gets past everything.
/// </summary>
public sealed class SoftObstacle : Component
{
    public const string Bump = "Bump";

    /// <summary>Units a second, and how many more with each second that he is held up. Whoever steers against it gets on, too.</summary>
    const float Help = 2.6f, MoreHelp = 10;

    float held;

    /// <summary>1 helps him over it, -1 under it, 0 whichever is nearer.</summary>
    public int Way;

    /// <summary>It is on its way itself, and lets him through at once: else it would push him back.</summary>
    public bool Yields;

    public Animator? look;
    public Template? puff;

    /// <summary>A star flies right through it.</summary>
    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Runner.Player && !Object.Get<Collider>().IsTrigger)
            Give(other.Position);
    }

    /// <summary>The flyer has bumped into it there.</summary>
    internal void Give(Vector2 place)
    {
        held = 0;
        if (Yields)
            Object.Get<Collider>().IsTrigger = true;
        look?.Fire(Bump);
        puff?.Copy(this, place);
    }

    protected override void OnContactStay(Contact contact)
    {
        if (contact.Other.Tag != Runner.Player)
            return;
        var way = Way != 0 ? Way : contact.Other.Position.Y >= Object.Position.Y ? 1 : -1;
        contact.Other.Position += new Vector2(0, way * (Help + MoreHelp * held) * Time.Delta);
        held += Time.Delta;
    }
}
