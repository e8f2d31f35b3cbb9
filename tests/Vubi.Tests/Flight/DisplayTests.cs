/*
 * Checks what the child sees and hears around a flight: joystick, icons of the powers, magic bar
 * and music. Each test starts a TestFlight for a lesson, acts on the display, the bar or the sound
 * directly, lets some seconds play and reads the state. The waits within a test add up, so
 * changing one moves the later checks.
 */
using System.Numerics;
using Vubi.Course.Stages;

namespace Vubi.Tests.Flight;

public class DisplayTests
{
    /// <summary>Where on the joystick's base a finger presses, in parts of its size from the middle, and the way that gives.</summary>
    [Theory]
    [InlineData(0, 0, 0, 0)]
    [InlineData(.5f, 0, 1, 0)]
    [InlineData(.25f, -.25f, .5f, -.5f)]
    [InlineData(.5f, -.5f, .707f, -.707f)]
    public void The_joystick_gives_a_way_at_most_one_long(float x, float y, float right, float up)
    {
        using var flight = new TestFlight(1);
        var joystick = flight.Stage.Display.Joystick;
        flight.Game.Touch(new(0, 0));
        // Half the base's size is a full push: (.25, -.25) gives (.5, -.5). In the corner, (.5,
        // -.5) would give (1, -1), which is 1.41 long and is shortened to (.707, -.707).
        flight.Game.MoveTo(new Vector2(x, y) * joystick.Rect.Size, .05);
        Assert.InRange(Vector2.Distance(new(right, up), joystick.GetInputDirection()), 0, .01f);
        joystick.JoystickOff();
        // The finger is still down and moves on, yet a joystick that was switched off must give no
        // way.
        flight.Game.MoveTo(new Vector2(-x, .4f) * joystick.Rect.Size, .05);
        Assert.Equal(Vector2.Zero, joystick.GetInputDirection());
    }

    [Fact]
    public void At_the_edge_the_joystick_stays_on_the_screen()
    {
        using var flight = new TestFlight(1);
        var joystick = flight.Stage.Display.Joystick;
        flight.Game.Touch(new(-950, 530));
        var corners = joystick.Rect.Corners;
        // The finger is 10 from both edges of the view, so the base can't be centred on it and is
        // pushed inwards until its left and upper sides touch the edges.
        Assert.Equal((-960, 540), (MathF.Round(corners[0].X), MathF.Round(corners[2].Y)));
        // The finger now lies to the upper left of the base's middle, which already counts as a
        // push that way.
        Assert.True(joystick.GetInputDirection() is { X: < 0, Y: > 0 });
    }

    [Fact]
    public void An_icon_makes_room_only_if_its_power_lasts()
    {
        using var flight = new TestFlight(25);
        var bar = flight.Bar;
        string Icons() => $"{bar.magnetic.Clip} {bar.particle.Clip} {bar.fire.Clip} {bar.ghost.Clip}";
        flight.Play(1);
        bar.ParticulasIn();
        flight.Play(1);
        // The icon of the particles is in action one second after it came. The ghost below sends
        // it away, while the magnet's icon stays.
        Assert.Equal("There Action Away Away", Icons());
        bar.GhostIn();
        flight.Play(1);
        Assert.Equal("There Away Away Action", Icons());
    }

    /// <summary>However fast the world passes.</summary>
    [Fact]
    public void A_power_s_glitter_stays_around_its_icon()
    {
        using var flight = new TestFlight(25);
        flight.Game.Game.Show();
        flight.Bar.ChangeP4();
        flight.Play(3);
        // The icon's place in the view. Glitter left behind in the world would drift away from it
        // during the three seconds of flight.
        var icon = new Vector2(460, 70);
        var glitter = flight.Game.Game.Picture!.Items.Where(item => item.Picture.Name == "flight/sparkle" && item.Color == Kit.Sky).ToList();
        Assert.NotEmpty(glitter);
        Assert.All(glitter, item => Assert.InRange(Vector2.Distance(icon, item.View.Translation), 0, 250));
    }

    [Fact]
    public void The_bar_sweeps_down_to_its_score_and_comes_in_with_the_flight()
    {
        using var flight = new TestFlight(25);
        flight.Play(.1);
        Assert.InRange(flight.Bar.slider.Value, .95f, 1);
        // The looks come at 0.1, 1.5, 2.6 and 4.3 s. The slider starts near full, has reached the
        // score at 2.6 s, and progressBarHud is off by 4.3 s.
        flight.Play(1.4);
        Assert.InRange(flight.Bar.slider.Value, .8f, .9f);
        flight.Play(1.1);
        Assert.Equal(flight.Bar.score, flight.Bar.slider.Value);
        Assert.True(flight.Bar.progressBarHud.Enabled);
        flight.Play(1.7);
        Assert.False(flight.Bar.progressBarHud.Enabled);
    }

    [Fact]
    public void A_bump_costs_magic_only_where_the_scene_says_so_and_never_more_than_there_is()
    {
        using var flight = new TestFlight(25);
        // Less than a bump costs, so the second bump shows that the score stops at exactly 0.
        flight.Bar.score = .004f;
        flight.Bump();
        Assert.Equal(.004f, flight.Bar.score);
        flight.Bar.loseIre = true;
        flight.Bump();
        Assert.Equal(0, flight.Bar.score);
    }

    /// <summary>The levels of the landscape's and of the power's music, second by second.</summary>
    [Theory]
    [InlineData(20, "-20 -40 -60 -80 -80 -80 | -20 -20", "-11 -34 -57 -80 -80 -11")]
    [InlineData(30, "-20 -40 -60 -80 -80 -80 | -20 -20", "-11 -34 -11 -11 -11 -11")]
    [InlineData(32, "-20 -20 -20 -20 -20 -20 | -20 -20", "-11 -34 -11 -11 -11 -11")]
    public void While_a_power_lasts_its_music_takes_the_place_of_the_other(int lesson, string music, string power)
    {
        using var flight = new TestFlight(lesson);
        // Reads the level before it plays each second, so the first number is the level at the
        // call and the last second is played but not read.
        string Levels(string name, int seconds) => string.Join(' ', Enumerable.Range(0, seconds).Select(_ =>
        {
            flight.SoundManager.mixerMusicPowerUp.Get(name, out var level);
            flight.Play(1);
            return $"{level:0}";
        }));
        // Both changes begin together. In lesson 20 the landscape's music falls by 20 a second
        // from -20 to -80, while in lesson 32 it stays.
        flight.SoundManager.DownMusic();
        flight.SoundManager.MusicPowerUp();
        var down = Levels("VolumeMusica", 6);
        flight.SoundManager.UpMusic();
        flight.Play(1.1);
        // Building this text plays two more seconds, so the power's music is stopped about 9.1 s
        // after it began.
        Assert.Equal(music, $"{down} | {Levels("VolumeMusica", 2)}");
        flight.SoundManager.StopMusicPowerUp();
        // It fades by 23 a second from -11. Lesson 20 goes down to -80 before the level returns to
        // -11; lessons 30 and 32 are back at the third reading.
        Assert.Equal(power, Levels("VolumenPowerUpMusic", 6));
        Assert.False(flight.SoundManager.musicPowerUpSource.Playing);
    }
}
