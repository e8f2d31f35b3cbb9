using System.Globalization;
using System.Text.RegularExpressions;

namespace Vubi.Course.Texts;

/// <summary>One of the three stories that Vavoruv collects, box by box; box 0 is the title.</summary>
public sealed partial record Chapter(int Number, IReadOnlyList<Box> Boxes)
{
    /// <summary>A line of the text file, and whether it stands after an empty one, as the first of a box does.</summary>
    readonly record struct Written(TextLine Line, bool Opens);

    internal static IReadOnlyList<Chapter> Read(string textPath, string timingFolder, int first, int last)
    {
        var texts = ReadTexts(textPath);
        var chapters = new List<Chapter>();
        for (var number = first; number <= last; number++)
            chapters.Add(new Chapter(number, ReadBoxes(Path.Combine(timingFolder, $"L{number}.txt"), (index, timing) =>
                texts.Remove($"{number}.{index}", out var text) ? text : throw timing.Mistake($"{Path.GetFileName(textPath)} has no {number}.{index}"))));
        foreach (var (line, _) in texts.Values)
            throw line.Mistake("there is no timing for this text");
        return chapters;
    }

    static Dictionary<string, Written> ReadTexts(string path)
    {
        var lines = TextLine.Read(path).ToList();
        var texts = new Dictionary<string, Written>();
        for (var i = 0; i < lines.Count; i++)
            if (!lines[i].IsEmpty && !texts.TryAdd(lines[i].Words[0], new(lines[i], Opens: i == 0 || lines[i - 1].IsEmpty)))
                throw lines[i].Mistake($"{lines[i].Words[0]} stands twice");
        return texts;
    }

    static List<Box> ReadBoxes(string path, Func<int, TextLine, Written> text)
    {
        var boxes = new List<Box>();
        var breaths = new List<Breath>();
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            var entry = TimingPattern().Match(line.Text);
            if (!entry.Success)
                throw line.Mistake("a line is \"box 1\" or \"words 2: 1 .2\"");
            if (entry.Groups["words"] is { Success: true } words)
                breaths.Add(boxes.Count > 0
                    ? Time(text(int.Parse(words.Value) - 1, line), Seconds(entry), opensBox: breaths.Count == 0)
                    : throw line.Mistake("these words stand in no box"));
            else if (int.Parse(entry.Groups["box"].Value) == boxes.Count)
                boxes.Add(new Box(breaths = []));
            else
                throw line.Mistake($"box {boxes.Count} belongs here");
        }
        return boxes;
    }

    static double[] Seconds(Match entry) => [.. entry.Groups["wait"].Captures.Select(wait => double.Parse(wait.Value, CultureInfo.InvariantCulture))];

    static Breath Time(Written text, double[] waits, bool opensBox)
    {
        var words = text.Line.Words[1..];
        if (words.Length != waits.Length)
            throw text.Line.Mistake($"has {words.Length} words, wants {waits.Length}");
        if (text.Opens != opensBox)
            throw text.Line.Mistake(text.Opens ? "stands after an empty line inside its box" : "begins a box: wants an empty line before it");
        return new Breath(words, waits);
    }

    [GeneratedRegex(@"^(?:box (?<box>\d{1,3})|words (?<words>\d{1,3}):(?: (?<wait>\d+|\d*\.\d+))+)$")]
    private static partial Regex TimingPattern();
}

public sealed record Box(IReadOnlyList<Breath> Breaths)
{
    /// <summary>A beginner, who stops before each syllable, needs no more.</summary>
    const double SecondsAWord = 3;

    /// <summary>How long a child may need to read this box.</summary>
    public double ReadingSeconds => SecondsAWord * Breaths.Sum(breath => breath.Words.Count);
}

/// <summary>What is read in one breath.</summary>
/// <param name="Waits">A number a word: the seconds before it lights. Read aloud, the first word lights at once.</param>
public sealed record Breath(IReadOnlyList<string> Words, IReadOnlyList<double> Waits)
{
    /// <summary>The seconds for which the last word is lit.</summary>
    public const double LastWord = .6;

    public string Text => string.Join(' ', Words);

    /// <summary>Read aloud: the seconds from the start to each word.</summary>
    public IReadOnlyList<double> Lights => [.. Words.Select((_, word) => Waits.Skip(1).Take(word).Sum())];

    /// <summary>Read aloud: how long it lasts at least, so that its last word is over when the next sentence begins.</summary>
    public double Seconds => Lights[^1] + LastWord;
}
