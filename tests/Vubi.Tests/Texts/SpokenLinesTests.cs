/*
 * Checks the lines that are spoken in the activities: how many each lesson has, how placeholders
 * are filled, and how mistakes are reported. The counts come from the game's own lines in
 * Content.Lines. The other tests write a small file through Read, whose name, party, is then the
 * activity to ask for.
 */
using Vubi.Course.Texts;
using Vubi.Runtime;

namespace Vubi.Tests.Texts;

public class SpokenLinesTests
{
    /// <summary>Activities say a fixed number of lines at each moment: here the usual number, then the lessons that differ.</summary>
    [Theory]
    [InlineData("letter-presentation", "intro", 2, "15:3 24:3 30:1")]
    [InlineData("letter-presentation", "opening", 1, "15:4 17:3 20:2 24:3 29:2 30:7 31:2 32:6 33:2")]
    [InlineData("letter-presentation", "closing", 1, "19:4")]
    [InlineData("letter-practice", "intro", 1, "1:3 2:3 3:3")]
    [InlineData("letter-practice", "book", 1, "10:2 19:2 20:2 21:2 22:2 23:2 24:2 26:2 27:2 28:2 29:2 30:2 31:2 32:2 33:2")]
    [InlineData("letter-practice", "praise", 4, "33:3")]
    [InlineData("letter-practice", "closing", 1, "")]
    [InlineData("word-practice", "intro", 1, "1:3 2:3 3:3 4:3")]
    [InlineData("word-practice", "book", 1, "")]
    [InlineData("word-practice", "praise", 4, "")]
    [InlineData("word-practice", "closing", 1, "1:2 3:0 4:0 5:0 6:0 7:0 8:0 10:0 11:0 12:0 18:2 26:2 33:0")]
    [InlineData("word-practice", "farewell", 2, "10:1 26:1")]
    [InlineData("sentence-practice", "intro", 1, "1:3 2:3 3:3 17:2")]
    [InlineData("sentence-practice", "book", 1, "")]
    [InlineData("sentence-practice", "praise", 4, "1:2 2:2 19:3 22:3")]
    [InlineData("sentence-practice", "closing", 1, "1:2")]
    [InlineData("letter-speaking", "intro", 1, "")]
    [InlineData("letter-speaking", "praise", 5, "33:4")]
    [InlineData("letter-speaking", "closing", 3, "")]
    [InlineData("word-reading", "intro", 1, "")]
    [InlineData("word-reading", "task", 1, "")]
    [InlineData("word-reading", "lead", 1, "")]
    [InlineData("word-reading", "comment", 1, "17:0 18:0 22:6 23:10 25:6 30:2 31:0 32:2 33:0")]
    [InlineData("word-reading", "praise", 0, "25:1 29:1 31:1 32:1 33:1")]
    [InlineData("word-reading", "closing", 1, "17:0 18:0 19:0 29:0")]
    [InlineData("sentence-reading", "intro", 2, "1:1 7:1 13:1 27:1 32:1")]
    [InlineData("sentence-reading", "task", 1, "")]
    [InlineData("sentence-reading", "lead", 1, "15:2")]
    [InlineData("sentence-reading", "comment", 0, "15:1 19:1 20:1 21:4 22:1 23:1 24:1 25:2 26:2 27:1 28:2 29:10 30:1 31:1 32:5 33:2")]
    [InlineData("sentence-reading", "closing", 1, "33:0")]
    [InlineData("word-slider", "intro", 1, "")]
    [InlineData("word-slider", "praise", 5, "")]
    [InlineData("word-slider", "closing", 3, "")]
    [InlineData("sentence-slider", "intro", 1, "")]
    [InlineData("sentence-slider", "praise", 5, "1:3 2:3 19:4")]
    [InlineData("sentence-slider", "closing", 3, "")]
    public void Every_lesson_has_the_lines_that_its_activities_say(string activity, string moment, int usual, string others)
    {
        // "15:3 24:3" becomes 15 → 3 and 24 → 3. Empty entries are dropped so that "" gives an
        // empty dictionary instead of failing in int.Parse; a lesson listed twice throws.
        var counts = others.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(other => other.Split(':')).ToDictionary(other => int.Parse(other[0]), other => int.Parse(other[1]));
        // The lesson stands on both sides of the comparison only so that a failure tells which one
        // it was. Where 0 is expected, Of must return an empty list and not throw.
        for (var lesson = 1; lesson <= CourseTexts.Lessons; lesson++)
            Assert.Equal((lesson, counts.GetValueOrDefault(lesson, usual)), (lesson, Content.Lines.Of(activity, moment, lesson).Count));
    }

    /// <summary>
    /// These moments are asked for only in the lessons listed, with no usual number for the others.
    /// </summary>
    [Theory]
    [InlineData("letter-presentation", "between", 22, 1)]
    [InlineData("letter-presentation", "between", 29, 1)]
    [InlineData("letter-presentation", "between", 30, 3)]
    [InlineData("letter-practice", "between", 17, 1)]
    [InlineData("letter-practice", "steering", 22, 1)]
    [InlineData("letter-practice", "steering", 24, 1)]
    public void Some_lessons_say_more(string activity, string moment, int lesson, int lines) =>
        Assert.Equal(lines, Content.Lines.Of(activity, moment, lesson).Count);

    [Fact]
    public void A_line_is_filled_with_the_lesson_s_sounds_and_says_who_speaks()
    {
        // The raw string loses the indentation of its closing quotes, so the moments start at the
        // margin and their lines stay indented, which is how the two are told apart. A moment
        // without numbers holds for the lessons that no other block of that name lists.
        var lines = Read("""
            closing
                Suena {letra}: {silaba2}.
                Riri: ¡Ja, ja!
            closing 26-27, 30
                {silabas}
            """);

        // Lesson 3 isn't listed, so it gets the first block, filled with its letter s and second
        // syllable se. "Riri:" is cut from the text and becomes the speaker; without a name it is
        // Vubi.
        Assert.Equal(["Suena [s]: [se].", "¡Ja, ja!"], lines.Of("party", "closing", 3).Select(line => line.Text));
        Assert.Equal([Speaker.Vubi, Speaker.Riri], lines.Of("party", "closing", 3).Select(line => line.Speaker));
        // Single also proves that the block for lesson 30 replaces the general one and isn't added
        // to it.
        Assert.Equal("[je], [ji], [gue], [gui], [ag]", lines.Of("party", "closing", 30).Single().Text);
    }

    /// <summary>
    /// Lines are counted from 1 in the messages. The last case has no line, since what is wrong
    /// there is that something is missing.
    /// </summary>
    [Theory]
    [InlineData("closing\n  {silba1}", "party.txt, line 2: there is no {silba1}")]
    [InlineData("closing 14\n  Suena {letra}", "party.txt, line 2: the letter of lesson 14 has no sound")]
    [InlineData("closing 34\n  {letra}", "party.txt, line 2: lesson 34 teaches no letter")]
    [InlineData("  ¡Hola!", "party.txt, line 1: this line stands under no moment")]
    [InlineData("closing 1-3\n  a\nclosing 3\n  b", "party.txt, line 3: a lesson has \"closing\" twice")]
    [InlineData("closing 3 4\n  a", "party.txt, line 1: a moment is one word")]
    [InlineData("closing 40\n  a", "party.txt, line 1: lessons go from 1 to 36")]
    [InlineData("opening 2\n  a", "party.txt has no \"closing\" for lesson 14")]
    public void A_mistake_names_its_file_and_line(string text, string message) =>
        Assert.StartsWith(message, Assert.Throws<ContentException>(() =>
        {
            // The mistakes may come to light at different steps, so all three stand inside Throws.
            // Count walks through every line in case All is lazy, and Of asks for a moment that
            // the last case doesn't have.
            var lines = Read(text);
            lines.All().Count();
            lines.Of("party", "closing", 14);
        }).Message);

    /// <summary>
    /// The folder is gone once this returns, so SpokenLines must have read its files in the
    /// constructor; All and Of can't go back to the disk. The letters and syllables for the
    /// placeholders come from the real course.
    /// </summary>
    static SpokenLines Read(string text)
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(folder, "party.txt"), text);
        try
        {
            return new SpokenLines(folder, Content.Course);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
