using System.Numerics;

namespace Vubi.Runtime.Paths;

/// <summary>A point on a path, and what happens there.</summary>
public sealed class Waypoint(Vector2 position)
{
    public Vector2 Position { get; set; } = position;

    public event Action? Reached;

    /// <summary>Stands here until somebody resumes the way.</summary>
    public bool Halts { get; init; }

    /// <summary>Stands here for a while, then goes on by itself.</summary>
    public float HaltSeconds { get; init; }

    internal Action? Calls => Reached;

    /// <summary>The same point with something more to do there.</summary>
    public Waypoint Calling(Action operation)
    {
        Reached += operation;
        return this;
    }
}
