using Vubi.Runtime;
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

    public static ManagerScene Of(Game game) => game.Objects.Find("SceneController")!.Get<ManagerScene>();

    /// <summary>Nothing changes at once: the scene that asks runs on for a second, while the curtain closes.</summary>
    public void loadScene(string NameSceneToLoad) => Begin(NameSceneToLoad, _loadScene);

    public void reloadScene(string nameNameSceneToReLoad) => Begin(nameNameSceneToReLoad, _ReloadScene);

    /// <summary>A child taps twice: the first tap counts.</summary>
    void Begin(string name, Func<string, Steps> routine)
    {
        if (change is { Done: false })
            return;
        if (!Game.Scenes.Knows(name))
        {
            Game.Log.Error($"There is no scene \"{name}\" to go to");
            return;
        }
        change = Run(routine(name));
    }

    /// <summary>Nothing that the old scene pauses now, such as its pause panel or a tutorial, may hold the change for good.</summary>
    Steps Close()
    {
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeIn");
        for (var closed = Time.Now + 1; Time.Now < closed; Time.Scale = 1)
            yield return Wait.Frame;
    }

    public Steps _loadScene(string sceneName)
    {
        yield return Run(Close());
        yield return Run(control.IUnloadAllScenes());
        yield return Run(control.ILoadScene(sceneName, true));
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeOut");
    }

    public Steps _ReloadScene(string sceneName)
    {
        yield return Run(Close());
        yield return Run(control.IReloadScene(sceneName));
        yield return Wait.EndOfFrame;
        fadeAnimation.Fire("FadeOut");
    }
}
