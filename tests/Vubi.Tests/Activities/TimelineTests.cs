using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Stages;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Particles;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class TimelineTests
{
    sealed class Reader : ActivityDirector
    {
        public void Begin(ReadingBoard board, Timeline timeline) => Run(Light(board, timeline));
    }

    [Fact]
    public void A_word_lights_up_by_its_timeline()
    {
        ReadingBoard board = null!;
        Reader reader = null!;
        using var game = new TestGame(scene => scene.AddCanvas("Canvas", canvas =>
        {
            var animator = canvas.Add("Board").ComesAndGoes(true, moving => board = moving.Add(new ReadingBoard
            {
                Letters = moving.AddText("Letters", default, new(800, 200), ""),
            }));
            board.Animator = animator;
            reader = canvas.Add("Reader").Add(new Reader
            {
                vubi = scene.Add("Vubi").AddGuide(),
                magicD1 = canvas.Add("Magic").Add(new ParticleSystem { Style = LetterTiles.Sparkles }),
                timeLapseVoice = .5f,
            });
        }));
        board.Show(ReadingText.Parse("ma-ma´, sí"));
        Assert.Equal("mama´, sí", board.Letters.Value);
        reader.Begin(board, Timeline.Of("a0 b0-1/.5 talk/pause c0-4+sparkle/0 out/0"));

        string Colours() => string.Concat(board.Letters.Value.Select((_, i) =>
            "-abc"[1 + Array.IndexOf(ReadingBoard.Tints, board.Letters.LookOf!(i).Color)]));
        Assert.Equal("a--------", Colours());
        game.Play(1.1);
        Assert.Equal("bb-------", Colours());
        game.Play(.5);
        Assert.Equal("HablaRapido", reader.vubi.animatorVubi.State);
        game.Play(.5);
        Assert.Equal("ccccc----", Colours());
        Assert.True(reader.magicD1.Count > 0);
        game.Play(.5);
        Assert.Equal(0, board.Object.Opacity);
    }
}
