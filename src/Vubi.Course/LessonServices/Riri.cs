/*
 * Builds an animated figure out of named motions. AddRiri hangs the drawing on a child called
 * "pose" and returns an Animator on the object itself, with the one Plan that all such figures
 * share. Body lays down what the states have in common, and Plan adds the movements of each.
 * States are played by name, except that firing Good in Vista leads through Surprised to Good.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.LessonServices;

/// <summary>The little rascal on his thundercloud.</summary>
public static class Riri
{
    /// <summary>What makes him glad.</summary>
    public const string Good = "Good";

    /// <summary>
    /// Must stand above Plan: static fields are filled in the order they are written, and Plan
    /// calls Body, which runs through these names.
    /// </summary>
    static readonly string[] Faces = ["normal", "smile", "surprised", "looking"];

    /// <summary>In a flight he looks on, and is made glad; in the chapters his states are played by name.</summary>
    public static Animator AddRiri(this SceneObject o, float size = 1)
    {
        o.Add("pose", pose =>
        {
            pose.LocalScale = new(size);
            pose.AddFigure("riri/riri");
        });
        return o.Add<Animator>(a => a.Plan = [Plan]);
    }

    /// <summary>
    /// The swings fit a whole number of times into their state, so that a loop closes without a
    /// jerk: in Sonriendo he hops every .3 s, four times in 1.2 s. In Rayo the arms fall from .5 to
    /// .62 s and the lightning begins at .6 s, so these times must be moved together.
    /// </summary>
    static readonly AnimatorLayer Plan = new AnimatorLayer()
        .State(Body("Vista", 4, "looking").Turn("body", Swing(3, 4))
            .Turn("arm-left", Swing(5, 2)).Turn("arm-right", Swing(-5, 2, ahead: .2f)))
        .State(Body("Normal", 3, "normal").Turn("body", Swing(4, 3)).Move("body", y: Swing(.03f, 1.5f))
            .Turn("arm-left", Swing(10, 1.5f)).Turn("arm-right", Swing(-10, 1.5f, ahead: .3f)))
        // he laughs until his cloud shakes
        .State(Body("Sonriendo", 1.2f, "smile").Turn("body", Swing(5, .6f)).Move("body", y: t => .09f * MathF.Abs(MathF.Sin(t / .3f * MathF.PI)))
            .Scale("cloud", Swing(.025f, .3f, 1), Swing(-.025f, .3f, 1))
            .Turn("arm-left", Swing(14, .3f, -28)).Turn("arm-right", Swing(-14, .3f, 28)))
        .State(Body("Sorprendido", 2, "surprised").Move("body", y: Keys((0, 0), (.12f, .38f), (.3f, .1f), (2, .1f)))
            .Scale("body", Keys((0, 1), (.12f, .92f), (.3f, 1)), Keys((0, 1), (.12f, 1.14f), (.3f, 1)))
            .Turn("arm-left", Swing(8, .25f, -125)).Turn("arm-right", Swing(-8, .25f, 125))
            .Move("arm-left", Still(-.14f), Keys((0, 0), (.12f, .45f), (.3f, .2f))).Move("arm-right", Still(.14f), Keys((0, 0), (.12f, .45f), (.3f, .2f))))
        // up with the arms, and down with them comes the lightning
        .State(Body("Rayo", 1.4f, "smile")
            .Turn("arm-left", Keys((0, 0), (.35f, -150), (.5f, -150), (.62f, 10), (1.4f, 0)))
            .Turn("arm-right", Keys((0, 0), (.35f, 150), (.5f, 150), (.62f, -10), (1.4f, 0)))
            .Move("arm-left", Keys((0, 0), (.35f, -.16f), (.5f, -.16f), (.62f, 0)), Keys((0, 0), (.35f, .4f), (.5f, .4f), (.62f, 0)))
            .Move("arm-right", Keys((0, 0), (.35f, .16f), (.5f, .16f), (.62f, 0)), Keys((0, 0), (.35f, .4f), (.5f, .4f), (.62f, 0)))
            .Move("body", y: Keys((0, 0), (.35f, .22f), (.5f, .22f), (.62f, -.05f), (.8f, 0)))
            .Scale("cloud", Keys((0, 1), (.45f, .9f), (.62f, 1.12f), (.9f, 1)), Keys((0, 1), (.45f, 1.12f), (.62f, .88f), (.9f, 1)))
            .Show("lightning", (.6f, .72f), (.78f, 1.05f)))
        .State(Body("Surprised", .5f, "surprised").Scale("body", Keys((0, 1), (.15f, 1.1f), (.5f, 1))))
        .State(Body(Good, 1.2f, "smile")
            .Move("body", y: t => .28f * MathF.Abs(MathF.Sin(t / 1.2f * MathF.Tau)))
            .Turn("body", Swing(9, 1.2f))
            .Turn("arm-left", Swing(30, .6f, 30)).Turn("arm-right", Swing(30, .6f, -30)))
        .On(Good, "Vista", "Surprised", .05f).Then("Surprised", Good, .1f);

    static Motion Body(string name, float length, string face)
    {
        // Surprised plays once, so that Good can follow at its end; the other states go round,
        // Sorprendido among them.
        var body = new Motion(name, length, loop: name != "Surprised")
            .Move("cloud", y: Swing(.07f, length)).Turn("tail", Swing(12, length / 2)).Show("lightning", false);
        // Sets all four faces, one on and three off, so that none is left over from the state
        // before.
        foreach (var other in Faces)
            body.Show("face-" + other, other == face);
        return body;
    }
}
