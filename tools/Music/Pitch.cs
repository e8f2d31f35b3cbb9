/// <summary>Pitches are counted in semitones, middle c (c4) being 60.</summary>
static class Pitch
{
    public static int Parse(string name)
    {
        var octave = name[^1] - '0';
        if (name.Length < 2 || octave is < 0 or > 9)
            throw new FormatException($"'{name}' is no note");
        return 12 * (octave + 1) + Class(name[..^1]);
    }

    /// <summary>The note without its octave: "c" is 0, "f#" is 6, "bb" is 10.</summary>
    public static int Class(string name)
    {
        var step = name.Length == 0 ? -1 : "c d ef g a b".IndexOf(char.ToLowerInvariant(name[0]));
        var shift = name.Length == 1 ? 0 : name[1..] switch { "#" => 1, "b" => -1, _ => 99 };
        if (step < 0 || shift == 99 || name[0] == ' ')
            throw new FormatException($"'{name}' is no note");
        return (step + shift + 12) % 12;
    }

    public static string Name(int pitch) =>
        "c c# d eb e f f# g ab a bb b".Split(' ')[pitch % 12] + (pitch / 12 - 1);

    public static double Hertz(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
