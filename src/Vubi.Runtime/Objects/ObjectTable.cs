/*
 * Carries components from being built through the frame's calls to their end. Builds may nest:
 * what they make gathers in one shared list, and when the outermost build ends, it is created,
 * entered in the call lists and switched on. A scene built aside keeps its components to itself
 * until it is begun. Destroying only puts things in a queue, which is emptied at the end of the
 * frame. Searches walk the tree of objects afresh instead of using these lists.
 */
using System.Reflection;
using Vubi.Runtime.Scenes;

namespace Vubi.Runtime.Objects;

/// <summary>Makes and ends a game's objects, finds them, and calls their components' handlers.</summary>
public sealed class ObjectTable(Game game)
{
    [Flags]
    enum Handlers { None = 0, Step = 1, Frame = 2 }

    /// <summary>
    /// Static, so every table shares it: the reflection in Overrides is spared for a type already
    /// seen.
    /// </summary>
    static readonly System.Collections.Concurrent.ConcurrentDictionary<Type, Handlers> HandlersOf = new();

    readonly CallList starts = new(), steps = new(), frames = new();
    readonly CallList[] turns = [new(), new(), new(), new()];
    readonly List<Component> beingMade = [];
    readonly List<SceneObject> doomed = [];
    readonly List<Component> doomedComponents = [];
    readonly List<(SceneObject Object, double At)> later = [];
    /// <summary>
    /// How many builds are open inside one another.
    /// </summary>
    int building;

    /// <summary>Builds something whole: creation handlers run only when the outermost build is complete.</summary>
    internal void Build(Action build)
    {
        building++;
        try
        {
            build();
        }
        finally
        {
            // Also when the build throws: what was gathered by then is still created, and the
            // exception goes on to the caller. Handlers run with the count back at 0, so what a
            // handler builds is created before its own call returns.
            building--;
            if (building == 0)
                CreateAll();
        }
    }

    internal SceneObject Make(Scene scene, string name, SceneObject? parent, Action<SceneObject>? build)
    {
        SceneObject made = null!;
        Build(() =>
        {
            made = new SceneObject(game, scene, name, parent);
            build?.Invoke(made);
        });
        return made;
    }

    internal void Adopt(Component component, Action setup)
    {
        Build(() =>
        {
            beingMade.Add(component);
            setup();
        });
    }

    /// <summary>Builds a scene and leaves it at that: nothing in it is created yet.</summary>
    internal void BuildAside(Scene scene, Action<Scene> build)
    {
        // Raised without a CreateAll to follow, so builds nested in this one never come back to 0
        // and create nothing.
        building++;
        try
        {
            build(scene);
        }
        catch (Exception e)
        {
            game.Log.Error(scene.Name, e);
        }
        finally
        {
            building--;
            scene.Held = [.. beingMade];
            beingMade.Clear();
        }
    }

    /// <summary>Forgets what stands in a scene that is still being built.</summary>
    internal void Discard(Scene scene)
    {
        beingMade.RemoveAll(c => c.Object.Scene == scene);
        scene.RootList.Clear();
    }

    internal void Begin(Scene scene)
    {
        var held = scene.Held!;
        scene.Held = null;
        // Set before the handlers run, so that they already find the scene begun.
        scene.Begun = true;
        Create(held);
    }

    void CreateAll()
    {
        if (beingMade.Count == 0)
            return;
        // Copied and cleared first, because a creation handler may build more and come back here;
        // otherwise the same components would be taken twice.
        Component[] made = [.. beingMade];
        beingMade.Clear();
        Create(made);
    }

    void Create(Component[] made)
    {
        // Two passes: with A and B built together, both get OnCreated before this method switches
        // either on, so OnEnabled can rely on its neighbours.
        foreach (var component in made)
            component.Create();
        foreach (var component in made)
        {
            if (component.Silent)
                continue;
            // Listed before it is switched on: what its OnEnabled builds then comes after it in
            // the lists.
            Enlist(component);
            component.Refresh();
        }
    }

    void Enlist(Component component)
    {
        // Even without an OnStart of its own: only Start sets Started, and steps and frames wait
        // for that.
        starts.Add(component);
        var handlers = HandlersOf.GetOrAdd(component.GetType(), static type =>
            (Overrides(type, nameof(Component.OnPhysicsStep)) ? Handlers.Step : 0)
            | (Overrides(type, nameof(Component.OnFrame)) ? Handlers.Frame : 0));
        if (handlers.HasFlag(Handlers.Step))
            steps.Add(component);
        if (handlers.HasFlag(Handlers.Frame))
            frames.Add(component);
        if (component.Turn is { } turn)
            turns[(int)turn].Add(component);
    }

    /// <summary>
    /// Reflection gives the most derived override, so one inherited from a class in between counts,
    /// too.
    /// </summary>
    static bool Overrides(Type type, string handler) =>
        type.GetMethod(handler, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);

    // ---- the frame's calls

    /// <summary>Components that were never active yet stay in the list until they are.</summary>
    internal void CallStarts() => starts.Call(static c => c.Start(), static c => c.On, leaveAfterwards: true);

    internal void CallPhysicsSteps() => steps.Call(static c => c.OnPhysicsStep(), static c => c.On && c.Started);

    internal void CallFrames() => frames.Call(static c => c.OnFrame(), static c => c.On && c.Started);

    internal void CallTurn(Turn turn) => turns[(int)turn].Call(static c => c.OnTurn(), static c => c.On);

    // ---- the end

    internal void Doom(SceneObject o) => doomed.Add(o);

    internal void Doom(Component component) => doomedComponents.Add(component);

    internal void DestroyLater(SceneObject o, float seconds) => later.Add((o, game.Time.Now + seconds));

    internal void EndOfFrame()
    {
        // Backwards, so that removing an entry doesn't skip the next. The small tolerance absorbs
        // rounding: due at 2, it goes at 1.9999995. Destroy only queues the object, and the loop
        // over the doomed below ends it in this same call.
        for (var i = later.Count - 1; i >= 0; i--)
            if (game.Time.Now >= later[i].At - 1e-6 || !later[i].Object.Alive)
            {
                var o = later[i].Object;
                later.RemoveAt(i);
                o.Destroy();
            }
        // The count is read anew each round, since OnDestroyed may doom more. Objects doomed here
        // still end below; a component doomed while objects end stays queued for the next frame's
        // end. Doubles do no harm, as End returns at once for the dead.
        for (var i = 0; i < doomedComponents.Count; i++)
            doomedComponents[i].End();
        doomedComponents.Clear();
        for (var i = 0; i < doomed.Count; i++)
            doomed[i].End();
        doomed.Clear();
    }

    // ---- finding

    /// <summary>Every active object of all scenes, and the surviving ones.</summary>
    public IEnumerable<SceneObject> Active => Search(static _ => true);

    /// <summary>The first active object of that name.</summary>
    public SceneObject? Find(string name) => FindAll(name).FirstOrDefault();

    public IEnumerable<SceneObject> FindAll(string name) => Search(o => o.Name == name);

    public T? Find<T>() where T : Component => FindAll<T>().FirstOrDefault();

    /// <summary>
    /// The objects are gathered at once, but their components are read only as the caller goes
    /// along: adding one to the object being read breaks the enumeration.
    /// </summary>
    public IEnumerable<T> FindAll<T>() where T : Component => Active.SelectMany(o => o.Components).OfType<T>();

    List<SceneObject> Search(Func<SceneObject, bool> wanted)
    {
        var found = new List<SceneObject>();
        foreach (var root in game.Scenes.AllRoots)
            Below(root);
        return found;

        void Below(SceneObject o)
        {
            // Nothing below an inactive object can be active, so the whole branch is left out.
            if (!o.Active)
                return;
            if (!o.Stillborn && wanted(o))
                found.Add(o);
            for (var i = 0; i < o.Children.Count; i++)
                Below(o.Children[i]);
        }
    }

    /// <summary>Components that get one kind of call, in the order in which they were made.</summary>
    sealed class CallList
    {
        readonly List<Component> list = [];

        public void Add(Component component) => list.Add(component);

        public void Call(Action<Component> handler, Func<Component, bool> ready, bool leaveAfterwards = false)
        {
            var gone = false;
            // The count is fixed beforehand: if the third of three adds a fourth, that one waits
            // for the next call. Nothing is removed until the loop is over, so the indexes hold.
            for (int i = 0, count = list.Count; i < count; i++)
            {
                var component = list[i];
                if (component.Silent)
                    gone = true;
                else if (ready(component))
                {
                    component.Call(handler);
                    gone |= leaveAfterwards;
                }
            }
            // For the starts, those that have started leave and those not yet on remain. RemoveAll
            // keeps the order of the rest.
            if (gone)
                list.RemoveAll(leaveAfterwards ? static c => c.Silent || c.Started : static c => c.Silent);
        }
    }
}
