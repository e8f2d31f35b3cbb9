using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Shell;

/// <summary>
/// Loads scenes beside each other and unloads them. The first one lives as long as the game; a later one removes itself.
/// Each operation has a routine behind it, for whoever wants to wait until it is done.
/// </summary>
public sealed class SceneController : Component
{
    public SceneControllerSettingsObject settings = null!;

    /// <summary>The loads in progress.</summary>
    public readonly Dictionary<string, SceneChange> asyncOperations = [];

    protected override void OnCreated()
    {
        // The instance must be looked up before it is set, or a later controller would take the
        // place of the first.
        if (Game.Instance<SceneController>() is not null)
        {
            Object.Destroy();
            return;
        }
        Game.SetInstance(this);
        Object.Survive();
    }

    protected override void OnStart() => LoadScenes([.. settings.loadAtStartScenes]);

    public bool SceneExists(string name) => settings.scenes.Contains(name, StringComparer.OrdinalIgnoreCase);

    // ---- load

    public void LoadScene(string sceneName) => LoadScene(sceneName, true);
    public void LoadScene(string sceneName, bool allowSceneActivation) => Run(ILoadScene(sceneName, allowSceneActivation));
    public void LoadScenes(string[] sceneNames) => LoadScenes(sceneNames, true);

    public void LoadScenes(string[] sceneNames, bool allowSceneActivation)
    {
        foreach (var name in sceneNames)
            LoadScene(name, allowSceneActivation);
    }

    public Steps ILoadScene(string sceneName) => ILoadScene(sceneName, true);

    /// <summary>
    /// Ends without loading if the scene is found already. With allowSceneActivation false the load
    /// is entered with MayBegin false, and whoever wants it to begin can reach it through
    /// asyncOperations.
    /// </summary>
    public Steps ILoadScene(string sceneName, bool allowSceneActivation)
    {
        yield return Wait.EndOfFrame;
        if (Game.Scenes.Find(sceneName) is not null)
            yield break;
        var load = Game.Scenes.Load(sceneName);
        load.MayBegin = allowSceneActivation;
        asyncOperations[sceneName] = load;
        yield return load.Wait;
        // Run on its own, so that whoever waits for the load isn't held up until the entry is
        // removed.
        Run(SetLoadedScene(sceneName));
    }

    Steps SetLoadedScene(string sceneName)
    {
        // The entry outlasts the load until the end of a frame, so a finished load can still be
        // looked up for that long.
        yield return Wait.EndOfFrame;
        asyncOperations.Remove(sceneName);
    }

    // ---- unload

    public void UnloadScene(string sceneName) => UnloadScenes([sceneName]);
    public void UnloadScenes(string[] sceneNames) => Run(IUnloadScenes(sceneNames));
    public Steps IUnloadScene(string sceneName) => IUnloadScenes([sceneName]);
    public Steps IUnloadScenes(string[] sceneNames) => Unload(sceneNames.Contains);

    public void UnloadAllScenes() => Run(IUnloadAllScenes());
    public void UnloadAllScenes(string exception) => Run(IUnloadAllScenes(exception));
    public void UnloadAllScenes(string[] exceptions) => Run(IUnloadAllScenes(exceptions));
    public Steps IUnloadAllScenes() => IUnloadAllScenes([]);
    public Steps IUnloadAllScenes(string exception) => IUnloadAllScenes([exception]);
    /// <summary>
    /// With A, B and C loaded, C persistent and A excepted, only B is unloaded. Names must match in
    /// case here, unlike in SceneExists.
    /// </summary>
    public Steps IUnloadAllScenes(string[] exceptions) => Unload(name => !exceptions.Contains(name));

    /// <summary>Asks for the unloading, and doesn't wait until the scenes are gone.</summary>
    Steps Unload(Func<string, bool> chosen)
    {
        yield return Wait.EndOfFrame;
        // Goes through a copy, since unloading may change the list of loaded scenes. Names that
        // aren't loaded are passed over without an error.
        foreach (var scene in Game.Scenes.Loaded.ToArray())
            if (chosen(scene.Name) && !settings.persistentScenes.Contains(scene.Name))
                Game.Scenes.Unload(scene);
    }

    // ---- reload

    public void ReloadScene(string sceneName) => Run(IReloadScene(sceneName));

    /// <summary>
    /// The unloading is started first, and the loading lets one more end of frame pass, so that
    /// ILoadScene doesn't find the old scenes and give up.
    /// </summary>
    public void ReloadScenes(string[] sceneNames)
    {
        UnloadScenes(sceneNames);
        Run(IReloadScenes(sceneNames));
    }

    public Steps IReloadScene(string sceneName)
    {
        // This waits only until the unloading has been asked for; the next line leaves a further
        // frame's end before the load looks for the scene.
        yield return Run(IUnloadScene(sceneName));
        yield return Wait.EndOfFrame;
        yield return Run(ILoadScene(sceneName));
    }

    Steps IReloadScenes(string[] sceneNames)
    {
        yield return Wait.EndOfFrame;
        LoadScenes(sceneNames);
    }
}
