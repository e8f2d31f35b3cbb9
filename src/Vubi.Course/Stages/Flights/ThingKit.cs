/*
 * Turns the things of a course into scene objects under one course object. FlightStage hands them
 * in one by one, and Add sends each to the builder for its kind. As a rule the root carries tag
 * and collider while a child "look" carries the picture, so that a motion moves the picture and
 * leaves the collider alone. What must begin before the flyer arrives gets a trigger of its own
 * some units ahead: a bell for drifting clouds and lamps, a doorbell for gates. The Riris depend
 * on the order of calls, since each one's number is the count of those before it.
 */
using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Flights;

/// <summary>Builds what a course is made of.</summary>
sealed class ThingKit(SceneObject course, RunnerProfile profile)
{
    /// <summary>
    /// Width and height go against each other, .94 wide with 1.05 high, as in something soft. Both
    /// curves end at 1 and the turn at 0, so the return to "Still" shows no jump.
    /// </summary>
    static readonly AnimatorLayer Wobble = new AnimatorLayer()
        .State(new Motion("Still", 1))
        .State(new Motion("Wobble", .8f)
            .Turn("", Keys((0, 0), (.1f, 6), (.28f, -5), (.46f, 3), (.62f, -2), (.8f, 0)))
            .Scale("", Keys((0, 1), (.1f, .94f), (.28f, 1.04f), (.5f, .98f), (.8f, 1)), Keys((0, 1), (.1f, 1.05f), (.28f, .96f), (.5f, 1.02f), (.8f, 1))))
        .On(SoftObstacle.Bump, "Still", "Wobble").Then("Wobble", "Still");

    /// <summary>
    /// The swings of 3 and 1.5 seconds fit a whole number of times into the loop of 3, so it closes
    /// without a jerk. Keep that when changing a length.
    /// </summary>
    static readonly AnimatorLayer Float = new AnimatorLayer()
        .State(new Motion("Float", 3, loop: true).Move("look", y: Swing(.16f, 3)).Scale("look", Swing(.05f, 1.5f, 1)));

    /// <summary>Draws its halves in and opens its mouth wide.</summary>
    static readonly AnimatorLayer Yawn = new AnimatorLayer()
        .State(new Motion("Shut", 1))
        .State(new Motion("Open", .7f).Scale("top", y: Spring(1, .4f, .7f)).Scale("bottom", y: Spring(1, .4f, .7f)))
        .On("Open", "Shut", "Open");

    /// <summary>A ring that is glad when it is flown through.</summary>
    static readonly AnimatorLayer Glad = new AnimatorLayer()
        .State(new Motion("Wait", 3, loop: true).Scale("look", Swing(.03f, 1.5f, 1)))
        .State(new Motion("Glad", 1).Event(0, "Burst").Scale("look", Keys((0, 1), (.12f, 1.25f), (.35f, .92f), (.6f, 1.05f), (1, 1))))
        .On("Entrada", "Wait", "Glad");

    static readonly Template Puff = Sparkles.Template("Puff", Sparkles.Puff);

    const float SmallestHouse = 2.3f;

    readonly PictureBook pictures = course.Game.Pictures;

    /// <summary>The Riris of each zone, where a whole crowd waits.</summary>
    public List<Animator[]> Riris { get; } = [];

    /// <summary>
    /// A kind without a case here builds nothing and raises no error.
    /// </summary>
    public void Add(CourseThing thing)
    {
        switch (thing.What)
        {
            case Thing.Spark: AddSpark(thing.At); break;
            case Thing.Ring: AddRing(thing.At); break;
            case Thing.StandingHouse: AddStandingHouse(thing.At); break;
            case Thing.HangingHouse: AddHangingHouse(thing.At); break;
            case Thing.Cloud: AddCloud(thing.At); break;
            case Thing.DriftingClouds: AddDriftingClouds(thing.At); break;
            case Thing.Gate: AddGate(thing.At); break;
            case Thing.Lamp: AddLamp(thing.At); break;
            case Thing.Rock: AddRock(thing.At); break;
            case Thing.Riri: AddRiri(thing.At); break;
            case Thing.Car: AddCar(thing.At); break;
            case Thing.Star: AddPickup(thing.At, StarPower.Pickup, "flight/star"); break;
            case Thing.Fire: AddPickup(thing.At, FirePower.Pickup, "flight/fire"); break;
            case Thing.Magnet: AddPickup(thing.At, MagnetPower.Pickup, "flight/magnet"); break;
        }
    }

    void AddSpark(Vector2 at) => course.Add("Ire", at, o =>
    {
        o.Tag = Runner.Spark;
        o.Order = 50;
        o.Add(new Glint { Picture = pictures["flight/spark"] });
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.55f, true));
        // Without a magnet pickup or a bar a spark stays a plain trigger; the body and IreIman are
        // only added for lessons that have one of them.
        if (!profile.MagnetPickup && !profile.Bar)
            return;
        o.Add<Body>();
        o.Add<IreIman>();
    });

    void AddRing(Vector2 at) => course.Add("Ring", at, o =>
    {
        o.Tag = Runner.Praise;
        // Only 2.6 high, unlike the 12 of bells and cars: he has to fly through the ring, not just
        // past it.
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.5f, 2.6f), true));
        o.Add("look", look =>
        {
            // he passes between its two halves
            look.Add("back", half => half.Order = -10).Add<Sprite>().Picture = pictures["flight/praise-ring#back"];
            look.Add("front", half => half.Order = FlyerKit.Order + 10).Add<Sprite>().Picture = pictures["flight/praise-ring#front"];
        });
        // Beside "look" and not in it, so the swelling of the ring doesn't scale the particles. It
        // plays at the "Burst" event, at second 0 of "Glad".
        var burst = o.Add("burst", b => b.Order = 120).Add(new ParticleSystem { Style = Sparkles.Praise });
        o.Add<Animator>(a =>
        {
            a.Plan = [Glad];
            a.Bind("Burst", burst.Play);
        });
        o.Add<Palanca>();
    });

    void AddPickup(Vector2 at, string tag, string picture) => course.Add(tag, at, o =>
    {
        o.Tag = tag;
        o.Order = 60;
        o.Add("look", look => look.LocalScale = new(1.15f)).Add<Sprite>().Picture = pictures[picture];
        o.Add<Animator>(a => a.Plan = [Float]);
        // Twice the radius of a spark, so a pickup is easier to catch. It sits on the root and
        // stays still while the picture floats.
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (1.1f, true));
        o.Add<Eager>();
    });

    /// <summary>He waits on the far side of the way, or a row of him looks on from above.</summary>
    void AddRiri(Vector2 at)
    {
        // Taken before the group is added below, so the first zone has index 0 and the tag for 1.
        // In the mode with four groups the index also reads GroupSizes, so a course may not hold
        // more Riris than that has entries.
        var number = Riris.Count;
        var zone = course.Add(RiriZones.Tag(number + 1), new(at.X, 0), o =>
        {
            o.Tag = o.Name;
            // The trigger lies 4 units before the figures, and its height of 12 lets him meet it
            // wherever he flies.
            o.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new(.5f, 12), new(-4, 0), true));
        });
        Animator Figure(float x, float y, float size) => zone.Add("Riri", new Vector2(x, y), o => o.Order = 20).AddRiri(size);

        // A single Riri takes the side away from the given point: a y of 1 puts him at -2.3, a y
        // of 0 or less at 2.6. In a crowd they stand 1.7 apart from x = -3 on, at heights of 3.9
        // and 3.3 in turn: -3, -1.3, .4 and so on.
        if (profile.Riri != RiriZones.Kind.FourGroups)
            Riris.Add([Figure(0, at.Y > 0 ? -2.3f : 2.6f, .95f)]);
        else
            Riris.Add([.. Enumerable.Range(0, RiriZones.GroupSizes[number]).Select(i => Figure(i * 1.7f - 3, i % 2 == 0 ? 3.9f : 3.3f, .5f))]);
    }

    /// <summary>
    /// Way and wheels both grow with t², so they keep in step at any speed: at t = 2 the car has
    /// gone 3.6 units and the wheels have turned 640 degrees, at t = 6 it is 32.4 units away.
    /// Change .9 and 160 in the same proportion, or the wheels slip.
    /// </summary>
    static readonly AnimatorLayer Drive = new AnimatorLayer()
        .State(new Motion("Wait", .4f, loop: true).Move("body", y: Swing(.03f, .4f)))
        .State(new Motion("Drive", 6)
            .Move("look", t => .9f * t * t, t => .12f * MathF.Abs(MathF.Sin(t * 7)))
            .Turn("wheel-back", t => -160 * t * t).Turn("wheel-front", t => -160 * t * t))
        .On("Entrada", "Wait", "Drive");

    /// <summary>It drives along with him for a while.</summary>
    void AddCar(Vector2 at) => course.Add("Car", new(at.X, FlightCourse.Ground), o =>
    {
        o.Tag = Runner.Car;
        o.Order = 10;
        o.Add("look").AddFigure("flight/car");
        // The car stands on the ground, so the box is lifted by 4 to reach the flyer above. It
        // stays behind when "look" drives off.
        o.Add<BoxCollider>(c => (c.Size, c.Offset, c.IsTrigger) = (new(.5f, 12), new(-2, 4), true));
        o.Add<Animator>(a => a.Plan = [Drive]);
        o.Add<Palanca>();
    });

    /// <summary>A storm cloud that sulks beside the way. White clouds are friends.</summary>
    void AddCloud(Vector2 at) => course.Add("Cloud", at, o =>
        // past one near the edge of the sky only the other side is free
        MakeCloud(o, "flight/storm1").Way = Math.Abs(at.Y) > 1 ? -Math.Sign(at.Y) : 0);

    /// <summary>
    /// Shared by the storm clouds beside the way and the drifting ones; it returns the obstacle so
    /// that the caller can set Way or Yields.
    /// </summary>
    SoftObstacle MakeCloud(SceneObject o, string picture)
    {
        o.Tag = Runner.House;
        var look = o.Add("look", l => l.Add<Sprite>().Picture = pictures[picture]).Add<Animator>(a => a.Plan = [Wobble]);
        AddCollider(o, pictures[picture], .6f);
        return o.Add<SoftObstacle>(s => (s.look, s.puff) = (look, Puff));
    }

    /// <summary>Three that drift against the flyer, one after the other, once he comes near.</summary>
    void AddDriftingClouds(Vector2 at)
    {
        Template Drifter(float height) => new("Drifter", o =>
        {
            // Added to the place that is there already, not set, so the height counts from where
            // the drifter is put.
            o.LocalPosition += new Vector2(0, height);
            MakeCloud(o, "flight/storm2").Yields = true;
            o.Add<SpeedObstaculoSpawn>();
        });
        // The sender is inactive until the bell wakes it. With the thing at x = 40 the bell stands
        // at 34 and the clouds' sender at 46, so they have 12 units in which to come towards him.
        var sender = course.Add("Sender", at + new Vector2(6, 0), o =>
        {
            o.Add<InstanceObstaculo>(i => (i.obstaculo, i.SpawnObstaculo) = ([Drifter(2.4f), Drifter(-2.4f), Drifter(2.2f)], o));
            o.SetActive(false);
        });
        AddBell(at.X - 6, () => sender.SetActive(true));
    }

    /// <summary>Calls what is bound to "Now" when the flyer passes.</summary>
    static readonly AnimatorLayer Once = new AnimatorLayer()
        .State(new Motion("Before", 1)).State(new Motion("After", 1).Event(0, "Now")).On("Entrada", "Before", "After");

    /// <summary>Nobody sees it; it lets something happen when the flyer passes.</summary>
    void AddBell(float x, Action passed) => course.Add("Bell", new(x, 0), o =>
    {
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.5f, 12), true));
        o.Add<Animator>(a =>
        {
            // The plan has no way back from "After", so passed is called once at most.
            a.Plan = [Once];
            a.Bind("Now", passed);
        });
        o.Add<Palanca>();
    });

    void AddGate(Vector2 at)
    {
        var picture = pictures["flight/gate"];
        // The box of the whole gate, shared between the halves below. A picture without a collider
        // box fails here.
        var box = picture.Collider!.Value;
        var gate = course.Add("Gate", at, o =>
        {
            foreach (var (half, side) in (ValueTuple<string, int>[])[("top", 1), ("bottom", -1)])
                o.Add(half, part =>
                {
                    // The halves are pictures with pivots of their own. The distance between
                    // pivots, turned from picture pixels with y downwards into units with y
                    // upwards, puts each half where it belongs in the whole.
                    var look = pictures["flight/gate#" + half];
                    // each half holds on to its far end
                    part.LocalPosition = (look.Pivot - picture.Pivot) * new Vector2(1, -1) / DrawList.PixelsPerUnit;
                    part.Tag = Runner.House;
                    part.Add<Sprite>().Picture = look;
                    part.Add<BoxCollider>(c =>
                    {
                        c.Size = new Vector2(box.Width, box.Height / 2) / DrawList.PixelsPerUnit;
                        // Shifts the box from the far end towards the middle: at a height of 3 the
                        // top half's centre lies 1.5 below its pivot, the bottom half's 1.5 above.
                        // This needs the pivots at the far ends, as does "Open", which shrinks
                        // both halves towards them.
                        c.Offset = new(0, -side * c.Size.Y / 2);
                        c.Rounding = .6f;
                    });
                    // Way points to the free side, so the top half sends him down and the bottom
                    // half up.
                    part.Add<SoftObstacle>(s => (s.Way, s.puff) = (-side, Puff));
                });
        }).Add<Animator>(a => a.Plan = [Yawn]);
        // It stands 5.5 units ahead, so the halves have begun to part before he arrives.
        course.Add("Doorbell", at - new Vector2(5.5f, 0), o =>
        {
            o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.5f, 12), true));
            o.Add<obstaculoOpen>(g => g.animator = gate);
        });
    }

    static readonly AnimatorLayer Melt = new AnimatorLayer()
        .State(new Motion("Asleep", 3, loop: true).Move("look", y: Swing(.08f, 3)))
        .State(new Motion("Melting", 1).Opacity("look", Keys((0, 1), (1, 0))).Scale("look", Keys((0, 1), (.2f, 1.1f), (1, .3f))))
        .On("DissolveLaser", "Asleep", "Melting");

    /// <summary>A white cloud sleeps in the way, and a little star above it lights up for the flyer and melts it.</summary>
    void AddLamp(Vector2 at)
    {
        course.Add("Cloud", at, o =>
        {
            o.Tag = Runner.House;
            o.Add("look").Add<Sprite>().Picture = pictures["flight/cloud"];
            AddCollider(o, pictures["flight/cloud"], .6f);
            o.Add<Animator>(a => a.Plan = [Melt]);
            o.Add<LaserDestroy>();
            o.Add<SoftObstacle>(s => s.puff = Puff);
        });
        // The lamp hangs at 3.6 whatever the height of the cloud. It is turned by -90 degrees to
        // point down at it, and its star is turned back by 90 to stand upright.
        var lamp = course.Add("Lamp", new(at.X, 3.6f), o =>
        {
            o.LocalRotation = -90;
            o.Add("look", look => look.LocalRotation = 90).Add<Sprite>().Picture = pictures["kit/star"];
        });
        var light = lamp.Add("light", l => l.Order = -5).Add(new ParticleSystem { Style = Sparkles.Beam });
        // Off until the bell 6.5 units ahead rings, which then starts the beam and its sparkles
        // together.
        var beam = lamp.Add<LaserBeam>(b => b.Enabled = false);
        AddBell(at.X - 6.5f, () =>
        {
            beam.Enabled = true;
            light.Play();
        });
    }

    /// <summary>It bars the way until a bullet finds it; also then there is room to fly round.</summary>
    void AddRock(Vector2 at) => course.Add("Rock", at, o =>
    {
        var picture = pictures["flight/obstacle"];
        // The part that bars the way is a child with the house tag; the target for bullets is
        // another child, a trigger of its own.
        var stone = o.Add("Stone", s => s.Tag = Runner.House);
        o.Add(Bullet.Obstacle).Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.95f, true));
        // The picture sits on the stone in one case and on the root in the other, beside the
        // component that handles the hit. FlyerKit picks the bullet by the same profile.Bar.
        if (!profile.Bar)
        {
            stone.Add<Sprite>().Picture = picture;
            o.Add<Dissolve>();
        }
        else
        {
            o.Add<Sprite>().Picture = picture;
            o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.1f), true));
            o.Add<BulletDestroyObstaculo>();
        }
        AddCollider(stone, picture, .8f);
        stone.Add<SoftObstacle>(s => s.puff = Puff);
    });

    void AddStandingHouse(Vector2 roof)
    {
        var height = roof.Y - FlightCourse.Ground;
        // What is 2.3 or less in height gets no house at all: a roof 2 units above the ground
        // leaves the place empty.
        if (height > SmallestHouse)
            AddHouse(height, new(roof.X, FlightCourse.Ground), 1, "flight/house1", "flight/house2");
    }

    void AddHangingHouse(Vector2 end)
    {
        // Measured downwards from the sky, where the house is fastened; the way of -1 passes below
        // its end.
        var height = FlightCourse.Sky - end.Y;
        if (height > SmallestHouse)
            AddHouse(height, new(end.X, FlightCourse.Sky), -1, "flight/house3", "flight/house4");
    }

    void AddHouse(float height, Vector2 at, int way, params string[] choice)
    {
        // of those that needn't be stretched too much, now this one, now that
        var fitting = choice.Select(name => pictures[name]).Where(p => height / HeightOf(p) is > .55f and < 1.3f).ToList();
        // The whole part of x chooses among the fitting pictures, so the same course looks the
        // same each time: with two of them, x = 13.7 gives 13 % 2 = 1, the second. This counts on
        // an x that isn't negative.
        var house = fitting.Count > 0 ? fitting[(int)at.X % fitting.Count] : pictures[height < 2 ? choice[0] : choice[1]];
        // One factor for width and height: a house of 4 units for a height of 5 is enlarged by
        // 1.25, which is within the limits above.
        var scale = height / HeightOf(house);
        course.Add("House", at, o =>
        {
            o.Tag = Runner.House;
            o.LocalScale = new(scale);
            // The wobble writes scales around 1, so it plays on the child; on the root it would
            // overwrite the scale that fits the house to its height.
            var look = o.Add("look", l => l.Add<Sprite>().Picture = house).Add<Animator>(a => a.Plan = [Wobble]);
            AddCollider(o, house, .9f);
            o.Add<SoftObstacle>(s => (s.Way, s.look, s.puff) = (way, look, Puff));
        });
    }

    /// <summary>From where it stands or hangs to the far end of its box.</summary>
    static float HeightOf(Picture house)
    {
        var box = house.Collider!.Value;
        // The larger distance from the pivot serves both kinds. With a box from 20 to 320 and the
        // pivot at 320, as for a standing house, it is 300 pixels; with the pivot at 20, as for a
        // hanging one, it is 300 as well.
        return Math.Max(house.Pivot.Y - box.Y, box.Y + box.Height - house.Pivot.Y) / DrawList.PixelsPerUnit;
    }

    static void AddCollider(SceneObject o, Picture picture, float rounding) => o.Add<BoxCollider>(c =>
    {
        var box = picture.Collider!.Value;
        c.Size = box.Size / DrawList.PixelsPerUnit;
        // Picture y runs downwards and world y upwards, hence the -1: a box centre 40 pixels below
        // the pivot gives a negative offset.
        c.Offset = (box.Center - picture.Pivot) * new Vector2(1, -1) / DrawList.PixelsPerUnit;
        c.Rounding = rounding;
    });
}
