using Vubi.Course.Flight;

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

/// <summary>How the flights of a lesson are.</summary>
/// <param name="Way">The stretches and their lengths in units. Between powers he flies 3 a second, as a star 10.</param>
/// <param name="Bend">From one bend of the way to the next.</param>
/// <param name="Room">Above and below the way.</param>
/// <param name="Swing">How far the way goes up and down.</param>
/// <param name="Figures">What stands at the bends of a village, beside rings. The first comes first in the book.</param>
public sealed record CourseRules((Stretch What, float Length)[] Way, float Bend, float Room, float Swing, Figure[] Figures)
{
    /// <summary>What the first lesson of a book knows already; each of the next adds a figure.</summary>
    const int FirstFigures = 3;

    /// <summary>A book begins gently, and each of its lessons has something new.</summary>
    public static CourseRules Of(LessonScene scene)
    {
        var place = (scene.Lesson - 1) % 6;
        var profile = new RunnerProfile(scene.Lesson, scene.Day);
        // as far as he flies as a star, and a little more
        var rules = OfBook(scene.Book, profile.StarSpeed * (profile.StarSeconds + 1));
        rules = rules with
        {
            Swing = rules.Swing + .06f * place,
            Room = rules.Room - .03f * place,
            Figures = rules.Figures[..Math.Min(FirstFigures + place, rules.Figures.Length)],
        };
        return (scene.Lesson, scene.Day) switch
        {
            // he is twice as fast here
            (17, 1) => rules with { Bend = 8.5f, Way = [.. rules.Way.Select(part => part.What == Stretch.Star ? part : (part.What, part.Length * 1.5f))] },
            // no powers lie in this way
            (31, 1) => rules with { Way = OfBook(5, 0).Way },
            _ => rules,
        };
    }

    static CourseRules OfBook(int book, float star) => book switch
    {
        1 => new([(Stretch.Village, 134)], 5.5f, 2.1f, 1.6f,
            [Figure.Below, Figure.Flower, Figure.Above, Figure.Between, Figure.Cloud, Figure.Gate]),
        2 => new([(Stretch.Village, 48), (Stretch.Star, star), (Stretch.Village, 70)], 5.5f, 2, 1.8f,
            [Figure.Above, Figure.Gate, Figure.Below, Figure.Flower, Figure.Between, Figure.Cloud, Figure.Drift]),
        3 => new([(Stretch.Village, 36), (Stretch.Rocks, 36), (Stretch.Village, 36), (Stretch.Star, star), (Stretch.Village, 48)], 5.5f, 1.95f, 2,
            [Figure.Below, Figure.Cloud, Figure.Above, Figure.Flower, Figure.Between, Figure.Gate, Figure.Drift]),
        4 => new([(Stretch.Village, 30), (Stretch.Magnet, 36), (Stretch.Rocks, 36), (Stretch.Star, star), (Stretch.Village, 36)], 5.5f, 1.9f, 2.1f,
            [Figure.Between, Figure.Lamp, Figure.Below, Figure.Flower, Figure.Cloud, Figure.Above, Figure.Gate, Figure.Drift]),
        5 => new([(Stretch.Village, 226)], 5.5f, 1.9f, 2.2f,
            [Figure.Between, Figure.Drift, Figure.Above, Figure.Flower, Figure.Gate, Figure.Below, Figure.Cloud, Figure.Lamp]),
        _ => new([(Stretch.Village, 30), (Stretch.Magnet, 36), (Stretch.Rocks, 36), (Stretch.Star, star), (Stretch.Village, 36)], 5.5f, 1.85f, 2.2f,
            [Figure.Lamp, Figure.Between, Figure.Drift, Figure.Gate, Figure.Flower]),
    };
}
