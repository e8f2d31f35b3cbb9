namespace Vubi.Course.Shell;

/// <summary>Which scenes there are, and which of them have a special place.</summary>
public sealed class SceneControllerSettingsObject
{
    public List<string> scenes = [];
    public List<string> loadAtStartScenes = [];

    /// <summary>These are never unloaded.</summary>
    public List<string> persistentScenes = [];
}
