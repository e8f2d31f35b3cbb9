/*
 * Places single things on a flight's course, or builds them by hand in its scene, and checks what
 * they do to the flyer and to each other. Things given to TestFlight stand there from the start,
 * while the others are added once the flight runs. The tests then play simulated time and look at
 * what is left: whether an object still exists, how far he has come, or which clip it shows. Where
 * the timing matters, Watch writes down each change with its second, and the whole text is
 * compared.
 */
using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Tests.Flight;

public class ThingTests
{
    /// <summary>He touches it again and again until he is past.</summary>
    [Theory]
    [InlineData(Thing.HangingHouse, Key.Up)]
    [InlineData(Thing.StandingHouse, Key.Down)]
    public void Whoever_steers_against_a_house_slides_past_it_with_one_bump(Thing house, Key key)
    {
        using var flight = new TestFlight(25, 1, 1000, new CourseThing(house, new(12, 0)));
        flight.Game.Hold(key);
        // Starts from minus the plays so far, so that the sum below counts only what this passage
        // adds: 2 before and 3 after give 1.
        var bumps = -flight.SoundManager.voiceSource.Plays;
        // At 3 units a second he needs about 5 seconds to get to 15; the limit of 9 leaves room
        // for being slowed by the bump.
        flight.Game.PlayUntil(() => flight.Flyer.Position.X > 15, 9);
        Assert.Equal(1, bumps + flight.SoundManager.voiceSource.Plays);
    }

    [Theory]
    [InlineData(StarPower.Pickup, Thing.Star, Key.Up)]
    [InlineData(FirePower.Pickup, Thing.Fire, Key.Down)]
    public void A_power_comes_to_the_flyer(string name, Thing power, Key key)
    {
        using var flight = new TestFlight(13, 1, 1000, new CourseThing(power, new(14, 0)));
        // The key takes him away from height 0, where the power lies, so he can't simply run into
        // it.
        flight.Game.Hold(key);
        flight.Play(5);
        Assert.False(flight.Game.Sees(name));
    }

    /// <summary>Both kinds of rock, from the lessons that have them. Of three bullets several hit it, and all are spent.</summary>
    [Theory]
    [InlineData(14)]
    [InlineData(20)]
    public void A_volley_breaks_a_rock_and_the_way_is_free(int lesson)
    {
        using var flight = new TestFlight(lesson, 1, 1000, new CourseThing(Thing.Rock, new(9, 0)));
        var fire = flight.Flyer.Get<FirePower>();
        // Turns both firing points level, so that the shots go straight at the rock, which stands
        // at his own height.
        fire.firePoint1.LocalRotation = fire.firePoint2.LocalRotation = 0;
        flight.Meet(FirePower.Pickup);
        flight.Play(1.6);
        Assert.False(flight.Game.Sees("Rock"));
        // Beyond the rock's place at 9, so nothing held him up there.
        Assert.InRange(flight.Flyer.Position.X, 11, 16);
        Assert.Equal("VueloLateral", flight.Runner.vubi.animatorVubi.Clip);
    }

    [Fact]
    public void A_rock_can_stay_as_a_faded_picture_that_stops_nobody()
    {
        using var flight = new TestFlight(20, 1, 1000, new CourseThing(Thing.Rock, new(30, 0)));
        var rock = flight.Game.See("Rock").Get<BulletDestroyObstaculo>();
        // With this at 0, a destroyed rock stays in the scene instead of vanishing.
        rock.value = 0;
        rock.Destroy();
        // A second hit must change nothing more: the picture stays at half strength and the
        // collider off.
        rock.Destroy();
        flight.Play(.2);
        Assert.Equal((true, .5f, false), (rock.Alive, rock.Object.Get<Sprite>().Fade, rock.Object.Get<BoxCollider>().Enabled));
    }

    [Fact]
    public void A_beam_melts_a_house_within_a_second()
    {
        using var flight = new TestFlight(1);
        var scene = flight.Stage.Scene;
        var house = scene.Add("Ice", new Vector2(40, 3), o =>
        {
            o.Tag = Runner.House;
            o.Add<BoxCollider>();
            o.Add<LaserDestroy>();
            o.Add<Animator>(a => a.Plan = [new AnimatorLayer().State(new Motion("Ice", 1)).State(new Motion("Water", 1)).On("DissolveLaser", "Water")]);
        });
        // From 34, a length of 4 ends at 38, short of the house at 40; the 8 set later reach to
        // 42. At height 3 and this far ahead, both are clear of the flyer.
        var beam = scene.Add("Beam", new Vector2(34, 3)).Add<LaserBeam>(b => b.Length = 4);
        flight.Play(.5);
        Assert.Equal("Ice", house.Get<Animator>().Clip);
        beam.Length = 8;
        // The house turns to water at once and is gone a second later. Alive is asked first, since
        // the animator is looked up on an object that disappears during the watch.
        Assert.Equal("0.0 Water, 1.0 gone", flight.Watch(1.5, () => house.Alive ? house.Get<Animator>().Clip : "gone"));
    }

    [Fact]
    public void Clouds_drift_in_one_after_the_other_and_are_gone_after_five_seconds()
    {
        using var flight = new TestFlight(27, 1, 1000, new CourseThing(Thing.DriftingClouds, new(7, 0)));
        flight.Runner.canMove = false;
        // He is held still 5.8 units before the clouds, so the times depend on them alone and not
        // on his flight.
        flight.Flyer.Position = new(1.2f, 0);
        // One comes each second, at 0, 1 and 2, and each lasts five, so they go at 5, 6 and 7.
        Assert.Equal("0.0 1, 1.0 2, 2.0 3, 5.0 2, 6.0 1, 7.0 0",
            flight.Watch(8, () => $"{flight.Game.Game.Objects.FindAll("Drifter(Clone)").Count()}"));
    }

    [Fact]
    public void A_spawner_sends_dragons_at_its_pace_until_Riri_comes()
    {
        using var flight = new TestFlight(1);
        var sent = 0;
        var spawner = flight.Stage.Scene.Add("Spawner", new Vector2(50, 0), o =>
        {
            o.Add<Body>();
            o.Add<CircleCollider>();
            o.Add<InstantiateSpawnPoint>(s =>
            {
                s.spawnPoint = o;
                s.nextSpawn = flight.Game.Game.Time.Now + 1;
                // Each template only counts when it is built, so it doesn't matter which of the
                // four is chosen.
                s.dragons = [.. Enumerable.Range(0, 4).Select(_ => new Template("Dragon", _ => sent++))];
            });
        });
        // The first comes when nextSpawn is reached, the others two seconds apart.
        Assert.Equal("1.0 1, 3.0 2, 5.0 3", flight.Watch(6, () => $"{sent}"));
        // Only 0.2 from the spawner, so that their colliders overlap.
        flight.Stage.Scene.Add("Riri", new Vector2(50.2f, 0), o =>
        {
            o.Tag = "Riri1";
            o.Add<CircleCollider>();
        });
        // The next dragon would be due at 7 seconds; playing on from 6 to 9 shows that it doesn't
        // come.
        flight.Play(3);
        Assert.Equal((false, 3), (spawner.Alive, sent));
    }
}
