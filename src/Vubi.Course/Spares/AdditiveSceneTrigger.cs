using Vubi.Course.Shell;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Where the player enters it, the scenes that can be seen from there are loaded, and all others go.</summary>
public sealed class AdditiveSceneTrigger : Component
{
    public string[] visibleScenes = [];
    public List<string> visibleSceneNames = [];

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != "Player")
            return;
        if (visibleSceneNames.Count == 0)
            PopulateVisibleSceneNames();
        var loader = Game.Instance<SceneController>()!;
        loader.LoadScenes([.. visibleSceneNames]);
        loader.UnloadAllScenes([.. visibleSceneNames]);
    }

    public void PopulateVisibleSceneNames() =>
        visibleSceneNames = [.. visibleScenes.Where(name => ProjectSceneList.SceneExists(Game, name)), Object.Scene.Name];
}
