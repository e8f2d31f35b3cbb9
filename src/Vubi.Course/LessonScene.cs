using Vubi.Course.Texts;

namespace Vubi.Course;

/// <summary>One activity of one day of a lesson. Everything that follows from its place in the course is told here.</summary>
public readonly record struct LessonScene(int Lesson, int Day, int Activity)
{
    public string Name => $"L{Lesson}D{Day}R{Activity}";

    /// <summary>The day's next activity. After the third comes the map.</summary>
    public LessonScene Next => this with { Activity = Activity + 1 };

    public int Book => BookOf(Lesson);

    public string Landscape => Landscapes.Of(Book);

    public string Map => MapOf(Book);

    /// <summary>The child's progress once this day is done: three for each day, nine for each lesson before.</summary>
    public int LevelAfterDay => 9 * (Lesson - 1) + 3 * Day;

    public static int BookOf(int lesson) => (lesson - 1) / 6 + 1;

    public static string MapOf(int book) => $"L{book}_Map";

    /// <summary>The 297 of the regular lessons, in the order in which they are played.</summary>
    public static IEnumerable<LessonScene> All =>
        from lesson in Enumerable.Range(1, CourseTexts.Lessons)
        from day in Enumerable.Range(1, 3)
        from activity in Enumerable.Range(1, 3)
        select new LessonScene(lesson, day, activity);

    public override string ToString() => Name;
}
