/*
 * Ties bodies and colliders to an Aether world and reports their contacts. Components enter and
 * leave through Add and Remove, and the Tag of a fixture or solid leads back to them. Step first
 * brings the solids up to date with the scene, lets the library move them and writes the result
 * back; then FindTouches compares this step's pairs with those of the last, and Tell calls the
 * handlers. Ray, Box and Circle question the same world.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using Vubi.Runtime.Objects;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Runtime.Physics;

/// <summary>
/// Moves bodies and tells who touches whom. The physics library keeps solid things apart; who passes through a trigger is
/// found here, since triggers also meet things that the library would not bring together.
/// </summary>
public sealed class PhysicsWorld
{
    /// <summary>
    /// Made through Ordered, so that two colliders give the same key whichever is found first.
    /// </summary>
    readonly record struct Pair(Collider A, Collider B);

    readonly record struct Touch(bool Solid, Vector2 Point);

    readonly record struct Report(Pair Pair, Touch Touch, Moment Moment);

    enum Moment { Begins, Stays, Ends }

    readonly World world = new(new nkast.Aether.Physics2D.Common.Vector2(0, 0));
    readonly List<Body> bodies = [];
    readonly List<Collider> colliders = [];
    /// <summary>
    /// Refilled by each area query, so a result has to be used up before the next one is asked.
    /// </summary>
    readonly List<Fixture> near = [];
    readonly QueryReportFixtureDelegate collect;
    readonly List<Report> reports = [];
    long count;
    Dictionary<Pair, Touch> touches = [], before = [];

    /// <summary>
    /// Returning true keeps the query going through all fixtures in the box.
    /// </summary>
    internal PhysicsWorld() => collect = fixture =>
    {
        near.Add(fixture);
        return true;
    };

    // ---- what there is

    internal void Add(Body body)
    {
        var o = body.Object;
        var solid = world.CreateBody(o.Position.ToPhysics(), o.Rotation * MathF.PI / 180, body.Kind switch
        {
            BodyKind.Dynamic => BodyType.Dynamic,
            BodyKind.Kinematic => BodyType.Kinematic,
            _ => BodyType.Static,
        });
        solid.SleepingAllowed = false;
        solid.FixedRotation = body.FreezeRotation;
        solid.Tag = body;
        // Read before Solid is set, because from then on the getter asks the new solid, which is
        // still at rest.
        var velocity = body.Velocity;
        body.Solid = solid;
        body.Velocity = velocity;
        body.SeenMoves = o.Moves;
        bodies.Add(body);
        // Comes after Solid is set, since MakeFixture puts the colliders on it.
        Recarry(o);
    }

    internal void Remove(Body body)
    {
        bodies.Remove(body);
        var solid = body.Solid!;
        // The order matters: without Solid the colliders are made anew elsewhere, and they can
        // still be taken off the old solid because it leaves the world last.
        body.Solid = null;
        Recarry(body.Object);
        world.Remove(solid);
    }

    static bool IsBelow(SceneObject o, SceneObject above)
    {
        for (var up = o.Parent; up is not null; up = up.Parent)
            if (up == above)
                return true;
        return false;
    }

    /// <summary>Colliders below a body that comes or goes belong to another one now.</summary>
    void Recarry(SceneObject o)
    {
        foreach (var collider in colliders)
            if (collider.Object == o || IsBelow(collider.Object, o))
                MakeFixture(collider);
    }

    internal void Add(Collider collider)
    {
        // Numbers only rise, so a collider that is enabled again goes to the end of the order.
        collider.Number = ++count;
        colliders.Add(collider);
        MakeFixture(collider);
    }

    internal void Remove(Collider collider)
    {
        // Its pairs are still in touches, so the next step finds them gone and reports their end.
        colliders.Remove(collider);
        RemoveFixture(collider);
    }

    void MakeFixture(Collider collider)
    {
        RemoveFixture(collider);
        // Body comes first because Place measures from it.
        collider.Body = BodyOf(collider);
        collider.MadeAt = Place(collider);
        collider.SeenMoves = collider.Object.Moves;
        // Without a solid to carry it, the collider gets a static one of its own, which stays
        // untagged; RemoveFixture knows it by that.
        var solid = collider.Body?.Solid ?? world.CreateBody(collider.Object.Position.ToPhysics());
        var fixture = solid.CreateFixture(collider.Shape(collider.MadeAt));
        fixture.Tag = collider;
        fixture.Friction = 0;
        fixture.Restitution = 0;
        SetSolid(fixture, !collider.IsTrigger);
        collider.Fixture = fixture;
    }

    void RemoveFixture(Collider collider)
    {
        if (collider.Fixture is not { } fixture)
            return;
        collider.Fixture = null;
        // A body's solid can carry other fixtures and stays; one made for this collider alone goes
        // with it.
        if (fixture.Body.Tag is Body)
            fixture.Body.Remove(fixture);
        else
            world.Remove(fixture.Body);
    }

    internal static void SetSolid(Fixture fixture, bool solid)
    {
        // With no category to collide with, the library makes no contacts for a trigger, though
        // area queries still find it. FindTouches depends on that.
        fixture.IsSensor = !solid;
        fixture.CollidesWith = solid ? Category.All : Category.None;
    }

    /// <summary>
    /// A nearest body that is switched off counts as none.
    /// </summary>
    static Body? BodyOf(Collider collider) => collider.Object.FindAbove<Body>() is { On: true } body ? body : null;

    /// <summary>A collider's place as the unscaled space of whatever carries it sees it.</summary>
    static Matrix3x2 Place(Collider collider)
    {
        // Only the position is left to the collider's own solid. Rotation and scale stay in the
        // shape, which is why that solid keeps the angle 0.
        if (collider.Body?.Object is not { } carrier)
            return collider.Object.World with { Translation = default };
        // Applied from left to right: into the world, back by the carrier's position, then against
        // its rotation. A collider at (5, 2) on a carrier at (5, 0) turned by 90 degrees comes out
        // at (2, 0).
        var turn = Matrix3x2.CreateRotation(-carrier.Rotation * MathF.PI / 180);
        return collider.Object.World * Matrix3x2.CreateTranslation(-carrier.Position) * turn;
    }

    // ---- a step

    internal void Step()
    {
        foreach (var body in bodies)
            Prepare(body);
        foreach (var collider in colliders)
            Follow(collider);
        world.Step((float)Time.Step);
        foreach (var body in bodies)
            WriteBack(body);
        FindTouches();
        // Handlers run last, when the loops over bodies and colliders are done, so they may enable
        // or disable some without breaking a loop.
        Tell();
    }

    static void Prepare(Body body)
    {
        var (o, solid) = (body.Object, body.Solid!);
        // A different count means that the object was moved by something other than its own
        // physics, so the solid jumps after it.
        if (body.SeenMoves != o.Moves)
        {
            solid.SetTransform(o.Position.ToPhysics(), o.Rotation * MathF.PI / 180);
            body.SeenMoves = o.Moves;
        }
        // The speed that covers the distance in one step: 1 unit in .02 seconds makes 50 units a
        // second. WriteBack takes it away again.
        if (body.Target is { } target)
            solid.LinearVelocity = ((target - o.Position) / (float)Time.Step).ToPhysics();
        // Multiplied by the mass, so that all fall alike; a force lasts one step and has to be
        // given anew.
        if (body.Gravity != 0 && body.Kind == BodyKind.Dynamic)
            solid.ApplyForce(new nkast.Aether.Physics2D.Common.Vector2(0, -body.Gravity * solid.Mass));
        solid.FixedRotation = body.FreezeRotation;
        // Taken after any jump, so that WriteBack measures just what physics moved.
        body.Before = solid.Position.ToNumerics();
    }

    void Follow(Collider collider)
    {
        if (collider.SeenMoves == collider.Object.Moves)
            return;
        collider.SeenMoves = collider.Object.Moves;
        // A collider that merely rode along with its body keeps its fixture. A new one is made
        // when the carrier or the place relative to it has changed.
        if (BodyOf(collider) != collider.Body || !Same(Place(collider), collider.MadeAt))
            MakeFixture(collider);
        else if (collider.Body is null)
            collider.Fixture!.Body.SetTransform(collider.Object.Position.ToPhysics(), 0);
    }

    /// <summary>
    /// Rounding errors don't cost a new fixture. The comparison is with the place where it was
    /// made, so slow changes add up: .004 a step passes the slack at the third.
    /// </summary>
    static bool Same(Matrix3x2 a, Matrix3x2 b)
    {
        const float slack = .01f;
        return Math.Abs(a.M11 - b.M11) < slack && Math.Abs(a.M12 - b.M12) < slack && Math.Abs(a.M21 - b.M21) < slack
            && Math.Abs(a.M22 - b.M22) < slack && Math.Abs(a.M31 - b.M31) < slack && Math.Abs(a.M32 - b.M32) < slack;
    }

    static void WriteBack(Body body)
    {
        var (o, solid) = (body.Object, body.Solid!);
        if (body.Target is not null)
        {
            solid.LinearVelocity = default;
            body.Target = null;
        }
        if (body.Kind == BodyKind.Static)
            return;
        var way = solid.Position.ToNumerics() - body.Before;
        // If the count has changed since Prepare, a parent written back earlier has carried the
        // object along, and only its own way is added: carried from 3 to 4 with a way of .5, it
        // ends at 4.5.
        if (way != Vector2.Zero)
            o.Position = body.SeenMoves == o.Moves ? solid.Position.ToNumerics() : o.Position + way;
        if (!body.FreezeRotation)
            o.Rotation = solid.Rotation * 180 / MathF.PI;
        // a carried child's body follows its object with the next step
        body.SeenMoves = Vector2.DistanceSquared(o.Position, solid.Position.ToNumerics()) < 1e-9f ? o.Moves : o.Moves - 1;
    }

    // ---- who touches whom

    void FindTouches()
    {
        (touches, before) = (before, touches);
        // After the swap this is the older of the two dictionaries, emptied for use again, while
        // before holds the last step.
        touches.Clear();
        // The contacts form a ring that is closed by ContactList itself, which is no contact.
        for (var contact = world.ContactList.Next; contact != world.ContactList; contact = contact.Next)
            if (contact is { IsTouching: true, Enabled: true })
            {
                var pair = Ordered((Collider)contact.FixtureA.Tag, (Collider)contact.FixtureB.Tag);
                contact.GetWorldManifold(out _, out var points);
                touches.TryAdd(pair, new Touch(true, points[0].ToNumerics()));
            }
        // Only colliders on moving kinds of bodies search, so two that stand still never meet
        // through a trigger. When both search, they find the same pair and TryAdd keeps it once.
        foreach (var collider in colliders)
            if (collider.Body is { Kind: not BodyKind.Static })
                foreach (var other in Near(collider.Fixture!))
                {
                    var with = (Collider)other.Tag;
                    // The query compares bounding boxes, so the shapes are tested too. Colliders
                    // of one owner don't notice each other, which also rules out the fixture
                    // itself.
                    if ((collider.IsTrigger || with.IsTrigger) && with.Owner != collider.Owner && Overlap(collider.Fixture!, other))
                        touches.TryAdd(Ordered(collider, with), new Touch(false, default));
                }

        reports.Clear();
        foreach (var (pair, touch) in touches)
        {
            // When a known pair changes its kind, the old kind ends first. From trigger to solid a
            // contact then begins; from solid to trigger it goes on as staying, with no enter
            // call.
            var known = before.TryGetValue(pair, out var old);
            if (known && touch.Solid != old.Solid)
                reports.Add(new(pair, old, Moment.Ends));
            // what turns into a trigger under a touch is not met a second time
            reports.Add(new(pair, touch, known && (old.Solid || !touch.Solid) ? Moment.Stays : Moment.Begins));
        }
        foreach (var (pair, touch) in before)
            if (!touches.ContainsKey(pair))
                reports.Add(new(pair, touch, Moment.Ends));
    }

    static Pair Ordered(Collider a, Collider b) => a.Number < b.Number ? new(a, b) : new(b, a);

    List<Fixture> Near(Fixture fixture)
    {
        near.Clear();
        fixture.Body.GetTransform(out var place);
        fixture.Shape.ComputeAABB(out var box, ref place, 0);
        world.QueryAABB(collect, ref box);
        return near;
    }

    static bool Overlap(Fixture a, Fixture b)
    {
        a.Body.GetTransform(out var placeA);
        b.Body.GetTransform(out var placeB);
        return Collision.TestOverlap(a.Shape, 0, b.Shape, 0, ref placeA, ref placeB);
    }

    void Tell()
    {
        for (var i = 0; i < reports.Count; i++)
        {
            var (pair, touch, moment) = reports[i];
            Tell(pair.A, pair.B, touch, moment);
            Tell(pair.B, pair.A, touch, moment);
        }
    }

    static void Tell(Collider mine, Collider other, Touch touch, Moment moment)
    {
        // The collider's own object hears of it first, then the one with the body, if that is
        // another.
        Tell(mine.Object, other, touch, moment);
        if (mine.Owner != mine.Object)
            Tell(mine.Owner, other, touch, moment);
    }

    static void Tell(SceneObject o, Collider other, Touch touch, Moment moment)
    {
        // Asked for each report, so an object that a handler has just deactivated hears no more.
        if (!o.Active)
            return;
        for (var i = 0; i < o.Components.Count; i++)
        {
            var component = o.Components[i];
            if (component.Silent)
                continue;
            // Solid contacts name the owner of the other body, triggers the object on which the
            // other collider sits.
            if (touch.Solid)
            {
                var contact = new Contact(other.Owner, other, touch.Point);
                component.Call(moment switch
                {
                    Moment.Begins => static (c, t) => c.OnContactEnter(t),
                    Moment.Stays => static (c, t) => c.OnContactStay(t),
                    _ => static (c, t) => c.OnContactExit(t),
                }, contact);
            }
            else
                component.Call(moment switch
                {
                    Moment.Begins => static (c, t) => c.OnTriggerEnter(t),
                    Moment.Stays => static (c, t) => c.OnTriggerStay(t),
                    _ => static (c, t) => c.OnTriggerExit(t),
                }, other.Object);
        }
    }

    // ---- questions

    /// <summary>The mask that lets all layers through.</summary>
    public const int All = -1;

    /// <summary>
    /// One bit a layer: layer 3 passes if the mask contains 8.
    /// </summary>
    static bool On(int mask, Fixture fixture) => (mask & 1 << ((Collider)fixture.Tag).Object.Layer) != 0;

    /// <summary>The first thing that a ray meets on the layers of the mask, triggers included.</summary>
    public Hit? Ray(Vector2 from, Vector2 direction, float length, int mask = All)
    {
        Hit? hit = null;
        world.RayCast((fixture, point, _, part) =>
        {
            // -1 passes over the fixture. Returning part cuts the ray off there, so later reports
            // are nearer and the last one stands: .6 and then .2 of a length of 10 gives a
            // distance of 2.
            if (!On(mask, fixture))
                return -1;
            hit = new Hit((Collider)fixture.Tag, point.ToNumerics(), part * length);
            return part;
        }, from.ToPhysics(), (from + Vector2.Normalize(direction) * length).ToPhysics());
        return hit;
    }

    /// <summary>The first thing that a box meets on its way.</summary>
    public Hit? Box(Vector2 center, Vector2 size, Vector2 direction, float length, int mask = All)
    {
        // Units between two tries, and so the precision of the distance found.
        const float pace = .02f;
        var shape = new PolygonShape(PolygonTools.CreateRectangle(size.X / 2, size.Y / 2), 1);
        // Normalizing zero would give NaN; left at zero, the box is tried where it is.
        direction = direction == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(direction);
        // The last try falls exactly on the length: .05 is tried at 0, .02, .04 and .05.
        for (var way = 0f; ; way = Math.Min(length, way + pace))
        {
            var place = center + direction * way;
            // Point is the centre of the box at that moment, not the spot where the two touch.
            if (Touching(shape, place, mask).FirstOrDefault() is { } found)
                return new Hit(found, place, way);
            if (way >= length)
                return null;
        }
    }

    /// <summary>All that a circle touches.</summary>
    public List<Collider> Circle(Vector2 center, float radius, int mask = All) => Touching(new CircleShape(radius, 1), center, mask);

    List<Collider> Touching(Shape shape, Vector2 center, int mask)
    {
        var place = new Transform(center.ToPhysics(), 0);
        shape.ComputeAABB(out var box, ref place, 0);
        near.Clear();
        world.QueryAABB(collect, ref box);
        // A list of its own, since the caller may keep it while near is filled again.
        var found = new List<Collider>();
        foreach (var fixture in near)
        {
            fixture.Body.GetTransform(out var its);
            if (On(mask, fixture) && Collision.TestOverlap(shape, 0, fixture.Shape, 0, ref place, ref its))
                found.Add((Collider)fixture.Tag);
        }
        return found;
    }
}
