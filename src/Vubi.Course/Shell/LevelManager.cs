using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>The ways to every scene, and the writer of the child's progress. Each scene that needs it holds its own.</summary>
public sealed partial class LevelManager : Component
{
    public void ALoadLevel(string level) => Go(level);

    public void ReloadScene(string SceneName) => Switch.reloadScene(SceneName);

    public void ExitApp() => Game.Quit();

    void Go(string scene) => Switch.loadScene(scene);

    ManagerScene Switch => Game.Objects.Find("SceneController")!.Get<ManagerScene>();
}
