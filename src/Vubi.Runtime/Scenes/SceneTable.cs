using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Scenes;

/// <summary>Knows every scene's builder by name, and the scenes that are loaded now.</summary>
public sealed class SceneTable
{
    readonly Game game;
    readonly IReadOnlyDictionary<string, Action<Scene>> builders;
    readonly List<Scene> loaded = [];
    readonly List<Scene> leaving = [];
    readonly List<SceneChange> changes = [];

    internal SceneTable(Game game, IReadOnlyDictionary<string, Action<Scene>> builders)
    {
        this.game = game;
        this.builders = builders;
        Survivors = new Scene(game, "survivors") { Begun = true };
    }

    public IEnumerable<string> Names => builders.Keys;

    /// <summary>In the order in which they were asked for; a scene that still loads stands here already.</summary>
    public IReadOnlyList<Scene> Loaded => loaded;

    /// <summary>Holds the objects that no change of scenes removes.</summary>
    public Scene Survivors { get; }

    /// <summary>
    /// Lets the host make a built scene's pictures and sounds ready. The scene begins once the returned question is
    /// answered with true.
    /// </summary>
    public Func<Scene, Func<bool>>? Prepare { get; set; }

    /// <summary>The same for what came into a running scene and is to be seen soon. Nothing waits for it.</summary>
    public Action<SceneObject>? PrepareSoon { get; set; }

    /// <summary>The objects at the top of every scene that can be seen, and the surviving ones.</summary>
    internal IEnumerable<SceneObject> AllRoots
    {
        get
        {
            var roots = new List<SceneObject>();
            AddRoots(roots);
            return roots;
        }
    }

    internal void AddRoots(List<SceneObject> roots)
    {
        foreach (var scene in loaded)
            if (scene.Begun)
                roots.AddRange(scene.RootList);
        foreach (var scene in leaving)
            if (scene.Begun)
                roots.AddRange(scene.RootList);
        roots.AddRange(Survivors.RootList);
    }

    public bool Knows(string name) => builders.ContainsKey(name);

    public Scene? Find(string name) => loaded.Find(s => s.Name == name);

    /// <summary>Loads a scene beside the others.</summary>
    public SceneChange Load(string name) => Request(name, inPlaceOfOthers: false);

    /// <summary>Loads a scene in place of all others. They stay in sight until it is there.</summary>
    public SceneChange LoadOnly(string name) => Request(name, inPlaceOfOthers: true);

    SceneChange Request(string name, bool inPlaceOfOthers)
    {
        if (!builders.ContainsKey(name))
        {
            game.Log.Error($"There is no scene \"{name}\"");
            return new SceneChange { Done = true };
        }
        if (inPlaceOfOthers)
        {
            leaving.AddRange(loaded);
            loaded.Clear();
        }
        var scene = new Scene(game, name);
        loaded.Add(scene);
        var change = new SceneChange { Scene = scene, InPlaceOfOthers = inPlaceOfOthers };
        changes.Add(change);
        return change;
    }

    /// <summary>The scene is off the list at once; its objects go at the end of the frame.</summary>
    public SceneChange Unload(Scene scene)
    {
        if (!loaded.Remove(scene))
            return new SceneChange { Done = true };
        leaving.Add(scene);
        var change = new SceneChange { Scene = scene, Built = true };
        scene.Ending = true;
        changes.Add(change);
        return change;
    }

    /// <summary>Before a frame: scenes that were asked for are built, and begin when all is ready.</summary>
    internal void BeginFrame()
    {
        for (var i = 0; i < changes.Count; i++)
        {
            var change = changes[i];
            if (change.Done || !loaded.Contains(change.Scene!))
                continue;
            if (!change.Built)
            {
                change.Built = true;
                game.Objects.BuildAside(change.Scene!, builders[change.Scene!.Name]);
                change.Ready = Prepare?.Invoke(change.Scene);
            }
            if (!change.MayBegin || change.Ready?.Invoke() == false)
                continue;
            game.Objects.Begin(change.Scene!);
            change.Done = true;
        }
    }

    /// <summary>Before a frame's destroyed objects go. A scene that is to be replaced stays until the new one has begun.</summary>
    internal void EndOfFrame()
    {
        foreach (var change in changes)
            change.Done |= !loaded.Contains(change.Scene!);
        changes.RemoveAll(static c => c.Done);
        var replacing = changes.Exists(static c => c.InPlaceOfOthers);
        leaving.RemoveAll(static s => s.RootList.Count == 0);
        foreach (var scene in leaving)
            if (scene.Ending || !replacing)
                foreach (var root in scene.RootList)
                    root.Destroy();
    }
}
