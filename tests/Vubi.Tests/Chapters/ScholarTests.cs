/*
 * Plays chapter L34 as a child would and measures how the scholar runs, jumps, pauses, speaks and
 * stays in view. Tests begin with Walking, which opens the level, waits for the controls and sets
 * him at a chosen X; they then hold or press keys and buttons and let game time pass. Distances
 * are in world units and times in game seconds, and the bounds leave some room around the measures
 * for which the levels are drawn.
 */
using System.Numerics;
using Vubi.Course.Chapters;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class ScholarTests
{
    /// <summary>
    /// Only X is changed, so the place chosen must have ground at about his starting height; the .2
    /// seconds let him come to rest before anything is measured.
    /// </summary>
    static (TestGame Game, Scholar Scholar) Walking(float x)
    {
        var game = CourseGame.Open("L34", 297, 33);
        game.PlayUntil(() => game.Sees("Joystick"));
        var scholar = game.Game.Instance<Scholar>()!;
        scholar.Object.Position = scholar.Object.Position with { X = x };
        game.Play(.2);
        return (game, scholar);
    }

    [Theory]
    [InlineData("Right", 1)]
    [InlineData("Left", -1)]
    public void He_answers_at_once_and_looks_where_he_goes(string button, int way)
    {
        var (game, scholar) = Walking(6);
        var start = scholar.Object.Position.X;
        game.Hold(button);
        game.Play(.05);
        // Multiplying by the way makes one check serve both directions: running left gives a
        // negative distance, which -1 turns positive.
        Assert.True((scholar.Object.Position.X - start) * way > .05f);
        Assert.Equal(way, scholar.vavoruv.LocalScale.X);
        game.Play(.95);
        // He runs about 4.5 units a second: from 6 he is near 10.5 after a second to the right and
        // near 1.5 to the left. The last argument is a tolerance.
        Assert.Equal(start + 4.5f * way, scholar.Object.Position.X, .3f);
        game.LetGo();
        var stop = scholar.Object.Position.X;
        game.Play(.5);
        Assert.Equal(stop, scholar.Object.Position.X, .1f);
    }

    [Fact]
    public void Arrows_point_at_the_buttons_until_they_are_pressed_and_when_the_child_stands_still()
    {
        var (game, _) = Walking(6);
        Assert.Equal(2, game.Game.Objects.FindAll("Hint").Count());
        game.Press("Right");
        game.Press("Jump");
        Assert.False(game.Sees("Hint"));
        // Nothing is pressed for 21 seconds, long enough to count as standing still.
        game.Play(21);
        Assert.True(game.Sees("Hint"));
    }

    /// <summary>However short it is, and with each of the keys that jump.</summary>
    [Theory]
    [InlineData(Key.Up)]
    [InlineData(Key.W)]
    [InlineData(Key.Space)]
    public void A_tap_is_a_jump_and_its_arrow_has_done_its_work(Key key)
    {
        var (game, scholar) = Walking(6);
        var start = scholar.Object.Position;
        game.Game.Input.KeyDown(key);
        game.LetGo(key);
        game.Play(.3);
        // After .3 seconds he must be well up already, although the key was let go at once: the
        // height doesn't depend on how long it is held.
        Assert.InRange(scholar.Object.Position.Y - start.Y, 2, 3.2f);
        Assert.Equal(start.X, scholar.Object.Position.X, .01f);
        // Two hints are there at the start, so one left means that the jump took away its own and
        // not the other.
        Assert.Single(game.Game.Objects.FindAll("Hint"));
    }

    [Fact]
    public void In_a_pause_he_is_silent_and_takes_nothing_with_him()
    {
        var (game, scholar) = Walking(4);
        game.Hold(Key.Right);
        game.Play(.3);
        Assert.True(scholar.footSource.Playing);
        game.Press("PauseButton");
        game.Play(.1);
        Assert.False(scholar.footSource.Playing);
        game.LetGo(Key.Right);
        // The jump keys are struck while the game is paused. If the pause stored them up, he would
        // jump on Resume and fail the distance check below.
        foreach (var key in (Key[])[Key.Space, Key.Up])
        {
            game.Hold(key);
            game.LetGo(key);
        }
        var stop = scholar.Object.Position;
        game.Press("Resume");
        // Steps are listened for in each frame of the half second, since a short sound at the
        // start would be over by its end.
        for (var end = game.Game.Time.Now + .5; game.Game.Time.Now < end; game.PlayFrame())
            Assert.False(scholar.footSource.Playing);
        Assert.InRange(Vector2.Distance(stop, scholar.Object.Position), 0, .05f);
    }

    /// <summary>Also at the level's end, and when the camera looks ahead while he runs back.</summary>
    [Fact]
    public void He_is_always_seen_whole()
    {
        // The view is 1920 pixels wide at 108 to the unit, so half of it is about 8.89 units. With
        // .7 kept for half of him, his middle may be up to about 8.19 from the view's.
        const float half = 1920 / 108f / 2, ofHim = .7f;
        var (game, scholar) = Walking(4);
        // The check hangs on the frame event, so it also runs during the presses and waits below
        // and must be added before them.
        game.FramePassed += () => Assert.InRange(scholar.Object.Position.X - game.Game.View.X, ofHim - half, half - ofHim);
        game.Press("Left", 2);
        game.PlayUntil(() => scholar.soundManager.zoomTrigerInicial.State == "Leaving", 60);
        game.Press("Right", 3);
        game.Play(1.5);
        game.Press("Left", 5);
    }

    /// <summary>The levels are made for these measures.</summary>
    [Fact]
    public void He_jumps_three_high_and_over_a_gap_of_three()
    {
        var (game, scholar) = Walking(6);
        var (start, highest, seconds) = (scholar.Object.Position, 0f, 0.0);
        game.Hold(Key.Right);
        game.Hold(Key.Up);
        // the button and the space key together are no higher jump
        game.Hold(Key.Space);
        // He stands on the ground when the loop begins, so isGrounded alone would end it at once;
        // the first .2 seconds are let pass without asking.
        for (; seconds < .2 || !scholar.isGrounded; seconds += 1 / 60.0, game.PlayFrame())
            highest = Math.Max(highest, scholar.Object.Position.Y - start.Y);
        Assert.InRange(highest, 2.6f, 3.2f);
        Assert.InRange(seconds, .85, 1.15);
        // This follows from the other measures: about a second in the air at 4.5 a second is some
        // 4.5 units, enough for a gap of three with room to spare.
        Assert.InRange(scholar.Object.Position.X - start.X, 3.9f, 5.2f);
    }

    /// <summary>He makes it once, in a voice of its own; what he says later is in his own again.</summary>
    [Fact]
    public void A_remark_changes_no_other_voice()
    {
        var (game, scholar) = Walking(28);
        var voice = scholar.soundManager.voiceSource;
        game.Hold(Key.Right);
        game.PlayUntil(() => scholar.soundManager.frasesAleatorias.Contains(voice.Clip));
        // The remark is told from other speech by its pitch, which PlaySingleVoice has to set back
        // to 1, as both use the same source.
        Assert.NotEqual(1, voice.Pitch);
        // The trigger just passed must be gone, or he would make the remark again on running back.
        Assert.DoesNotContain(game.Game.Objects.Active, o => o.Tag == Scholar.Remark && o.Position.X < 40);
        scholar.soundManager.PlaySingleVoice(scholar.soundManager.audiosR1[1]);
        Assert.Equal(1, voice.Pitch);
    }

    /// <summary>Riri's lightning takes a cloud away for four seconds.</summary>
    [Fact]
    public void A_cloud_vanishes_and_comes_back()
    {
        var (game, _) = Walking(6);
        var cloud = game.See("Cloud").Get<PlataformasDestruiblesRiri>();
        // A falling body with the lightning's tag stands in for Riri's own, so the test needn't
        // wait for him to throw one. It starts 1.5 above the cloud.
        new Template("Bolt", o =>
        {
            o.Tag = Rayo_Controller.Rayo;
            o.Add<Vubi.Runtime.Physics.Body>(b => b.Velocity = new(0, -5));
            o.Add<Vubi.Runtime.Physics.CircleCollider>();
        }).Copy(cloud, cloud.Object.Position + new Vector2(0, 1.5f));
        game.PlayUntil(() => !cloud.boxCollider.Enabled, 2);
        var gone = game.Game.Time.Now;
        game.PlayUntil(() => cloud.boxCollider.Enabled, 10);
        // The 1 is a number of decimals and not a tolerance: the time must round to 4.0.
        Assert.Equal(4, game.Game.Time.Now - gone, 1);
    }
}
