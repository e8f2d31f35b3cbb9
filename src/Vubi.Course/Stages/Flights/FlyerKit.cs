/*
 * Assembles the flyer of a flight: guide, runner, two paths, sizes, and the powers his profile
 * asks for. AddFlyer makes the Runner before the powers, since AddPowers and its helpers read the
 * profile from it and hand it to each power. Star and magnet come before the bar, which takes them
 * both and is then written back into them. Effects and muzzles hang on the flyer, while the
 * magnet's field is an object of the scene itself and starts inactive. Bullets are a template
 * handed to the fire power.
 */
using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.LessonServices;
using Vubi.Runtime;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Flights;

/// <summary>Builds the flyer with all that his lesson gives him.</summary>
public static class FlyerKit
{
    /// <summary>In front of what he passes; a ring's front half comes before him.</summary>
    public const int Order = 100;

    /// <summary>Makes him as large as he is when he talks; fired on the flyer.</summary>
    public const string Large = "Grande";

    const float LargeSize = 1.5f, SmallSize = .92f;

    /// <summary>
    /// The scale acts on the child "Vubi", not on the flyer, so the effects and muzzles that hang
    /// on the flyer keep their size. From .92 to 1.5 he grows to about 1.6 times his flying size.
    /// "Grande" names both the state and the trigger that leads to it.
    /// </summary>
    static readonly AnimatorLayer Sizes = new AnimatorLayer()
        .State(new Motion(Large, 1).Scale("Vubi", Still(LargeSize)))
        .State(new Motion("Vuelo", 1).Scale("Vubi", Still(SmallSize)))
        .On(Runner.Small, Large, "Vuelo", .6f)
        .On(Large, "Vuelo", Large, .8f);

    /// <summary>The magnet in his hands calls the sparks.</summary>
    static readonly AnimatorLayer Pull = new AnimatorLayer()
        .State(new Motion("Pull", .6f, loop: true).Turn("magnet", Swing(5, .6f))
            .Opacity("pull-far", Keys((0, 0), (.1f, 1), (.3f, 0), (.6f, 0))).Opacity("pull-near", Keys((0, 0), (.2f, 0), (.35f, 1), (.6f, 0))));

    /// <param name="display">The bar and the joystick of the scene.</param>
    public static Runner AddFlyer(this Scene scene, RunnerProfile profile, FlightDirector director, FlightDisplay display, Vector2 at)
    {
        var game = scene.Game;
        // Filled in by the callback below, which has to run before scene.Add returns; otherwise
        // null would be handed back.
        Runner runner = null!;
        scene.Add(Runner.Player, at, flyer =>
        {
            flyer.Tag = Runner.Player;
            flyer.Order = Order;
            flyer.Add<Body>();
            var guide = flyer.Add("Vubi", o => o.Tag = Runner.Player);
            runner = flyer.Add(new Runner { Profile = profile }, r =>
            {
                r.vubi = guide.AddGuide();
                r.SoundManager = director;
                r.singleJoystick = display.Joystick;
                r.damageScreen = display.Damage;
                r.magic = Sparkles.Template("Magic", Sparkles.Taken);
                r.moveSpeed = profile.Speed;
                r.teclado = r.joystick = true;
                r.Ire = game.Sounds["effects/pickup1"];
                r.magia = game.Sounds["effects/magic"];
                r.Colision = game.Record("flight", "bump", profile.Lesson);
                // FlightStage fills both paths with waypoints later: the first leads to the book,
                // the other away from it.
                r.splineCheckPoint1 = flyer.Add<PathMover>(p => (p.Name, p.moveToPath) = ("splineCheckPoint1", true));
                r.splineCheckPoint5 = flyer.Add<PathMover>(p => (p.Name, p.moveToPath) = ("splineCheckPoint5", true));
            });
            // The guide is created empty, so "pose" is there only because AddGuide has run in the
            // Runner's callback above.
            flyer.Add<Lean>(l => l.pose = guide.Child("pose")!);
            guide.Add<CapsuleCollider>(c => c.Size = new(1.3f, 1.15f));
            flyer.Add<Animator>(a => a.Plan = [Sizes]);
            // Needs the finished runner, for the powers are chosen by its profile.
            AddPowers(flyer, runner);
            // Its groups are still missing here; FlightStage finds this component and fills them
            // in once the course is built.
            if (profile.Riri != RiriZones.Kind.None)
                flyer.Add<RiriZones>(z => (z.runner, z.riri) = (runner, game.Sounds["effects/thunder-soft"]));
        });
        return runner;
    }

    static void AddPowers(SceneObject flyer, Runner runner)
    {
        var profile = runner.Profile;
        // The bar needs a star even in a lesson where none can be picked up. That is why Bar is
        // part of this condition, and why star can't be null where AddBar is called below; keep
        // the two conditions in step.
        var star = profile.StarPickup || profile.Bar ? AddStar(flyer, runner) : null;
        if (profile.FirePickup)
            AddFire(flyer, runner);
        if (profile.Bar)
            AddBar(flyer, runner, star!, AddMagnet(flyer, runner));
    }

    static StarPower AddStar(SceneObject flyer, Runner runner) => flyer.Add<StarPower>(s =>
    {
        s.runner = runner;
        s.PowerUpStars = AddEffect(flyer, "PowerUpStars", Sparkles.Star);
        s.ClipPowerUpStars = flyer.Game.Sounds["effects/star-power"];
    });

    static void AddFire(SceneObject flyer, Runner runner) => flyer.Add<FirePower>(f =>
    {
        var sounds = flyer.Game.Sounds;
        f.runner = runner;
        f.particlesPowerUpFire = AddEffect(flyer, "Fire", Sparkles.Fire);
        f.bulletPrefab = Bullets(flyer.Game, runner.Profile);
        f.powerUpFire = sounds["effects/shot"];
        // With a bar the pickup sounds like a shot, without one like the star.
        f.pickupClip = runner.Profile.Bar ? f.powerUpFire : sounds["effects/star-power"];
        (f.firePoint, f.firePoint1, f.firePoint2) = (AddMuzzle(flyer, 0), AddMuzzle(flyer, 14), AddMuzzle(flyer, -14));
    });

    static MagnetPower AddMagnet(SceneObject flyer, Runner runner)
    {
        // Added to the scene and not to the flyer, so it doesn't move with him by itself;
        // MagnetPower holds it as ireMagnet. The held magnet is drawn at 105, just in front of the
        // flyer's 100.
        var field = flyer.Scene.Add(IreIman.Magnet, o =>
        {
            o.Tag = IreIman.Magnet;
            o.Add(new Body { Kind = BodyKind.Kinematic });
            o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (6, true));
            o.Add("Held", new Vector2(.75f, -.1f), held =>
            {
                held.Order = Order + 5;
                held.AddFigure("flight/held-magnet");
                held.Add<Animator>(a => a.Plan = [Pull]);
            });
            o.SetActive(false);
        });
        return flyer.Add<MagnetPower>(m =>
        {
            m.runner = runner;
            m.ireMagnet = field;
            m.campMagnetic = AddEffect(flyer, "Magnet", Sparkles.Magnet);
            m.clipPowerUpMagnetic = flyer.Game.Sounds["effects/magnet-power"];
        });
    }

    static void AddBar(SceneObject flyer, Runner runner, StarPower star, MagnetPower magnet)
    {
        var profile = runner.Profile;
        // A StarBar is held as a PowerBar here, so star, magnet and scene star are wired alike for
        // both kinds.
        PowerBar bar = profile.OnlyStars ? new StarBar() : new PowerBar();
        flyer.Add(bar, b =>
        {
            (b.runner, b.star, b.magnet) = (runner, star, magnet);
            // where magnets lie in the way, a full bar grants the magnet first, too: its icon stands there from the start
            b.aux2 = profile.MagnetPickup;
        });
        (star.bar, magnet.bar) = (bar, bar);
        // The copy made by "with" changes Duration from 9 to 0 for this effect alone; StarPower
        // still gets Sparkles.Star as it stands. When this component exists, FlightStage asks it,
        // and not the bar, to end the powers.
        if (profile.SceneStar)
            flyer.Add<SceneStar>(s => (s.runner, s.bar, s.PowerUpStars2) = (runner, bar, AddEffect(flyer, "PowerUpStars2", Sparkles.Star with { Duration = 0 })));
    }

    static ParticleSystem AddEffect(SceneObject flyer, string name, ParticleStyle style) =>
        flyer.Add(name, o => o.Order = -5).Add(new ParticleSystem { Style = style });

    /// <summary>
    /// One unit ahead of the flyer's middle. The turn gives the direction: AddFire makes one muzzle
    /// straight ahead and one each at 14 degrees to either side.
    /// </summary>
    static SceneObject AddMuzzle(SceneObject flyer, float degrees) =>
        flyer.Add("Muzzle", new(1, 0), o => o.LocalRotation = degrees);

    static Template Bullets(Game game, RunnerProfile profile) => new("Bullet", o =>
    {
        // 95, so a bullet comes out from behind the flyer at 100.
        o.Order = Order - 5;
        o.Add<Body>();
        o.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.3f, true));
        o.Add<Sprite>().Picture = game.Pictures["flight/bullet"];
        // Goes with ThingKit.AddRock, which gives its rocks other parts under the same
        // profile.Bar; change both together.
        o.Add(profile.Bar ? new BulletNew() : new Bullet(), b =>
        {
            b._Bullet = o;
            b.particulas = Sparkles.Template("Hit", Sparkles.Hit);
            // The sound gets an object of its own with its own three seconds, so its life isn't
            // tied to the bullet's.
            b.sound = new Template("HitSound", s =>
            {
                s.Add<Runtime.Sound.SoundSource>(source => (source.Clip, source.PlaysWhenEnabled) = (game.Sounds["effects/hit"], true));
                s.Add<DestroyByTime>(d => d.lifetime = 3);
            });
        });
    });
}
