namespace Vubi.Course.Stages;

/// <summary>One activity of one day of a lesson. Everything that follows from its place in the course is told here.</summary>
public readonly record struct LessonScene(int Lesson, int Day, int Activity)
{
    /// <summary>After it come the three chapters.</summary>
    public const int Last = 33;

    public string Name => $"L{Lesson}D{Day}R{Activity}";

    public int Book => BookOf(Lesson);

    public string Landscape => Landscapes.Of(Book);

    public static int BookOf(int lesson) => (lesson - 1) / 6 + 1;

    /// <summary>The 297 of the regular lessons, in the order in which they are played.</summary>
    public static IEnumerable<LessonScene> All =>
        from lesson in Enumerable.Range(1, Last)
        from day in Enumerable.Range(1, 3)
        from activity in Enumerable.Range(1, 3)
        select new LessonScene(lesson, day, activity);

    public override string ToString() => Name;
}
