using System.Reflection;
using System.Runtime.CompilerServices;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Routines;

/// <summary>Runs every routine and task of a game, in the order in which they were started.</summary>
public sealed class Scheduler(Game game)
{
    /// <summary>Sums of frame times are a hair off the wait that they should reach.</summary>
    const double Rounding = 1e-5;

    readonly List<Routine> running = [];
    int ended;

    /// <summary>From a frame's last phase until the next frame begins.</summary>
    bool atEnd;

    public int Count => running.Count - ended;

    internal Routine Start(Steps steps, Component owner, bool isTask)
    {
        var routine = new Routine(steps, owner, isTask);
        if (!owner.Alive || !isTask && !owner.Object.Active)
        {
            game.Log.Error($"{owner.Where}: a routine can't start here, since the object is {(owner.Alive ? "inactive" : "gone")}");
            routine.Done = true;
            return routine;
        }
        running.Add(routine);
        Step(routine);
        return routine;
    }

    internal void BeginFrame() => atEnd = false;

    /// <summary>After the frame handlers: waits for time, frames and conditions.</summary>
    internal void Frame()
    {
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i] is { Done: false, Stepping: false } routine && IsDue(routine))
                Step(routine);
        Tidy();
    }

    /// <summary>After the frame is drawn.</summary>
    internal void EndOfFrame()
    {
        atEnd = true;
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i] is { Done: false, Stepping: false, Waiting.What: Wait.Kind.EndOfFrame } routine && routine.SinceFrame <= game.Time.Frame)
                Step(routine);
        Tidy();
    }

    /// <summary>No wait ends in the frame that it began in, but for a condition.</summary>
    bool IsDue(Routine routine) => routine.Waiting.What switch
    {
        Wait.Kind.Frame => routine.SinceFrame < game.Time.Frame,
        Wait.Kind.Seconds => routine.SinceFrame < game.Time.Frame && game.Time.Now - routine.Since >= routine.Waiting.Length - Rounding,
        Wait.Kind.RealSeconds => routine.SinceFrame < game.Time.Frame && game.Time.RealNow - routine.Since >= routine.Waiting.Length - Rounding,
        Wait.Kind.Until => Holds(routine),
        Wait.Kind.Routine => ((Routine)routine.Waiting.Target!).Done,
        _ => false,
    };

    bool Holds(Routine routine)
    {
        try
        {
            return ((Func<bool>)routine.Waiting.Target!)();
        }
        catch (Exception e)
        {
            Fail(routine, e);
            return false;
        }
    }

    void Step(Routine routine)
    {
        while (!routine.Done)
        {
            routine.Stepping = true;
            bool more;
            try
            {
                more = routine.Steps.MoveNext();
            }
            catch (Exception e)
            {
                Fail(routine, e);
                return;
            }
            finally
            {
                routine.Stepping = false;
            }
            if (routine.Done)
            {
                Close(routine);
                return;
            }
            if (!more)
            {
                End(routine);
                return;
            }

            var wait = routine.Steps.Current;
            routine.Waiting = wait;
            routine.Since = wait.What == Wait.Kind.RealSeconds ? game.Time.RealNow : game.Time.Now;
            routine.SinceFrame = game.Time.Frame + (atEnd && wait.What == Wait.Kind.EndOfFrame ? 1 : 0);
            switch (wait.What)
            {
                case Wait.Kind.Result:
                    routine.SetResult(wait.Target);
                    End(routine);
                    return;
                case Wait.Kind.Until when Holds(routine):
                case Wait.Kind.Routine when ((Routine)wait.Target!).Done:
                    continue;
                case Wait.Kind.Routine:
                    (((Routine)wait.Target!).Waiters ??= []).Add(routine);
                    return;
                default:
                    return;
            }
        }
    }

    void Fail(Routine routine, Exception e)
    {
        routine.Error = e;
        game.Log.Error(routine.Owner.Where, e);
        End(routine);
    }

    /// <summary>Whoever waits for the routine goes on at once.</summary>
    internal void End(Routine routine)
    {
        if (routine.Done)
            return;
        EndSilently(routine);
        foreach (var waiter in routine.Waiters ?? [])
            if (!waiter.Done)
                Step(waiter);
    }

    void EndSilently(Routine routine)
    {
        routine.Done = true;
        ended++;
        if (!routine.Stepping)
            Close(routine);
    }

    /// <summary>Lets the routine put things in order, if it has something to say about its early end.</summary>
    void Close(Routine routine)
    {
        try
        {
            routine.Steps.Dispose();
        }
        catch (Exception e)
        {
            game.Log.Error(routine.Owner.Where, e);
        }
    }

    // Many end together here, and some may wait for others. So nobody goes on before the next frame finds who is left.

    internal void EndAll(Component owner, bool tasksToo)
    {
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i] is { Done: false } routine && routine.Owner == owner && (tasksToo || !routine.IsTask))
                EndSilently(routine);
    }

    /// <summary>Ends every run of one routine, whatever it was started with.</summary>
    internal void EndAll(Component owner, MethodInfo method)
    {
        var steps = method.GetCustomAttribute<IteratorStateMachineAttribute>()?.StateMachineType;
        for (int i = 0, count = running.Count; i < count; i++)
            if (running[i] is { Done: false } routine && routine.Owner == owner && routine.Steps.GetType() == steps)
                EndSilently(routine);
    }

    void Tidy()
    {
        if (ended == 0)
            return;
        running.RemoveAll(r => r.Done);
        ended = 0;
    }
}
