/*
 * Reads the timing file once into a list of entries, then answers from it which Timeline lights a
 * syllable on a given day of a lesson. A line that doesn't fit the pattern stops the loading with
 * an error.
 */
using System.Text.RegularExpressions;
using Vubi.Runtime;

namespace Vubi.Course.Texts;

/// <summary>How the letters of each syllable light up in the first activity of a day, from content/course/timing/letters.txt.</summary>
public sealed partial class LetterTimes
{
    /// <summary>
    /// Kept in file order, since Of takes the last match: a later line overrides an earlier one.
    /// Syllable counts from 1, and null fits all five.
    /// </summary>
    readonly List<(int Day, HashSet<int> Lessons, int? Syllable, Timeline Lights)> entries = [];

    internal LetterTimes(string path)
    {
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            var entry = Pattern().Match(line.Text);
            if (!entry.Success)
                throw line.Mistake("a line is an activity, its lessons, perhaps a syllable, and the steps: D1R1 1-9, 12 5: a0 a1 b0-1");
            int? syllable = entry.Groups["syllable"] is { Success: true } only ? int.Parse(only.Value) : null;
            entries.Add((int.Parse(entry.Groups["day"].Value), line.Lessons(entry.Groups["lessons"].Value, CourseTexts.Lessons),
                syllable, Timeline.Parse(line, entry.Groups["steps"].Value, int.MaxValue)));
        }
    }

    /// <param name="syllable">From 0.</param>
    public Timeline Of(int day, int lesson, int syllable) =>
        entries.FindLast(entry => entry.Day == day && entry.Lessons.Contains(lesson) && (entry.Syllable ?? syllable + 1) == syllable + 1).Lights
        ?? throw new ContentException($"letters.txt has no D{day}R1 for lesson {lesson}");

    /// <summary>
    /// In "D1R1 1-9, 12 5: a0" the comma makes 12 a lesson, and the bare space makes 5 the
    /// syllable.
    /// </summary>
    [GeneratedRegex(@"^D(?<day>[123])R1 (?<lessons>\d+(-\d+)?(, \d+(-\d+)?)*)( (?<syllable>[1-5]))?: +(?<steps>.+)$")]
    private static partial Regex Pattern();
}
