using System.Numerics;
using Vubi.Course.Flight;

namespace Vubi.Course.Stages.Flights;

/// <summary>
/// Makes courses. A course is a thread through the air: houses leave room around it, sparks lie on it. So there is always a
/// way through, and the sparks show it. Every flight has a thread of its own by the rules of its lesson, the same each time.
/// </summary>
sealed class CourseWeaver
{
    /// <summary>How far the child flies before the first house.</summary>
    const float FreeFlight = 14;

    const float Highest = 2.7f, FirstSpark = 5, SparksApart = 1;

    /// <summary>So far apart that each praise is heard to its end.</summary>
    const float RingsApart = 9;

    /// <summary>While clouds drift against the flyer, his way is level, so that they pass above and below it.</summary>
    const float DriftLength = 6;

    /// <summary>Where it gets narrow, and where sparks draw something, the way only comes nearer to the middle.</summary>
    const float CalmSwing = .4f;

    /// <summary>The least room above and below the way.</summary>
    const float Narrow = 1.25f;

    const float HalfCloud = .7f;

    readonly List<CourseThing> things = [];
    readonly List<Vector2> thread = [new(0, 0), new(FreeFlight - 5, 0)];

    /// <summary>Bends where nothing stands yet.</summary>
    readonly List<Vector2> free = [];

    readonly Random chance;
    readonly CourseRules rules;
    readonly int day;
    int figure, up = 1;

    /// <summary>A row of sparks goes that far before and behind each figure. Between two rows one breathes.</summary>
    float HalfRow => rules.Bend * .73f;

    public CourseWeaver(LessonScene scene)
    {
        (rules, day) = (CourseRules.Of(scene), scene.Day);
        chance = new Random(scene.Lesson * 10 + scene.Day);
        figure = chance.Next(rules.Figures.Length);
        LaySparks(FirstSpark, FreeFlight - 4);
        foreach (var (stretch, length) in rules.Way)
        {
            var from = thread[^1].X;
            switch (stretch)
            {
                case Stretch.Village: AddVillage(from + length); break;
                case Stretch.Star: AddStarRun(from + length); break;
                case Stretch.Rocks: AddRocks(from + length); break;
                case Stretch.Magnet: AddSwarm(from + length); break;
            }
            AddRing(new(thread[^1].X - 2, 0));
        }
        var guests = PlaceGuests(new(scene.Lesson, scene.Day));
        for (var i = 0; i < free.Count; i++)
            if (i % 2 == 0)
                AddRing(free[i]);
            else if (!guests.Contains(i))
                AddNeighbour(free[i]);
    }

    public FlightCourse Course => new(things, thread[^1].X);

    /// <summary>The thread's height, softly from bend to bend.</summary>
    float HeightAt(float x)
    {
        for (var i = 1; i < thread.Count; i++)
            if (x < thread[i].X)
            {
                var part = Math.Clamp((x - thread[i - 1].X) / (thread[i].X - thread[i - 1].X), 0, 1);
                return float.Lerp(thread[i - 1].Y, thread[i].Y, part * part * (3 - 2 * part));
            }
        return thread[^1].Y;
    }

    void Add(Thing what, float x, float y) => things.Add(new(what, new(x, y)));

    // ---- the stretches

    void AddVillage(float end)
    {
        var stops = new List<(Figure What, Vector2 At, float End)>();
        for (var bend = 0; thread[^1].X + 2 * rules.Bend <= end; bend++)
        {
            // up and down in turn, now and then twice the same way
            if (chance.Next(5) > 0)
                up = -up;
            // now sooner, now later
            var at = new Vector2(thread[^1].X + rules.Bend * (.8f + .4f * chance.NextSingle()), Math.Clamp(up * (.4f + .6f * chance.NextSingle()) * rules.Swing, -Highest, Highest));
            if (bend % 2 == 1)
                free.Add(at);
            else if (NextFigure() is var what)
            {
                if (what is Figure.Drift or Figure.Gate or Figure.Flower)
                    at.Y = thread[^1].Y * CalmSwing;
                stops.Add((what, at, what == Figure.Drift ? at.X + DriftLength : at.X));
            }
            thread.Add(at);
            if (bend % 2 == 0 && stops[^1].End > at.X)
                thread.Add(at with { X = stops[^1].End });
        }
        // in the middle of the sky, where also a child that doesn't steer meets what comes next
        thread.Add(new(thread[^1].X + rules.Bend, 0));
        foreach (var (what, at, last) in stops)
        {
            AddFigure(what, at);
            LaySparks(at.X - HalfRow, last + HalfRow);
        }
        LaySparks(thread[^1].X - HalfRow, thread[^1].X);
    }

    /// <summary>Never the same twice in a row.</summary>
    Figure NextFigure() => rules.Figures[figure = (figure + 1 + chance.Next(rules.Figures.Length - 1)) % rules.Figures.Length];

    void AddFigure(Figure what, Vector2 at)
    {
        var (x, y) = (at.X, at.Y);
        switch (what)
        {
            case Figure.Below: Add(Thing.StandingHouse, x, Beside(x, -rules.Room)); break;
            case Figure.Above: Add(Thing.HangingHouse, x, Beside(x, rules.Room)); break;
            case Figure.Between:
                Add(Thing.StandingHouse, x, Beside(x, -rules.Room));
                Add(Thing.HangingHouse, x + .6f, Beside(x + .6f, rules.Room));
                break;
            case Figure.Flower:
                foreach (var petal in Drawing)
                    Add(Thing.Spark, x + petal.X, y + petal.Y);
                break;
            // on the side where the middle of the sky is
            case Figure.Cloud: Add(Thing.Cloud, x, Beside(x, -MathF.Sign(y) * rules.Room) - MathF.Sign(y) * HalfCloud); break;
            case Figure.Gate: Add(Thing.Gate, x, y); break;
            case Figure.Lamp: Add(Thing.Lamp, x, y); break;
            case Figure.Drift: Add(Thing.DriftingClouds, x, y); break;
        }
    }

    /// <summary>
    /// How far a house may reach that leaves so much room above or below the way: also where the way rises or sinks beside it,
    /// whoever follows the sparks gets past.
    /// </summary>
    float Beside(float x, float room)
    {
        // a child comes a little late to where the sparks are
        var (from, to) = (x - 3.5f, x + 2);
        var heights = Enumerable.Range(0, 12).Select(i => HeightAt(from + i * .5f))
            .Concat(things.Where(t => t.What == Thing.Spark && t.At.X > from && t.At.X < to).Select(t => t.At.Y)).ToList();
        return room > 0 ? Math.Max(HeightAt(x) + room, heights.Max() + Narrow) : Math.Min(HeightAt(x) + room, heights.Min() - Narrow);
    }

    /// <summary>A flower, on the second day a heart, on the third a star.</summary>
    IEnumerable<Vector2> Drawing => day switch
    {
        1 => Around(8, 1.5f).Append(default),
        2 => [new(0, .6f), new(0, -1.7f), .. from side in (int[])[-1, 1] from at in HalfHeart select at * new Vector2(side, 1)],
        _ => Around(5, 1.9f).Concat(Around(5, -.85f)),
    };

    static readonly Vector2[] HalfHeart = [new(.65f, 1.25f), new(1.4f, 1.3f), new(1.8f, .55f), new(1.3f, -.3f), new(.65f, -1)];

    static IEnumerable<Vector2> Around(int points, float radius) =>
        Enumerable.Range(0, points).Select(i => MathF.Tau * i / points).Select(angle => radius * new Vector2(MathF.Sin(angle), MathF.Cos(angle)));

    /// <summary>Whom this flyer meets, at even distances. Says at which of the free bends.</summary>
    List<int> PlaceGuests(RunnerProfile profile)
    {
        var (guest, count) = profile.Riri switch
        {
            RiriZones.Kind.OneFigure => (Thing.Riri, 1),
            RiriZones.Kind.None => (Thing.Car, profile.Cars),
            _ => (Thing.Riri, 4),
        };
        var bends = Enumerable.Range(0, count).Select(i => (2 * i + 1) * free.Count / (2 * count)).ToList();
        // he greets a car aloud, so that it takes the place of a ring
        if (guest == Thing.Car)
            bends = [.. bends.Select(bend => bend / 2 * 2)];
        foreach (var bend in bends)
            Add(guest, free[bend].X, free[bend].Y);
        return bends;
    }

    void AddRing(Vector2 at)
    {
        if (things.Exists(t => t.What is Thing.Ring or Thing.Car && Math.Abs(t.At.X - at.X) < RingsApart))
            return;
        Add(Thing.Ring, at.X, at.Y);
        LaySparks(at.X, at.X + .1f);
    }

    /// <summary>Something small that keeps well out of the way.</summary>
    void AddNeighbour(Vector2 at)
    {
        if (at.Y > .4f)
            Add(Thing.StandingHouse, at.X, Beside(at.X, -rules.Room - .8f));
        else if (at.Y < -.4f)
            Add(Thing.HangingHouse, at.X, Beside(at.X, rules.Room + .8f));
    }

    /// <summary>Two rows of sparks: side by side, on the second day twined, on the third they leap like a ball.</summary>
    void AddStarRun(float end)
    {
        var from = thread[^1].X;
        Add(Thing.Star, from, thread[^1].Y);
        thread.Add(new(end, 0));
        float Middle(float x) => day == 3 ? 3.4f * MathF.Abs(MathF.Sin((x - from) * .16f)) - 1.9f : 1.5f * MathF.Sin((x - from) * .17f);
        float Apart(float x) => day switch { 1 => .8f, 2 => 1.3f * MathF.Cos((x - from) * .3f), _ => .6f };
        for (var x = from + 5; x < end; x += 1.5f)
            foreach (var side in (int[])[-1, 1])
                Add(Thing.Spark, x, Middle(x) + side * Apart(x));
        var ringsApart = (end - from) / MathF.Ceiling((end - from) / 40);
        for (var x = from + ringsApart / 2; x < end; x += ringsApart)
            AddRing(new(x, Middle(x)));
        // as a star he flies through them
        for (var (x, i) = (from + 12, 0); x < end - 14; x += 11, i++)
            if (day > 1 && i % day == 1)
                Add(Thing.HangingHouse, x, 1.6f - 1.6f * chance.NextSingle());
            else
                Add(Thing.StandingHouse, x, -1.6f + 1.6f * chance.NextSingle());
    }

    void AddRocks(float end)
    {
        var from = thread[^1].X;
        Add(Thing.Fire, from, thread[^1].Y);
        thread.Add(new(end, 0));
        for (var x = from + 9; x < end - 4; x += 6.5f)
        {
            var y = HeightAt(x) + 1.3f * (chance.NextSingle() - .5f);
            Add(Thing.Rock, x, y);
            for (var i = 0; i < 3; i++)
                Add(Thing.Spark, x + 2 + i * SparksApart, y);
        }
    }

    void AddSwarm(float end)
    {
        var from = thread[^1].X;
        Add(Thing.Magnet, from, thread[^1].Y);
        thread.Add(new(end, 0));
        for (var x = from + 5; x < end; x += .6f)
            Add(Thing.Spark, x, -3.2f + 6.4f * chance.NextSingle());
        AddRing(new((from + end) / 2, 0));
    }

    /// <summary>Along the thread.</summary>
    void LaySparks(float from, float end)
    {
        for (var x = from; x < end; x += SparksApart)
            if (!things.Exists(t => t.What == Thing.Spark && Math.Abs(t.At.X - x) < SparksApart * .8f))
                Add(Thing.Spark, x, HeightAt(x));
    }
}
