using System.Globalization;
using System.Text.RegularExpressions;

namespace Vubi.Course.Texts;

/// <summary>A word (day 2) or sentence (day 3) of a lesson with its timing in the day's three activities.</summary>
/// <param name="Number">1 to 5; a lesson may leave one out.</param>
/// <param name="Listen">How it lights up in activity 1, where the child listens.</param>
/// <param name="Repeat">The same in activity 2, where the child repeats it; null when it doesn't occur there.</param>
/// <param name="Slider">Activity 3: a piece shows while the slider (0 to 1) stands above its number.</param>
/// <param name="Turn">Its place among the sliders: a lesson may play them in another order.</param>
public sealed partial record TimedText(int Number, ReadingText Text, Timeline Listen, Timeline? Repeat, IReadOnlyList<double> Slider, int Turn)
{
    /// <summary>The texts of one day for every lesson, each checked against its timing.</summary>
    /// <param name="day">2 for words, 3 for sentences.</param>
    internal static IReadOnlyList<IReadOnlyList<TimedText>> Read(string textPath, string timingFolder, int day, int lessons)
    {
        var texts = new Dictionary<(int Lesson, int Number), (TextLine Line, string Text)>();
        foreach (var line in TextLine.Read(textPath).Where(line => !line.IsEmpty))
        {
            var entry = TextPattern().Match(line.Text);
            if (!entry.Success)
                throw line.Mistake("a line begins with lesson and number: 13.2 ta-pe-te");
            if (!texts.TryAdd((int.Parse(entry.Groups[1].Value), int.Parse(entry.Groups[2].Value)), (line, entry.Groups[3].Value)))
                throw line.Mistake($"{entry.Groups[1]}.{entry.Groups[2]} stands twice");
        }

        var read = new List<IReadOnlyList<TimedText>>();
        for (var lesson = 1; lesson <= lessons; lesson++)
            read.Add(ReadLesson(Path.Combine(timingFolder, $"L{lesson:00}.txt"), day, (number, timing) =>
                texts.Remove((lesson, number), out var text) ? text : throw timing.Mistake($"{Path.GetFileName(textPath)} has no {lesson}.{number}")));

        foreach (var (line, _) in texts.Values)
            throw line.Mistake("there is no timing for this text");
        return read;
    }

    static List<TimedText> ReadLesson(string path, int day, Func<int, TextLine, (TextLine Line, string Text)> text)
    {
        var timing = new Dictionary<string, (TextLine Line, string Content)>();
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            var entry = TimingPattern().Match(line.Text);
            if (!entry.Success)
                throw line.Mistake("a line is a name, a number and its content: D2R1 5: a0 a1");
            if (!timing.TryAdd(entry.Groups[1].Value, (line, entry.Groups[2].Value)))
                throw line.Mistake($"{entry.Groups[1]} stands twice");
        }

        var read = new List<TimedText>();
        for (var number = 1; number <= 5; number++)
        {
            if (!timing.TryGetValue($"D{day} {number}", out var form))
                continue;
            var shape = ParseShape(form.Line, form.Content);
            var (line, written) = text(number, form.Line);
            if (shape.Misfit(written) is { } misfit)
                throw line.Mistake(misfit);

            Timeline? Timeline(int activity) => timing.TryGetValue($"D{day}R{activity} {number}", out var steps)
                ? Texts.Timeline.Parse(steps.Line, steps.Content, shape.Pieces)
                : null;

            read.Add(new TimedText(number, ReadingText.Parse(written),
                Timeline(1) ?? throw form.Line.Mistake($"there is no D{day}R1 {number} for it"),
                Timeline(2),
                timing.TryGetValue($"D{day}R3 {number}", out var slider)
                    ? ParseSlider(slider.Line, slider.Content, shape.Pieces)
                    : throw form.Line.Mistake($"there is no D{day}R3 {number} for it"),
                slider.Line.Number));
        }
        return read;
    }

    static Shape ParseShape(TextLine line, string content)
    {
        var parts = content.Split(' ', 2);
        var form = parts[^1];
        return int.TryParse(parts[0], out var pieces) && form.Count(c => c is 'x' or '_' or '.') == pieces
            ? new Shape(pieces, form)
            : throw line.Mistake("the number of pieces and the shape don't agree");
    }

    static double[] ParseSlider(TextLine line, string content, int pieces)
    {
        var numbers = content.Split(' ');
        if (numbers.Length != pieces)
            throw line.Mistake($"has {numbers.Length} numbers for {pieces} pieces");
        return [.. numbers.Select(number =>
            double.TryParse(number, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var value) && value <= 1
                ? value
                : throw line.Mistake($"\"{number}\" is not a place on the slider, from 0 to 1"))];
    }

    [GeneratedRegex(@"^(\d{1,3})\.(\d{1,3}) (.+)$")]
    private static partial Regex TextPattern();

    [GeneratedRegex(@"^(D[23](?:R[123])? \d): (.+)$")]
    private static partial Regex TimingPattern();
}
