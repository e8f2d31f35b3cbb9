using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class ReadingTests
{
    [Fact]
    public void Voice_and_letters_stop_for_a_pause_and_go_on_together()
    {
        using var game = CourseGame.Open("L26D3R1", 9 * 25 + 6, 25);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        game.PlayUntil(() => game.Sees("Begin"));
        game.Press("Begin");
        game.PlayUntil(() => director.voiceSource.Clip == director.oraciones[0], 60);

        game.Play(20);
        game.Press("PauseButton");
        game.Play(7);
        game.Press("Resume");

        var fluent = 0.0;
        foreach (var beat in director.texts[0].Listen.Beats.TakeWhile(beat => !beat.Actions.OfType<Glow>().Any(glow => glow.Tint == Tint.Fluent)))
            fluent += beat.Hold.Lasts(1);
        game.PlayUntil(() => director.board.Letters.LookOf!(0).Color == ReadingBoard.Tints[(int)Tint.Fluent], 60);
        Assert.Equal(fluent, director.voiceSource.Position / (double)director.voiceSource.Clip!.Frequency, .03);
    }
}
