using System.Numerics;

namespace Vubi.Course.Stages.Flights;

/// <summary>What can be met on a course.</summary>
public enum Thing
{
    Spark, Ring, StandingHouse, HangingHouse, Cloud, DriftingClouds, Gate, Lamp, Rock, Star, Fire, Magnet,

    /// <summary>Who looks on.</summary>
    Riri, Car,
}

/// <summary>A thing and its place. A house is placed by its roof, or by its lower end if it hangs.</summary>
public readonly record struct CourseThing(Thing What, Vector2 At);

/// <summary>What stands at a bend of the way: a house below it, above it, one on each side, something drawn with sparks...</summary>
public enum Figure { Below, Above, Between, Flower, Cloud, Gate, Drift, Lamp }
