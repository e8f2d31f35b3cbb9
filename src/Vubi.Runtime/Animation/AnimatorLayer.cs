namespace Vubi.Runtime.Animation;

/// <summary>
/// States and the ways between them. The first state is where it begins. It is written once and shared by all that move
/// alike.
/// </summary>
public sealed class AnimatorLayer
{
    internal readonly record struct Way(string? From, string? Trigger, string To, float Blend);

    internal readonly Dictionary<string, Motion> States = [];
    internal readonly List<Way> Ways = [];
    internal string First = "";

    public AnimatorLayer State(string name, Motion motion)
    {
        if (States.Count == 0)
            First = name;
        States.Add(name, motion);
        return this;
    }

    /// <summary>A state named like its motion.</summary>
    public AnimatorLayer State(Motion motion) => State(motion.Name, motion);

    /// <summary>From one state to another on a trigger. A way to the same state uses the trigger up and restarts nothing.</summary>
    public AnimatorLayer On(string trigger, string from, string to, float blend = 0) => Add(from, trigger, to, blend);

    /// <summary>From every state to this one on a trigger.</summary>
    public AnimatorLayer On(string trigger, string to, float blend = 0) => Add(null, trigger, to, blend);

    /// <summary>Where the trigger leads nowhere, it comes to nothing, in place of waiting for a state that knows it.</summary>
    public AnimatorLayer Elsewhere(string trigger)
    {
        foreach (var state in States.Keys)
            if (Find(state, trigger) is null)
                On(trigger, state, state);
        return this;
    }

    /// <summary>From one state to another when its motion has played to its end.</summary>
    public AnimatorLayer Then(string from, string to, float blend = 0) => Add(from, null, to, blend);

    AnimatorLayer Add(string? from, string? trigger, string to, float blend)
    {
        if (!States.ContainsKey(to) || from is not null && !States.ContainsKey(from))
            throw new ArgumentException($"A way needs states that are there: {from ?? "any"} to {to}");
        Ways.Add(new Way(from, trigger, to, blend));
        return this;
    }

    /// <summary>A way of the state's own goes before one that every state has.</summary>
    internal Way? Find(string state, string? trigger)
    {
        Way? general = null;
        foreach (var way in Ways)
            if (way.Trigger == trigger && way.From == state)
                return way;
            else if (trigger is not null && way.Trigger == trigger && way.From is null)
                general ??= way;
        return general;
    }

    internal bool Knows(string trigger)
    {
        foreach (var way in Ways)
            if (way.Trigger == trigger)
                return true;
        return false;
    }
}
