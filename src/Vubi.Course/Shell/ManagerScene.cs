using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Shell;

/// <summary>Goes from one scene to the next behind a curtain.</summary>
public sealed class ManagerScene : Component
{
    public Animator fadeAnimation = null!;
    public SceneController control = null!;

    Routine? change;

    /// <summary>Nothing changes at once: the scene that asks runs on for a second, while the curtain closes.</summary>
    public void loadScene(string NameSceneToLoad) => Begin(NameSceneToLoad, _loadScene);

    public void reloadScene(string nameNameSceneToReLoad) => Begin(nameNameSceneToReLoad, _ReloadScene);

    /// <summary>A child taps twice: the first tap counts. And a pause ends here, or its panel would hold the change for good.</summary>
    void Begin(string name, Func<string, Steps> routine)
    {
        if (change is { Done: false })
            return;
        if (!Game.Scenes.Knows(name))
        {
            Game.Log.Error($"There is no scene \"{name}\" to go to");
            return;
        }
        Time.Scale = 1;
        change = Run(routine(name));
    }

    public Steps _loadScene(string sceneName)
    {
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeIn");
        yield return Wait.Seconds(1);
        yield return Run(control.IUnloadAllScenes());
        Game.Scenes.ReleaseUnused();
        yield return Run(control.ILoadScene(sceneName, true));
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeOut");
    }

    public Steps _ReloadScene(string sceneName)
    {
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeIn");
        yield return Wait.Seconds(1);
        yield return Run(control.IReloadScene(sceneName));
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeOut");
    }
}
