using System.Collections.Concurrent;
using Vubi.Runtime;

namespace Vubi.Course.Texts;

/// <summary>What the course teaches, and what is said in it. Read when first asked for; games in one process share it.</summary>
public sealed class CourseBook
{
    static readonly ConcurrentDictionary<string, Lazy<CourseBook>> Books = [];

    CourseBook(string content)
    {
        Texts = new CourseTexts(Path.Combine(content, "course"));
        Lines = new SpokenLines(Path.Combine(content, "lines"), Texts);
        Sounds = new SaidSounds(Path.Combine(content, "voices", "sounds.txt"));
    }

    public CourseTexts Texts { get; }
    public SpokenLines Lines { get; }
    public SaidSounds Sounds { get; }

    public static CourseBook Of(Game game) => Books.GetOrAdd(game.Content, folder => new(() => new CourseBook(folder))).Value;
}
