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

    /// <summary>On day 2 he leads over to the words; the sentences of day 3 come at once, but in lesson 10.</summary>
    [Theory]
    [InlineData("L13D2R1", true)]
    [InlineData("L13D3R1", false)]
    [InlineData("L10D3R1", true)]
    public void Texts_can_be_read_without_the_syllables(string scene, bool leads)
    {
        using var game = CourseGame.Open(scene, 200, 20);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        game.PlayUntil(() => game.Sees("Begin"));
        director._oraciones();
        game.PlayUntil(() => director.voiceSource.Clip == (leads ? director.lead : director.oraciones)[0], 2.5);
        game.PlayUntil(() => director.voiceSource.Clip == director.oraciones[1], 90);
    }

    [Fact]
    public void Any_text_can_light_up_alone()
    {
        using var game = CourseGame.Open("L13D3R1", 200, 20);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        director.checkOraciones(-1);
        director.checkOraciones(director.texts.Count);
        director.checkOraciones(2);
        game.Play(.1);
        Assert.Equal(director.texts[2].Text, director.board.Shown);
        Assert.Equal(ReadingBoard.Tints[(int)Tint.Sound], director.board.Letters.LookOf!(0).Color);
    }
}
