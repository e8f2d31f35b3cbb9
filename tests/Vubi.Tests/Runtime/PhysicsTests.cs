/*
 * Checks which touches physics reports, and how bodies, triggers, parents and queries behave. Ear
 * components write down what their object is told, and most tests compare that list after counted
 * frames of 1/60 s. Meeting builds the usual pair: a flyer with a body whose collider sits on its
 * child "guide", and a house without a body at X 3. Tests then move the flyer, switch colliders or
 * change parents, and run frames, since touches are only told while frames run.
 */
using System.Numerics;
using Vubi.Runtime;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Tests.Runtime;

public class PhysicsTests
{
    /// <summary>Writes down what it is told: "+t house" a trigger begins, "-c house" a solid contact ends. Stays are counted.</summary>
    sealed class Ear : Component
    {
        /// <summary>
        /// Kept in the order of arrival, so a test can see an exit before an enter.
        /// </summary>
        public readonly List<string> Heard = [];
        public int Stays;

        protected override void OnTriggerEnter(SceneObject other) => Heard.Add("+t " + other.Name);
        protected override void OnTriggerExit(SceneObject other) => Heard.Add("-t " + other.Name);
        protected override void OnTriggerStay(SceneObject other) => Stays++;
        protected override void OnContactEnter(Contact contact) => Heard.Add("+c " + contact.Other.Name);
        protected override void OnContactExit(Contact contact) => Heard.Add("-c " + contact.Other.Name);
    }

    /// <summary>
    /// The collider is on the guide but the Ear is on the flyer, so what the flyer hears has come
    /// up from a child to the object with the body. The two frames let physics take in the objects
    /// before a test moves them.
    /// </summary>
    static (Game Game, SceneObject Flyer, SceneObject Guide, SceneObject House) Meeting(bool guideTrigger, bool houseTrigger)
    {
        SceneObject flyer = null!, guide = null!, house = null!;
        var game = Stage.Game(("s", s =>
        {
            flyer = s.Add("flyer", o =>
            {
                o.Add<Body>();
                o.Add<Ear>();
                guide = o.Add("guide", g => g.Add<CapsuleCollider>(c => c.IsTrigger = guideTrigger));
            });
            house = s.Add("house", new Vector2(3, 0), o =>
            {
                o.Add<BoxCollider>(c => c.IsTrigger = houseTrigger);
                o.Add<Ear>();
            });
        }));
        game.Scenes.Load("s");
        game.Frames(2);
        return (game, flyer, guide, house);
    }

    /// <summary>The flyer flies against a house, and something changes while they touch.</summary>
    [Theory]
    [InlineData(false, false, "", "+c house")]
    [InlineData(true, false, "", "+t house")]
    [InlineData(false, true, "", "+t house")]
    [InlineData(true, true, "", "+t house")]
    [InlineData(true, false, "solid", "+t house,-t house,+c house")]
    [InlineData(false, false, "trigger", "+c house,-c house")]
    [InlineData(true, true, "solid", "+t house")]
    [InlineData(true, false, "house off", "+t house,-t house")]
    [InlineData(false, false, "house off", "+c house,-c house")]
    [InlineData(true, false, "house gone", "+t house,-t house")]
    [InlineData(true, false, "collider off and on", "+t house,-t house,+t house")]
    public void Each_touch_is_told_once(bool guideTrigger, bool houseTrigger, string change, string heard)
    {
        var (game, flyer, guide, house) = Meeting(guideTrigger, houseTrigger);
        // 40 frames at 4 units a second are about 2.7 units, enough to reach the house's side at
        // 2.5.
        flyer.Get<Body>().Velocity = new(4, 0);
        game.Frames(40);
        // Stopped here, so that only the change below can end the touch.
        flyer.Get<Body>().Velocity = Vector2.Zero;
        var collider = guide.Get<CapsuleCollider>();
        // An empty change leaves the touch as it is, which shows that lasting contact isn't told
        // again. Making the guide solid changes nothing when the house is a trigger too, because
        // one trigger is enough to make the touch a trigger touch.
        switch (change)
        {
            case "solid": collider.IsTrigger = false; break;
            case "trigger": collider.IsTrigger = true; break;
            case "house off": house.SetActive(false); break;
            case "house gone": house.Destroy(); break;
            case "collider off and on":
                collider.Enabled = false;
                // Without frames in between, physics would see no time at which the collider was
                // off.
                game.Frames(2);
                collider.Enabled = true;
                break;
        }
        game.Frames(5);
        // The exit is told even when the house has been destroyed, and its name can still be read
        // in the handler.
        Assert.Equal(heard, string.Join(",", flyer.Get<Ear>().Heard));
        Assert.Empty(game.Log.Errors);
    }

    [Fact]
    public void Solid_things_stop_each_other_and_overlaps_are_pushed_apart_gently()
    {
        var (game, flyer, guide, house) = Meeting(true, false);
        // As a trigger the guide can be put inside the house, whose side is at 2.5; made solid
        // afterwards, it starts with a deep overlap.
        flyer.Position = new(2.6f, 0);
        game.Frames(2);
        guide.Get<CapsuleCollider>().IsTrigger = false;
        var before = flyer.Position;
        game.Frames(1);
        // Undoing the overlap may take several frames; a single one moves the flyer by no more
        // than .25.
        Assert.InRange(Vector2.Distance(before, flyer.Position), 0, .25f);
        game.Frames(60);
        Assert.InRange(flyer.Position.X, 1, 2.3f);
        Assert.Equal(0, flyer.Rotation);
        // The house has no body, so the flyer alone gives way.
        Assert.Equal(new Vector2(3, 0), house.Position);
    }

    [Fact]
    public void Both_sides_hear_a_touch_even_if_the_first_ends_it()
    {
        var (game, flyer, guide, house) = Meeting(true, false);
        flyer.Add<Toucher>();
        flyer.Position = new(2.6f, 0);
        game.Frames(1);
        // Toucher switches the guide's collider off while the touch is being told, yet the house
        // must still hear of it. What it hears is the collider's own object, the guide, not the
        // flyer that has the body.
        Assert.Equal(["+t guide"], house.Get<Ear>().Heard);
    }

    /// <summary>
    /// Acts from within the handler, in the middle of the telling.
    /// </summary>
    sealed class Toucher : Component
    {
        protected override void OnTriggerEnter(SceneObject other) => Object.Child("guide")!.Get<CapsuleCollider>().Enabled = false;
    }

    /// <summary>A moved trigger without a body meets a spark that has one, and a carried child keeps up with its parent.</summary>
    [Fact]
    public void Triggers_meet_bodies_and_children_are_carried()
    {
        SceneObject spark = null!, field = null!, boat = null!, sailor = null!;
        var game = Stage.Game(("s", s =>
        {
            spark = s.Add("spark", o => { o.Add<Body>(); o.Add<Ear>(); o.Add<CircleCollider>(c => c.IsTrigger = true); });
            field = s.Add("field", new Vector2(5, 0), o => o.Add<CircleCollider>(c => c.IsTrigger = true));
            boat = s.Add("boat", new Vector2(0, 4), o =>
            {
                o.Add<Body>(b => b.Velocity = new(2, 0));
                sailor = o.Add("sailor", new Vector2(0, 1), c => c.Add<Body>(b => b.Velocity = new(0, 1)));
            });
        }));
        game.Scenes.Load("s");
        game.Frames(2);
        // Moved by its position alone. The spark's body is enough for the pair to be noticed.
        field.Position = new(.5f, 0);
        game.Frames(58);
        Assert.Equal(["+t field"], spark.Get<Ear>().Heard);
        Assert.Equal(2, boat.Position.X, 1);
        // The sailor's velocity comes on top of the boat's movement: X 2 is the boat's alone, Y 6
        // is 4 + 1 + its own 1.
        Assert.Equal(2, sailor.Position.X, 1);
        Assert.Equal(6, sailor.Position.Y, 1);
    }

    /// <summary>Whoever lands on a moving platform becomes its child, and keeps touching it wherever it goes.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_platform_carries_its_rider(bool platformHasBody)
    {
        SceneObject platform = null!, rider = null!;
        var game = Stage.Game(("s", s =>
        {
            rider = s.Add("rider", new Vector2(0, 2), o => { o.Add<Body>(b => b.Gravity = 10); o.Add<CapsuleCollider>(); });
            platform = s.Add("platform", o =>
            {
                // A platform that is only a moved collider has to carry as well as one with a
                // kinematic body.
                if (platformHasBody)
                    o.Add(new Body { Kind = BodyKind.Kinematic });
                o.Add<BoxCollider>(c => c.Size = new(4, .5f));
                o.Add<Ear>();
                o.Add<Carrier>();
                // The platform moves sideways and, following the sine, both up and down. It must
                // not lose its rider when it sinks.
                o.Add<Probe>(p => p.Frame = _ => o.Position += new Vector2(2, 2 * MathF.Sin((float)p.Time.Now)) * p.Time.Delta);
            });
        }));
        game.Scenes.Load("s");
        game.Frames(60);
        // Taken after a second, when the rider has fallen and come to rest.
        var place = rider.Position - platform.Position;
        game.Frames(240);
        Assert.InRange(Vector2.Distance(place, rider.Position - platform.Position), 0, .02f);
        // Upwards faster than the platform ever moves, so the contact ends and Carrier lets the
        // rider go. One enter and one exit in all show that it held until then.
        rider.Get<Body>().Velocity = new(0, 8);
        game.Frames(10);
        Assert.Null(rider.Parent);
        Assert.Equal(["+c rider", "-c rider"], platform.Get<Ear>().Heard);
    }

    /// <summary>
    /// Changes the parent from within the contact handlers, so physics must cope with a new
    /// hierarchy while it is telling.
    /// </summary>
    sealed class Carrier : Component
    {
        protected override void OnContactEnter(Contact contact) => contact.Other.SetParent(Object);
        protected override void OnContactExit(Contact contact) => contact.Other.SetParent(null);
    }

    /// <summary>A part that comes under a body moves with it, and the body's object hears of its contacts.</summary>
    [Fact]
    public void A_part_that_gets_a_new_parent_belongs_to_its_body()
    {
        var (game, flyer, _, house) = Meeting(true, false);
        var part = flyer.Scene.Add("part", new Vector2(0, 1), o => o.Add<CircleCollider>(c => c.IsTrigger = true));
        // Lets physics take in the part on its own first, so that the new parent really changes
        // what it belongs to.
        game.Frames(1);
        part.SetParent(flyer);
        // The part stays one unit above the flyer, which puts it at (2.6, 0), inside the house.
        flyer.Position = new(2.6f, -1);
        game.Frames(1);
        Assert.Contains("+t part", house.Get<Ear>().Heard);
        Assert.Contains("+t house", flyer.Get<Ear>().Heard);
    }

    [Fact]
    public void Rays_boxes_and_circles_find_what_is_on_their_layers()
    {
        var (game, flyer, _, house) = Meeting(false, false);
        house.Layer = 4;
        var world = game.Physics;
        // The last argument is a bit mask of layers, so layer 4 is 1 << 4. The house is 1 wide, so
        // its near side is 2.5 away; a ray of length 2 falls short.
        Assert.Equal(2.5f, world.Ray(Vector2.Zero, Vector2.UnitX, 9, 1 << 4)!.Value.Distance, 2);
        Assert.Null(world.Ray(Vector2.Zero, Vector2.UnitX, 9, 1 << 5));
        Assert.Null(world.Ray(Vector2.Zero, Vector2.UnitX, 2, 1 << 4));
        // A box of size 1 touches with its front, half a unit before its centre, hence 2 and not
        // 2.5.
        Assert.Equal(2f, world.Box(Vector2.Zero, Vector2.One, Vector2.UnitX, 9, 1 << 4)!.Value.Distance, 1);
        // Reaches from .1 to 2.9 and is given no mask, so it finds the guide as well as the house.
        Assert.Equal(2, world.Circle(new(1.5f, 0), 1.4f).Count);
    }
}
