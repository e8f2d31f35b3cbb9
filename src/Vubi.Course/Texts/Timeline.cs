using System.Globalization;
using System.Text.RegularExpressions;

namespace Vubi.Course.Texts;

/// <summary>When the letters of one word or sentence light up, and what happens around them: steps that run one after the other.</summary>
public sealed partial record Timeline(IReadOnlyList<Beat> Beats)
{
    /// <summary>Parses "a0 a1-2 b0-2 c0-2+sparkle/.5 out/0"; content/course/timing/README.md explains it.</summary>
    internal static Timeline Parse(TextLine line, string steps, int pieces) =>
        new([.. steps.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(step => ParseBeat(line, step, pieces))]);

    /// <summary>A timeline that stands in the code, of any number of pieces.</summary>
    public static Timeline Of(string steps) => Parse(new TextLine("a timeline", 1, steps), steps, int.MaxValue);

    /// <summary>The seconds from its start to its end, or to the closing line that takes the voice from it.</summary>
    /// <param name="pause">The scene's own pause.</param>
    public double Seconds(double pause = 1) =>
        Beats.TakeWhile(beat => !beat.Actions.Contains(new Perform(Cue.Closing))).Sum(beat => beat.Hold.Lasts(pause));

    static Beat ParseBeat(TextLine line, string text, int pieces)
    {
        var (actions, wait) = text.Split('/') switch
        {
            [var only] => (only, new Hold(HoldFor.Seconds, 1)),
            [var before, var after] => (before, ParseHold(line, after)),
            _ => throw line.Mistake($"\"{text}\" has more than one wait"),
        };
        return new Beat([.. actions.Split('+', StringSplitOptions.RemoveEmptyEntries).Select(action => ParseAction(line, action, pieces))], wait);
    }

    static Hold ParseHold(TextLine line, string text) => text switch
    {
        "pause" => new Hold(HoldFor.Pause),
        "clip" => new Hold(HoldFor.Clip),
        "frame" => new Hold(HoldFor.Frame),
        _ when double.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out var seconds) => new Hold(HoldFor.Seconds, seconds),
        _ => throw line.Mistake($"there is no wait \"{text}\""),
    };

    static BeatAction ParseAction(TextLine line, string text, int pieces)
    {
        if (!Colouring().IsMatch(text))
            return Enum.TryParse<Cue>(text, ignoreCase: true, out var cue) && !char.IsDigit(text[0])
                ? new Perform(cue)
                : throw line.Mistake($"there is no action \"{text}\"");

        var lit = new List<int>();
        foreach (var range in text[1..].Split(','))
        {
            var ends = range.Split('-').Select(int.Parse).ToArray();
            if (ends[^1] < ends[0] || ends[^1] >= pieces)
                throw line.Mistake($"\"{text}\" lights pieces that the text has not: it has {pieces}, from 0");
            lit.AddRange(Enumerable.Range(ends[0], ends[^1] - ends[0] + 1));
        }
        return new Glow((Tint)(text[0] - 'a'), lit);
    }

    [GeneratedRegex(@"^[abc]\d{1,3}(-\d{1,3})?(,\d{1,3}(-\d{1,3})?)*$")]
    private static partial Regex Colouring();
}

/// <summary>Everything that happens in one frame, and the wait before the next step.</summary>
public sealed record Beat(IReadOnlyList<BeatAction> Actions, Hold Hold);

public abstract record BeatAction;

/// <summary>Gives pieces of the text a colour.</summary>
public sealed record Glow(Tint Tint, IReadOnlyList<int> Pieces) : BeatAction;

public sealed record Perform(Cue Cue) : BeatAction;

/// <summary>How the lit pieces are being read: colours a, b and c of the timing files.</summary>
public enum Tint { Sound, Syllable, Fluent }

public enum Cue
{
    /// <summary>The sparkles play.</summary>
    Sparkle,
    /// <summary>The board leaves.</summary>
    Out,
    /// <summary>The guide talks.</summary>
    Talk,
    /// <summary>The guide talks slowly.</summary>
    Slow,
    /// <summary>The guide lays a finger on his mouth: this letter says nothing.</summary>
    Hush,
    Cheer,
    /// <summary>The guide cheers greatly.</summary>
    Big,
    /// <summary>The guide faces the child.</summary>
    Front,
    /// <summary>The guide turns to the side.</summary>
    Side,
    /// <summary>The guide waits.</summary>
    Rest,
    /// <summary>The activity's closing line is spoken.</summary>
    Closing,
    /// <summary>The guide's path goes on.</summary>
    Go,
}

/// <param name="Seconds">Only for <see cref="HoldFor.Seconds"/>.</param>
public readonly record struct Hold(HoldFor For, double Seconds = 0)
{
    /// <param name="pause">The scene's own pause.</param>
    public double Lasts(double pause) => For == HoldFor.Pause ? pause : Seconds;
}

public enum HoldFor
{
    Seconds,
    /// <summary>The scene's own pause.</summary>
    Pause,
    /// <summary>The end of the line just spoken.</summary>
    Clip,
    /// <summary>The end of this frame.</summary>
    Frame,
}
