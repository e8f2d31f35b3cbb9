using Vubi.Course;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class WholeCourseTests
{
    /// <summary>So many places that it knows lie at most between two new ones: a book's map, the home screen, the map again after a night.</summary>
    const int Familiar = 3;

    /// <summary>After the second day of each lesson the game is closed, and opened again on another day.</summary>
    [Fact]
    public void A_child_who_follows_the_hands_comes_from_its_first_start_to_the_end_of_the_course()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        var seen = new List<string>();
        while (!AtTheEnd())
        {
            using var game = new TestGame(SceneList.All, data: folder);
            game.Arrive("HomeScreen");
            if (seen.Count == 0)
                game.Press("Close");
            var child = new Child(game);
            for (var (last, scene) = ("", game.Scene()); !AtTheEnd() && !last.EndsWith("D2R3");)
            {
                (last, scene) = (scene, child.PlayOn(limit: 1500));
                seen.Add(scene);
                var sinceNew = seen[seen.IndexOf(seen.Distinct().Last())..];
                Assert.True(sinceNew.Count <= Familiar + 1, $"The child goes in circles: {string.Join(", ", sinceNew)}");
            }
            game.Game.Quit();
        }
        Assert.Equal([.. LessonScene.All.Select(scene => scene.Name), "VideoVavoruv", "L34", "L35", "L36"],
            seen.Where(scene => !scene.EndsWith("_Map") && scene != "HomeScreen"));
        Directory.Delete(folder, recursive: true);

        // back on the map from the last chapter
        bool AtTheEnd() => seen.Count > 1 && seen[^2] == "L36";
    }
}
