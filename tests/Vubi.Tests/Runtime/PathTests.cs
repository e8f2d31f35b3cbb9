/*
 * Checks movement along waypoints and the camera that follows an object. PathMover tests start a
 * mover and compare its position and the calls of its waypoints after counted frames of 1/60 s. At
 * the mover's 3 units a second one unit takes 20 frames, and the frame counts are chosen around
 * that. The camera test lets a CameraRig and a Cinematic on the same object take turns in setting
 * the game's view.
 */
using System.Numerics;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;

namespace Vubi.Tests.Runtime;

public class PathTests
{
    /// <summary>A way of 3 units at 3 a second, through a halt at 1 and a timed halt at 2.</summary>
    [Fact]
    public void A_mover_calls_halts_and_goes_on_without_repeating_itself()
    {
        var calls = new List<string>();
        var (game, it) = Stage.One(o => o.Add<PathMover>(m =>
        {
            m.Waypoints.AddRange(
            [
                new Waypoint(new(0, 1)).Calling(() => calls.Add("start")),
                new Waypoint(new(1, 1)) { Halts = true }.Calling(() => calls.Add("halt")),
                new Waypoint(new(2, 1)) { HaltSeconds = .5f }.Calling(() => calls.Add("rest")),
                new Waypoint(new(3, 1)),
            ]);
            m.Ended += () => calls.Add("end");
        }));
        var mover = it.Get<PathMover>();
        game.Frames(5);
        Assert.Empty(calls);
        mover.StartMove();
        // StartMove sets the object on its first point inside the call, before a frame runs.
        Assert.Equal(new Vector2(0, 1), it.Position);
        game.Frames(60);
        Assert.Equal(new Vector2(1, 1), it.Position);
        mover.Resume();
        // The second Resume comes while the mover is already under way and must not skip the halt
        // at 2.
        mover.Resume();
        game.Frames(21);
        Assert.Equal((new Vector2(2, 1), "start halt rest"), (it.Position, string.Join(' ', calls)));
        // The timed halt counts game time, so 60 frames at scale 0 use up none of its 30 frames;
        // after 20 more it is still standing.
        game.Time.Scale = 0;
        game.Frames(60);
        game.Time.Scale = 1;
        game.Frames(20);
        Assert.Equal(2, it.Position.X);
        game.Frames(40);
        Assert.Equal((3, "start halt rest end"), (it.Position.X, string.Join(' ', calls)));
        // Resuming after the end must neither restart the way nor call anything again.
        mover.Resume();
        game.Frames(5);
        Assert.Equal(4, calls.Count);
    }

    [Fact]
    public void A_mover_wins_over_the_bodys_velocity_also_at_a_timed_halt()
    {
        var (game, it) = Stage.One(o =>
        {
            o.Add<Body>(b => b.Velocity = new(1, 2));
            o.Add<PathMover>(m => m.Waypoints.AddRange([new(new(0, 0)), new(new(1, 0)) { HaltSeconds = 1 }, new(new(3, 0))]));
        });
        it.Get<PathMover>().StartMove();
        game.Frames(10);
        Assert.Equal(0, it.Position.Y);
        // The point at 1 is reached after 20 frames and held for 60, so frame 60 lies within the
        // halt. Left to itself the body would have drifted on.
        game.Frames(50);
        Assert.Equal(new Vector2(1, 0), it.Position);
    }

    [Fact]
    public void A_mover_can_travel_to_its_first_point_or_be_there_at_once()
    {
        var (game, it) = Stage.One(o =>
        {
            o.LocalPosition = new(-3, 0);
            o.Add<PathMover>(m => { m.Waypoints.AddRange([new(new(0, 0)), new(new(3, 0))]); m.moveToPath = true; });
        });
        it.Get<PathMover>().StartMove();
        // Half a second at 3 units a second covers 1.5 of the 3 units to the first point.
        game.Frames(30);
        Assert.Equal(-1.5f, it.Position.X, 2);
        it.Get<PathMover>().moveToPath = false;
        it.Get<PathMover>().StartMove();
        Assert.Equal(0, it.Position.X);
    }

    [Fact]
    public void The_camera_follows_within_its_limits_and_comes_back_from_a_cinematic()
    {
        CameraRig rig = null!;
        var (game, it) = Stage.One(o => o.Scene.Add("camera", c =>
        {
            rig = c.Add<CameraRig>(r => { r.Targets.Add(o); r.Limits = new(-20, -5, 100, 10); });
            c.Add<Cinematic>(s => s.Stops.Add((new(40, 0), 1, 1)));
        }));
        it.Position = new(10, 3);
        rig.OffsetX = 2;
        game.Frames(1);
        Assert.Equal(new Vector2(12, 0), game.View);
        it.Position = new(-50, 0);
        game.Frames(1);
        // The target would put the view at -48. The limit of -20 holds for the view's edge, so its
        // centre stops half a width, 80/9, further right.
        Assert.Equal(-20 + 80 / 9f, game.View.X, 3);
        it.Position = new(10, 0);
        rig.Object.Get<Cinematic>().Play();
        // After 1.5 s the view rests on the stop. The next 95 frames bring it to about 3.1 s, when
        // it is back at the target's 10 plus the offset of 2.
        game.Frames(90);
        Assert.Equal(40, game.View.X, 3);
        game.Frames(95);
        Assert.Equal(12, game.View.X, 3);
    }
}
