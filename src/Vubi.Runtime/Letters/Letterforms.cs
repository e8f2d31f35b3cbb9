/*
 * Reads a text file of letter drawings line by line and keeps a glyph for each sign, with its
 * plain, bold and rim pictures. The constructor hands each line that isn't empty or a remark to
 * Read, which sets pens and spacing itself and leaves signs to Draw or Compose; both work out
 * strokes and bounds and end in Add. Order in the file matters: Add takes the pens as read so far,
 * and composed signs and spacing lines need their letters to be there already. Afterwards the
 * indexer and Nearer only look things up.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Letters;

/// <summary>The game's letters, as letters.txt draws them. The file itself tells how it is written.</summary>
public sealed partial class Letterforms
{
    /// <summary>How far tall letters reach up and tails hang down, on the grid of the file.</summary>
    internal const float Above = 172, Below = 68;

    internal const float SmallHeight = 100;

    /// <summary>A capital is higher than a small letter by so much, and so is its accent.</summary>
    const float CapitalRise = 50;

    /// <summary>
    /// A pen paints half its width to each side of its line, so the rim's pen is wider by twice
    /// this.
    /// </summary>
    const float RimWidth = 6;

    const string Accents = "˙´¨~";

    readonly Dictionary<char, Glyph> glyphs = [];
    /// <summary>
    /// The key is the left letter, then the right one, both without their accents. A pair given
    /// again takes the later number.
    /// </summary>
    readonly Dictionary<(char, char), float> nearer = [];
    float plainPen, boldPen;

    /// <param name="log">Is told of a mistake, and the letter is left out; without a log it is thrown.</param>
    public Letterforms(string file, Log? log = null)
    {
        var number = 0;
        foreach (var line in Load(file, log))
        {
            // Skipped lines count too, so that a mistake is told with the line number an editor
            // shows.
            number++;
            if (line.Length == 0 || line[0] == '#')
                continue;
            // A bad number, a missing word, an unknown sign or a sign given twice ends in one of
            // the exceptions caught here; with a log, reading goes on at the next line.
            try
            {
                Read(line.Split(' ', StringSplitOptions.RemoveEmptyEntries), line);
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or KeyNotFoundException or ArgumentException)
            {
                var mistake = $"{Path.GetFileName(file)}, line {number}: {e.Message}";
                if (log is null)
                    throw new ContentException(mistake);
                log.Error(mistake);
            }
        }
        // The indexer looks up the space for each sign it doesn't know, so there has to be one
        // even if nothing could be read.
        if (!Has(' '))
            Add(' ', 60, "", Vector2.Zero, Vector2.Zero);
    }

    static string[] Load(string file, Log? log)
    {
        // Without a log the filter doesn't match, and the caller gets the file's own exception.
        try
        {
            return File.ReadAllLines(file);
        }
        catch (Exception e) when (log is not null && (e is IOException or UnauthorizedAccessException))
        {
            log.Error($"There are no letters: {e.Message}");
            return [];
        }
    }

    public bool Has(char sign) => glyphs.ContainsKey(sign);

    internal static bool IsAccent(char sign) => Accents.Contains(sign);

    /// <summary>A sign that the game never writes itself, as in a child's name, shows the letter under its accent, or a gap.</summary>
    internal Glyph this[char sign]
    {
        get
        {
            if (glyphs.TryGetValue(sign, out var glyph))
                return glyph;
            // FormD splits é into e and its accent, and the first is taken; ł doesn't split and
            // becomes a gap. Half of a surrogate pair can't be normalized and would throw.
            var letter = char.IsSurrogate(sign) ? ' ' : sign.ToString().Normalize(NormalizationForm.FormD)[0];
            return glyphs.GetValueOrDefault(letter, glyphs[' ']);
        }
    }

    /// <summary>How much closer than usual two neighbours stand.</summary>
    internal float Nearer(Glyph left, Glyph right) => nearer.GetValueOrDefault((Letter(left), Letter(right)));

    /// <summary>Where an accent's own room begins, seen from the letter under it.</summary>
    internal static Vector2 AccentOver(Glyph letter, Glyph accent) =>
        new((letter.Advance - accent.Advance) / 2, char.IsUpper(letter.Sign) ? CapitalRise : 0);

    /// <summary>
    /// An accented sign is spaced like the letter under it, so one entry for a serves ä as well.
    /// </summary>
    static char Letter(Glyph glyph) => (glyph.Bare ?? glyph).Sign;

    void Read(string[] words, string line)
    {
        switch (words[0])
        {
            case "pen":
                (plainPen, boldPen) = (Number(words[1]), Number(words[2]));
                break;
            case "space":
                Add(' ', Number(words[1]), "", Vector2.Zero, Vector2.Zero);
                break;
            case "near":
                // "near 8 TV ao" sets four pairs: Ta, To, Va and Vo.
                foreach (var left in words[2])
                    foreach (var right in words[3])
                        nearer[(Letter(glyphs[left]), Letter(glyphs[right]))] = Number(words[1]);
                break;
            // Must stand before the case for a drawn sign, which would try to read "=" as a width.
            case [var sign] when words[1] == "=":
                Compose(sign, glyphs[words[2][0]], words[2].Length > 1 ? glyphs[words[2][1]] : null);
                break;
            case [var sign]:
                // The search starts behind the sign, which may itself be a digit: in "5 5 M0 0"
                // the width is found at index 2, and " M0 0" is left as strokes.
                Draw(sign, Number(words[1]), line[(line.IndexOf(words[1], 1, StringComparison.Ordinal) + words[1].Length)..]);
                break;
            default:
                throw new FormatException($"\"{words[0]}\" is not one sign");
        }
    }

    void Compose(char sign, Glyph letter, Glyph? accent)
    {
        if (accent == null)
        {
            // A plain copy has no bare letter, so it is spaced under its own sign.
            Add(sign, letter.Advance, letter.Strokes, letter.Least, letter.Most);
            return;
        }
        // Centres the accent: over a letter 90 wide, one 60 wide moves 15 to the right, and over a
        // capital also 50 up.
        var over = AccentOver(letter, accent);
        Add(sign, letter.Advance,
            letter.Strokes + Invariant($"<g transform=\"translate({over.X} {over.Y})\">{accent.Strokes}</g>"),
            Vector2.Min(letter.Least, accent.Least + over), Vector2.Max(letter.Most, accent.Most + over), letter);
    }

    void Draw(char sign, float advance, string strokes)
    {
        var lines = new StringBuilder();
        var dots = new StringBuilder();
        Vector2 at = default, least = new(float.MaxValue), most = new(float.MinValue);
        var end = 0;
        foreach (Match stroke in Stroke().Matches(strokes))
        {
            // A gap between two matches is text that is no stroke; stopping leaves end in front of
            // it for the message below.
            if (stroke.Index != end)
                break;
            end = stroke.Index + stroke.Length;
            var command = stroke.Groups[1].Value[0];
            var n = stroke.Groups[2].Captures.Select(c => Number(c.Value)).ToArray();
            // Each command takes exactly one set of numbers; SVG's repeated sets after a single
            // letter are refused.
            if (n.Length != command switch { 'C' => 6, 'H' or 'V' => 1, 'Z' => 0, _ => 2 })
                throw new FormatException($"\"{stroke.Value.Trim()}\" has {n.Length} numbers");
            for (var i = 0; i < n.Length; i += 2)
            {
                // The control points of a curve count too. The curve never leaves their hull, so
                // the bounds may be too wide for it, but not too narrow.
                at = command switch { 'H' => at with { X = n[0] }, 'V' => at with { Y = n[0] }, _ => new(n[i], n[i + 1]) };
                (least, most) = (Vector2.Min(least, at), Vector2.Max(most, at));
            }
            // O is no SVG command. It becomes a stroke of almost no length, which the round pen
            // shows as a dot 1.3 times its width.
            if (command == 'O')
                dots.Append(Invariant($"<path transform=\"translate({at.X} {at.Y}) scale(1.3)\" d=\"M0 0h.1\"/>"));
            else
                lines.Append(stroke.Value);
        }
        if (end == 0 || end != strokes.Length)
            throw new FormatException($"\"{strokes[end..]}\" is no stroke");
        Add(sign, advance, (lines.Length > 0 ? $"<path d=\"{lines}\"/>" : "") + dots, least, most);
    }

    /// <summary>
    /// A sign that is already there throws, and the first one stays. The pens' widths are fixed
    /// here, though the SVG text is only put together when the picture asks for it.
    /// </summary>
    void Add(char sign, float advance, string strokes, Vector2 least, Vector2 most, Glyph? bare = null) =>
        glyphs.Add(sign, new Glyph
        {
            Sign = sign,
            Advance = advance,
            Strokes = strokes,
            Least = least,
            Most = most,
            Bare = bare,
            Plain = Show($"letters/{sign}", plainPen, strokes, least, most),
            Bold = Show($"letters/bold/{sign}", boldPen, strokes, least, most),
            Rim = Show($"letters/rim/{sign}", boldPen + RimWidth * 2, strokes, least, most),
        });

    /// <summary>The picture's pivot is where the letter's room begins on its line.</summary>
    static Picture Show(string name, float pen, string strokes, Vector2 least, Vector2 most)
    {
        // Half the pen lies outside the bounds, and 4 more are left free. With a pen of 20 and
        // bounds from 10,0 to 70,100 the edge is 14, the size 88 by 128, the corner -4,-114 and
        // the pivot 4,114; SVG's y runs down, hence the turned signs.
        var edge = new Vector2(pen / 2 + 4);
        var (from, size) = (least - edge, most - least + 2 * edge);
        var corner = new Vector2(from.X, -from.Y - size.Y);
        return new Picture(name, size, -corner, () => Invariant(
            $"""
             <svg xmlns="http://www.w3.org/2000/svg" viewBox="{corner.X} {corner.Y} {size.X} {size.Y}">
             <g transform="scale(1 -1)" fill="none" stroke="#FFFFFF" stroke-width="{pen}" stroke-linecap="round" stroke-linejoin="round">{strokes}</g>
             </svg>
             """));
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// A decimal comma from the machine's culture would break the numbers in the SVG.
    /// </summary>
    static string Invariant(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>
    /// The second group is captured once for each number, which is how Draw gets them all.
    /// </summary>
    [GeneratedRegex(@"\s*([MLHVCZO])(?:\s*(-?[\d.]+))*\s*")]
    private static partial Regex Stroke();
}
