/*
 * Checks the course as it is read from the real text files, and the errors that a damaged copy of
 * them gives. The first tests compare single entries and lengths with values written down here, so
 * a change of the content can break them as well as a change of the code. The last one copies the
 * folder, spoils one place in it and expects loading to fail with the file and line.
 */
using Vubi.Course.Texts;
using Vubi.Runtime;

namespace Vubi.Tests.Texts;

public class CourseTextsTests
{
    static readonly string Course = Path.Combine(Content.Folder, "course");

    [Fact]
    public void The_whole_course_loads()
    {
        var course = new CourseTexts(Course);

        Assert.Equal(["ara", "ere", "iri", "oro", "uru"], course.Letters(10).Items);
        Assert.Equal("Él pedía todo mi té.", course.Sentences(7)[0].Text.Spoken);
        // Lessons count from 1 but indexes from 0: this is the third word of lesson 30.
        Assert.Equal("cigüeña", course.Words(30)[2].Text.Words[0].Spelling);
        Assert.Equal("despacio", course.Chapters[0].Boxes[4].Breaths[1].Words[^1]);
    }

    [Fact]
    public void Sliders_have_an_order_of_their_own() =>
        Assert.Equal([1, 3, 4, 2, 5], Content.Course.Words(7).OrderBy(word => word.Turn).Select(word => word.Number));

    [Theory]
    [InlineData(1, 10, 4, 5)]
    [InlineData(1, 11, 0, 4.6)]
    [InlineData(2, 22, 4, 6.5)]
    [InlineData(3, 28, 0, 3.6)]
    public void A_lesson_has_letter_times_of_its_own(int day, int lesson, int syllable, double seconds) =>
        Assert.Equal(seconds, Content.Course.LetterTimes.Of(day, lesson, syllable).Seconds(), .001);

    /// <summary>
    /// The fixed holds add up to .5 + .2 = .7 s. The pause adds 1 s unless another length is given,
    /// so the sums are 1.7 and, with .5, 1.2; the clip at the end adds nothing.
    /// </summary>
    [Fact]
    public void A_narration_lasts_as_long_as_its_scene_pauses()
    {
        var timeline = Timeline.Of("a0/.5 talk/pause c0/.2 out/clip");
        Assert.Equal((1.7, 1.2), (timeline.Seconds(), timeline.Seconds(pause: .5)));
    }

    /// <summary>
    /// The file named in the message needn't be the one that was changed: when 1.2 is renamed in
    /// words.txt, the error stands in L01.txt, which still refers to it.
    /// </summary>
    [Theory]
    [InlineData("timing/letters.txt", "D1R1 10:", "D1R1 ten:", "letters.txt, line 7: a line is an activity, its lessons")]
    [InlineData("timing/letters.txt", "D1R1 10:", "D1R1 100:", "letters.txt, line 7: lessons go from 1 to 33")]
    [InlineData("letters.txt", "2 p pa pe pi po pu", "2 p pa pe pi po", "letters.txt, line 3: a lesson has its letters and five drill items")]
    [InlineData("words.txt", "1.2 a-mo", "1.1 a-mo", "words.txt, line 9: 1.1 stands twice")]
    [InlineData("words.txt", "1.2 a-mo", "1.9 a-mo", "L01.txt, line 2: words.txt has no 1.2")]
    [InlineData("chapters.txt", "34.2 ¡Bum, bum!", "34.99 ¡Bum, bum!", "L34.txt, line 6: chapters.txt has no 34.2")]
    [InlineData("letters.txt", "1 m ma", "1 n ma", "letters.txt, line 2: \"n\" isn't in \"ma\"")]
    [InlineData("words.txt", "4.2 pa-to", "4.2 pat-o", "words.txt, line 24: \"pat\" has 3 pieces, wants 2: xx")]
    [InlineData("sentences.txt", "4.1 Ma-ma´ to-ma te´.", "4.1 Ma-ma´ to-ma te´a", "sentences.txt, line 19: \"te´a\": \"a\" stands where a mark or ∅ belongs: x(xx).")]
    [InlineData("sentences.txt", "1.2 Mi ma-ma´ me a-ma", "1.2 Mi ma-ma´ a-ma", "sentences.txt, line 9: has 3 words, wants 4: ")]
    [InlineData("chapters.txt", "34.2 ¡Bum, bum!", "34.2 ¡Bum!", "chapters.txt, line 4: has 1 words, wants 2")]
    [InlineData("timing/L11.txt", "D2R1 2: a0 a1", "D2R1 2: a0 a7", "L11.txt, line 8: \"a7\" lights pieces that the text has not")]
    [InlineData("timing/L11.txt", "c0-5+sparkle", "c0-5+sprkle", "L11.txt, line 7: there is no action \"sprkle\"")]
    [InlineData("timing/L11.txt", "D2R3 2: .25 .5", "D2R3 2: .25", "L11.txt, line 20: has 4 numbers for 5 pieces")]
    public void A_mistake_names_its_file_and_line(string file, string right, string wrong, string message)
    {
        var copy = Directory.CreateTempSubdirectory().FullName;
        try
        {
            // File.Copy makes no folders, so this one must be there before the files of timing are
            // copied.
            Directory.CreateDirectory(Path.Combine(copy, "timing"));
            foreach (var path in Directory.EnumerateFiles(Course, "*.txt", SearchOption.AllDirectories))
                File.Copy(path, Path.Combine(copy, Path.GetRelativePath(Course, path)));
            var text = File.ReadAllText(Path.Combine(copy, file));
            // If the content no longer has this passage, Replace would change nothing; this says
            // so before the missing exception does.
            Assert.Contains(right, text);
            File.WriteAllText(Path.Combine(copy, file), text.Replace(right, wrong));

            // Only the start is compared, so an expected message may stop early, as "has 3 words,
            // wants 4: " does.
            Assert.StartsWith(message, Assert.Throws<ContentException>(() => new CourseTexts(copy)).Message);
        }
        finally
        {
            Directory.Delete(copy, recursive: true);
        }
    }
}
