/*
 * Reads the command line into an unchanging record. Read takes the arguments in pairs and passes
 * the record through the function that Known holds for each switch, which gives back a changed
 * copy. Shots then joins the checked times with the file name to say which pictures to take.
 */
using System.Globalization;

namespace Vubi.Desktop;

/// <summary>What whoever works on the game can ask of it on the command line.</summary>
public sealed record Switches
{
    public const string Help = """
        --scene NAME      open this scene at once
        --shot FILE.png   save what the window shows and exit
        --at SECONDS      when, in game time; --at 4,8,12 saves FILE-4.png, FILE-8.png, FILE-12.png (default 1)
        --input FILE      play presses, keys and speech from a file; its lines are:
        """ + "\n" + InputScript.Format + "\n" + """
        --data DIR        keep the child's progress there
        --fast N          let game time pass N times as fast
        """;

    public string? Scene { get; private init; }
    public string? Shot { get; private init; }
    /// <summary>
    /// Kept as text, since the words go into the file names as they were typed: 4.50 gives
    /// FILE-4.50.png. Known sorts them by number, so 12,4,8 becomes 4, 8, 12, where sorting as text
    /// would put 12 first.
    /// </summary>
    public IReadOnlyList<string> At { get; private init; } = ["1"];
    public InputScript? Input { get; private init; }
    public string? Data { get; private init; }
    public double Fast { get; private init; } = 1;

    /// <summary>Whoever asks for this works on the game, and may have it open several times.</summary>
    public bool IsTrial => Scene is not null || Shot is not null || Input is not null;

    /// <summary>Throws an <see cref="ArgumentException"/> that says what is wrong.</summary>
    public static Switches Read(IReadOnlyList<string> args)
    {
        var switches = new Switches();
        // Every switch takes exactly one value, so the names stand at even places. A switch given
        // twice keeps its later value.
        for (var i = 0; i < args.Count; i += 2)
        {
            if (!args[i].StartsWith("--") || !Known.TryGetValue(args[i], out var read))
                throw new ArgumentException($"Unknown switch \"{args[i]}\"");
            if (i + 1 == args.Count)
                throw new ArgumentException($"{args[i]} needs a value");
            switches = read(switches, args[i + 1]);
        }
        return switches;
    }

    /// <summary>
    /// The names must match exactly, in lower case. A function may throw on a bad value, which ends
    /// Read.
    /// </summary>
    static readonly Dictionary<string, Func<Switches, string, Switches>> Known = new()
    {
        ["--scene"] = (s, value) => s with { Scene = value },
        ["--shot"] = (s, value) => s with { Shot = value },
        ["--at"] = (s, value) => s with { At = [.. value.Split(',').OrderBy(at => Number("--at", at))] },
        ["--input"] = (s, value) => s with { Input = InputScript.Load(value) },
        ["--data"] = (s, value) => s with { Data = value },
        ["--fast"] = (s, value) => s with { Fast = Number("--fast", value) is >= .25 and <= 1000 and var n ? n : throw new ArgumentException("--fast needs a number from 0.25 to 1000") },
    };

    /// <summary>The pictures to take, in the order of their time.</summary>
    public IEnumerable<(double At, string File)> Shots => Shot is null ? [] : At.Select(at =>
        (Number("--at", at), At.Count == 1 ? Shot : Path.Combine(Path.GetDirectoryName(Shot)!, $"{Path.GetFileNameWithoutExtension(Shot)}-{at}{Path.GetExtension(Shot)}")));

    /// <summary>
    /// Reads a point as the decimal sign whatever the system's language. Infinity, NaN and negative
    /// numbers are refused; 0 passes, so --fast checks its own range on top.
    /// </summary>
    static double Number(string name, string text) =>
        double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && double.IsFinite(number) && number >= 0
            ? number
            : throw new ArgumentException($"{name}: \"{text}\" is not a number of seconds or times");
}
