using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Animation;

/// <summary>
/// Moves a figure by states. A trigger waits until there is a way for it; one that is fired while the object is inactive
/// or the animator disabled is lost.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, SceneObject?> parts = [];
    readonly Dictionary<string, Action> events = [];
    LayerPlayer[] layers = [];
    int begun = -1;

    /// <summary>What it plays at the same time. Each layer moves parts of its own, such as the mouth or the body.</summary>
    public AnimatorLayer[] Plan { get; set; } = [];

    /// <summary>Goes on while the game is paused, as the pause panel must.</summary>
    public bool RealTime { get; set; }

    public float Speed { get; set; } = 1;

    public string State => StateOf(0);
    public string StateOf(int layer) => layers[layer].State;

    /// <summary>The motion that the state shows.</summary>
    public string Clip => ClipOf(0);
    public string ClipOf(int layer) => layers[layer].Motion.Name;

    public float Length => layers[0].Motion.Length;

    /// <summary>1 at the motion's first end, 2 at its second.</summary>
    public float Progress => ProgressOf(0);
    public float ProgressOf(int layer) => layers[layer] is { Motion.Length: > 0 } player ? player.Time / player.Motion.Length : 1;

    public void Fire(string trigger)
    {
        if (!On)
            return;
        var known = false;
        foreach (var layer in layers)
            known |= layer.Fire(trigger);
        if (!known)
            Game.Log.Error($"{Where}: no state knows the trigger \"{trigger}\"");
    }

    public void Clear(string trigger)
    {
        foreach (var layer in layers)
            layer.Clear(trigger);
    }

    /// <summary>Goes to a state at once, from its beginning; the pose follows within the blend.</summary>
    public void Play(string state, float blend = 0)
    {
        foreach (var layer in layers)
            if (layer.Has(state))
            {
                layer.Enter(state, blend);
                layer.Advance(0);
            }
    }

    /// <summary>Binds an operation to a named moment of the motions.</summary>
    public void Bind(string name, Action operation) => events[name] = events.GetValueOrDefault(name) + operation;

    internal void Raise(string name) => Fire(events.GetValueOrDefault(name));

    internal SceneObject? Part(string name)
    {
        if (name == "")
            return Object;
        if (!parts.TryGetValue(name, out var part))
        {
            part = Object;
            foreach (var step in name.Split('/'))
                part = part is null ? null : Below(part, step);
            parts[name] = part;
            if (part is null)
                Game.Log.Error($"{Where}: there is no part \"{name}\" to move");
        }
        return part;
    }

    static SceneObject? Below(SceneObject o, string name)
    {
        foreach (var child in o.Children)
            if (child.Name == name)
                return child;
        foreach (var child in o.Children)
            if (Below(child, name) is { } found)
                return found;
        return null;
    }

    protected internal override void OnCreated() => layers = [.. Plan.Select(layer => new LayerPlayer(this, layer))];

    /// <summary>An object that comes back begins anew; a component that was only disabled goes on from its pose.</summary>
    protected internal override void OnEnabled()
    {
        if (begun == Object.Activations)
            return;
        begun = Object.Activations;
        foreach (var layer in layers)
            layer.Restart();
    }

    internal override Turn? Turn => Objects.Turn.Animation;

    internal override void OnTurn()
    {
        var seconds = (RealTime ? Time.RealDelta : Time.Delta) * Speed;
        foreach (var layer in layers)
            layer.Advance(seconds);
    }
}
