/*
 * Checks how powers begin, end and replace one another during a flight: star, fire, magnet, the
 * scene's own star, and the bar that grants them when full. The tests start a power directly or
 * let the flyer meet a pickup, play some seconds, and read speed, collider, clips, camera and
 * sound. Watch tells the changes of a state as moments, such as "0.5 6, 1.0 9", and leaves out the
 * state it began with. Powers share the runner's speed and collider, so several tests ask whether
 * one leaves something behind for the next.
 */
using Vubi.Course.Flight;
using Vubi.Course.Spares;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Physics;

namespace Vubi.Tests.Flight;

public class PowerTests
{
    /// <summary>Speed and whether houses let him through, from the moment at which he takes a star until it is over.</summary>
    [Theory]
    [InlineData(7, 1, "8.0 out, 9.0 6 solid", 10.5f)]
    [InlineData(8, 3, "10.0 out, 11.0 6 solid", 12f)]
    [InlineData(12, 3, "10.0 out, 11.0 6 solid", 10.5f)]
    [InlineData(16, 3, "10.0 out, 11.0 6 solid", 10.5f)]
    [InlineData(19, 1, "10.1 out, 11.1 3 solid", 10.5f)]
    [InlineData(19, 2, "10.1 out, 10.3 3 solid", 10.5f)]
    [InlineData(28, 1, "10.2 out, 11.2 3 solid", 10.5f)]
    [InlineData(31, 2, "10.1 out, 10.3 3 solid", 10.5f)]
    [InlineData(33, 1, "10.1 out, 11.1 3 solid", 10.5f)]
    public void A_star_lasts_as_long_as_its_lesson_says(int lesson, int day, string course, float speed)
    {
        using var flight = new TestFlight(lesson, day);
        flight.Flyer.Get<StarPower>().Begin();
        // The collider is a trigger while houses let him through; this and the speed must hold at
        // once, before any frame is played.
        Assert.Equal((speed, true), (flight.Runner.moveSpeed, flight.Runner.Shape.IsTrigger));
        flight.Play(.3);
        Assert.Equal("PowerUpStar", flight.Runner.vubi.animatorVubi.Clip);
        // Three states follow one another: star, out (the clip has ended but houses still let him
        // through) and solid with its speed. Watch counts from its own start, .3 s after the
        // star's, so 7.7 is told as 8.0.
        Assert.Equal(course, flight.Watch(11.5, () => flight.Runner.Shape.IsTrigger
            ? flight.Runner.vubi.animatorVubi.Clip == "PowerUpStar" ? "star" : "out"
            : $"{flight.Runner.moveSpeed} solid").Replace(" star,", "").ShiftedBy(.3));
    }

    [Theory]
    [InlineData(6, "", "", "")]
    [InlineData(12, "star-power", "", "")]
    [InlineData(13, "star-power", "star-power", "")]
    [InlineData(22, "star-power", "shot", "magnet-power")]
    [InlineData(27, "", "", "")]
    [InlineData(31, "", "", "")]
    [InlineData(33, "star-power", "shot", "magnet-power")]
    public void What_lies_in_the_way_is_taken_only_where_the_lesson_knows_it(int lesson, string star, string fire, string magnet)
    {
        using var flight = new TestFlight(lesson);
        string Take(string tag)
        {
            // Silences the pickup before, so that a sound heard afterwards belongs to this one.
            flight.SoundManager.powerUpSource.Stop();
            var taken = !flight.Meet(tag).Alive;
            var heard = TestFlight.NameOf(flight.SoundManager.powerUpSource).Replace("effects/", "");
            // Taking and sound go together: a pickup that stays must be silent, and one that is
            // taken must be heard.
            Assert.Equal(taken, heard != "");
            return heard;
        }
        // The three are met one after the other in the same flight, in this order. Lesson 12 takes
        // the star and leaves the other two.
        Assert.Equal((star, fire, magnet), (Take("PowerUpStar"), Take("PowerUpFire"), Take("PowerUpMagnet")));
    }

    [Fact]
    public void A_fire_shoots_its_volleys_and_the_camera_looks_ahead_meanwhile()
    {
        using var flight = new TestFlight(13);
        // Three volleys, half a second apart. The values are set before the pickup is met, because
        // meeting it starts the fire.
        var fire = flight.Flyer.Get<FirePower>();
        (fire.numeroDisparos, fire.velocidadDisparo) = (3, .5f);
        flight.Meet(FirePower.Pickup);
        Assert.Equal(8, flight.Runner.moveSpeed);
        // Counts the bullets alive. Each volley adds three, at 0, 0.5 and 1.0 s, and lasts about
        // 1.2 s: so 9 fall to 6 at 1.2 and to 3 at 1.7. The effect is over at 1.5.
        Assert.Equal("0.5 6, 1.0 9, 1.2 6, 1.5 6 done, 1.7 3 done", flight.Watch(2, () =>
            flight.Game.Game.Objects.FindAll("Bullet(Clone)").Count() + (fire.particlesPowerUpFire.Playing ? "" : " done")));
        Assert.Equal(6, flight.Runner.moveSpeed);
        // The speed is back at once, but the camera needs time to return.
        flight.Play(2);
        Assert.InRange(flight.Camera.OffsetX, 0, .1f);
    }

    [Fact]
    public void A_magnet_draws_sparks_from_afar_into_the_bar()
    {
        // Twenty sparks at X 4 to 23, in turn 3 below and 3 above the middle, on a course so long
        // that the book doesn't interfere.
        using var flight = new TestFlight(19, 1, 1000, [.. Enumerable.Range(0, 20).Select(i => new CourseThing(0, new(4 + i, i % 2 * 6 - 3)))]);
        var before = flight.Bar.score;
        flight.Meet(MagnetPower.Pickup);
        flight.Play(5);
        // A spark is worth .006, so at least 15 of the 20 must have arrived; the half beyond 20
        // leaves room for rounding.
        Assert.InRange(flight.Bar.score - before, 15 * .006f, 20.5f * .006f);
        Assert.InRange(flight.Camera.OffsetX, 4.4f, 4.5f);
        // Together with the five seconds before, this goes just past the ten after which the
        // magnet is over.
        flight.Play(5.1);
        Assert.InRange(flight.Camera.OffsetX, 0, .1f);
        Assert.False(flight.Flyer.Get<MagnetPower>().ireMagnet.Active);
    }

    // ---- the bar

    /// <summary>What each full bar grants, by what went before; one that grants nothing (-) stays full.</summary>
    [Theory]
    [InlineData("full", "star+magnet")]
    [InlineData("full, magnet ends, full", "star+magnet, star")]
    [InlineData("full, star ends, full", "star+magnet, magnet")]
    [InlineData("full, magnet ends, star ends, full", "star+magnet, magnet")]
    [InlineData("full, star ends, magnet ends, full, star ends, full", "star+magnet, -, magnet")]
    // it fills while its magnet lasts: a star comes in the magnet's place, and nothing more before that star ends
    [InlineData("full, full, full, full", "star+magnet, star, -, -")]
    [InlineData("full, full, star ends, full", "star+magnet, star, magnet")]
    [InlineData("full, full, full, star ends, full", "star+magnet, star, -, magnet")]
    public void A_full_bar_grants_the_powers_in_turn(string happens, string granted)
    {
        using var flight = new TestFlight(27);
        var (bar, heard, all) = (flight.Flyer.Get<PowerBar>(), new List<string>(), new List<string>());
        flight.Game.Game.Log.Written += heard.Add;
        // No time is played between the steps, so a power ends only where the list says so.
        foreach (var what in happens.Split(", "))
            switch (what)
            {
                case "star ends": bar.StarEnded(); break;
                case "magnet ends": bar.MagnetEnded(); break;
                default:
                    flight.Bar.score = 1;
                    // Forgets earlier grants, so that what is heard next comes from this full bar
                    // alone.
                    heard.Clear();
                    bar.PowerUp();
                    // A grant empties the bar, and a refusal leaves it at 1. Either way the log
                    // and the score must agree.
                    Assert.Equal(heard.Count > 0 ? 0 : 1, flight.Bar.score);
                    all.Add(heard.Count > 0 ? string.Join('+', heard) : "-");
                    break;
            }
        Assert.Equal(granted, string.Join(", ", all));
    }

    /// <summary>Among the cars, all later ones are stars.</summary>
    [Theory]
    [InlineData(25, "star magnet magnet star magnet")]
    [InlineData(31, "star magnet star star star")]
    public void From_an_empty_bar_the_167th_spark_brings_both_powers_and_later_they_come_in_turn(int lesson, string powers)
    {
        using var flight = new TestFlight(lesson);
        var (bar, heard) = (flight.Flyer.Get<PowerBar>(), new List<string>());
        flight.Game.Game.Log.Written += heard.Add;
        // At .006 a spark, 166 sparks give .996 and the 167th gives 1.002, which fills the bar.
        flight.Bar.score = 0;
        var sparks = 0;
        for (var full = 0; full < 4; full++)
        {
            // The score is 0 before each round, so the first spark must come before the test. The
            // loop ends when a grant has emptied the bar again.
            do
            {
                flight.Meet(Runner.Spark);
                sparks++;
            }
            while (flight.Bar.score > 0);
            if (full == 0)
                Assert.Equal(167, sparks);
            // Lets the granted powers run out before the bar is filled again, as a power still
            // going on would change what comes next.
            flight.Play(13);
        }
        Assert.Equal(powers, string.Join(' ', heard));
    }

    [Fact]
    public void Sparks_can_cost_magic_where_bars_begin()
    {
        using var flight = new TestFlight(19);
        flight.Flyer.Get<PowerBar>().loseIre = true;
        flight.Bar.score = .005f;
        flight.Meet(Runner.Spark);
        // The spark takes .01 here in place of adding .006, and the score goes below zero, unlike
        // after a bump.
        Assert.Equal(-.005f, flight.Bar.score, 1e-6f);
    }

    [Fact]
    public void The_scenes_own_star_lasts_until_the_scene_ends_it_and_a_full_bar_grants_nothing_meanwhile()
    {
        using var flight = new TestFlight(24, 3);
        var star = flight.Flyer.Get<SceneStar>();
        var guide = flight.Runner.vubi.animatorVubi;
        star.PowerUpStarNow();
        // Longer than the stars of the lessons last, about 11 s at most in the table above, so
        // this one doesn't end by itself.
        flight.Play(14);
        Assert.Equal((10.5f, true, "PowerUpStar", true), (flight.Runner.moveSpeed, flight.Runner.Shape.IsTrigger, guide.Clip, star.PowerUpStars2.Playing));
        flight.Bar.score = 1;
        flight.Meet(Runner.Spark);
        // A grant would have set the score to 0, so a value of 1 or a little more shows that
        // nothing was granted.
        Assert.InRange(flight.Bar.score, 1, 1.01f);
        // Set before the call, so that the powers stop in the state of a flight that has reached
        // the book.
        flight.Runner.ischeckPoint = true;
        star.StopAllPowerUp();
        flight.Play(1.5);
        Assert.Equal((false, "VueloFrontal", false), (flight.Runner.Shape.IsTrigger, guide.Clip, star.PowerUpStars2.Playing));
    }

    /// <summary>The bar fills while its magnet lasts, he has just bumped, and a fire burns: nothing of all that stays behind.</summary>
    [Fact]
    public void A_star_in_the_magnets_place_ends_all_that_went_on()
    {
        using var flight = new TestFlight(20);
        var bar = flight.Flyer.Get<PowerBar>();
        // After a star has ended it is the magnet's turn, so the first full bar brings the magnet
        // and the second, while it lasts, the star.
        bar.StarEnded();
        flight.Bar.score = 1;
        bar.PowerUp();
        flight.Play(2);
        // The fire and the bump join the running magnet, so that the star meets all three at once.
        flight.Meet(FirePower.Pickup);
        flight.Bump();
        flight.Bar.score = 1;
        bar.PowerUp();
        flight.Play(.2);
        Assert.False(flight.Flyer.Get<FirePower>().particlesPowerUpFire.Playing || bar.magnet.campMagnetic.Playing || bar.magnet.ireMagnet.Active);
        flight.Game.Touch(new(0, 0));
        flight.Game.MoveTo(new(200, 0), .05);
        var from = flight.Flyer.Position.X;
        flight.Play(1);
        // He is steered to the right for one second. A speed left over from the fire or the bump
        // would show as a shorter way.
        Assert.InRange(flight.Flyer.Position.X - from, 14, 17);
    }

    [Theory]
    [InlineData(25, 1, false, "Frontal")]
    [InlineData(25, 1, true, "Salida")]
    [InlineData(31, 1, false, "Frontal")]
    [InlineData(33, 2, false, "Frontal")]
    public void On_the_way_to_the_book_no_power_is_seen_or_heard(int lesson, int day, bool way, string clip)
    {
        foreach (var star in (bool[])[true, false])
        {
            using var flight = new TestFlight(lesson, day);
            var bar = flight.Flyer.Get<PowerBar>();
            if (star)
                bar.powerupStar();
            else
                bar.powerupMagnet();
            // Lets the power and its music get well under way before they are stopped.
            flight.Play(5);
            (flight.Runner.ischeckPoint, flight.Runner.ischeckPoint2) = (!way, way);
            bar.StopAllPowerUp();
            Assert.False(flight.Runner.Shape.IsTrigger || bar.magnet.ireMagnet.Active || bar.star.PowerUpStars.Playing);
            flight.Play(1.4);
            // The clip in the table counts only where ischeckPoint2 is set; with ischeckPoint he
            // flies on with VueloFrontal.
            Assert.Equal(way ? clip : "VueloFrontal", flight.Runner.vubi.animatorVubi.Clip);
            Assert.False(flight.SoundManager.musicPowerUpSource.Playing);
            flight.SoundManager.mixerMusicBackGround2.Get("VolumeMusica", out var level);
            // The landscape's music must be back at its usual -20 after having made way for the
            // power's.
            Assert.Equal(-20, level, 1f);
        }
    }

    /// <summary>The last spark has filled the bar.</summary>
    [Fact]
    public void A_magnet_that_has_hardly_begun_is_not_there_at_the_book()
    {
        // A course of 15 is so short that the book is reached soon.
        using var flight = new TestFlight(27, 1, 15);
        var magnet = flight.Flyer.Get<MagnetPower>();
        flight.Game.PlayUntil(() => flight.Runner.ischeckPoint);
        flight.Play(.5);
        magnet.Begin();
        // Empty means that the state did not change. Twelve seconds are more than a magnet lasts,
        // so its end would be noticed as well.
        Assert.Equal("", flight.Watch(12, () => magnet.ireMagnet.Active ? "magnet" : "none"));
    }

    /// <summary>One power at a time: each takes the place of the one before.</summary>
    [Fact]
    public void Of_four_powers_the_newest_holds()
    {
        using var flight = new TestFlight(30, 3);
        var old = flight.Flyer.Get<PowerBar>();
        // The lesson's own bar must not grant anything here. Its effects and magnet are lent to
        // the component that is tested.
        old.Enabled = false;
        var powers = flight.Flyer.Add<PlayerControllerLPowerUp>(p =>
        {
            p.runner = flight.Runner;
            (p.PowerUpStars, p.campMagnetic, p.ireMagnet) = (old.star.PowerUpStars, old.magnet.campMagnetic, old.magnet.ireMagnet);
            // Ghost and fire share one effect in the style of the star's, since the test looks at
            // speed, collider, magnet and camera and not at particles.
            p.particleGhost = p.particlesPowerUpFire = flight.Flyer.Add("Effect").Add(new ParticleSystem { Style = old.star.PowerUpStars.Style });
            // The bullets are empty objects, which is enough for a fire that merely has to run.
            p.bulletPrefab = new("Bullet", _ => { });
            p.firePoint = p.firePoint1 = p.firePoint2 = flight.Flyer;
            p.powerUpFire = p.clipPowerUpGhost = p.clipPowerUpMagnetic = p.clipPowerUpStars = flight.SoundManager.musicPowerUp;
            p.velocidadDisparo = .2f;
        });
        string Now() => $"{flight.Runner.moveSpeed}{(flight.Runner.Shape.IsTrigger ? " through" : "")}{(powers.ireMagnet.Active ? " magnet" : "")}"
            + (flight.Camera.OffsetX > 3 ? " ahead" : "");
        var seen = new List<string>();
        // In this order: magnet, star, ghost, fire, and 9, which ends what is left. Each comes 1.3
        // s after the one before, so any trace of the old power shows up in the next state.
        foreach (var power in (int[])[1, 2, 4, 3, 9])
        {
            powers.PowerUp(power);
            flight.Play(1.3);
            seen.Add(Now());
        }
        Assert.Equal(["3 magnet ahead", "10.5 through ahead", "3 through ahead", "3 ahead", "3"], seen);

        // in the middle of a house the star waits until he is out of it
        powers.PowerUp(2);
        // The house is 260 wide with him in the middle, so 130 lie ahead. At 10.5 for 11.5 s he
        // covers about 121 and is still inside.
        var cloud = flight.Stage.Scene.Add("Cloud", flight.Flyer.Position, o => o.Add<BoxCollider>(c => c.Size = new(260, 2)));
        flight.Play(11.5);
        // The star's time is over by now, but turning solid inside the house would leave him stuck
        // in it.
        Assert.True(flight.Runner.Shape.IsTrigger);
        cloud.Destroy();
        flight.Play(1.2);
        // The camera may still be on its way back, so "ahead" is left out of the comparison.
        Assert.Equal("3", Now().Replace(" ahead", ""));
    }
}

static class Moments
{
    /// <summary>Tells moments from another beginning.</summary>
    public static string ShiftedBy(this string told, double seconds) => string.Join(", ", told.Split(", ").Select(part =>
    {
        // Splits at the first space: with .3, "8.7 6 solid" becomes 9.0 and keeps " 6 solid". Each
        // part needs a number and a space, so an empty text fails.
        var space = part.IndexOf(' ');
        return FormattableString.Invariant($"{double.Parse(part[..space], System.Globalization.CultureInfo.InvariantCulture) + seconds:0.0}{part[space..]}");
    }));
}
