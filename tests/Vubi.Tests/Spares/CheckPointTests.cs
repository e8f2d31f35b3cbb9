/*
 * Plays the check point of a lesson in a small game and follows it from the reading of a sentence
 * over the child's turn to the praise. Build makes the scene and fills in the director by hand;
 * Open starts the game with a given number of earlier visits, which decides the sentence and the
 * scene that follows. The tests then drive the director and let the game's time run.
 */
using Vubi.Course;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Spares;
using Vubi.Course.Stages;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Scenes;
using Vubi.Tests.Host;

namespace Vubi.Tests.Spares;

public class CheckPointTests
{
    /// <summary>
    /// Set by Build when the scene is opened, so a test may use it only after Open.
    /// </summary>
    SoundManagerD3CheckPoint director = null!;

    void Build(Scene scene)
    {
        director = scene.Add("SoundManager").Add(new SoundManagerD3CheckPoint());
        director.AddSounds(Landscapes.Of(1));
        director.l_Manager = scene.Add("Levels").Add<LevelManager>();
        director.path = scene.Add("Playercontroller").Add(new PathMover { Speed = 1, StartsItself = true, Waypoints = [new(new(0, 0)) { Halts = true }, new(new(100, 0))] });
        scene.AddCanvas("Canvas", canvas =>
        {
            director.ProgressBar = canvas.AddImage("Bar", default, "kit/plain", new(100));
            // A start other than zero, so that the test can tell adding to the bar from setting
            // it.
            director.ProgressBar.FillAmount = .25f;
            director.rec = canvas.AddRecorder(default);
            var sentences = CourseBook.Of(scene.Game).Texts.Sentences(1);
            director.boards = [.. sentences.Select(s => canvas.AddReadingBoard($"Board{s.Number}", default, new(1200, 600), s.Text))];
            // A recording is made for each sentence from the same text as its board, in the same
            // order; the index also picks the matching entry of Lights.
            director.oraciones = [.. sentences.Select((s, i) => scene.Game.Record(s.Text.Spoken, Narration.Script(s.Text, SoundManagerD3CheckPoint.Lights[i])))];
        });
        director.aciertos = [scene.Game.Sounds["effects/cheer"]];
    }

    TestGame Open(int visits)
    {
        // The last two scenes are empty: they only have to exist, so that the director can go
        // there.
        var game = new TestGame(new Dictionary<string, Action<Scene>> { ["Begin"] = _ => { }, ["CheckPoint"] = Build, ["L1D3R2"] = _ => { }, ["L1D3R3"] = _ => { } });
        SceneList.MakeSurvivors(game.Game);
        // The preferences have to be there before the scene opens, because the director is checked
        // against them right after its start.
        game.Game.Preferences.Set("StateVocal", visits);
        game.Game.Preferences.Set("TotalIre", .5);
        game.Open("CheckPoint");
        game.Play(.1);
        return game;
    }

    /// <summary>
    /// The times are seconds from Play to the child's turn, and from the music's return to the
    /// praise. The first visit has a longer way to the turn than the others, 24.3 against 18.5 and
    /// 16.5.
    /// </summary>
    [Theory]
    [InlineData(0, 10 + 14.3, 1)]
    [InlineData(1, 2 + 16.5, 0)]
    [InlineData(2, 2 + 14.5, 0)]
    public void Each_visit_reads_the_next_sentence(int visits, double untilTurn, double untilPraise)
    {
        using var game = Open(visits);
        // The .25 the bar was built with and the kept TotalIre of .5 together.
        Assert.Equal(.75f, director.ProgressBar.FillAmount);
        director.Play();
        // The music must still play .2 seconds before the turn and be silent .4 seconds after it,
        // which pins the moment down from both sides.
        game.Play(untilTurn - .2);
        Assert.True(director.musicSource.Playing);
        game.Play(.6);
        Assert.False(director.musicSource.Playing);
        game.PlayUntil(() => director.rec.iconAnimator.State == "Speak");
        game.Say(1);
        game.PlayUntil(() => director.musicSource.Playing);
        Assert.False(director.path.Moving);
        game.Play(untilPraise);
        Assert.True(director.efxSource.Playing);
        // The path stands still during the praise and goes on within 1.1 seconds after it; the
        // visit's own board is still shown then.
        game.PlayUntil(() => director.path.Moving, 1.1);
        Assert.Equal("Here", director.boards[visits].Animator.State);
    }

    [Theory]
    [InlineData(0, "L1D3R2")]
    [InlineData(1, "L1D3R3")]
    [InlineData(2, "L1D3R2")]
    public void The_count_is_kept_and_says_where_to_go(int visits, string next)
    {
        using var game = Open(visits);
        // The count must be raised before the next scene is chosen. Kept counts of 1 and 3 lead to
        // L1D3R2, and 2 leads to L1D3R3.
        director.SumarStateVocal();
        Assert.Equal(visits + 1, game.Game.Preferences.Int("StateVocal"));
        director.CheckLoadLevel();
        game.Arrive(next);
    }

    [Fact]
    public void After_the_third_there_is_nothing_to_read()
    {
        // There are sentences for the visits 0 to 2 only, so a count of 3 must leave all boards
        // away and the voice silent.
        using var game = Open(3);
        director.Play();
        game.Play(15);
        Assert.All(director.boards, board => Assert.Equal("Gone", board.Animator.State));
        Assert.False(director.voiceSource.Playing);
    }
}
