using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Paths;

/// <summary>Carries its object along a soft curve through waypoints. An object can have several, told apart by name.</summary>
public sealed class PathMover : Component
{
    const int Pieces = 12;

    readonly List<(float Distance, Vector2 Point)> curve = [];
    readonly List<float> distances = [];
    int next;
    float way, halt;
    bool moving, begun;

    public string Name { get; set; } = "";

    /// <summary>In the world.</summary>
    public List<Waypoint> Waypoints { get; set; } = [];

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 3;

    /// <summary>Seconds for the whole way, in place of a speed.</summary>
    public float? Seconds { get; set; }

    /// <summary>Begins by itself when it is first enabled.</summary>
    public bool StartsItself { get; init; }

    /// <summary>Travels to the first point; else it is there at once.</summary>
    public bool moveToPath { get; set; }

    /// <summary>Sets off and arrives softly, which takes a little longer.</summary>
    public bool Soft { get; set; }

    public event Action? Ended;

    public bool Moving => moving;

    protected internal override void OnEnabled()
    {
        if (!StartsItself || begun)
            return;
        begun = true;
        StartMove();
    }

    /// <summary>Sets off from the beginning.</summary>
    public void StartMove()
    {
        if (Waypoints.Count == 0)
            return;
        Draw();
        (way, halt, next, moving) = (0, 0, 0, true);
        if (!moveToPath)
            Object.Position = Waypoints[0].Position;
        PassWaypoints();
    }

    /// <summary>Stands still until it is resumed.</summary>
    public void Pause() => moving = false;

    /// <summary>Goes on from where it stands.</summary>
    public void Resume()
    {
        halt = 0;
        moving = next < distances.Count;
    }

    /// <summary>Gives the way up.</summary>
    public void Stop()
    {
        moving = false;
        next = distances.Count;
    }

    void Draw()
    {
        var points = Waypoints.Select(w => w.Position).ToList();
        if (moveToPath)
            points.Insert(0, Object.Position);
        curve.Clear();
        distances.Clear();
        curve.Add((0, points[0]));
        distances.Add(0);
        for (var i = 0; i + 1 < points.Count; i++)
        {
            var (a, b) = (points[Math.Max(i - 1, 0)], points[i]);
            var (c, d) = (points[i + 1], points[Math.Min(i + 2, points.Count - 1)]);
            for (var piece = 1; piece <= Pieces; piece++)
            {
                var point = Between(a, b, c, d, piece / (float)Pieces);
                curve.Add((curve[^1].Distance + Vector2.Distance(curve[^1].Point, point), point));
            }
            distances.Add(curve[^1].Distance);
        }
        if (moveToPath)
            distances.RemoveAt(0);
    }

    /// <summary>A curve that passes through b and c, and heads there from a and on to d.</summary>
    static Vector2 Between(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

    internal override Turn? Turn => Objects.Turn.Paths;

    internal override void OnTurn()
    {
        if (!moving || Time.Delta <= 0)
            return;
        var seconds = Time.Delta;
        if (halt > 0)
        {
            halt -= seconds;
            seconds = Math.Max(0, -halt);
        }
        way += seconds * Pace();
        PassWaypoints();
        if (moving)
            Object.Position = At(way);
    }

    float Pace()
    {
        var length = curve[^1].Distance;
        var speed = Seconds is { } whole ? length / Math.Max(whole, .001f) : Speed;
        if (!Soft)
            return speed;
        var (from, to) = (0f, length);
        for (var i = 0; i < distances.Count; i++)
            if (Waypoints[i].Halts || Waypoints[i].HaltSeconds > 0)
                if (i < next)
                    from = distances[i];
                else
                {
                    to = distances[i];
                    break;
                }
        var free = Math.Min(way - from, to - way) / Math.Max(speed * .5f, .01f);
        return speed * Math.Clamp(MathF.Sqrt(Math.Max(free, 0)), .12f, 1);
    }

    void PassWaypoints()
    {
        while (moving && halt <= 0 && next < distances.Count && way >= distances[next])
        {
            var point = Waypoints[next];
            var last = ++next == distances.Count;
            if (point.Halts || point.HaltSeconds > 0 || last)
            {
                way = distances[next - 1];
                Object.Position = point.Position;
            }
            moving = !point.Halts && !last;
            halt = point.HaltSeconds;
            Fire(point.Calls);
            if (last)
                Fire(Ended);
        }
    }

    Vector2 At(float distance)
    {
        for (var i = 1; i < curve.Count; i++)
            if (curve[i].Distance >= distance)
            {
                var (start, from) = curve[i - 1];
                var (end, to) = curve[i];
                return Vector2.Lerp(from, to, end > start ? (distance - start) / (end - start) : 1);
            }
        return curve[^1].Point;
    }
}
