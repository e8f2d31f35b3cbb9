/*
 * Checks how the game gets from scene to scene. ManagerScene closes a curtain of clouds, changes
 * the scene behind it and opens it again, and takes no second request meanwhile; SceneController
 * loads and unloads scenes side by side without a curtain. Both are found on the SceneController
 * object, which lives on through the changes. The times played are chosen around the switch, which
 * happens about a second after the request.
 */
using Vubi.Course;
using Vubi.Course.Shell;
using Vubi.Course.Spares;
using Vubi.Runtime.Physics;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class SceneSwitchTests
{
    static ManagerScene Switch(TestGame game) => game.See("SceneController").Get<ManagerScene>();

    [Fact]
    public void The_scene_runs_on_until_the_clouds_have_closed()
    {
        using var game = CourseGame.Open("L1D1R1");
        var manager = game.See("Manager");
        var picture = game.Game.Show();
        Switch(game).loadScene("L1_Map");
        // Just before the change both halves of the curtain are drawn over the old scene; 0.3
        // seconds later the new one must be there.
        game.Play(0.95);
        Assert.Equal("L1D1R1", game.Scene());
        Assert.Equal(2, picture.Items.Count(item => item.Picture.Name == "shell/curtain"));
        game.Play(0.3);
        Assert.Equal("L1_Map", game.Scene());
        game.Play(1);
        Assert.DoesNotContain(picture.Items, item => item.Picture.Name == "shell/curtain");
        Assert.Same(manager, game.See("Manager"));
    }

    [Fact]
    public void Of_two_taps_the_first_counts()
    {
        using var game = CourseGame.Open("L1_Map");
        // The tap has already started a switch, so the two requests after it must be dropped and
        // not queued.
        game.Press("Lesson1", 0.02);
        Switch(game).loadScene("L2_Map");
        Switch(game).reloadScene("L1_Map");
        game.Arrive("L1D1R1");
    }

    [Fact]
    public void A_paused_game_can_be_left_and_the_next_scene_moves()
    {
        using var game = CourseGame.Open("L1D1R1");
        // The curtain has to close although game time stands still, and the next scene must find
        // the scale back at 1.
        game.Game.Time.Scale = 0;
        Switch(game).loadScene("L1_Map");
        game.Arrive("L1_Map");
        Assert.Equal(1, game.Game.Time.Scale);
    }

    [Fact]
    public void What_the_old_scene_still_pauses_doesnt_hold_the_way()
    {
        using var game = CourseGame.Open("L1D1R1");
        Switch(game).loadScene("L1_Map");
        game.Play(0.5);
        // This pause comes while the clouds are closing, after the switch has begun, so a scale
        // set right only at the start wouldn't be enough.
        game.Game.Time.Scale = 0;
        game.Arrive("L1_Map");
    }

    [Fact]
    public void The_clouds_close_in_time_for_a_child_who_goes_on_at_once()
    {
        using var game = CourseGame.Open("L1_Map");
        // The offset is read before a switch has begun; shut, this half stands 1300 further left.
        var clouds = game.See("Curtain").Child("Right")!;
        var closed = clouds.LocalPosition.X;
        Switch(game).loadScene("L2_Map");
        game.PlayUntil(() => game.Sees("Lesson7"));
        // The clouds are still opening at this point, so the second switch starts from halfway and
        // must have them shut just as soon.
        game.Play(0.1);
        Switch(game).loadScene("L3_Map");
        game.Play(0.95);
        Assert.Equal(("L2_Map", closed - 1300), (game.Scene(), clouds.LocalPosition.X));
    }

    [Theory]
    [InlineData("reload", "L1_Map")]
    [InlineData("load", "L1_Map")]
    public void A_scene_can_be_begun_anew(string way, string scene)
    {
        using var game = CourseGame.Open(scene);
        var before = game.See("Map");
        if (way == "reload")
            Switch(game).reloadScene(scene);
        else
            Switch(game).loadScene(scene);
        // The name stays the same in both cases, so only a new Map object proves that the scene
        // was built again.
        game.Play(2.5);
        Assert.Equal(scene, game.Scene());
        Assert.NotSame(before, game.See("Map"));
    }

    [Fact]
    public void A_way_that_leads_nowhere_leaves_the_child_where_it_is()
    {
        using var game = CourseGame.Open("L1_Map");
        // The error has to be announced before the call that logs it.
        game.ExpectError("MainScreen");
        game.See("LevelManager").Get<LevelManager>().MainScreen();
        game.Play(2);
        Assert.Equal("L1_Map", game.Scene());
        // The failed switch must also let go of its hold on later requests, or this tap would be
        // dropped.
        game.Press("Lesson1");
        game.Arrive("L1D1R1");
    }

    [Fact]
    public void The_loader_keeps_what_is_persistent_or_excepted()
    {
        using var game = CourseGame.Open("L1_Map");
        var loader = game.See("SceneController").Get<SceneController>();
        string[] Loaded() => [.. game.Game.Scenes.Loaded.Select(s => s.Name)];

        // L34 is asked for twice but loaded once, and asyncOperations is empty again when the
        // loads are done.
        loader.LoadScenes(["L34", "L35", "L34"]);
        game.Play(0.1);
        Assert.Equal(["L1_Map", "L34", "L35"], Loaded());
        Assert.Empty(loader.asyncOperations);

        // The names passed in are the ones to keep, so only L34 goes.
        loader.UnloadAllScenes(["L35", "L1_Map"]);
        game.Play(0.1);
        Assert.Equal(["L1_Map", "L35"], Loaded());

        // Names are matched with their case: "l1_map" doesn't protect L1_Map.
        loader.settings.persistentScenes = ["L35", "l1_map"];
        loader.UnloadAllScenes();
        game.Play(0.1);
        Assert.Equal(["L35"], Loaded());

        // L35 must remain the very same scene through ReloadScene, not a new one of that name, and
        // unloading L36, which isn't loaded, changes nothing.
        var before = game.Game.Scenes.Find("L35");
        loader.ReloadScene("L35");
        loader.UnloadScene("L36");
        game.Play(0.1);
        Assert.Same(before, Assert.Single(game.Game.Scenes.Loaded));

        // A held load stays in asyncOperations under its scene's name until MayBegin lets it
        // finish; only then is the entry removed.
        loader.LoadScene("L36", allowSceneActivation: false);
        game.Play(0.1);
        Assert.False(loader.asyncOperations["L36"].Done);
        loader.asyncOperations["L36"].MayBegin = true;
        game.Play(0.1);
        Assert.Empty(loader.asyncOperations);
    }

    [Fact]
    public void A_second_keeper_removes_itself()
    {
        using var game = CourseGame.Open("L1_Map");
        // The survivors exist since the game was opened, so this makes a second set, which must be
        // gone after a few frames.
        SceneList.MakeSurvivors(game.Game);
        game.Play(0.1);
        Assert.Single(game.Game.Objects.FindAll("SceneController"));
        Assert.Single(game.Game.Objects.FindAll("Manager"));
    }

    [Theory]
    [InlineData("Riri1", "L1_Map,L36")]
    [InlineData("Player", "L1_Map,L34")]
    public void Where_the_player_enters_the_scenes_in_sight_are_loaded_and_the_others_go(string tag, string expected)
    {
        using var game = CourseGame.Open("L1_Map");
        game.See("SceneController").Get<SceneController>().LoadScene("L36");
        game.Play(0.1);
        // The gate stands in L1_Map, which stays loaded though visibleScenes doesn't name it. For
        // the tag "Player" L34 comes and L36 goes, while "nowhere" adds no scene; for "Riri1"
        // nothing changes.
        game.Game.Scenes.Find("L1_Map")!.Add("Gate", o =>
        {
            o.Add<BoxCollider>(c => c.IsTrigger = true);
            o.Add<AdditiveSceneTrigger>(t => t.visibleScenes = ["L34", "nowhere"]);
        });
        // The walker is put among the survivors, so it doesn't depend on a scene that may be
        // unloaded. Neither it nor the gate is given a position, so they touch from the start.
        game.Game.Scenes.Survivors.Add("Walker", o =>
        {
            o.Tag = tag;
            o.Add<Body>();
            o.Add<CircleCollider>();
        });
        game.Play(0.2);
        Assert.Equal(expected, string.Join(",", game.Game.Scenes.Loaded.Select(s => s.Name)));
    }
}
