using Vubi.Course.Profiles;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>The ways to every scene, and the writer of the child's progress. Each scene that needs it holds its own.</summary>
public sealed partial class LevelManager : Component
{
    public CloudServiceGame? cloudServiceGame;

    /// <summary>The child who plays, and how far it had come when the scene opened.</summary>
    public int PlayerSelect, PlayerLevel, PlayerLevelStat;

    protected override void OnStart() => LoadGame();

    public void LoadGame()
    {
        cloudServiceGame = Game.Objects.Find("Manager")!.Find<CloudServiceGame>();
        PlayerSelect = Game.Preferences.Int("PlayerSelected");
        PlayerLevel = Game.Preferences.Int("PlayerLevel");
        PlayerLevelStat = Game.Preferences.Int("PlayerLevelStat");
    }

    // ---- progress: a lesson played again takes nothing away

    public void ASetLevel(int x)
    {
        if (x > PlayerLevel)
            cloudServiceGame!.SaveLevel(x);
    }

    public void ASetStatLevel(int x)
    {
        if (x > PlayerLevelStat)
            cloudServiceGame!.SaveLevelStat(x);
    }

    // ---- ways

    public void ALoadLevel(string level) => Go(level);

    public void ReloadScene(string SceneName) => ManagerScene.Of(Game).reloadScene(SceneName);

    /// <summary>Back from a map to the books.</summary>
    public void BackLesson1Map()
    {
        Game.Preferences.Set("BackLesson", 1);
        HomeScreen();
    }

    public void ExitApp() => Game.Quit();

    void Go(string scene) => ManagerScene.Of(Game).loadScene(scene);

    // ---- marks that a scene can leave about a lesson; from 11 on a mark stays

    public void setLevel2(int x) => WriteKey("B1L2", x);
    public void setLevel3(int x) => WriteKey("B1L3", x);
    public void setLevel4(int x) => WriteKey("B1L4", x);
    public void setLevel5(int x) => WriteKey("B1L5", x);
    public void setLevel6(int x) => WriteKey("B1L6", x);
    public void setLevel7(int x) => WriteKey("B2L7", x);
    public void setLevel8(int x) => WriteKey("B2L8", x);
    public void setLevel9(int x) => WriteKey("B2L9", x);
    public void setLevel10(int x) => WriteKey("B2L10", x);
    public void setLeveL11(int x) => WriteKey("B2L11", x);
    public void setLeveL12(int x) => WriteKey("B2L12", x);
    public void setLevel14(int x) => WriteKey("B3L14", x);
    public void setLevel15(int x) => WriteKey("B3L15", x);
    public void setLevel16(int x) => WriteKey("B3L16", x);
    public void setLeveL17(int x) => WriteKey("B2L17", x);
    public void setLeveL18(int x) => WriteKey("B2L18", x);

    void WriteKey(string key, int x)
    {
        if (Game.Preferences.Int(key) < 11)
            Game.Preferences.Set(key, x);
    }
}
