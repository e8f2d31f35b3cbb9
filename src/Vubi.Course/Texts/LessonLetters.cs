namespace Vubi.Course.Texts;

/// <summary>What a lesson teaches: its new letters, and five drill items in the order of the vowel tile (ma me mi mo mu).</summary>
public sealed record LessonLetters(int Lesson, IReadOnlyList<string> Letters, IReadOnlyList<string> Items)
{
    internal static IReadOnlyList<LessonLetters> Read(string path)
    {
        var lessons = new List<LessonLetters>();
        foreach (var line in TextLine.Read(path).Where(line => !line.IsEmpty))
        {
            var words = line.Words;
            if (words[0] != $"{lessons.Count + 1}")
                throw line.Mistake($"lesson {lessons.Count + 1} belongs here, not \"{words[0]}\"");
            if (words.Length != 7)
                throw line.Mistake("a lesson has its letters and five drill items");
            if (words[1].Split(',')[0] is var letter && !words[2].Contains(letter))
                throw line.Mistake($"\"{letter}\" isn't in \"{words[2]}\"");
            lessons.Add(new LessonLetters(lessons.Count + 1, words[1].Split(','), words[2..]));
        }
        return lessons;
    }
}
