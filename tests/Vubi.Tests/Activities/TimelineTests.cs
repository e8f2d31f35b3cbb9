/*
 * Runs timelines on a board without any scene of the course, so that the timing of the lights can
 * be checked alone. Open builds a small game with a board, a guide and a bare director; Reader
 * starts the timeline on it, and Colours turns the tints of the letters into a short string to
 * compare. The game only moves on when a test plays or advances it, so each look at the colours
 * belongs to a known time.
 */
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
    /// <summary>
    /// A director that does nothing but light up a board, so that no lesson's own course gets in
    /// the way.
    /// </summary>
    sealed class Reader : ActivityDirector
    {
        public void Begin(ReadingBoard board, Timeline timeline) => Run(Light(board, timeline));
    }

    /// <summary>
    /// The caller gets the game along with the rest and has to dispose of it.
    /// </summary>
    static (TestGame, ReadingBoard, Reader) Open(string text)
    {
        // Both are filled in while the scene is built, which has to happen before the board is
        // used below.
        ReadingBoard board = null!;
        Reader reader = null!;
        var game = new TestGame(scene => scene.AddCanvas("Canvas", canvas =>
        {
            var animator = canvas.Add("Board").ComesAndGoes(true, moving => board = moving.Add(new ReadingBoard
            {
                Letters = moving.AddText("Letters", default, new(800, 200), ""),
            }));
            // The board is made inside the call that returns its animator, so it can be given the
            // animator only afterwards.
            board.Animator = animator;
            reader = canvas.Add("Reader").Add(new Reader
            {
                vubi = scene.Add("Vubi").AddGuide(),
                magicD1 = canvas.Add("Magic").Add(new ParticleSystem { Style = LetterTiles.Sparkles }),
                timeLapseVoice = .5f,
            });
        }));
        board.Show(ReadingText.Parse(text));
        return (game, board, reader);
    }

    /// <summary>
    /// A tint's place in the list picks the character: 0 gives a, 1 gives b. A colour that isn't a
    /// tint has the index -1 and gives the dash.
    /// </summary>
    static string Colours(ReadingBoard board) => string.Concat(board.Letters.Value.Select((_, i) =>
        "-abc"[1 + Array.IndexOf(ReadingBoard.Tints, board.Letters.LookOf!(i).Color)]));

    [Fact]
    public void A_word_lights_up_by_its_timeline()
    {
        var (game, board, reader) = Open("ma-ma´, sí");
        using var _ = game;
        Assert.Equal("mama´, sí", board.Letters.Value);
        // The numbers count the letters as shown, after the hyphen is gone, so c0-4 covers the
        // five signs of "mama´". A beat without a time, like a0, lasts about a second here, and b
        // holds for half of one.
        reader.Begin(board, Timeline.Of("a0 b0-1/.5 talk/pause c0-4+sparkle/0 out/0"));

        Assert.Equal("a--------", Colours(board));
        game.Play(1.1);
        Assert.Equal("bb-------", Colours(board));
        game.Play(.5);
        Assert.Equal("HablaRapido", reader.vubi.animatorVubi.State);
        game.Play(.5);
        Assert.Equal("ccccc----", Colours(board));
        Assert.True(reader.magicD1.Count > 0);
        game.Play(.5);
        Assert.Equal(0, board.Object.Opacity);
    }

    /// <summary>A sentence lasts up to a minute, on slow machines, too.</summary>
    [Fact]
    public void Letters_keep_up_with_the_voice_however_long_the_frames_are()
    {
        var (game, board, reader) = Open("a");
        using var _ = game;
        // 250 beats of .2 seconds make 50 seconds, and only then comes c.
        reader.Begin(board, Timeline.Of(string.Concat(Enumerable.Repeat("a0/.2 ", 250)) + "c0"));

        // A beat isn't a whole number of frames. If each one waited for the next full frame, it
        // would take six of them, .222 seconds, and c would come more than five seconds late.
        const double frame = .037;
        for (var time = 0.0; time < 49.9; time += frame)
        {
            Assert.Equal("a", Colours(board));
            game.Game.Advance(frame);
        }
        // The loop ends at about 49.91; four more frames lead to 50.06, just past the change.
        game.Game.Advance(frame * 4);
        Assert.Equal("c", Colours(board));
    }
}
