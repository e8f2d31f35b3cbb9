/// <summary>A chord by its usual name: C, Am7, F/A.</summary>
sealed class Chord
{
    static readonly Dictionary<string, int[]> kinds = new()
    {
        [""] = [0, 4, 7], ["m"] = [0, 3, 7], ["7"] = [0, 4, 7, 10], ["m7"] = [0, 3, 7, 10], ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9], ["m6"] = [0, 3, 7, 9], ["sus2"] = [0, 2, 7], ["sus4"] = [0, 5, 7], ["add9"] = [0, 2, 4, 7],
    };

    readonly int[] classes;
    readonly int bass;

    public string Name { get; }

    public Chord(string name)
    {
        Name = name;
        var halves = name.Split('/');
        var rootLength = halves[0].Length > 1 && halves[0][1] is ('#' or 'b') ? 2 : 1;
        var root = Pitch.Class(halves[0][..rootLength]);
        if (!kinds.TryGetValue(halves[0][rootLength..], out var kind))
            throw new FormatException($"'{name}' is no chord");
        classes = [.. kind.Select(step => (root + step) % 12)];
        bass = halves.Length > 1 ? Pitch.Class(halves[1]) : root;
    }

    public bool Has(int pitch) => classes.Contains(pitch % 12);

    /// <summary>The number-th note of the chord, counted upwards from a pitch: neighbouring chords so stay close to each other.</summary>
    public int Tone(int number, int from)
    {
        for (var pitch = from; ; pitch++)
            if (Has(pitch) && --number == 0)
                return pitch;
    }

    public int Bass(int from) => from + (bass - from % 12 + 12) % 12;

    public int Fifth(int from) => from + ((classes[0] + 7) % 12 - from % 12 + 12) % 12;
}
