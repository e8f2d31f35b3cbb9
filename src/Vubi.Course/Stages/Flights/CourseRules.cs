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
/// <param name="Figures">What stands at the bends of a village.</param>
public sealed record CourseRules((Stretch What, float Length)[] Way, float Bend, float Room, float Swing, Figure[] Figures)
{
    /// <summary>A lesson's flights are a little livelier than those of the lesson before, and each book begins gently.</summary>
    public static CourseRules Of(LessonScene scene)
    {
        var lesson = scene.Lesson;
        var (book, grown) = ((lesson - 1) / 6, (lesson - 1) % 6 / 5f);
        CourseRules rules = book switch
        {
            0 => new([(Stretch.Village, 150)], 5.5f, 2.1f, 1.6f,
                [Figure.Below, Figure.Ring, Figure.Above, Figure.Between]),
            1 => new([(Stretch.Village, 60), (Stretch.Star, 96), (Stretch.Village, 70)], 5.5f, 2, 1.8f,
                [Figure.Below, Figure.Ring, Figure.Above, Figure.Gate, Figure.Between]),
            2 => new([(Stretch.Village, 40), (Stretch.Rocks, 36), (Stretch.Village, 36), (Stretch.Star, 96), (Stretch.Village, 60)], 5.5f, 1.95f, 2,
                [Figure.Below, Figure.Cloud, Figure.Ring, Figure.Above, Figure.Between]),
            3 => new([(Stretch.Village, 36), (Stretch.Magnet, 30), (Stretch.Village, 30), (Stretch.Rocks, 36), (Stretch.Village, 24), (Stretch.Star, 96), (Stretch.Village, 40)], 5.5f, 1.9f, 2.1f,
                [Figure.Between, Figure.Ring, Figure.Cloud, Figure.Below, Figure.Lamp, Figure.Above]),
            4 => new([(Stretch.Village, 250)], 5.5f, 1.9f, 2.2f,
                [Figure.Between, Figure.Ring, Figure.Cloud, Figure.Above, Figure.Drift, Figure.Below, Figure.Gate]),
            _ => new([(Stretch.Village, 36), (Stretch.Magnet, 30), (Stretch.Village, 30), (Stretch.Rocks, 36), (Stretch.Village, 30), (Stretch.Star, 96), (Stretch.Village, 50)], 5.5f, 1.85f, 2.3f,
                [Figure.Lamp, Figure.Ring, Figure.Between, Figure.Drift, Figure.Gate, Figure.Cloud, Figure.Above]),
        };
        return (lesson, scene.Day) switch
        {
            // he is twice as fast here
            (17, 1) => rules with { Bend = 8.5f, Way = [.. rules.Way.Select(part => (part.What, part.Length * 1.4f))] },
            (31, 1) => rules with { Way = [(Stretch.Village, 250)], Swing = 2 },
            _ => rules with { Swing = rules.Swing + .3f * grown, Room = rules.Room - .15f * grown },
        };
    }
}
