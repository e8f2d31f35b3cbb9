/*
 * Flies the player through short simulated flights and checks how he reacts to keys, touch, bumps,
 * tagged zones and named marks. Each test builds its own TestFlight for a lesson, which starts the
 * flight at once, and then lets time pass only through the frames it plays. Held keys and touches
 * steer him, while Meet and Bump put a zone or a house into his way and play on until it has
 * worked. Results are read afterwards from his position, the animation clips, the sound sources
 * and the stage's joystick, so a position taken before a step must be read before time is played.
 */
using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.LessonServices;
using Vubi.Course.Stages;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Input;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Flight;

public class RunnerTests
{
    [Fact]
    public void He_flies_by_himself_and_the_arrow_keys_lift_and_lower_him_between_two_edges()
    {
        using var flight = new TestFlight(1);
        flight.Play(1);
        // He covers 3 units in the first second without any key, which is the pace that later
        // tests reckon with.
        Assert.Equal((3, 0), (MathF.Round(flight.Flyer.Position.X, 1), flight.Flyer.Position.Y));
        flight.Game.Hold(Key.Up);
        flight.Play(2);
        // Two seconds of climbing end at the upper edge, near 3.8, and three seconds of sinking
        // must then cross the whole height of about 7.6 to the lower one.
        Assert.InRange(flight.Flyer.Position.Y, 3.7f, 3.9f);
        flight.Game.LetGo(Key.Up);
        flight.Game.Hold(Key.Down);
        flight.Play(3);
        Assert.InRange(flight.Flyer.Position.Y, -3.9f, -3.7f);
    }

    /// <summary>The joystick comes to the finger, wherever it is put down, and adds to his own speed.</summary>
    [Theory]
    [InlineData(60, 0, 200, 0, 1)]
    [InlineData(60, 0, -200, 0, -1)]
    [InlineData(60, 200, 0, 1, 0)]
    [InlineData(60, -40, 0, -1, 0)]
    [InlineData(470, 0, -200, 0, -1)] // on the bar of magic
    public void A_finger_steers_anywhere_on_the_screen(int y, int dragX, int dragY, int right, int up)
    {
        using var flight = new TestFlight(25);
        flight.Play(1);
        flight.Game.Touch(new(100, y));
        flight.Game.MoveTo(new(100 + dragX, y + dragY), .05);
        var before = flight.Flyer.Position;
        flight.Play(.5);
        // His own 3 units a second make 1.5 in half a second; taking them away leaves what the
        // joystick added.
        var way = flight.Flyer.Position - before - new Vector2(1.5f, 0);
        // Rounding to a tenth first turns a drift such as 0.04 into 0, so the sign shows only a
        // direction really steered. A drag of 40 to the left must give (-1, 0).
        Assert.Equal((right, up), (Math.Sign(MathF.Round(way.X, 1)), Math.Sign(MathF.Round(way.Y, 1))));
        flight.Game.LetGo();
        before = flight.Flyer.Position;
        flight.Play(.5);
        // Once the finger is lifted, only the 1.5 units of his own flight may be left, so no push
        // lingers.
        Assert.InRange(Vector2.Distance(flight.Flyer.Position, before + new Vector2(1.5f, 0)), 0, .05f);
    }

    [Fact]
    public void A_button_is_pressed_and_not_steered_with()
    {
        using var flight = new TestFlight(1);
        flight.Play(.1);
        var pressed = 0;
        flight.Stage.Display.Canvas.AddRoundButton("Bell", new(700, 300), "sun", "play", 120, () => pressed++).Object.Order = 50;
        // The joystick jumps to a finger that steers, so an unchanged place after the press shows
        // that the button kept the touch to itself.
        var joystick = flight.Stage.Display.Joystick.Object.Position;
        flight.Game.Press("Bell");
        Assert.Equal((1, joystick), (pressed, flight.Stage.Display.Joystick.Object.Position));
    }

    [Fact]
    public void A_bump_is_heard_slows_him_and_holds_the_joystick_back_for_a_second()
    {
        using var flight = new TestFlight(25);
        // A pace other than 3 is set first, or the slowing to 3 could not be seen.
        flight.Runner.moveSpeed = 5;
        flight.Bump();
        Assert.Contains("vubi/", flight.SoundManager.voiceSource.Clip!.Name);
        Assert.Equal((3, "LateralChoque"), (flight.Runner.moveSpeed, flight.Runner.vubi.animatorVubi.Clip));
        Assert.Equal("Blush", flight.Stage.Display.Damage!.Clip);
        flight.Game.Touch(new(0, 0));
        flight.Game.MoveTo(new(200, 0), .05);
        var from = flight.Flyer.Position.X;
        flight.Play(.5);
        // At his pace of 3, half a second gives about 1.5 units. More than 1.6 would mean that the
        // finger, already dragged to the right, is being obeyed too early.
        Assert.InRange(flight.Flyer.Position.X - from, 1, 1.6);
        // With the .05 and .5 seconds before, this passes the one second of the hold. The finger
        // stays down, so the same drag has to work now without a new touch.
        flight.Play(.6);
        from = flight.Flyer.Position.X;
        flight.Play(.5);
        // Even a pace of 5 would give only 2.5 units in this time; the rest must come from the
        // joystick.
        Assert.InRange(flight.Flyer.Position.X - from, 3.5, 4.5);
    }

    [Fact]
    public void Only_the_exclamation_at_a_bump_is_higher_than_his_voice()
    {
        using var flight = new TestFlight(1);
        var director = flight.SoundManager;
        director.ListaAciertosVuelos = [new Clip("praise", 44100)];
        // With both ends of the range equal, the pitch can only be 1.05 and the test doesn't
        // depend on chance.
        director.lowPitchRange = director.highPitchRange = 1.05f;
        flight.Bump();
        Assert.Equal(1.05f, director.voiceSource.Pitch);
        flight.Meet(Runner.Praise);
        // Praise is spoken through the same source as the bump, so the raised pitch must not stay
        // behind on it.
        Assert.Equal(1, director.voiceSource.Pitch);
    }

    /// <summary>Its list of lines comes to an end: then he says no more, and the flight goes on.</summary>
    [Fact]
    public void Praise_comes_in_its_order_and_cars_take_their_turn_in_it()
    {
        using var flight = new TestFlight(31);
        Clip[] Lines(string name) => [.. Enumerable.Range(0, 4).Select(i => new Clip($"{name}{i}", 44100))];
        (flight.SoundManager.ListaAciertosVuelos, flight.SoundManager.Carros) = (Lines("praise"), Lines("car"));
        string Meet(string tag)
        {
            // Silences the line before, or it would be taken for the answer to this meeting.
            // NameOf gives an empty text when nothing plays.
            flight.SoundManager.voiceSource.Stop();
            flight.Meet(tag);
            return TestFlight.NameOf(flight.SoundManager.voiceSource);
        }
        // Praise and cars share one count: the third meeting is a car and says car2, not car0.
        // After four meetings the lines are used up, and both kinds stay silent.
        Assert.Equal(["praise0", "praise1", "car2", "praise3", "", ""],
            ((string[])[Runner.Praise, Runner.Praise, Runner.Car, Runner.Praise, Runner.Car, Runner.Praise]).Select(Meet));
    }

    /// <summary>The checkpoints' tags follow the lesson and day; others mean nothing.</summary>
    [Theory]
    [InlineData(6, 1, "CheckPoint", "CheckPointOut")]
    [InlineData(18, 2, "CheckPoint1", "CheckPoint5")]
    [InlineData(7, 3, "CheckPoint1", "CheckPoint5")]
    [InlineData(19, 3, "CheckPoint", "CheckPointOut")]
    public void A_checkpoint_takes_the_steering_and_sends_him_on_his_way(int lesson, int day, string first, string exit)
    {
        foreach (var tag in (string[])["CheckPoint", "CheckPoint1", "CheckPointOut", "CheckPoint5"])
        {
            // A fresh flight for each tag, since a checkpoint that was met changes the steering
            // for good as far as the next check is concerned.
            using var flight = new TestFlight(lesson, day);
            flight.Runner.splineCheckPoint5.Waypoints.Add(new(new(90, 0)));
            flight.Meet(tag);
            // For lesson 6 on day 1, CheckPoint must give (false, true, false), CheckPointOut
            // (false, false, true), and the other two tags (true, false, false).
            Assert.Equal((tag != first && tag != exit, tag == first, tag == exit),
                (flight.Runner.canMove, flight.Runner.splineCheckPoint1.Moving, flight.Runner.splineCheckPoint5.Moving));
            Assert.Equal(flight.Runner.canMove, flight.Stage.Display.JoystickObject.Active);
        }
    }

    /// <summary>Which zone makes whom glad.</summary>
    [Theory]
    [InlineData(1, "Riri1", 0)]
    [InlineData(5, "Riri1", 1)]
    [InlineData(5, "Riri2", 0)]
    [InlineData(6, "Riri1", 5)]
    [InlineData(12, "Riri4", 4)]
    [InlineData(24, "Riri3", 1)]
    public void Riri_is_glad_when_the_flyer_comes_by(int lesson, string tag, int glad)
    {
        using var flight = new TestFlight(lesson, 1, 1000,
            [.. Enumerable.Range(1, 4).Select(i => new CourseThing(Thing.Riri, new(50 * i, 0)))]);
        // The animators are collected before he moves, so the count below covers those that are
        // not glad too. Lesson 6 expects five from four placed things, so the list can hold more
        // than one per thing.
        var riris = flight.Game.Game.Objects.FindAll("Riri").Select(o => o.FindBelow<Animator>()!).ToList();
        // Starts him 4 units before the zone, so that he flies into it within the second that
        // follows.
        flight.Flyer.Position = flight.Game.See(tag).Position - new Vector2(4, 0);
        flight.Play(1);
        Assert.Equal(glad, riris.Count(r => r.Clip == Riri.Good));
        Assert.Equal(lesson == 24, TestFlight.NameOf(flight.SoundManager.efxSource2) != "");
    }

    [Fact]
    public void Marks_on_the_way_switch_the_dragons()
    {
        using var flight = new TestFlight(26);
        // Writes the numbers of the spawn points that are switched on, in order: "12" means that
        // the first and second are on, and an empty text that none is.
        string On() => string.Concat(Enumerable.Range(1, 4).Where(i =>
            flight.Game.See($"SpawnPoint{i}").Get<InstantiateSpawnPoint>().Enabled));
        var seen = new List<string> { On() };
        foreach (var mark in (string[])["EnableParte2", "DisableParte1", "DisableParte2", "EnableParte4", "DisableParte4"])
        {
            // The tag is left empty because these marks are known by their name.
            flight.Meet("", mark);
            seen.Add(On());
        }
        // The flight starts with 1 alone; part 2 joins it before part 1 stops, then both are off
        // until part 4 has its turn.
        Assert.Equal(["1", "12", "2", "", "4", ""], seen);
    }

    /// <summary>On the third day; nobody comes any more when he is at the book already.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_dragons_can_come_late(bool atBook)
    {
        using var flight = new TestFlight(26, 3);
        bool Seen() => Dragons.Colors.Any(color => flight.Game.Sees($"Dragon{color}(Clone)"));
        // Stops just short of the moment they come: none may be seen by 39.5 seconds, and the 4
        // seconds played below must bring the first.
        flight.Play(39.5);
        Assert.False(Seen());
        // Ends the first part before anyone has come, so the wait that is already running must
        // bring no dragon.
        if (atBook)
            flight.Game.Game.Instance<Dragons>()!.destroyParte1();
        flight.Play(4);
        Assert.Equal(!atBook, Seen());
    }
}
