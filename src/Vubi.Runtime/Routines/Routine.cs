using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Routines;

/// <summary>One run of a routine: the handle to wait for it, stop it or ask for its result.</summary>
public sealed class Routine
{
    internal readonly Steps Steps;
    internal readonly Component Owner;

    /// <summary>A task goes on while its object is inactive; a routine ends with the deactivation.</summary>
    internal readonly bool IsTask;

    internal Wait Waiting;
    internal double Since;
    internal long SinceFrame;
    internal bool Stepping;
    internal List<Routine>? Waiters;

    object? result;

    internal Routine(Steps steps, Component owner, bool isTask) => (Steps, Owner, IsTask) = (steps, owner, isTask);

    public bool Done { get; internal set; }

    /// <summary>What ended it early, if anything did. It has been logged already.</summary>
    public Exception? Error { get; internal set; }

    /// <summary>What the routine gave back; its error, if it failed, is thrown here.</summary>
    public T Result<T>() => Error is null ? (T)result! : throw new InvalidOperationException("The routine failed.", Error);

    internal void SetResult(object? value) => result = value;

    /// <summary>Ends it where it stands. Whoever waits for it goes on.</summary>
    public void Stop() => Owner.Game.Routines.End(this);
}
