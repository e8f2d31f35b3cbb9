namespace Vubi.Course.Stages.Flights;

/// <summary>Where everything stands in a flight.</summary>
/// <param name="Length">Where the way to the book begins.</param>
public sealed record FlightCourse(IReadOnlyList<CourseThing> Things, float Length)
{
    /// <summary>Where houses stand, and where they hang from.</summary>
    public const float Ground = -4.15f, Sky = 5;

    public static FlightCourse Of(LessonScene scene) => new CourseWeaver(scene).Course;
}
