/*
 * Runs a bare game built by Stage.Game, in which a scene is just a name with a build action, and
 * checks how scenes come and go. The game moves only when Frames advances it, so what is asserted
 * before that call has happened within the load or unload itself. Probe components hook the tests
 * into the life of single objects.
 */
namespace Vubi.Tests.Runtime;

public class SceneTests
{
    [Fact]
    public void A_held_scene_stands_ready_but_begins_only_when_it_may()
    {
        var made = 0;
        var game = Stage.Game(("a", s => s.Add("it", o => o.Add<Probe>(p => p.Created = _ => made++))));
        var change = game.Scenes.Load("a");
        change.MayBegin = false;
        // Find knows the scene as soon as Load returns, while its objects aren't made until it
        // begins: after three frames made is still 0.
        Assert.NotNull(game.Scenes.Find("a"));
        game.Frames(3);
        Assert.Equal((0, false, null), (made, change.Done, game.Objects.Find("it")));
        change.MayBegin = true;
        game.Frames(1);
        Assert.Equal((1, true), (made, change.Done));
        Assert.NotNull(game.Objects.Find("it"));
    }

    [Fact]
    public void A_scene_in_place_of_all_others_spares_only_survivors()
    {
        // Survive is called from Created, so "stays" has left scene "a" before LoadOnly clears it
        // away.
        var game = Stage.Game(
            ("a", s => { s.Add("goes"); s.Add("stays", o => o.Add<Probe>(p => p.Created = _ => o.Survive())); }),
            ("b", s => s.Add("new")));
        game.Scenes.Load("a");
        game.Frames(1);
        game.Scenes.LoadOnly("b");
        // Loaded changes within LoadOnly, but the objects are exchanged only in the frames that
        // follow.
        Assert.Equal(["b"], game.Scenes.Loaded.Select(s => s.Name));
        game.Frames(2);
        Assert.Equal(["new", "stays"], game.Objects.Active.Select(o => o.Name));
    }

    /// <summary>An unloaded scene takes along what still comes into it, also if the scene that should replace it never begins.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_stays_of_a_scene_that_goes(bool replaced)
    {
        // The probe adds a spark in each frame and once more when it is destroyed, so scene "a"
        // still grows while it is being taken down.
        var game = Stage.Game(
            ("a", s => s.Add("it", o => o.Add<Probe>(p => p.Frame = p.Gone = _ => o.Scene.Add("spark")))),
            ("b", s => s.Add("new")));
        game.Scenes.Load("a");
        game.Frames(2);
        // If replaced, "b" is unloaded before it could begin, and "a" must go all the same.
        game.Scenes.Unload(replaced ? game.Scenes.LoadOnly("b").Scene! : game.Scenes.Loaded[0]);
        game.Frames(2);
        Assert.Empty(game.Objects.Active);
    }

    /// <summary>The same scene can go and come in one breath, and an unknown one changes nothing.</summary>
    [Fact]
    public void A_scene_can_be_loaded_again_while_it_leaves()
    {
        var game = Stage.Game(("a", s => s.Add("it")));
        game.Scenes.Load("a");
        game.Frames(1);
        game.Scenes.Unload(game.Scenes.Find("a")!);
        game.Scenes.Load("a");
        // An unknown name gives a change that is done at once, and its only trace is one logged
        // error.
        Assert.True(game.Scenes.Load("nowhere").Done);
        game.Frames(3);
        Assert.Single(game.Scenes.Loaded);
        Assert.Single(game.Objects.FindAll("it"));
        Assert.Contains("nowhere", Assert.Single(game.Log.Errors));
    }
}
