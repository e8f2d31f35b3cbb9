/*
 * Checks how a sound source plays, pauses, loops and ends, and how loud it is, by stepping a game
 * frame by frame and reading the source and the list of sounding voices. Nothing has to be heard:
 * the position moves with the frames, 60 to a second. Most tests check the frame before an end as
 * well as the end itself, so that one frame too early or too late is noticed.
 */
using Vubi.Runtime.Sound;
using Vubi.Tests.Runtime;

namespace Vubi.Tests.Sound;

public class SoundSourceTests
{
    /// <summary>
    /// The clip holds no sound of its own making, only a length at 44100 samples a second.
    /// </summary>
    static Clip Seconds(double seconds) => new("clip", (int)(seconds * 44100));

    /// <summary>In how many frames of 1/60 s a clip ends, however it is played.</summary>
    [Theory]
    [InlineData(1, 1, 1, 60)]
    [InlineData(1, 2, 1, 30)]
    [InlineData(1, 0.95f, 1, 64)]
    [InlineData(1, 1, 0, 60)]   // a paused game doesn't hold it
    [InlineData(0, 1, 1, 1)]
    public void A_clip_ends_by_the_games_clock(double seconds, float pitch, float timeScale, int frames)
    {
        // The number of frames is the length divided by the pitch, rounded up: 60 / 0.95 = 63.2
        // gives 64. An empty clip still counts as playing until the first frame has passed.
        var (game, it) = Stage.One(o => o.Add<SoundSource>());
        game.Time.Scale = timeScale;
        var source = it.Get<SoundSource>();
        source.Pitch = pitch;
        source.Play(Seconds(seconds));
        game.Frames(frames - 1);
        Assert.True(source.Playing);
        game.Frames(1);
        Assert.False(source.Playing);
        Assert.Equal(0, source.Position);
        Assert.Empty(game.Voices.Sounding);
    }

    [Fact]
    public void Pausing_holds_a_clip_and_only_a_paused_one_resumes()
    {
        var (game, it) = Stage.One(o => o.Add<SoundSource>());
        var source = it.Get<SoundSource>();
        // Nothing has been paused yet, so there is nothing to resume.
        source.Resume();
        Assert.False(source.Playing);

        source.Play(Seconds(1));
        game.Frames(30);
        source.Pause();
        // A second pause must change nothing, and the 100 frames after it must not move the
        // position from the half second reached before, 22050 samples.
        source.Pause();
        game.Frames(100);
        Assert.False(source.Playing);
        Assert.Equal(22050, source.Position, tolerance: 1);
        source.Resume();
        // 30 frames were played before the pause, so the second is full after 30 more.
        game.Frames(29);
        Assert.True(source.Playing);
        game.Frames(1);
        Assert.False(source.Playing);

        // Play without a clip starts the last one again. Stop then has to forget the pause, or
        // Resume would bring the clip back.
        source.Play();
        source.Pause();
        source.Stop();
        source.Resume();
        Assert.False(source.Playing);
    }

    [Fact]
    public void A_loop_goes_round_and_another_clip_replaces_it_from_the_start()
    {
        var (game, it) = Stage.One(o => o.Add<SoundSource>(s => s.Loop = true));
        var source = it.Get<SoundSource>();
        source.Play(Seconds(1));
        // One and a half rounds of a clip of 60 frames end in its middle, at 22050.
        game.Frames(90);
        Assert.Equal(22050, source.Position, tolerance: 1);
        source.Play(Seconds(2));
        Assert.Equal(0, source.Position);
        // The new clip takes over the source's one voice; the old one may not go on beside it.
        Assert.Same(source, Assert.Single(game.Voices.Sounding));
        source.Play(null);
        Assert.Equal((false, 0f), (source.Playing, source.Length));
    }

    [Fact]
    public void It_plays_when_shown_and_stops_when_hidden()
    {
        var (game, it) = Stage.One(o => o.Add<SoundSource>(s => (s.Clip, s.PlaysWhenEnabled) = (Seconds(1), true)));
        var source = it.Get<SoundSource>();
        Assert.True(source.Playing);
        it.SetActive(false);
        Assert.False(source.Playing);
        // A hidden source ignores Play. It sounds again after being shown only because
        // PlaysWhenEnabled is set.
        source.Play();
        Assert.False(source.Playing);
        it.SetActive(true);
        Assert.True(source.Playing);
        it.Destroy();
        game.Frames(2);
        Assert.Empty(game.Voices.Sounding);
    }

    [Fact]
    public void A_sound_played_once_outlives_its_maker_and_then_leaves_nothing()
    {
        var (game, it) = Stage.One(o => o.Add<SoundSource>());
        game.Voices.PlayOnce(it.Get<SoundSource>(), Seconds(0.5), 0.5f);
        // The voice has to go on without the source that asked for it. Half a second is 30 frames:
        // after 29 it still sounds, after 31 it is gone, and the scene holds no object left over
        // from it.
        it.Destroy();
        game.Frames(29);
        Assert.Equal(0.5f, Assert.Single(game.Voices.Sounding).Gain);
        game.Frames(2);
        Assert.Empty(game.Voices.Sounding);
        Assert.Empty(game.Scenes.Loaded[0].Roots);
    }

    /// <summary>The child's own setting and a lesson's fades go by the same name and never touch each other.</summary>
    [Fact]
    public void A_scenes_levels_lie_below_the_childs()
    {
        var child = new Mixer();
        child.Add("VolumeMusica", level: -6);
        var scene = new Mixer();
        // The scene's group has the child's group as its parent, so the levels add up: -6 and -20
        // make -26 dB, a gain of 10^(-26/20) = 0.0501. With the scene at 0 only -6 is left, which
        // is 0.5012.
        scene.Add("VolumeMusica", child["VolumeMusica"], -20);
        var (_, it) = Stage.One(o => o.Add<SoundSource>(s => s.Group = scene["VolumeMusica"]));
        var source = it.Get<SoundSource>();

        Assert.Equal(0.0501f, source.Gain, 0.0001f);
        Assert.True(scene.Set("VolumeMusica", 0));
        Assert.Equal(0.5012f, source.Gain, 0.0001f);
        Assert.True(child.Get("VolumeMusica", out var level));
        Assert.Equal(-6, level);
        child.Set("VolumeMusica", -80);
        // -80 counts as silence: the gain is exactly zero and not the 0.0001 that the formula
        // gives.
        Assert.Equal(0, source.Gain);
        // A group that was never added is answered with false, both when setting and when reading.
        Assert.False(scene.Set("VolumeRec", 0));
        Assert.False(scene.Get("VolumeRec", out _));
    }
}
