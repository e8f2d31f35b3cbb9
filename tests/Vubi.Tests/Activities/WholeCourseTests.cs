using Vubi.Course;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class WholeCourseTests
{
    const string End = "VideoVavoruv";

    /// <summary>After the second day of each lesson the game is closed, and opened again on another day.</summary>
    [Fact]
    public void A_child_who_follows_the_hands_comes_from_its_first_start_to_the_end_of_all_lessons()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var seen = new List<string>();
        while (!seen.Contains(End))
        {
            using var game = new TestGame(SceneList.All, data: folder);
            game.Arrive("HomeScreen");
            if (seen.Count == 0)
                game.Press("Close");
            var child = new Child(game);
            for (var (last, scene) = ("", game.Scene()); scene != End && !last.EndsWith("D2R3");)
            {
                (last, scene) = (scene, child.PlayOn());
                seen.Add(scene);
            }
            game.Game.Quit();
        }
        Assert.Equal(LessonScene.All.Select(scene => scene.Name), seen.Where(scene => scene.Contains('D')));
        Directory.Delete(folder, recursive: true);
    }
}
