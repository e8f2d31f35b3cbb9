namespace Vubi.Runtime.Routines;

/// <summary>What a routine waits for before its next step. A routine that has nothing to wait for goes straight on.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, EndOfFrame, Seconds, RealSeconds, Until, Routine, Result }

    internal readonly Kind What;
    internal readonly double Length;
    internal readonly object? Target;

    Wait(Kind what, double length = 0, object? target = null) => (What, Length, Target) = (what, length, target);

    /// <summary>The next frame.</summary>
    public static readonly Wait Frame = new(Kind.Frame);

    /// <summary>The end of this frame, when everything is drawn.</summary>
    public static readonly Wait EndOfFrame = new(Kind.EndOfFrame);

    /// <summary>Seconds of game time, at least one frame. A paused game holds them.</summary>
    public static Wait Seconds(double seconds) => new(Kind.Seconds, seconds);

    /// <summary>Seconds that a paused game doesn't hold.</summary>
    public static Wait RealSeconds(double seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Goes on at once when the condition holds, else on the first frame when it does.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Until, target: condition);

    /// <summary>The routine's end. Whether it failed is for the waiter to ask: it goes on all the same.</summary>
    public static Wait For(Routine routine) => new(Kind.Routine, target: routine);

    /// <summary>Ends this routine with a result for whoever waits for it.</summary>
    public static Wait Result(object result) => new(Kind.Result, target: result);

    public static implicit operator Wait(Routine routine) => For(routine);
}
