using Vubi.Course.Flight;
using static Vubi.Course.Stages.Flights.Stretch;

namespace Vubi.Course.Stages.Flights;

/// <summary>What a stretch of the way is about.</summary>
public enum Stretch
{
    /// <summary>Houses, and the way between them.</summary>
    Village,

    /// <summary>Behind a star: a broad ribbon of sparks, and houses to fly through.</summary>
    Star,

    /// <summary>Behind a fire: rocks in the way, to be shot.</summary>
    Rocks,

    /// <summary>Behind a magnet: sparks all over the sky.</summary>
    Magnet,
}

/// <summary>How a flight's course is.</summary>
/// <param name="Way">The stretches and their lengths in units. He begins with 3 a second and is a star with 10; after a power he stays faster in lessons 7 to 18.</param>
/// <param name="Bend">From one bend of the way to the next.</param>
/// <param name="Room">Above and below the way.</param>
/// <param name="Swing">How far the way goes up and down.</param>
/// <param name="Figures">What stands at the bends of a village, beside rings. The first comes first in the book.</param>
public sealed record CourseRules((Stretch What, float Length)[] Way, float Bend, float Room, float Swing, Figure[] Figures)
{
    /// <summary>What the first lesson of a book knows on its first day; each of the next lessons and days adds a figure.</summary>
    const int FirstFigures = 3;

    /// <summary>A book begins gently, and each of its lessons and days has something new.</summary>
    public static CourseRules Of(LessonScene scene)
    {
        var place = (scene.Lesson - 1) % 6;
        var profile = new RunnerProfile(scene.Lesson, scene.Day);
        var rules = OfBook(scene.Book);
        rules = rules with
        {
            Way = WayOf(scene, profile),
            Swing = rules.Swing + .06f * place,
            Room = rules.Room - .03f * place,
            Figures = rules.Figures[..Math.Min(FirstFigures + place + scene.Day - 1, rules.Figures.Length)],
        };
        // dragons come in above and below
        if (profile.Dragons)
            rules = rules with { Swing = 1.2f, Figures = [.. rules.Figures.Where(figure => figure != Figure.Flower)] };
        // where he flies faster, everything has more room
        return profile.Speed == RunnerProfile.UsualSpeed ? rules : rules with
        {
            Bend = rules.Bend * 1.55f,
            Way = [.. rules.Way.Select(part => part.What == Star ? part : (part.What, part.Length * 1.5f))],
        };
    }

    static CourseRules OfBook(int book) => book switch
    {
        1 => new([], 5.5f, 2.1f, 1.6f, [Figure.Below, Figure.Flower, Figure.Above, Figure.Between, Figure.Cloud, Figure.Gate]),
        2 => new([], 5.5f, 2, 1.8f, [Figure.Above, Figure.Gate, Figure.Below, Figure.Flower, Figure.Between, Figure.Cloud, Figure.Drift]),
        3 => new([], 5.5f, 1.95f, 2, [Figure.Below, Figure.Cloud, Figure.Above, Figure.Flower, Figure.Between, Figure.Gate, Figure.Drift]),
        4 => new([], 5.5f, 1.9f, 2.1f, [Figure.Between, Figure.Lamp, Figure.Below, Figure.Flower, Figure.Cloud, Figure.Above, Figure.Gate, Figure.Drift]),
        5 => new([], 5.5f, 1.9f, 2.2f, [Figure.Between, Figure.Drift, Figure.Above, Figure.Flower, Figure.Gate, Figure.Below, Figure.Cloud, Figure.Lamp]),
        _ => new([], 5.5f, 1.85f, 2.2f, [Figure.Lamp, Figure.Between, Figure.Drift, Figure.Gate, Figure.Flower]),
    };

    /// <summary>Each day has the powers at other places. A magnet comes before the star, whose end readies the bar again.</summary>
    static (Stretch, float)[] WayOf(LessonScene scene, RunnerProfile profile)
    {
        if (!profile.StarPickup)
            return [(Village, profile.Bar ? 226 : 134)];
        // as far as he flies as a star, and a little more
        var star = profile.StarSpeed * (profile.StarSeconds + 1);
        return (scene.Book, scene.Day) switch
        {
            (2, 1) => [(Village, 48), (Star, star), (Village, 70)],
            (2, 2) => [(Village, 82), (Star, star), (Village, 36)],
            (2, 3) => [(Village, 26), (Star, star), (Village, 92)],
            (3, 1) => [(Village, 36), (Rocks, 36), (Village, 36), (Star, star), (Village, 48)],
            (3, 2) => [(Village, 36), (Star, star), (Village, 48), (Rocks, 36), (Village, 36)],
            (3, 3) => [(Village, 30), (Rocks, 36), (Star, star), (Village, 30), (Rocks, 36), (Village, 24)],
            (_, 1) => [(Village, 30), (Magnet, 36), (Rocks, 36), (Star, star), (Village, 36)],
            (_, 2) => [(Village, 30), (Rocks, 36), (Village, 24), (Magnet, 36), (Star, star), (Village, 24)],
            _ => [(Village, 24), (Magnet, 36), (Village, 24), (Star, star), (Rocks, 36), (Village, 24)],
        };
    }
}
