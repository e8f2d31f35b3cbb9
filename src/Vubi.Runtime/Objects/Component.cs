using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;

namespace Vubi.Runtime.Objects;

/// <summary>Something that an object does. The game calls the handlers that a component overrides.</summary>
public abstract class Component
{
    bool enabled = true;

    public SceneObject Object { get; internal set; } = null!;
    public Game Game => Object.Game;
    public Time Time => Object.Game.Time;

    public bool Alive { get; private set; } = true;

    /// <summary>Its own switch. A disabled component gets no frames, but its routines go on and its operations can be called.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            Refresh();
        }
    }

    /// <summary>Enabled, on an active object, and made.</summary>
    public bool On { get; private set; }

    internal bool Created { get; private set; }
    internal bool BeingCreated { get; private set; }
    internal bool Started { get; private set; }
    internal bool Silent => !Alive || Object.Stillborn;

    // ---- handlers

    /// <summary>Once, when its object and all that is built with it stand complete.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Each time that it becomes active and enabled.</summary>
    protected internal virtual void OnEnabled() { }

    protected internal virtual void OnDisabled() { }

    /// <summary>Once, before its first frame.</summary>
    protected internal virtual void OnStart() { }

    protected internal virtual void OnPhysicsStep() { }

    protected internal virtual void OnFrame() { }

    protected internal virtual void OnDestroyed() { }

    /// <summary>Two solid things begin to touch. A disabled component is told, too.</summary>
    protected internal virtual void OnContactEnter(Contact contact) { }

    protected internal virtual void OnContactStay(Contact contact) { }

    protected internal virtual void OnContactExit(Contact contact) { }

    /// <summary>Something passes into a trigger: this object into the other's, or the other into this one's.</summary>
    protected internal virtual void OnTriggerEnter(SceneObject other) { }

    protected internal virtual void OnTriggerStay(SceneObject other) { }

    protected internal virtual void OnTriggerExit(SceneObject other) { }

    /// <summary>The runtime's own moving parts come after the frame handlers and routines, in the order of their turn.</summary>
    internal virtual void OnTurn() { }

    internal virtual Turn? Turn => null;

    // ---- routines

    /// <summary>Runs a routine: its first step at once, the rest over the coming frames. It ends with its object's deactivation.</summary>
    public Routine Run(Steps steps) => Game.Routines.Start(steps, this, isTask: false);

    /// <summary>Like a routine, but it goes on while its object is inactive.</summary>
    public Routine RunTask(Steps steps) => Game.Routines.Start(steps, this, isTask: true);

    public void StopRoutines() => Game.Routines.EndAll(this, tasksToo: false);

    /// <summary>Ends every run of one routine, started here with whatever values: <c>StopRoutine(Blink)</c>.</summary>
    public void StopRoutine(Delegate routine) => Game.Routines.EndAll(this, routine.Method);

    // ---- life

    public void Destroy()
    {
        if (Alive)
            Game.Objects.Doom(this);
    }

    internal void Create()
    {
        if (Silent || Created)
            return;
        Created = BeingCreated = true;
        Call(static c => c.OnCreated());
        BeingCreated = false;
    }

    internal void Refresh()
    {
        var on = enabled && Created && Alive && Object.Active;
        if (on == On || on && Object.Stillborn)
            return;
        On = on;
        if (on)
            Call(static c => c.OnEnabled());
        else
            Call(static c => c.OnDisabled());
    }

    internal void Start()
    {
        if (!On || Started || Silent)
            return;
        Started = true;
        Call(static c => c.OnStart());
    }

    internal void End()
    {
        if (!Alive)
            return;
        enabled = false;
        Refresh();
        Alive = false;
        Game.Routines.EndAll(this, tasksToo: true);
        if (Created && !Object.Stillborn)
            Call(static c => c.OnDestroyed());
        Object.Forget(this);
    }

    /// <summary>Calls a handler. A mistake in it is logged and ends only that call.</summary>
    internal void Call(Action<Component> handler)
    {
        try
        {
            handler(this);
        }
        catch (Exception e)
        {
            Game.Log.Error(Where, e);
        }
    }

    internal void Call<T>(Action<Component, T> handler, T value)
    {
        try
        {
            handler(this, value);
        }
        catch (Exception e)
        {
            Game.Log.Error(Where, e);
        }
    }

    /// <summary>Calls what a scene has bound to an event, each binding on its own: one that fails doesn't hold back the others.</summary>
    protected internal void Fire(Action? bindings)
    {
        if (bindings is null)
            return;
        foreach (var binding in Delegate.EnumerateInvocationList(bindings))
            try
            {
                binding();
            }
            catch (Exception e)
            {
                Game.Log.Error(Where, e);
            }
    }

    protected internal void Fire<T>(Action<T>? bindings, T value)
    {
        if (bindings is null)
            return;
        foreach (var binding in Delegate.EnumerateInvocationList(bindings))
            try
            {
                binding(value);
            }
            catch (Exception e)
            {
                Game.Log.Error(Where, e);
            }
    }

    internal string Where => $"{Object.Where} ({GetType().Name})";
}
