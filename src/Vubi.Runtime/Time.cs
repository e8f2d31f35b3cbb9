using System.Globalization;

namespace Vubi.Runtime;

/// <summary>The game's time. Whoever runs the game says how much of it passes.</summary>
public sealed class Time
{
    /// <summary>Length of a physics step.</summary>
    public const double Step = 1 / 60.0;

    float scale = 1;
    double frameDelta, frameRealDelta;

    /// <summary>Seconds of this frame, or of the physics step while one runs.</summary>
    public float Delta { get; private set; }

    /// <summary>The same, whatever the time scale.</summary>
    public float RealDelta { get; private set; }

    /// <summary>Seconds since the game began, in game time.</summary>
    public double Now { get; private set; }

    public double RealNow { get; private set; }

    public long Frame { get; private set; }

    /// <summary>0 pauses the game; it stays as it is from scene to scene.</summary>
    public float Scale
    {
        get => scale;
        set => scale = Math.Max(0, value);
    }

    /// <summary>Frames a second that the game asks for. Some scenes count frames.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>The date and time on the machine's clock, in its own zone.</summary>
    public required Func<DateTime> Clock { get; init; }

    public CultureInfo Culture { get; init; } = CultureInfo.CurrentCulture;

    internal void Begin(double seconds)
    {
        Frame++;
        frameRealDelta = seconds;
        frameDelta = seconds * scale;
        RealNow += frameRealDelta;
        Now += frameDelta;
        InFrame();
    }

    internal void InFrame() => (Delta, RealDelta) = ((float)frameDelta, (float)frameRealDelta);

    internal void InStep() => Delta = RealDelta = (float)Step;

    internal double FrameDelta => frameDelta;
}
