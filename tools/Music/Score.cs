/*
 * Turns the text of a score into timed notes. Read cuts a file into pieces and hands their lines
 * to ReadLine, which gathers settings, parts and sections; Perform then walks through the form,
 * and Play turns each token into notes. Perform has to come last: tempo, beats, swing and form
 * hold for the whole piece, and the last value read counts. Notes and Seconds are empty until
 * then.
 */
using System.Globalization;

/// <summary>A piece of music or an effect, read from its text (see README.md).</summary>
sealed class Score
{
    /// <summary>
    /// From a part's name, or "chords", to its bars; each bar is a list of tokens that share its
    /// time equally.
    /// </summary>
    sealed class Section : Dictionary<string, List<string[]>>;

    readonly Dictionary<string, Part> parts = [];
    /// <summary>
    /// Lines before any "section" land in the unnamed one, which is also the default form, so a
    /// short piece needs neither word.
    /// </summary>
    readonly Dictionary<string, Section> sections = new() { [""] = [] };
    string[] form = [""];
    double tempo = 100, beats = 4, swing;

    public string Name { get; }
    public bool IsEffect { get; }
    public List<Note> Notes { get; } = [];
    public double Seconds { get; private set; }

    Score(string name, bool isEffect) => (Name, IsEffect) = (name, isEffect);

    /// <summary>A file holds one piece; or several effects, each under its own name, after what they have in common.</summary>
    public static List<Score> Read(string path)
    {
        var lines = File.ReadAllLines(path).Select((text, index) => (text, number: index + 1)).ToList();
        var starts = lines.Where(line => line.text.StartsWith("effect ")).Select(line => line.number - 1).ToList();
        if (starts.Count == 0)
            return [ReadOne(Path.GetFileNameWithoutExtension(path), lines)];
        var common = lines.Take(starts[0]);
        return [.. starts.Zip([.. starts.Skip(1), lines.Count], (start, end) =>
            ReadOne(lines[start].text["effect ".Length..].Trim(), common.Concat(lines.Take(end).Skip(start + 1))))];

        Score ReadOne(string name, IEnumerable<(string text, int number)> lines)
        {
            var score = new Score(name, starts.Count > 0);
            var section = score.sections[""];
            var written = new HashSet<string>();
            foreach (var (text, number) in lines)
            {
                if (string.IsNullOrWhiteSpace(text) || text.StartsWith('#'))
                    continue;
                // A missing word surfaces as IndexOutOfRangeException, an unknown model section as
                // KeyNotFoundException; both gain the path and line number here.
                try
                {
                    score.ReadLine(text.Split(' ', StringSplitOptions.RemoveEmptyEntries), ref section, written);
                }
                catch (Exception error) when (error is FormatException or KeyNotFoundException or IndexOutOfRangeException)
                {
                    throw new FormatException($"{path}({number}): {error.Message}", error);
                }
            }
            // Errors found while performing, such as a form that names an unknown section, belong
            // to no single line, so only the piece is named.
            try
            {
                score.Perform();
            }
            catch (Exception error) when (error is FormatException or KeyNotFoundException)
            {
                throw new FormatException($"{path}, {name}: {error.Message}", error);
            }
            return score;
        }
    }

    void ReadLine(string[] words, ref Section section, HashSet<string> written)
    {
        switch (words[0])
        {
            case "tempo": tempo = Number(words[1]); break;
            case "beats": beats = Number(words[1]); break;
            case "swing": swing = Number(words[1]); break;
            case "form": form = words[1..]; break;
            case "part": parts[words[1]] = ReadPart(words[2..]); break;
            case "section":
                // The lists of the model are shared, not copied. That works because a part's first
                // line here puts a new list in place before anything is added; clearing the set of
                // written names is what makes that happen.
                section = [];
                if (words is [_, _, "like", var model])
                    foreach (var (part, bars) in sections[model])
                        section[part] = bars;
                sections[words[1]] = section;
                written.Clear();
                break;
            default:
                // An instrument's name can stand for a part without a "part" line; an earlier
                // declaration of that name wins.
                if (words[0] != "chords" && !parts.ContainsKey(words[0]))
                    parts[words[0]] = ReadPart(words);
                // The first line of a part replaces what the section has taken over from its model.
                if (written.Add(words[0]))
                    section[words[0]] = [];
                // Joining first lets "|" stand with or without spaces around it. Empty bars are
                // dropped, so "| c4 e4 | g4 |" is two bars, and a rest needs a ".". Further lines
                // of the same part add bars.
                section[words[0]].AddRange(string.Join(' ', words[1..]).Split('|')
                    .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Where(bar => bar.Length > 0));
                break;
        }
    }

    static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);

    static Part ReadPart(string[] words)
    {
        if (!Instruments.All.ContainsKey(words[0]))
            throw new FormatException($"there is no instrument or part '{words[0]}'");
        var part = new Part(words[0]);
        foreach (var word in words[1..].Where(word => word.Contains('=')))
            part = word.Split('=') switch
            {
                ["level", var value] => part with { Level = Number(value) },
                ["pan", var value] => part with { Pan = Number(value) },
                ["far", var value] => part with { Far = Number(value) },
                ["from", var value] => part with { From = Pitch.Parse(value) },
                _ => throw new FormatException($"a part has no '{word}'"),
            };
        return part;
    }

    void Perform()
    {
        var firstBar = 0;
        // Kept across bars and sections, so a "-" can hold a note from the section before.
        var sounding = new Dictionary<string, List<Note>>();
        foreach (var name in form)
        {
            var section = sections[name];
            // The longest line sets the length and shorter ones start again: two bars of chords
            // under four of melody are heard twice.
            var bars = section.Values.Max(line => line.Count);
            foreach (var (partName, line) in section.Where(entry => entry.Key != "chords"))
                for (var bar = 0; bar < bars; bar++)
                {
                    var tokens = line[bar % line.Count];
                    for (var i = 0; i < tokens.Length; i++)
                    {
                        if (tokens[i] != "-")
                        {
                            var start = Time(firstBar + bar, i, tokens.Length);
                            var chord = ChordAt(section, bar, (double)i / tokens.Length);
                            // The list must be filled at once: Notes and sounding share the same
                            // objects, so the End set below reaches both. A "." gives an empty
                            // list, and a "-" after it holds nothing. In "c4 - e4 -" over four
                            // beats, c4 ends where beat 3 begins.
                            sounding[partName] = [.. Play(tokens[i], parts[partName], start, chord)
                                .Select(note => InBar(note, firstBar + bar + 1, 1 + beats * i / tokens.Length))];
                            Notes.AddRange(sounding[partName]);
                        }
                        // A "-" holds what sounds, also over the bar's end.
                        foreach (var note in sounding.GetValueOrDefault(partName, []))
                            note.End = Time(firstBar + bar, i + 1, tokens.Length);
                    }
                }
            firstBar += bars;
        }
        Seconds = Time(firstBar, 0, 1);
    }

    /// <summary>Players lean on the first beat, and go lightly over what lies between the beats.</summary>
    static Note InBar(Note note, int bar, double beat) =>
        note with { Bar = bar, Beat = beat, Strength = note.Strength * (beat == 1 ? 1.1 : beat % 1 == 0 ? 1 : 0.88) };

    /// <summary>Swing makes the second half of each beat a little late.</summary>
    double Time(int bar, int index, int count)
    {
        var beat = beats * index / count;
        var within = beat - Math.Floor(beat);
        // The delay, in beats, is nothing on the beat, greatest halfway and nothing again at the
        // next. With swing 0.2, 0.5 moves to 0.7 and 0.25 to 0.35. Notes keep their order as long
        // as swing stays below 0.5.
        var late = swing * (1 - Math.Abs(2 * within - 1));
        return (bar * beats + beat + late) * 60 / tempo;
    }

    static Chord? ChordAt(Section section, int bar, double place)
    {
        if (!section.TryGetValue("chords", out var line))
            return null;
        var names = line[bar % line.Count];
        // The chords of a bar share it equally: with two, place 0.5 gives the second. The tiny
        // addition keeps a product that rounds to just under a whole number from picking the chord
        // before.
        return new Chord(names[(int)(place * names.Length + 1e-9)]);
    }

    static IEnumerable<Note> Play(string token, Part part, double start, Chord? chord)
    {
        // One mark at the end of the token counts for all the notes joined by "+".
        var strength = token[^1] switch { '!' => 1.0, '?' => 0.5, _ => 0.75 };
        foreach (var word in token.TrimEnd('!', '?').Split('+'))
        {
            if (word == ".")
                continue;
            if (word is "v" or "^")
            {
                // A strum down takes four strings, one up only three, from the top. Each starts 14
                // ms after the last, so the fourth is 42 ms late.
                var strings = word == "v" ? new[] { 1, 2, 3, 4 } : [4, 3, 2];
                for (var i = 0; i < strings.Length; i++)
                    yield return At(start + 0.014 * i, Needed(chord).Tone(strings[i], part.From), strength * (word == "v" ? 0.5 : 0.4));
                continue;
            }
            // A slide carries no WrittenOver, which keeps it out of the harmony check.
            if (word.Split('~') is [var from, var to])
                yield return new(part, start, Pitch.Parse(from), Pitch.Parse(to), strength);
            else if (word == "x")
                yield return At(start, part.From, strength);
            else if (word is "R" or "V")
                yield return At(start, word == "R" ? Needed(chord).Bass(part.From) : Needed(chord).Fifth(part.From), strength);
            else if (int.TryParse(word, out var number))
                yield return At(start, Needed(chord).Tone(number, part.From), strength);
            else
                yield return At(start, Pitch.Parse(word), strength) with { WrittenOver = chord };
        }

        Note At(double time, int pitch, double strength) => new(part, time, pitch, pitch, strength);
        // Play is lazy, so this is thrown while Perform collects the notes, and Read adds the
        // piece's name.
        static Chord Needed(Chord? chord) => chord ?? throw new FormatException("a note of the chord, but no chords");
    }
}
