/*
 * Checks the life of scene objects: the order of their handlers, destruction, parents, copies and
 * the fixed physics step. Probe components carry the handlers, and most tests write down or count
 * their calls while frames are run one by one. Stage.One gives a game with one object that has
 * already run a frame, and counts made after it have to allow for that. Destruction and unloading
 * take effect at the end of a frame, so tests look both before and after it.
 */
using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Tests.Runtime;

public class ObjectTests
{
    [Fact]
    public void Handlers_come_in_order_and_all_is_made_before_anything_starts()
    {
        var order = new List<string>();
        Probe Named(SceneObject o) => o.Add<Probe>(p =>
        {
            p.Created = _ => order.Add("made " + o.Name);
            p.EnabledNow = _ => order.Add("on " + o.Name);
            p.Start = _ => order.Add("start " + o.Name);
            p.Frame = _ => order.Add("frame " + o.Name);
            p.DisabledNow = _ => order.Add("off " + o.Name);
            p.Gone = _ => order.Add("gone " + o.Name);
        });
        var game = Stage.Game(("s", s =>
        {
            s.Add("a", o => Named(o));
            s.Add("b", o => { Named(o); o.SetActive(false); });
        }));
        game.Scenes.Load("s");
        game.Frames(1);
        // Object b is inactive, so it is made but neither enabled nor started. Making comes for
        // both before a is enabled.
        Assert.Equal(["made a", "made b", "on a", "start a", "frame a"], order);
        order.Clear();
        game.Scenes.Loaded[0].Roots[1].SetActive(true);
        game.Frames(1);
        // The start of b comes before the frame handler of a, although a stands first: starts are
        // dealt with before frame handlers.
        Assert.Equal(["on b", "start b", "frame a", "frame b"], order);
        order.Clear();
        game.Scenes.Unload(game.Scenes.Loaded[0]);
        Assert.Empty(game.Scenes.Loaded);
        // The scene leaves the list at once, but its objects still get one whole frame before they
        // go, one after the other. The second frame adds nothing.
        game.Frames(2);
        Assert.Equal(["frame a", "frame b", "off a", "gone a", "off b", "gone b"], order);
    }

    [Fact]
    public void A_mistake_in_a_handler_ends_only_that_call()
    {
        var frames = 0;
        var (game, it) = Stage.One(o =>
        {
            o.Add<Probe>(p => p.Frame = _ => throw new InvalidOperationException("oh"));
            o.Add<Probe>(p => p.Frame = _ => frames++);
        });
        game.Frames(1);
        // One call comes from the frame that Stage.One ran and one from this frame; the throwing
        // neighbour on the same object stops neither.
        Assert.Equal(2, frames);
        Assert.Contains("one/it (Probe)", game.Log.Errors[0]);
    }

    [Fact]
    public void What_destroys_itself_while_being_made_hears_nothing_more()
    {
        var heard = 0;
        var (game, it) = Stage.One();
        var stillborn = it.Scene.Add("twin", o =>
        {
            o.Add<Probe>(p =>
            {
                // Destroying the object during its own creation also spares the child its Created
                // call. Unlike an ordinary Destroy it takes effect at once, so Find returns null
                // before a frame has run.
                p.Created = _ => o.Destroy();
                p.EnabledNow = p.Start = p.Frame = p.Gone = _ => heard++;
            });
            o.Add("curtain", c => c.Add<Probe>(p => p.Created = p.EnabledNow = p.Start = p.Frame = p.Gone = _ => heard++));
        });
        Assert.Null(game.Objects.Find("twin"));
        Assert.Null(game.Objects.Find("curtain"));
        game.Frames(2);
        Assert.Equal((0, false), (heard, stillborn.Alive));
    }

    [Fact]
    public void Destroyed_things_stay_usable_until_the_frame_ends()
    {
        var (game, it) = Stage.One();
        var later = it.Scene.Add("later");
        later.Destroy(.05f);
        it.Destroy();
        // A second Destroy in the same frame must do no harm.
        it.Destroy();
        Assert.True(it.Alive);
        game.Frames(1);
        Assert.Equal((false, true), (it.Alive, later.Alive));
        // Together with the frame before, these make three frames of 1/60 s, which is the .05 s
        // asked for.
        game.Frames(2);
        Assert.False(later.Alive);
    }

    [Fact]
    public void What_goes_may_send_its_children_elsewhere_at_the_last_moment()
    {
        var (game, it) = Stage.One();
        for (var i = 0; i < 3; i++)
            it.Add("child").Add<Probe>(p => p.Gone = _ =>
            {
                // ToArray is needed because SetParent changes Children during the loop. The
                // handler also changes that list while the parent's destruction is under way.
                foreach (var child in it.Children.ToArray())
                    child.SetParent(null);
            });
        it.Destroy();
        game.Frames(1);
        Assert.Empty(game.Objects.FindAll("it"));
    }

    [Fact]
    public void A_new_parent_leaves_a_thing_where_it_stands()
    {
        var (_, it) = Stage.One();
        // Turned, scaled and mirrored in X, so keeping the place takes more than subtracting
        // positions. The point at UnitX shows whether direction and size have survived as well.
        var mirror = it.Scene.Add("mirror", new Vector2(3, 1), o => { o.LocalScale = new(-2, 2); o.LocalRotation = 30; });
        it.Position = new(1, 4);
        it.Rotation = 20;
        var tip = it.ToWorld(Vector2.UnitX);
        it.SetParent(mirror);
        Close(new(1, 4), it.Position);
        Close(tip, it.ToWorld(Vector2.UnitX));
        Assert.Equal(20, it.Rotation, 3);
        // Now the parent's movement has to carry the child along: (1, 4) becomes (1, 5).
        mirror.LocalPosition += Vector2.UnitY;
        Close(new(1, 5), it.Position);
        it.SetParent(null);
        Close(tip + Vector2.UnitY, it.ToWorld(Vector2.UnitX));
    }

    /// <summary>
    /// Compares by distance, since turning and scaling back and forth leaves small float errors.
    /// </summary>
    static void Close(Vector2 a, Vector2 b) => Assert.True(Vector2.Distance(a, b) < 1e-3, $"{a} {b}");

    [Fact]
    public void Copies_are_named_after_their_template_and_belong_to_their_makers_scene()
    {
        var (game, it) = Stage.One();
        var maker = it.Add<Probe>();
        var copy = new Template("Dragon", o => o.Tag = "Fel").Copy(maker, new(2, 3));
        Assert.Equal(("Dragon(Clone)", it.Scene, new Vector2(2, 3)), (copy.Name, copy.Scene, copy.Position));
        Assert.Same(copy, game.Objects.Find("Dragon(Clone)"));
    }

    /// <summary>Physics keeps its pace whatever the frame rate, and stands still in a pause.</summary>
    [Theory]
    [InlineData(30, 1, 60)]
    [InlineData(90, 1, 60)]
    [InlineData(120, .5, 30)]
    [InlineData(60, 0, 0)]
    public void Physics_steps_keep_their_pace(int rate, float scale, int steps)
    {
        var count = 0;
        var (game, it) = Stage.One(o => o.Add<Probe>(p => p.Step = _ => count++));
        game.Time.Scale = scale;
        // Stage.One may have stepped already, so counting begins here.
        count = 0;
        // These frames add up to one second, whatever the rate. At 60 steps a second and scale .5
        // that makes 30 steps; one more or less is allowed for the part of a step left over at
        // either end.
        game.Frames(rate, 1.0 / rate);
        Assert.InRange(count, steps - 1, steps + 1);
    }
}
