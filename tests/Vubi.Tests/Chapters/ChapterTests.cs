/*
 * Plays the chapters after the 33 lessons, in which a story is found, heard, repeated and read
 * alone. The tests share the ChapterDirector of the opened scene: they let a simulated Child act,
 * or call the director themselves, and check its page, its texts and its lit word while time
 * passes. One follows a chapter from the map and back, with one finger or more; another watches
 * the sentences frame by frame. The last leaves in the middle and checks what remains.
 */
using Vubi.Course.Chapters;
using Vubi.Course.Texts;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class ChapterTests
{
    /// <summary>From the map and back: it finds every leaf, hears the story once, repeats it, and reads it alone.</summary>
    [Theory]
    [InlineData(34, false)]
    [InlineData(35, false)]
    [InlineData(36, false)]
    [InlineData(34, true)]
    [InlineData(35, true)]
    [InlineData(36, true)]
    public void A_child_plays_a_whole_chapter(int chapter, bool oneFinger)
    {
        // A chapter counts as a single step: 33 lessons of nine scenes give 297 for chapter 34,
        // then 298 and 299. At the end the level must be one higher.
        using var game = CourseGame.Open("L6_Map", 263 + chapter, chapter - 1);
        game.Press($"Lesson{chapter}");
        game.Arrive($"L{chapter}");
        var director = game.Game.Instance<ChapterDirector>()!;

        var child = new Child(game) { Spells = chapter == 34 && !oneFinger, OneFinger = oneFinger };
        var listener = new Listener(game);
        var blank = 0f;
        // Adds up the time for which the page stays empty and starts again from 0 as soon as
        // something is on it. Several short gaps are allowed, but none longer than a second.
        game.FramePassed += () => Assert.InRange(blank = IsBlank(director) ? blank + game.Game.Time.Delta : 0, 0, 1);
        // Stops where the child reads alone: the reading is on, the narrator is silent, and the
        // icon asks it to speak.
        child.PlayUntil(() => director is { Reading: true, vavoruvHabla: false } && director.rec.iconAnimator.State == "Speak", 1500);
        // the microphone had left after the second reading
        Assert.Equal(1, director.iconVoice.Child("Microphone")!.LocalScale.X, .01f);
        Assert.Equal("L6_Map", child.PlayOn(1500));
        Assert.Empty(listener.Complaints);
        Assert.Equal(12, director.trozosPerdidos);
        var text = CourseBook.Of(game.Game).Texts.Chapters.Single(c => c.Number == chapter);
        var boxes = text.Boxes.Select(box => string.Join('\n', box.Breaths.Select(breath => breath.Text))).ToList();
        // The child reads the boxes twice in the same order, first repeating them and then alone.
        Assert.Equal([.. boxes, .. boxes], child.Read);
        Assert.Equal(264 + chapter, game.Game.Preferences.Int("PlayerLevel"));
        Assert.Equal(chapter, game.Game.Preferences.Int("PlayerLevelStat"));
    }

    [Theory]
    [InlineData(34)]
    [InlineData(35)]
    [InlineData(36)]
    public void A_sentence_stands_there_alone_from_its_first_word_until_its_last_is_over(int chapter)
    {
        using var game = CourseGame.Open($"L{chapter}", 263 + chapter, chapter - 1);
        var director = game.Game.Instance<ChapterDirector>()!;
        // Opens the first paragraph directly, without the search that leads to it.
        director.Parrafo(1);
        var lit = -1;
        game.PlayUntil(() =>
        {
            // Texts that are fading count as seen, so two sentences may not even overlap while
            // they change.
            var seen = director.cuadroTexto.Select(text => text.Object.Child("Text")!.Opacity).Where(opacity => opacity > 0).ToList();
            Assert.InRange(seen.Count, 0, 1);
            // While a clip of the paragraph is playing, its sentence must be there in full, not
            // just fading in.
            if (director.voiceSource is { Playing: true, Clip: { } clip } && director.parrafo.Contains(clip))
                Assert.Equal([1], seen);
            // No word is lit between sentences, so null is allowed. Otherwise the number may stay
            // or grow, but a step back from 5 to 4 fails.
            Assert.True(director.Lit is null || director.Lit >= lit, $"word {director.Lit} after word {lit}");
            lit = director.Lit ?? lit;
            return lit == director.oracion1.Length - 1;
        }, 200);
    }

    /// <summary>The page is there, with nothing on it.</summary>
    static bool IsBlank(ChapterDirector director) => director.parrafoAnimator is { Enabled: true, State: "There" } page
        && page.Object.FindBelow<Cover>()!.Object.Opacity == 0 && Array.TrueForAll(director.cuadroTexto, text => text.State == Cover.Gone);

    /// <summary>It is touched again and again before it opens. Then the child leaves, and the game runs on as before.</summary>
    [Fact]
    public void A_page_is_read_once_and_can_be_left()
    {
        using var game = CourseGame.Open("L35", 298, 34);
        var child = new Child(game);
        var director = game.Game.Instance<ChapterDirector>()!;
        var opened = 0;
        // The director's log line is the sign that the page opens, so counting it shows whether
        // the many touches opened it more than once.
        game.Game.Log.Written += line => opened += line == "aqui" ? 1 : 0;
        child.PlayUntil(() => game.See("Parrafo1").Get<Rustling>().glow.Playing, 120);
        for (var i = 0; i < 4; i++)
        {
            game.Press("Left", .3);
            game.Press("Right", .5);
        }
        game.PlayUntil(() => director.Reading, 5);
        // The reading lowers the frame rate to 30; the test waits for that, so that leaving has
        // something to restore.
        game.PlayUntil(() => game.Game.Time.TargetFrameRate == 30);
        game.Play(10);
        Assert.Equal(1, opened);

        game.Press("PauseButton");
        game.Press("Exit");
        game.Arrive("L6_Map");
        // The chapter was left in the middle, and the map must still run at the full rate again.
        Assert.Equal(60, game.Game.Time.TargetFrameRate);
    }
}
