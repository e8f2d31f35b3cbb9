using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>The small motions that make a screen friendly. They go on while the game is paused.</summary>
public static class Moves
{
    static readonly AnimatorLayer Pop = new AnimatorLayer().State(
        new Motion("Pop", .4f).Scale("", Spring(.6f, 1, .4f)).Opacity("", Keys((0, 0), (.12f, 1))));

    static readonly AnimatorLayer Hover = new AnimatorLayer().State(
        new Motion("Hover", 4, loop: true).Move("", y: Swing(7, 4)).Turn("", Swing(.8f, 4, ahead: .2f)));

    /// <summary>Two little jumps, then it waits: look at me.</summary>
    static readonly AnimatorLayer Hop = new AnimatorLayer().State(
        new Motion("Hop", 2.2f, loop: true)
            .Move("", y: Keys((0, 0), (.1f, 0), (.32f, 34), (.54f, 0), (.62f, 0), (.8f, 20), (.98f, 0)))
            .Scale("",
                Keys((0, 1), (.1f, 1.07f), (.3f, .97f), (.56f, 1.06f), (.78f, .98f), (1, 1.04f), (1.2f, 1)),
                Keys((0, 1), (.1f, .92f), (.3f, 1.05f), (.56f, .93f), (.78f, 1.03f), (1, .96f), (1.2f, 1))));

    /// <summary>Swells and shrinks, and leans to either side: something is still to come here.</summary>
    static readonly AnimatorLayer Twinkle = new AnimatorLayer().State(
        new Motion("Twinkle", 1.4f, loop: true).Scale("", Swing(.13f, 1.4f, middle: 1)).Turn("", Swing(7, 1.4f, ahead: .25f)));

    /// <summary>Taps with the fingertip, again and again.</summary>
    static readonly AnimatorLayer Tap = new AnimatorLayer().State(
        new Motion("Tap", 1.1f, loop: true).Move("", Keys((0, 16), (.35f, 0), (.55f, 0), (1.1f, 16)), Keys((0, -22), (.35f, 0), (.55f, 0), (1.1f, -22)))
            .Scale("", Keys((0, 1), (.35f, .93f), (.55f, .93f), (1.1f, 1))));

    /// <summary>Springs up each time that it is shown.</summary>
    public static SceneObject PopsUp(this SceneObject o) => o.Move(Pop);

    /// <summary>Sways a little, in pixels of the screen.</summary>
    public static SceneObject Hovers(this SceneObject o) => o.Move(Hover);

    /// <summary>What to press next.</summary>
    public static SceneObject Hops(this SceneObject o) => o.Move(Hop);

    public static SceneObject Twinkles(this SceneObject o) => o.Move(Twinkle);

    public static SceneObject Taps(this SceneObject o) => o.Move(Tap);

    static SceneObject Move(this SceneObject o, AnimatorLayer layer)
    {
        o.Add<Animator>(a => (a.Plan, a.RealTime) = ([layer], true));
        return o;
    }
}
