/*
 * Checks the animator's state machine: how triggers are queued and used up, when motions call
 * their moments, and what pausing, disabling and deactivating do to it. Two shared layers serve as
 * plans. Board has transitions bound to a starting state, Guide has transitions that name only
 * their target. The tests put an Animator on a staged object, fire triggers between frames of 1/60
 * s, and compare the state, the position or the moments heard.
 */
using Vubi.Runtime.Animation;

namespace Vubi.Tests.Runtime;

/// <summary>
/// The layers are static and shared by the tests, so what belongs to one run, such as the state and
/// waiting triggers, has to live in the Animator.
/// </summary>
public class AnimatorTests
{
    /// <summary>A board comes and goes one after the other; a repeated "Out" is used up, a repeated "In" waits for its "Out".</summary>
    static readonly AnimatorLayer Board = new AnimatorLayer()
        .State("Hidden", new Motion("Hidden", 1).Move("", Curve.Still(-9)))
        .State("Coming", new Motion("Coming", .5f).Move("", Curve.Keys((0, -9), (.5f, 0))).Event(.25f, "half"))
        .State("Shown", new Motion("Shown", 1, loop: true))
        .State("Going", new Motion("Going", .5f).Move("", Curve.Keys((0, 0), (.5f, -9))))
        .On("In", "Hidden", "Coming").Then("Coming", "Shown").On("Out", "Shown", "Going").Then("Going", "Hidden")
        .On("Out", "Hidden", "Hidden");

    /// <summary>
    /// Wait is the first state and so the one it begins in. On without a starting state applies
    /// from whichever state is current, so a trigger here finds a transition at once.
    /// </summary>
    static readonly AnimatorLayer Guide = new AnimatorLayer()
        .State(new Motion("Wait", 1, true)).State(new Motion("Front", 1, true)).State(new Motion("Side", 1, true)).State(new Motion("Talk", 1, true))
        .On("Frontal", "Front").On("Lateral", "Side").On("Habla", "Talk");

    /// <summary>Triggers by the frame (of 1/60 s) in which they are fired, and the state after a time.</summary>
    [Theory]
    [InlineData("board", "", 0, "Hidden")]
    [InlineData("board", "1:In", 10, "Coming")]
    [InlineData("board", "1:In", 60, "Shown")]
    [InlineData("board", "1:In 1:Out", 25, "Coming")]
    [InlineData("board", "1:In 1:Out", 90, "Hidden")]
    [InlineData("board", "1:Out 5:In", 60, "Shown")]
    [InlineData("board", "1:In 60:In 70:Out", 200, "Shown")]
    [InlineData("board", "1:In 1:In 60:Out", 200, "Hidden")]
    [InlineData("guide", "1:Frontal 1:Lateral", 2, "Side")]
    [InlineData("guide", "1:Frontal 1:Habla", 2, "Talk")]
    [InlineData("guide", "1:Frontal 9:Frontal 10:Lateral", 60, "Side")]
    public void Triggers_take_their_turn(string who, string fired, int frames, string state)
    {
        // Coming and Going take 30 frames each. With "1:In 1:Out" the Out waits until Shown is
        // reached, so frame 25 is still Coming and frame 90 is Hidden again. With "1:In 60:In
        // 70:Out" the second In waits through Shown and brings the board back after Going. Two Ins
        // in one frame count as one.
        var (game, it) = Stage.One(o => o.Add<Animator>(a => a.Plan = [who == "board" ? Board : Guide]));
        var animator = it.Get<Animator>();
        var triggers = fired.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(t => t.Split(':')).ToList();
        for (var frame = 1; frame <= frames; frame++)
        {
            // Triggers are fired before their frame runs, in the order written; for the guide the
            // later one of the same frame decides the final state.
            foreach (var trigger in triggers)
                if (int.Parse(trigger[0]) == frame)
                    animator.Fire(trigger[1]);
            game.Frames(1);
        }
        Assert.Equal(state, animator.State);
        Assert.Empty(game.Log.Errors);
    }

    [Fact]
    public void A_trigger_that_no_state_knows_is_told()
    {
        var (game, it) = Stage.One(o => o.Add<Animator>(a => a.Plan = [Guide, Board]));
        // Only the second layer knows "In", and that is enough to avoid an error. Names are
        // case-sensitive, so "IN" is reported.
        it.Get<Animator>().Fire("In");
        Assert.Empty(game.Log.Errors);
        it.Get<Animator>().Fire("IN");
        Assert.Contains("\"IN\"", Assert.Single(game.Log.Errors));
    }

    [Fact]
    public void Motions_move_from_rest_call_their_moments_and_stand_still_in_a_pause()
    {
        var half = 0;
        var (game, it) = Stage.One(o =>
        {
            o.LocalPosition = new(5, 2);
            o.Add<Animator>(a => a.Plan = [Board]);
        });
        var animator = it.Get<Animator>();
        animator.Bind("half", () => half++);
        // The curve is added to the place where the object rests: 5 - 9 = -4, already before a
        // further frame is run.
        Assert.Equal(-4, it.Position.X, 3);
        animator.Fire("In");
        // 12 frames are .2 s, just short of the moment at .25 s.
        game.Frames(12);
        Assert.Equal(0, half);
        game.Time.Scale = 0;
        game.Frames(30);
        Assert.Equal((0, "Coming"), (half, animator.State));
        // RealTime ignores the time scale of 0, so 30 more frames bring Coming to .7 s, past both
        // its moment and its end at .5 s.
        animator.RealTime = true;
        game.Frames(30);
        Assert.Equal((1, "Shown"), (half, animator.State));
        Assert.Equal(5, it.Position.X, 3);
        Assert.Equal(2, it.Position.Y, 3);
    }

    /// <summary>Moments are called once each, also at the very beginning and where a slow frame passes from one state into the next.</summary>
    [Fact]
    public void No_moment_is_lost_between_two_states()
    {
        var heard = new List<string>();
        var (game, _) = Stage.One(o => o.Add<Animator>(a =>
        {
            a.Plan = [new AnimatorLayer()
                .State(new Motion("Fall", .1f).Event(0, "begin").Event(.1f, "land"))
                .State(new Motion("Lie", 1).Event(0, "dust").Event(.01f, "thud"))
                .Then("Fall", "Lie")];
            // Bound while the object is being made, since "begin" lies at time 0 and would
            // otherwise pass before anyone listens.
            foreach (var name in new[] { "begin", "land", "dust", "thud" })
                a.Bind(name, () => heard.Add(name));
        }));
        // Steps of .03 s don't land on .1, so one frame finishes Fall and goes on into Lie. "land"
        // on the last instant and "dust" on the first must both be called, in that order.
        game.Frames(9, .03);
        Assert.Equal(["begin", "land", "dust", "thud"], heard);
    }

    [Fact]
    public void What_is_fired_at_an_inactive_animator_is_lost_and_coming_back_begins_anew()
    {
        var (game, it) = Stage.One(o => o.Add<Animator>(a => a.Plan = [Board]));
        var animator = it.Get<Animator>();
        animator.Fire("In");
        game.Frames(60);
        // Disabling the component keeps the state and drops the trigger, so the board is still
        // Shown afterwards.
        animator.Enabled = false;
        animator.Fire("Out");
        animator.Enabled = true;
        game.Frames(60);
        Assert.Equal("Shown", animator.State);
        it.SetActive(false);
        animator.Fire("Out");
        it.SetActive(true);
        // Deactivating the object does reset it, and the first pose is applied inside SetActive,
        // without waiting for a frame.
        Assert.Equal(("Hidden", -9f), (animator.State, it.Position.X));
        game.Frames(60);
        Assert.Equal("Hidden", animator.State);

        animator.Fire("In");
        game.Frames(60);
        // The reset also has to happen when the component is disabled while its object goes and
        // comes back.
        animator.Enabled = false;
        it.SetActive(false);
        it.SetActive(true);
        animator.Enabled = true;
        Assert.Equal("Hidden", animator.State);
    }
}
