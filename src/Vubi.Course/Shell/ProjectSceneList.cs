using Vubi.Runtime;

namespace Vubi.Course.Shell;

/// <summary>Asks the running game's settings whether a scene is known.</summary>
public static class ProjectSceneList
{
    public static bool SceneExists(Game game, string sceneName) => Settings(game).scenes.Contains(sceneName, StringComparer.OrdinalIgnoreCase);

    /// <summary>False where the list says so already.</summary>
    public static bool SetSceneList(Game game, List<string> newSceneList)
    {
        var settings = Settings(game);
        if (settings.scenes.SequenceEqual(newSceneList))
            return false;
        settings.scenes = newSceneList;
        return true;
    }

    static SceneControllerSettingsObject Settings(Game game) => game.Instance<SceneController>()!.settings;
}
