/*
 * Holds the scene table against the course: each scene in it must open, and each but the first
 * needs a method on LevelManager that leads there. Names are compared as text, so a renamed scene
 * or method shows up here.
 */
using Vubi.Course;
using Vubi.Course.Shell;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class SceneListTests
{
    [Fact]
    public void Every_scene_of_the_course_opens_and_runs()
    {
        string[] course = [SceneList.First, "HomeScreen", "L34", "L35", "L36", "VideoVavoruv", .. Enumerable.Range(1, 6).Select(LessonScene.MapOf), .. LessonScene.All.Select(s => s.Name)];
        // Except leaves the names that the table lacks, so a failure lists them.
        Assert.Empty(course.Except(SceneList.All.Keys));
        // The games run side by side, one for each scene, so state shared between games could make
        // this fail.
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
        // GetMethod finds public methods only and gives null for a missing one. Map scenes go by
        // another name: "L4_Map" is looked up as Lesson4Map.
        Assert.All(SceneList.All.Keys.Where(name => name != SceneList.First), name => Assert.NotNull(typeof(LevelManager).GetMethod(MethodOf(name))));

        game.Open("L33D2R1");
        game.See("LevelManager").Get<LevelManager>().L24D3R1();
        game.Arrive("L24D3R1");
        game.See("LevelManager").Get<LevelManager>().Lesson4Map();
        game.Arrive("L4_Map");

        static string MethodOf(string scene) => scene.EndsWith("_Map") ? $"Lesson{scene[1]}Map" : scene;
    }
}
