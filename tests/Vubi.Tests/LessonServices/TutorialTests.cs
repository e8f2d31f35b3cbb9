/*
 * Opens help panels through TutorialManager and checks that time stops, that the panel leaves
 * after Go, and that music and voice fade and return. Begin sets up a canvas with a Pause and the
 * tutorials, and its setup can switch on panels that are to be open from the start. Go releases
 * time at once, while the panel takes between .7 and 1.1 seconds to vanish; several tests act
 * inside that gap.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Stages;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class TutorialTests
{
    TutorialManager tutorials = null!;

    TestGame Begin(Action<TutorialManager>? setup = null) => new(scene => scene.AddCanvas("Canvas", canvas =>
    {
        canvas.Add("Pause").Add<Pause>();
        tutorials = canvas.AddTutorials(1, 2, 3, 4);
        setup?.Invoke(tutorials);
    }));

    [Fact]
    public void A_help_stops_the_lesson_until_the_child_goes_on()
    {
        using var game = Begin(t => t.tutorial1Enable = true);
        Assert.Equal(0, game.Game.Time.Scale);
        game.Play(8);
        // Time has stood still for 8 seconds, yet the music has to go on.
        Assert.True(tutorials.musicaBackGround.Playing);
        game.Press("Go");
        Assert.Equal(1, game.Game.Time.Scale);
        game.Play(.7);
        Assert.True(game.Sees("Tutorial1"));
        game.Play(.4);
        Assert.False(game.Sees("Tutorial1"));
        Assert.Equal(0, tutorials.musicaBackGround.Volume);
    }

    [Fact]
    public void The_next_help_has_its_music_again()
    {
        using var game = Begin();
        // Read before any help is open, as the volume the music must come back to.
        var volume = tutorials.musicaBackGround.Volume;
        tutorials.tutorial_3();
        game.Play(1);
        game.Press("Go");
        game.Play(.6);
        Assert.Equal(0, tutorials.letraMA.Volume);
        // while the music is still fading
        tutorials.tutorial_4();
        game.Play(1);
        Assert.Equal((volume, 1), (tutorials.musicaBackGround.Volume, tutorials.letraMA.Volume));
    }

    /// <summary>The help button can be reached as soon as the panel has slid out of its way.</summary>
    [Fact]
    public void A_help_asked_for_while_it_leaves_comes_back_whole()
    {
        using var game = Begin();
        tutorials.tutorial_1();
        game.Play(1);
        game.Press("Go");
        game.Play(.7);
        tutorials.tutorial_1();
        // Long enough for the first leaving to have run out; it must neither close the reopened
        // panel nor let time go on.
        game.Play(2);
        Assert.Equal(0, game.Game.Time.Scale);
        game.Press("Go");
        game.Play(.7);
        Assert.True(game.Sees("Tutorial1"));
        game.Play(.4);
        Assert.Equal((false, 1f), (game.Sees("Tutorial1"), game.Game.Time.Scale));
    }

    [Fact]
    public void Two_can_be_open_one_over_the_other()
    {
        using var game = Begin(t => t.tutorial2Enable = t.tutorial4Enable = true);
        Assert.True(game.Sees("Tutorial2") && game.Sees("Tutorial4"));
    }
}
