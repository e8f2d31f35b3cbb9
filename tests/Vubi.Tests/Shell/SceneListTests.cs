using Vubi.Course.Shell;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class SceneListTests
{
    [Fact]
    public void Every_scene_of_the_course_opens_and_runs()
    {
        Assert.Equal(309, SceneList.All.Count);
        Parallel.ForEach(SceneList.All.Keys, scene =>
        {
            using var game = new TestGame(SceneList.All);
            SceneList.MakeSurvivors(game.Game);
            game.Open(scene);
            game.Play(0.5);
            Assert.Equal(scene, Assert.Single(game.Game.Scenes.Loaded).Name);
        });
    }
}
