using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.LessonServices;

/// <summary>The little rascal on his thundercloud.</summary>
public static class Riri
{
    /// <summary>What makes him glad.</summary>
    public const string Good = "Good";

    static readonly string[] Faces = ["normal", "smile", "surprised", "looking"];

    public static Animator AddRiri(this SceneObject o, float size = 1)
    {
        o.Add("pose", pose =>
        {
            pose.LocalScale = new(size);
            pose.AddFigure("riri/riri");
        });
        return o.Add<Animator>(a => a.Plan = [Plan]);
    }

    static readonly AnimatorLayer Plan = new AnimatorLayer()
        .State(Body("Looking", 4, "looking").Turn("body", Swing(3, 4)))
        .State(Body("Surprised", .5f, "surprised").Scale("body", Keys((0, 1), (.15f, 1.1f), (.5f, 1))))
        .State(Body(Good, 1.2f, "smile")
            .Move("body", y: t => .28f * MathF.Abs(MathF.Sin(t / 1.2f * MathF.Tau)))
            .Turn("body", Swing(9, 1.2f))
            .Turn("arm-left", Swing(30, .6f, 30)).Turn("arm-right", Swing(30, .6f, -30)))
        .On(Good, "Looking", "Surprised", .05f).Then("Surprised", Good, .1f);

    static Motion Body(string name, float length, string face)
    {
        var body = new Motion(name, length, loop: name != "Surprised")
            .Move("cloud", y: Swing(.07f, length)).Turn("tail", Swing(12, length / 2)).Show("lightning", false);
        foreach (var other in Faces)
            body.Show("face-" + other, other == face);
        return body;
    }
}
