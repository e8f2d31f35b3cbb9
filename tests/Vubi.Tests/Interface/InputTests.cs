/*
 * Checks when touches and keys become visible to the game within a frame. A Watcher control writes
 * down the touch phases it meets in physics steps and in frames, along with the press and lift it
 * is told of, and the order of these notes is the result. The key tests read the input's axis and
 * jump state after single frames instead, since the host's Hold and LetGo each play one.
 */
using System.Numerics;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Interface;

public class InputTests
{
    /// <summary>Notes what it sees in which phase of the frame.</summary>
    sealed class Watcher : Control
    {
        public readonly List<string> Seen = [];

        void Note(string when)
        {
            foreach (var touch in Game.Input.Touches)
                Seen.Add($"{when} {touch.Phase}");
        }

        protected override void OnPhysicsStep() => Note("step");
        protected override void OnFrame() => Note("frame");
        protected override void OnPointerDown(Touch touch) => Seen.Add("press");
        protected override void OnPointerUp(Touch touch) => Seen.Add("lift");
    }

    /// <summary>
    /// At 60 frames a second a step falls in each frame, at 30 two do, and at 120 one in every
    /// second frame. In that last case the first frame has no step, so Began lasts into the second,
    /// and the press is told only after a step has seen it. With time stopped no step will come,
    /// and the touch doesn't wait for one.
    /// </summary>
    [Theory]
    [InlineData(60, 1, "step Began,press,frame Began,step Ended,lift,frame Ended")]
    [InlineData(30, 1, "step Began,step Began,press,frame Began,step Ended,step Ended,lift,frame Ended")]
    [InlineData(120, 1, "frame Began,step Began,press,frame Began,frame Ended,step Ended,lift,frame Ended")]
    [InlineData(60, 0, "press,frame Began,lift,frame Ended")]
    public void A_tap_is_never_too_short_for_a_physics_step(int frameRate, float timeScale, string seen)
    {
        using var game = new TestGame(scene => scene.AddCanvas("Canvas", canvas =>
            canvas.AddRoom("Watcher", Vector2.Zero, new(100)).Add<Watcher>()));
        game.Game.Time.TargetFrameRate = frameRate;
        game.Game.Time.Scale = timeScale;

        // Down and up arrive before any frame has passed, which is the shortest tap there can be.
        game.Game.Input.PointerDown(3, Vector2.Zero);
        game.Game.Input.PointerUp(3, Vector2.Zero);
        game.Play(0.1);

        Assert.Equal(seen, string.Join(',', game.See("Watcher").Get<Watcher>().Seen));
    }

    [Fact]
    public void Keys_steer_softly_and_turn_round_at_once()
    {
        using var game = new TestGame(_ => { });
        var axis = game.Game.Input.Horizontal;

        game.Hold(Key.Right);
        Assert.Equal((1, true), (axis.Raw, axis.Held));
        // One frame has passed, so the value has only begun its way to 1, while Raw is there at
        // once.
        Assert.InRange(axis.Value, 0.01f, 0.2f);
        game.Play(0.5);
        Assert.Equal(1, axis.Value);

        game.Hold(Key.A);
        // Right and A are both down and cancel each other out.
        Assert.Equal(0, axis.Raw);
        game.LetGo(Key.Right);
        // The value was near 1 and is already slightly negative: on a turn it doesn't first ease
        // all the way back through zero.
        Assert.InRange(axis.Value, -0.2f, -0.01f);

        game.LetGo(Key.A);
        game.Play(0.5);
        Assert.Equal((0, 0, false), (axis.Raw, axis.Value, axis.Held));
    }

    [Fact]
    public void A_key_goes_down_in_one_frame_however_short_the_tap()
    {
        using var game = new TestGame(_ => { });
        game.Game.Input.KeyDown(Key.Space);
        game.Game.Input.KeyUp(Key.Space);
        game.PlayFrame();
        Assert.True(game.Game.Input.Jumped);
        // The jump counts for a single frame, so a second one must not see it again.
        game.PlayFrame();
        Assert.False(game.Game.Input.Jumped);
    }
}
