/*
 * Checks routines: how long waits last, when steps run within a frame, how results and errors
 * reach a waiting routine, and what ends a routine. The tests write small local Steps methods, run
 * them on a Probe and compare frame numbers or notes after counted frames. Stage.One has already
 * run frame 1, so the first frame a test runs is frame 2. Run starts a routine that belongs to the
 * active state of its object, RunTask one that outlives a deactivation.
 */
using Vubi.Runtime.Routines;

namespace Vubi.Tests.Runtime;

public class RoutineTests
{
    /// <summary>Frames until a wait is over, counted from the frame in which it begins.</summary>
    [Theory]
    [InlineData("seconds", 0, 60, 1, 1)]
    [InlineData("seconds", .05, 60, 1, 3)]
    [InlineData("seconds", .051, 60, 1, 4)]
    [InlineData("seconds", 1, 60, 1, 60)]
    [InlineData("seconds", 1, 90, 1, 90)]
    [InlineData("seconds", 10, 120, 1, 1200)]
    [InlineData("seconds", 1, 60, .5, 120)]
    [InlineData("real", 1, 60, .5, 60)]
    [InlineData("real", 1, 60, 0, 60)]
    [InlineData("frame", 0, 60, 0, 1)]
    public void A_wait_ends_on_the_first_frame_that_reaches_it(string kind, double length, int rate, float scale, int frames)
    {
        // .05 s is exactly 3 frames at 60 a second, .051 s needs a fourth. A wait of 0 still takes
        // one frame. The 1200 frames for 10 s leave no room for rounding errors that add up. At
        // scale .5 a second of game time takes 120 frames, while real seconds and Wait.Frame
        // ignore the scale.
        var (game, it) = Stage.One();
        var (began, ended) = (0L, 0L);
        game.Time.Scale = scale;
        Steps Routine()
        {
            began = game.Time.Frame;
            yield return kind switch { "seconds" => Wait.Seconds(length), "real" => Wait.RealSeconds(length), _ => Wait.Frame };
            ended = game.Time.Frame;
        }
        // Run from Start, so that the wait begins inside a frame and not between two.
        it.Add<Probe>(p => p.Start = _ => p.Run(Routine()));
        // Five frames to spare, so that a wait that ends late shows up as a wrong number.
        game.Frames(frames + 5, 1.0 / rate);
        Assert.Equal(frames, ended - began);
    }

    [Fact]
    public void The_first_step_runs_inside_the_call_and_the_end_of_the_frame_comes_last()
    {
        var (game, it) = Stage.One();
        var order = new List<string>();
        Steps Routine()
        {
            order.Add("first step");
            yield return Wait.EndOfFrame;
            order.Add($"end {game.Time.Frame}");
            yield return Wait.EndOfFrame;
            order.Add($"end {game.Time.Frame}");
        }
        it.Add<Probe>(p => p.Start = _ =>
        {
            // Run goes on up to the first yield before it returns, which is why "first step" comes
            // before "caller".
            p.Run(Routine());
            order.Add("caller");
        });
        game.Frames(3);
        // The second EndOfFrame waits for the end of the next frame; it isn't fulfilled by the one
        // just reached.
        Assert.Equal(["first step", "caller", "end 2", "end 3"], order);
    }

    [Fact]
    public void A_flag_that_a_frame_handler_clears_frees_a_routine_in_the_same_frame()
    {
        var (game, it) = Stage.One();
        var (flag, freed) = (true, 0L);
        Steps Routine()
        {
            yield return Wait.Until(() => !flag);
            freed = game.Time.Frame;
        }
        // The handler clears the flag in frame 5. Since the routine goes on in that same frame,
        // conditions must be tested after the frame handlers.
        it.Add<Probe>(p => p.Frame = _ => flag = game.Time.Frame < 5).Run(Routine());
        game.Frames(8);
        Assert.Equal(5, freed);
    }

    [Fact]
    public void Whoever_waits_for_a_routine_gets_its_result_or_its_error()
    {
        var (game, it) = Stage.One();
        var heard = new List<string>();
        Steps Seven()
        {
            yield return Wait.Frame;
            yield return Wait.Result(7);
        }
        Steps Broken()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("broken");
        }
        Steps Waiter(Routine routine)
        {
            yield return routine;
            // The error is asked for first, because a broken routine has no result to read.
            heard.Add(routine.Error?.Message ?? routine.Result<int>().ToString());
        }
        var probe = it.Add<Probe>();
        probe.Run(Waiter(probe.Run(Seven())));
        probe.Run(Waiter(probe.Run(Broken())));
        // One frame is enough: the waiter goes on in the same frame in which its routine finishes.
        // The exception is logged once and handed over, but doesn't break the waiter.
        game.Frames(1);
        Assert.Equal(["7", "broken"], heard);
        Assert.Contains("one/it", Assert.Single(game.Log.Errors));
    }

    /// <summary>A routine ends with its object's deactivation, a task only with its object; a disabled component stops neither.</summary>
    [Theory]
    [InlineData("disable", true, true)]
    [InlineData("deactivate", false, true)]
    [InlineData("destroy", false, false)]
    [InlineData("unload", false, false)]
    [InlineData("stop by method", false, true)]
    [InlineData("stop all", false, true)]
    public void Routines_and_tasks_end_with_their_object(string end, bool routineGoesOn, bool taskGoesOn)
    {
        var (game, it) = Stage.One();
        var (routine, task) = (0, 0);
        Steps Count(Action more)
        {
            while (true)
            {
                more();
                yield return Wait.Frame;
            }
        }
        Steps CountTask()
        {
            while (true)
            {
                task++;
                yield return Wait.Frame;
            }
        }
        // Two counters on the same probe, one as a routine and one as a task, show what each way
        // of ending reaches.
        var probe = it.Add<Probe>();
        probe.Run(Count(() => routine++));
        probe.RunTask(CountTask());
        switch (end)
        {
            case "disable": probe.Enabled = false; break;
            case "deactivate": it.SetActive(false); break;
            case "destroy": it.Destroy(); break;
            case "unload": game.Scenes.Unload(it.Scene); break;
            case "stop all": probe.StopRoutines(); break;
            // The routine is found by its method, although it was started with an argument. The
            // task comes from another method and goes on.
            default: probe.StopRoutine(Count); break;
        }
        // Destroying and unloading only take effect at the end of the frame, so steps made until
        // then are thrown away by the reset below.
        game.Frames(1);
        (routine, task) = (0, 0);
        game.Frames(3);
        Assert.Equal((routineGoesOn, taskGoesOn), (routine > 0, task > 0));
        // Count includes routines and tasks, so nothing that has ended may be left in the list.
        Assert.Equal((routineGoesOn ? 1 : 0) + (taskGoesOn ? 1 : 0), game.Routines.Count);
    }

    /// <summary>Two routines wait for a third: one of the same object, one of another.</summary>
    [Theory]
    [InlineData("deactivate", "other")]
    [InlineData("destroy", "other")]
    [InlineData("unload", "")]
    public void Whoever_ends_together_with_what_it_waits_for_doesnt_go_on(string end, string wentOn)
    {
        var (game, it) = Stage.One();
        var heard = "";
        Steps Forever()
        {
            while (true)
                yield return Wait.Frame;
        }
        Steps Waiter(Routine routine, string name)
        {
            yield return routine;
            heard += name;
        }
        var probe = it.Add<Probe>();
        // Stopping this routine also frees those who wait for it. The waiter on the same object
        // ends along with it and must not be woken on the way; the one on the other object goes
        // on, unless its whole scene is unloaded.
        var routine = probe.Run(Forever());
        probe.Run(Waiter(routine, "own"));
        it.Scene.Add("other").Add<Probe>().Run(Waiter(routine, "other"));
        switch (end)
        {
            case "deactivate": it.SetActive(false); break;
            case "destroy": it.Destroy(); break;
            default: game.Scenes.Unload(it.Scene); break;
        }
        game.Frames(3);
        Assert.Equal(wentOn, heard);
    }

    [Fact]
    public void A_routine_that_stops_itself_puts_things_in_order()
    {
        var (game, it) = Stage.One();
        var probe = it.Add<Probe>();
        var order = "";
        Steps Routine()
        {
            try
            {
                yield return Wait.Frame;
                // Stopping from inside doesn't cut the step off: it runs to its next yield and
                // isn't resumed after that. The finally block still runs, so tidying up there can
                // be relied on.
                probe.StopRoutines();
                order += "to its next wait";
                yield return Wait.Frame;
                order += ", and on";
            }
            finally
            {
                order += ", then tidy";
            }
        }
        probe.Run(Routine());
        game.Frames(3);
        Assert.Equal("to its next wait, then tidy", order);
    }

    [Fact]
    public void A_routine_doesnt_start_on_an_inactive_object()
    {
        var (game, it) = Stage.One();
        var probe = it.Add<Probe>();
        it.SetActive(false);
        var ran = false;
        Steps Routine()
        {
            ran = true;
            yield break;
        }
        // Run reports the inactive object in the log and doesn't throw; not even the first step is
        // run.
        probe.Run(Routine());
        Assert.False(ran);
        Assert.Single(game.Log.Errors);
    }
}
