using System.Text;
using Vubi.Runtime;

namespace Vubi.Course.Texts;

/// <summary>A line of one of the course's text files, which knows where it stands.</summary>
public sealed record TextLine(string File, int Number, string Text)
{
    /// <summary>All lines of a file, comments left out. Letters are composed: é is one character, however it was typed.</summary>
    public static IEnumerable<TextLine> Read(string path) =>
        Load(path)
            .Select((text, index) => new TextLine(Path.GetFileName(path), index + 1, text.TrimEnd().Normalize(NormalizationForm.FormC)))
            .Where(line => !line.Text.StartsWith('#'));

    public bool IsEmpty => Text.Length == 0;

    public string[] Words => Text.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Reads "7-12, 14".</summary>
    public HashSet<int> Lessons(string text, int last)
    {
        var lessons = new HashSet<int>();
        foreach (var range in text.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            var ends = range.Split('-').Select(int.Parse).ToArray();
            if (ends[0] < 1 || ends[^1] < ends[0] || ends[^1] > last)
                throw Mistake($"lessons go from 1 to {last}");
            lessons.UnionWith(Enumerable.Range(ends[0], ends[^1] - ends[0] + 1));
        }
        return lessons;
    }

    /// <summary>What a teacher who mistyped something gets to read.</summary>
    public ContentException Mistake(string what) => new($"{File}, line {Number}: {what}");

    static string[] Load(string path) =>
        System.IO.File.Exists(path) ? System.IO.File.ReadAllLines(path) : throw new ContentException($"There is no {path}");
}
