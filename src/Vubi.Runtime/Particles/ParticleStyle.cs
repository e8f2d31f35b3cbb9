using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Particles;

/// <summary>What a kind of particles looks like and how it flies: written once, used wherever it sparkles.</summary>
public sealed record ParticleStyle
{
    /// <summary>Each particle shows one of these.</summary>
    public required string[] Pictures { get; init; }

    /// <summary>Each particle has one of these tints.</summary>
    public Color[] Colors { get; init; } = [Color.White];

    /// <summary>How many come at once when it begins.</summary>
    public int Burst { get; init; }

    /// <summary>How many a second come after that.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds that the stream lasts; it never ends by itself when this is 0.</summary>
    public float Duration { get; init; }

    public (float From, float To) Life { get; init; } = (.6f, 1.2f);

    /// <summary>Units a second; a unit is 108 pixels on a canvas.</summary>
    public (float From, float To) Speed { get; init; } = (1, 3);

    /// <summary>Degrees, 0 to the right, 90 up.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    /// <summary>Of the picture's own size, at the beginning of its life; it grows and shrinks through it.</summary>
    public (float From, float To) Size { get; init; } = (.5f, 1);

    /// <summary>Units around the object where they come from.</summary>
    public float Spread { get; init; }

    public float Gravity { get; init; }

    /// <summary>Degrees a second, to either side.</summary>
    public float Spin { get; init; } = 90;
}
