/*
 * Pulls the slider that uncovers a word letter by letter, with a simulated finger, and reads from
 * the board which letters can be seen. Both tests start with Begin, which opens the scene and
 * presses its first button. After that the slider is either free at once or, in the first lesson,
 * held back by a tutorial.
 */
using System.Numerics;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class SliderDirectorTests
{
    [Fact]
    public void A_word_appears_under_the_finger_and_waits_half_way()
    {
        using var game = Begin("L4D2R3");
        var board = game.See("Oracion1").Get<ReadingBoard>();
        Assert.Equal("", Seen());

        // The letters seen are the part of the way times the six letters of "tomate", rounded
        // down: .55 gives 3, .2 gives 1, and .97 gives 5. The last letter needs the full way.
        Pull(.55f);
        Assert.Equal("tom", Seen());
        // The finger is gone, and the word must neither run on nor fall back.
        game.Play(8);
        Assert.Equal("tom", Seen());
        Pull(.2f);
        Assert.Equal("t", Seen());
        Pull(.97f);
        Assert.Equal("tomat", Seen());

        Pull(1);
        Assert.Equal("tomate", Seen());
        // Once the word is whole, the slider is out of reach and can't hide it again.
        Assert.False(game.Game.Controls.Reach("Slider", out _).HasValue);

        // Hidden letters are still in the text but fully transparent, so the alpha decides.
        string Seen() => string.Concat(board.Letters.Value.Where((_, i) => board.Letters.LookOf!(i).Color.A > 0));

        void Pull(float part)
        {
            var slider = game.See("Slider").Get<Slider>();
            var (left, right) = (slider.Rect.Corners[0], slider.Rect.Corners[3]);
            // The finger takes the knob where the last pull left it, so pulls can also lead back.
            game.Touch(slider.Knob!.Position);
            game.MoveTo(Vector2.Lerp(left, right, part), 1);
            game.LetGo();
            game.Play(.5);
        }
    }

    [Fact]
    public void The_first_slider_of_all_is_shown_before_it_is_pulled()
    {
        using var game = Begin("L1D2R3");
        Assert.True(game.Sees("Tutorial4"));
        // The slider can't be reached until the tutorial is closed.
        Assert.Null(game.Game.Controls.Reach("Slider", out _));

        game.Press("Go");
        game.Play(1.5);
        Assert.NotNull(game.Game.Controls.Reach("Slider", out _));
    }

    static TestGame Begin(string scene)
    {
        var game = CourseGame.Open(scene);
        game.PlayUntil(() => game.Game.Controls.Reach("Begin", out _) is not null);
        game.Press("Begin");
        game.Play(1.5);
        return game;
    }
}
