using Vubi.Course;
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
            using var game = CourseGame.Open(scene);
            Assert.Equal(scene, game.Scene());
        });
    }

    [Fact]
    public void The_scene_table_has_a_way_to_every_scene_but_the_first()
    {
        using var game = new TestGame(SceneList.All);
        var known = SceneList.All.Keys.Where(name => name != SceneList.First && typeof(LevelManager).GetMethod(MethodOf(name)) is not null);
        Assert.Equal(308, known.Count());

        game.Open("L33D2R1");
        game.See("LevelManager").Get<LevelManager>().L24D3R1();
        game.Arrive("L24D3R1");
        game.See("LevelManager").Get<LevelManager>().Lesson4Map();
        game.Arrive("L4_Map");

        static string MethodOf(string scene) => scene.EndsWith("_Map") ? $"Lesson{scene[1]}Map" : scene;
    }
}
