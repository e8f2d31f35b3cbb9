using System.Globalization;
using System.Text.RegularExpressions;
using Vubi.Runtime;

namespace Vubi.Course.Texts;

/// <summary>One of the three stories that Vavoruv collects, box by box; box 0 is the title.</summary>
public sealed partial record Chapter(int Number, IReadOnlyList<Box> Boxes)
{
    internal static IReadOnlyList<Chapter> Read(string textPath, string timingFolder, int first, int last)
    {
        var lines = TextLine.Read(textPath).ToList();
        var breaths = new Dictionary<string, (TextLine Line, bool Opens)>();
        for (var i = 0; i < lines.Count; i++)
        {
            if (!lines[i].IsEmpty && !breaths.TryAdd(lines[i].Words[0], (lines[i], i == 0 || lines[i - 1].IsEmpty)))
                throw lines[i].Mistake($"{lines[i].Words[0]} stands twice");
        }

        var chapters = new List<Chapter>();
        for (var number = first; number <= last; number++)
        {
            var boxes = new List<Box>();
            var read = new List<Breath>();
            foreach (var timing in TextLine.Read(Path.Combine(timingFolder, $"L{number}.txt")).Where(line => !line.IsEmpty))
            {
                var entry = TimingPattern().Match(timing.Text);
                if (!entry.Success)
                    throw timing.Mistake("a line is \"box 1: 11\" or \"words 2: 1 .2\"");
                var numbers = entry.Groups[3].Value.Split(' ').Select(text => double.Parse(text, CultureInfo.InvariantCulture)).ToArray();
                var index = int.Parse(entry.Groups[2].Value);
                if (entry.Groups[1].Value == "box")
                {
                    if (index != boxes.Count)
                        throw timing.Mistake($"box {boxes.Count} belongs here");
                    boxes.Add(new Box(numbers[0], read = []));
                    continue;
                }

                var key = $"{number}.{index - 1}";
                if (boxes.Count == 0)
                    throw timing.Mistake("these words stand in no box");
                if (!breaths.Remove(key, out var breath))
                    throw new ContentException($"{Path.GetFileName(textPath)} has no {key}");
                var words = breath.Line.Words[1..];
                if (words.Length != numbers.Length)
                    throw breath.Line.Mistake($"has {words.Length} words, wants {numbers.Length}");
                if (breath.Opens != (read.Count == 0))
                    throw breath.Line.Mistake(breath.Opens ? "stands after an empty line inside its box" : "begins a box: wants an empty line before it");
                read.Add(new Breath(words, numbers));
            }
            chapters.Add(new Chapter(number, boxes));
        }

        foreach (var (line, _) in breaths.Values)
            throw line.Mistake("there is no timing for this text");
        return chapters;
    }

    [GeneratedRegex(@"^(box|words) (\d{1,3}): ((?:\d+|\d*\.\d+)(?: (?:\d+|\d*\.\d+))*)$")]
    private static partial Regex TimingPattern();
}

/// <param name="ReadingSeconds">The longest that a child is recorded while it reads this box.</param>
public sealed record Box(double ReadingSeconds, IReadOnlyList<Breath> Breaths);

/// <summary>What is read in one breath.</summary>
/// <param name="Waits">A number a word: the seconds before it lights. Read aloud, the first word lights at once.</param>
public sealed record Breath(IReadOnlyList<string> Words, IReadOnlyList<double> Waits)
{
    public string Text => string.Join(' ', Words);
}
