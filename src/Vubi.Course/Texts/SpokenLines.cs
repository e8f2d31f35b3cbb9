/*
 * Reads the text files of a folder once, in the constructor, into moments: a heading at the margin
 * with indented lines under it. Of looks up a moment for a lesson through Find, and Speak turns
 * its raw lines into Speech at each call, filling placeholders from the lesson's letters. A wrong
 * heading therefore shows on loading, but a wrong placeholder only when its line is asked for.
 */
using System.Text.RegularExpressions;
using Vubi.Runtime;

namespace Vubi.Course.Texts;

/// <summary>What the characters say around the lessons, from content/lines, one file an activity. Its README tells a teacher how to write them.</summary>
public sealed partial class SpokenLines
{
    /// <summary>
    /// The highest lesson a heading may name. Lessons above CourseTexts.Lessons have no letters,
    /// and All takes a moment for them only if its heading names them.
    /// </summary>
    const int LastLesson = 36;

    readonly CourseTexts course;
    readonly Dictionary<string, List<Moment>> activities = [];

    /// <param name="folder">content/lines.</param>
    public SpokenLines(string folder, CourseTexts course)
    {
        this.course = course;
        if (!Directory.Exists(folder))
            throw new ContentException($"There is no {folder}");
        foreach (var path in Directory.EnumerateFiles(folder, "*.txt").Order())
            activities[Path.GetFileNameWithoutExtension(path)] = Read(path);
    }

    /// <summary>The lines of one moment of an activity, in the order in which they are said.</summary>
    public IReadOnlyList<Speech> Of(string activity, string moment, int lesson = 1) =>
        Find(activity, moment, lesson) is { } found
            ? [.. found.Lines.Select(line => Speak(line, lesson))]
            : throw new ContentException($"{activity}.txt has no \"{moment}\" for lesson {lesson}");

    /// <summary>What is said in a moment that has one line.</summary>
    public Speech LineOf(string activity, string moment, int lesson) =>
        Of(activity, moment, lesson) is [var line, ..] ? line : throw Find(activity, moment, lesson)!.Heading.Mistake("a line belongs under this");

    /// <summary>Every line of the course.</summary>
    public IEnumerable<Speech> All() =>
        from activity in activities
        from name in activity.Value.Select(moment => moment.Name).Distinct()
        from lesson in Enumerable.Range(1, LastLesson)
        where Find(activity.Key, name, lesson) is { } found && (lesson <= CourseTexts.Lessons || found.Lessons.Contains(lesson))
        from speech in Of(activity.Key, name, lesson)
        select speech;

    /// <summary>A lesson's own lines stand in the place of the general ones.</summary>
    Moment? Find(string activity, string name, int lesson)
    {
        // An unknown activity ends in null. Read rules out overlaps, so at most one moment fits
        // each search: with "closing" and "closing 7-12", lesson 8 gets the second and lesson 3
        // the first.
        var moments = activities.GetValueOrDefault(activity, []).Where(moment => moment.Name == name).ToList();
        return moments.Find(moment => moment.Lessons.Contains(lesson)) ?? moments.Find(moment => moment.Lessons.Count == 0);
    }

    Speech Speak(TextLine line, int lesson)
    {
        var text = line.Text.Trim();
        var speaker = Speaker.Vubi;
        if (SpeakerPattern().Match(text) is { Success: true } named)
        {
            // The pattern admits just the names in Speaker, so this cannot fail; a new speaker has
            // to be added to both.
            speaker = Enum.Parse<Speaker>(named.Groups[1].Value);
            text = text[named.Length..];
        }
        // Filling comes first because OfLine names the recording after the finished text, so one
        // line can need a recording for each lesson.
        return Speech.OfLine(speaker, PlaceholderPattern().Replace(text, match => Fill(line, match.Groups[1].Value, lesson)));
    }

    string Fill(TextLine line, string placeholder, int lesson)
    {
        // A number is a time for the voice and keeps its braces. Tested before the lesson, so that
        // times also work where no letter is taught.
        if (int.TryParse(placeholder, out _))
            return $"{{{placeholder}}}";
        if (lesson > CourseTexts.Lessons)
            throw line.Mistake($"lesson {lesson} teaches no letter: {{{placeholder}}}");

        var letters = course.Letters(lesson);
        if (placeholder == "letra")
        {
            // The letter's position in the first syllable picks its sound, so that syllable must
            // contain the letter.
            var sound = Phonics.Letters(letters.Items[0])[letters.Items[0].IndexOf(letters.Letters[0], StringComparison.Ordinal)];
            return sound != Phonics.Silence ? $"[{sound}]" : throw line.Mistake($"the letter of lesson {lesson} has no sound: give it a line of its own");
        }
        if (placeholder == "silabas")
            return string.Join(", ", letters.Items.Select(Sounds));
        // "silaba2" leaves 2 and takes Items[1]; a number beyond the lesson's own syllables is a
        // mistake.
        return placeholder.StartsWith("silaba") && int.TryParse(placeholder[6..], out var number) && number >= 1 && number <= letters.Items.Count
            ? Sounds(letters.Items[number - 1])
            : throw line.Mistake($"there is no {{{placeholder}}}; there are {{letra}}, {{silaba1}} to {{silaba5}} and {{silabas}}");
    }

    static string Sounds(string syllable) => Speech.OfSyllable(syllable).Text;

    static List<Moment> Read(string path)
    {
        var moments = new List<Moment>();
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            // Text[0] exists because empty lines are filtered out. TextLine.Read drops a # line
            // only when # is the first character, so an indented one is spoken.
            if (char.IsWhiteSpace(line.Text[0]))
            {
                if (moments.Count == 0)
                    throw line.Mistake("this line stands under no moment");
                moments[^1].Lines.Add(line);
                continue;
            }

            var heading = HeadingPattern().Match(line.Text);
            if (!heading.Success)
                throw line.Mistake("a moment is one word, then the lessons it is for: closing 7-12, 14. What is said is indented");
            // Without lessons the second group is empty and gives an empty set, which marks the
            // general moment.
            var moment = new Moment(line, heading.Groups[1].Value, line.Lessons(heading.Groups[2].Value, LastLesson), []);
            // Empty sets never overlap, so the sum of the counts is what catches two general
            // moments.
            if (moments.Exists(other => other.Name == moment.Name && (other.Lessons.Overlaps(moment.Lessons) || other.Lessons.Count + moment.Lessons.Count == 0)))
                throw line.Mistake($"a lesson has \"{moment.Name}\" twice");
            moments.Add(moment);
        }
        return moments;
    }

    /// <param name="Lessons">Empty: for every lesson that has no lines of its own.</param>
    sealed record Moment(TextLine Heading, string Name, HashSet<int> Lessons, List<TextLine> Lines);

    /// <summary>
    /// Checks the form only; TextLine.Lessons refuses numbers out of range or backward ranges such
    /// as 12-7.
    /// </summary>
    [GeneratedRegex(@"^([a-z]+)((?: \d{1,2}(?:-\d{1,2})?)(?:, ?\d{1,2}(?:-\d{1,2})?)*)?$")]
    private static partial Regex HeadingPattern();

    [GeneratedRegex(@"^(Vubi|Vavoruv|Riri): ")]
    private static partial Regex SpeakerPattern();

    [GeneratedRegex(@"\{([^}]*)\}")]
    private static partial Regex PlaceholderPattern();
}
