using Vubi.Course.Texts;
using Vubi.Runtime.Drawing;

namespace Vubi.Course.Chapters;

/// <summary>A chapter's level, as it is drawn in content/levels: one sign is one unit of the world.</summary>
public sealed record Level(IReadOnlyList<Level.Stretch> Stretches)
{
    /// <param name="Left">Where it begins. The floor is at height 0.</param>
    /// <param name="Line">The lowest of its drawing.</param>
    public sealed record Stretch(float Left, float Width, IReadOnlyList<Thing> Things, TextLine Line);

    /// <summary>A sign, or a rectangle of the same. What stands, stands at the lower edge of its place.</summary>
    /// <param name="Name">What the level calls this sign, if it has a name for it.</param>
    /// <param name="Line">Where its upper edge is drawn.</param>
    public readonly record struct Thing(char Sign, Area Place, string? Name, TextLine Line);

    /// <summary>Signs that grow together, to one thing as wide and high as they are drawn.</summary>
    const string Wide = "#%=~w0123456789";

    const char Border = '|';

    /// <param name="path">Names of signs first ("t tree"), then the drawings, with empty lines between them.</param>
    public static Level Read(string path)
    {
        var names = new Dictionary<char, string>();
        var stretches = new List<Stretch>();
        var rows = new List<TextLine>();
        var left = 0f;
        foreach (var line in TextLine.Read(path).Append(new TextLine("", 0, "")))
            if (line.Text.StartsWith(Border))
            {
                rows.Add(line with { Text = line.Text.Trim(Border) });
                if (line.Text.Contains('\t'))
                    throw line.Mistake("a drawing has blanks, and no tabs");
                if (rows[^1].Text.Length != rows[0].Text.Length)
                    throw line.Mistake($"the lines of drawing {stretches.Count + 1} aren't equally long");
            }
            else if (!line.IsEmpty)
            {
                if (!names.TryAdd(line.Text[0], line.Text is [_, ' ', .. var name] ? name : throw line.Mistake("a name is \"t tree\"")))
                    throw line.Mistake($"\"{line.Text[0]}\" has a name already");
            }
            else if (rows.Count > 0)
            {
                stretches.Add(new Stretch(left, rows[0].Text.Length, Things(rows, left, names), rows[^1]));
                left += rows[0].Text.Length;
                rows.Clear();
            }
        return new Level(stretches);
    }

    static List<Thing> Things(List<TextLine> lines, float left, Dictionary<char, string> names)
    {
        var rows = lines.ConvertAll(line => line.Text);
        var things = new List<Thing>();
        var taken = new bool[rows.Count, rows[0].Length];
        for (var row = 0; row < rows.Count; row++)
            for (var column = 0; column < rows[row].Length; column++)
            {
                var sign = rows[row][column];
                if (sign == ' ' || taken[row, column])
                    continue;
                var (width, height) = (1, 1);
                if (Wide.Contains(sign))
                {
                    while (IsAll(column + width, row, 1, 1) || StandsInWater(column + width))
                        width++;
                    while (IsAll(column, row + height, width, 1))
                        height++;
                }
                for (var i = 0; i < width * height; i++)
                    taken[row + i / width, column + i % width] |= rows[row + i / width][column + i % width] == sign;
                things.Add(new Thing(sign, new Area(left + column, rows.Count - row - height, width, height), names.GetValueOrDefault(sign), lines[row]));

                // a single plant doesn't part a pond
                bool StandsInWater(int x) =>
                    sign == 'w' && x + 1 < rows[row].Length && !Wide.Contains(rows[row][x]) && rows[row][x + 1] == 'w';

                bool IsAll(int x, int y, int w, int h) =>
                    y + h <= rows.Count && x + w <= rows[y].Length && Enumerable.Range(x, w).All(c => rows[y][c] == sign && !taken[y, c]);
            }
        return [.. things.OrderBy(thing => thing.Place.X)];
    }
}
