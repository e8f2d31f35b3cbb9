using Vubi.Course;
using Vubi.Course.Profiles;

namespace Vubi.Tests.Host;

/// <summary>The whole course, opened where a test wants it.</summary>
static class CourseGame
{
    /// <param name="remembered">What the device remembers from earlier days: "Player1Name", "Ana".</param>
    public static TestGame Open(string scene, params (string Key, object Value)[] remembered)
    {
        var game = new TestGame(SceneList.All);
        game.Game.Preferences.Set("PanelIntro", 1);
        foreach (var (key, value) in remembered)
            if (value is string text)
                game.Game.Preferences.Set(key, text);
            else
                game.Game.Preferences.Set(key, Convert.ToDouble(value));
        game.See("Manager").Get<CloudServiceGame>().LoadGame();
        game.Open(scene);
        game.Play(0.5);
        return game;
    }

    /// <summary>The first child plays, with this progress.</summary>
    public static TestGame Open(string scene, int level, int levelStat) => Open(scene,
        ("PlayerLevel", level), ("PlayerLevelStat", levelStat), ("Player1Level", level), ("Player1LevelStat", levelStat));

    public static string Scene(this TestGame game) => Assert.Single(game.Game.Scenes.Loaded).Name;

    /// <summary>Waits for the next scene, until the clouds are gone.</summary>
    public static void Arrive(this TestGame game, string scene)
    {
        game.PlayUntil(() => game.Game.Scenes.Find(scene) is not null);
        game.Play(1);
        Assert.Equal(scene, game.Scene());
    }
}
