/*
 * Listens to the scene of the second day in which words are read aloud, and to the recordings
 * behind such scenes. The first test notes the clips that the director's voice starts and turns
 * them into short names, so that the course of a lesson can be compared as one line of text. The
 * second needs no scene: it records the script of each text and compares its length with the time
 * of its lights.
 */
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class ReadAloudTests
{
    /// <summary>p praise, c closing, f farewell.</summary>
    [Theory]
    [InlineData(1, "p1 p2 p3 p4 c1 c2 f1 f2")]
    [InlineData(2, "p1 p2 p3 p4 f1 f2 c1 f1 f2")]
    [InlineData(5, "p1 p2 p3 p4 f1 f2 f1 f2")]
    [InlineData(8, "p1 p2 p3 p4 f1 f2 f2")]
    [InlineData(9, "p1 p2 p3 p4 c1 f1 f1 f2")]
    [InlineData(10, "p1 p2 p3 p4 f1")]
    [InlineData(12, "p1 p2 p3 p4 f1 f1 f2")]
    [InlineData(18, "p1 p2 p3 p4 c1 c2 f1 f1 f2")]
    [InlineData(25, "p1 p2 p3 p4 c1 f1 f2 f1 f2")]
    [InlineData(26, "p1 p2 p3 p4 c1 c2 f1 f1")]
    [InlineData(30, "p1 p2 p3 p4 p4 c1 f1 f1 f2")]
    [InlineData(33, "p1 p2 p3 p4 p4 f1 f1 f2")]
    public void Each_word_is_praised_and_the_lesson_ends_in_its_own_way(int lesson, string said)
    {
        using var game = CourseGame.Open($"L{lesson}D2R2");
        var director = game.See("SoundManager").Get<WordsAloud>();
        director.debug = true;
        game.PlayUntil(() => game.Game.Controls.Reach("Book", out _) is not null, 150);
        game.Press("Book");

        var heard = new List<string>();
        var plays = director.voiceSource.Plays;
        game.PlayUntil(() =>
        {
            // The director dies with its scene, which ends the listening.
            if (!director.Alive)
                return true;
            // Plays goes up with each start, so a clip that follows itself, as in "f1 f1", is
            // heard twice; comparing the clips would miss the second. Clips outside the three
            // lists have no name and are left out.
            if (director.voiceSource.Plays != plays && Name(director, director.voiceSource.Clip!) is { } name)
                heard.Add(name);
            plays = director.voiceSource.Plays;
            return false;
        }, 200);
        Assert.Equal(said, string.Join(' ', heard));
    }

    /// <summary>The microphone listens a second after the lights are over, and would hear him. Sentences are cut off there.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(3, .1)]
    public void He_has_read_to_the_end_when_the_child_s_turn_begins(int day, double late)
    {
        using var game = new TestGame(_ => { });
        var course = CourseBook.Of(game.Game).Texts;
        foreach (var text in Enumerable.Range(1, CourseTexts.Lessons).SelectMany(lesson => day == 2 ? course.Words(lesson) : course.Sentences(lesson)))
            if (text.Repeat is { } lights)
                Assert.InRange(game.Game.Record(text.Text.Spoken, Narration.Script(text.Text, lights), ahead: false).Length, 0, lights.Seconds() + late);
    }

    /// <summary>
    /// The list gives the letter and the place in it, counted from 1, the number: the third clip of
    /// aciertos is "p3". A clip in none of the lists gives null.
    /// </summary>
    static string? Name(WordsAloud director, Clip clip) =>
        new (string Letter, Clip[] Lines)[] { ("p", director.aciertos), ("c", director.closing), ("f", director.farewell) }
            .Where(list => list.Lines.Contains(clip)).Select(list => $"{list.Letter}{Array.IndexOf(list.Lines, clip) + 1}").FirstOrDefault();
}
