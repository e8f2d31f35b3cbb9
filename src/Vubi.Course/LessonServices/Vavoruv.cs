/*
 * Builds one character in two drawings, each with its own set of motions. AddVavoruv takes the
 * side view with Walker, and AddVavoruvPortrait the front view with InWorld or OnCanvas, chosen
 * when it is added; both go through AddDrawing. The plans are static, built once and shared by all
 * who use them. From the side the caller plays states by name, and only the jump passes on to the
 * flight by itself. The portrait changes when a trigger with the name of a state is fired.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;
using static Vubi.Course.LessonServices.Expression;

namespace Vubi.Course.LessonServices;

/// <summary>The scholar with the satchel full of leaves: from the side where he walks, from the front where he talks to the child.</summary>
public static class Vavoruv
{
    /// <summary>What his portrait does.</summary>
    public const string Habla = "Habla", Neutro = "Neutro", Alegre = "Alegre", Triste = "Triste", Asombrado = "Asombrado";

    /// <summary>
    /// Mouth shapes, one every Pace seconds: twelve of .1 s make 1.2 s, so the speaking motions of
    /// 2.4 s have room for two rounds. Must stand above the plans, since static fields are filled
    /// in the order they are written and Talk and Portrait read this one.
    /// </summary>
    static readonly string[] Speech = ["m", "a", "e", "o", "a", "rest", "m", "o", "e", "a", "o", "rest"];
    const float Pace = .1f;

    /// <summary>
    /// Stands on the object's place, and his states are played by name. They come in pairs, for the right (D) and the left
    /// (I); whoever places him turns his object around, so that the satchel turns with him.
    /// </summary>
    public static Animator AddVavoruv(this SceneObject o, float size = 1) => o.AddDrawing("vavoruv/side", size, Walker);

    /// <summary>Looks at the child. On a canvas as well as in the world.</summary>
    public static Animator AddVavoruvPortrait(this SceneObject o, float size = 1) =>
        o.AddDrawing("vavoruv/front", size, o.StandsOnCanvas ? OnCanvas : InWorld);

    /// <summary>
    /// Size and drawing go to the child "pose", which the motions move by that name, while the
    /// Animator sits on the object itself. The caller can so place and turn the object apart from
    /// what the motions do.
    /// </summary>
    static Animator AddDrawing(this SceneObject o, string picture, float size, AnimatorLayer plan)
    {
        o.Add("pose", pose =>
        {
            pose.LocalScale = new(size);
            pose.AddFigure(picture);
        });
        return o.Add<Animator>(a => a.Plan = [plan]);
    }

    // ---- from the side

    static readonly AnimatorLayer Walker = BothWays("I", BothWays("D", new AnimatorLayer()));

    /// <summary>
    /// Adds six states for one side and hands the plan on; Walker nests two calls and so gets
    /// twelve. Both sides have the same movements under different names, as nothing is mirrored
    /// here. A jump goes over into the flight of its own side, Saltar_D into Aire_D.
    /// </summary>
    static AnimatorLayer BothWays(string side, AnimatorLayer plan) => plan
        .State("Idle_" + side, Idle("Idle_" + side))
        .State("Correr_" + side, Run("Correr_" + side))
        .State("Saltar_" + side, Jump("Saltar_" + side))
        .State("Aire_" + side, Fly("Aire_" + side))
        .State("Hablar_" + side, Talk("Hablar_" + side))
        .Then("Saltar_" + side, "Aire_" + side, .1f);

    /// <summary>He comes to rest with a little bounce, looks around, and his spectacles slip until he tosses them up again.</summary>
    static Motion Idle(string name) => new Motion(name, 7, loop: true).With(Face("", "smile", blink: 3.1f))
        .Scale("pose", Keys((0, 1.05f), (.12f, .98f), (.26f, 1)), Keys((0, .93f), (.12f, 1.03f), (.26f, 1)))
        .Scale("body", Swing(.01f, 1.75f, 1), Swing(.022f, 1.75f, 1))
        .Turn("arm-left", Swing(4, 1.75f)).Turn("arm-right", Swing(-4, 1.75f))
        .Turn("hair", Swing(2.5f, 1.75f, ahead: .2f)).Turn("satchel", Swing(1.5f, 1.75f, ahead: .3f))
        .Move("pupils", Keys((0, 0), (1.6f, 0), (1.8f, .045f), (2.8f, .045f), (3.2f, -.05f), (4.3f, -.05f), (4.6f, 0)))
        .Turn("head", Keys((0, 0), (3.1f, 0), (3.4f, 4), (4.3f, 4), (4.6f, 0), (5.3f, -5), (5.5f, 7), (5.9f, 0)))
        .Move("spectacles", y: Keys((0, 0), (2, 0), (5.3f, -.07f), (5.5f, .05f), (5.8f, 0)))
        .Move("brows", y: Keys((0, 0), (5.2f, -.02f), (5.5f, .08f), (6, 0)));

    /// <summary>Two steps: his short legs go fast, the satchel and the hair come after.</summary>
    static Motion Run(string name)
    {
        // The length of the whole loop, with one step in each half. The left foot is highest at 0
        // s and the right at .21 s; between them, at .105 and .315 s, neither is lifted by its own
        // curve and the whole body is at the top of its hop. What follows each step, such as head,
        // hair and satchel, swings in steps / 2, so that it too is back at its start when the loop
        // closes.
        const float steps = .42f;
        return new Motion(name, steps, loop: true).With(Face("", "smile"))
            .Move("pose", y: t => .1f * MathF.Abs(MathF.Sin(t / steps * MathF.Tau)))
            .Turn("leg-left", Swing(52, steps)).Turn("leg-right", Swing(-52, steps))
            .Move("leg-left", Swing(.07f, steps), t => .09f * MathF.Max(0, MathF.Cos(t / steps * MathF.Tau)))
            .Move("leg-right", Swing(-.07f, steps), t => .09f * MathF.Max(0, -MathF.Cos(t / steps * MathF.Tau)))
            .Turn("body", Swing(2.5f, steps / 2, -9))
            .Turn("head", Swing(2, steps / 2, 4, .3f))
            .Turn("arm-left", Swing(-55, steps, 14)).Turn("arm-right", Swing(55, steps, -10))
            .Turn("hair", Swing(6, steps / 2, 9, .4f))
            .Turn("satchel", Swing(9, steps / 2, -6, .4f)).Move("satchel", y: Swing(.035f, steps / 2, ahead: .5f));
    }

    /// <summary>
    /// Plays once, squashed to .82 of his height at first and stretched to 1.15 at .08 s. It ends
    /// close to the pose of Fly, with the legs at 28 and -34 against 30 and -34 there, and the arms
    /// at 105 and 80 against 100 and 78. The short blend into the flight relies on that, so change
    /// the two together.
    /// </summary>
    static Motion Jump(string name) => new Motion(name, .2f).With(Face("", "o"))
        .Scale("pose", Keys((0, 1.14f), (.08f, .9f), (.2f, .96f)), Keys((0, .82f), (.08f, 1.15f), (.2f, 1.06f)))
        .Turn("leg-left", Keys((0, 0), (.12f, -30), (.2f, 28))).Turn("leg-right", Keys((0, 0), (.12f, -18), (.2f, -34)))
        .Turn("arm-left", Keys((0, -30), (.16f, 105))).Turn("arm-right", Keys((0, -20), (.16f, 80)))
        .Turn("satchel", Keys((0, 0), (.2f, -12))).Turn("hair", Keys((0, 0), (.2f, 10)));

    /// <summary>Arms up and legs apart, as long as it lasts.</summary>
    static Motion Fly(string name) => new Motion(name, .6f, loop: true).With(Face("", "e"))
        .Scale("pose", Still(.97f), Still(1.04f))
        .Turn("body", Still(-5))
        .Turn("leg-left", Swing(12, .6f, 30)).Turn("leg-right", Swing(-12, .6f, -34))
        .Turn("arm-left", Swing(14, .3f, 100)).Turn("arm-right", Swing(-14, .3f, 78))
        .Turn("satchel", Swing(5, .3f, -16)).Move("satchel", y: Still(.07f))
        .Turn("hair", Swing(5, .3f, 8)).Move("brows", y: Still(.05f));

    /// <summary>
    /// The keys of arms and brows end at 2.4 s on the values they began with, and the swings take
    /// 2.4 or 1.2 s; otherwise he would twitch at each new round.
    /// </summary>
    static Motion Talk(string name) => new Motion(name, 2.4f, loop: true).With(Face("", "rest", blink: 1.7f))
        .Scale("body", Swing(.01f, 1.2f, 1), Swing(.02f, 1.2f, 1))
        .Turn("body", Swing(2.5f, 2.4f)).Turn("head", Swing(4, 1.2f))
        .Turn("arm-left", Keys((0, 10), (.3f, 78), (.9f, 58), (1.2f, 82), (1.6f, 20), (2.4f, 10)))
        .Turn("arm-right", Keys((0, 20), (1.2f, 10), (1.5f, 55), (2, 30), (2.4f, 20)))
        .Turn("hair", Swing(3, 1.2f, ahead: .2f)).Move("brows", y: Keys((0, 0), (.3f, .06f), (1, 0), (1.5f, .04f), (2.4f, 0)))
        .Speak("", Speech, Pace);

    // ---- from the front

    static readonly AnimatorLayer InWorld = Portrait(1), OnCanvas = Portrait(DrawList.PixelsPerUnit);

    /// <param name="unit">Pixels, where he stands on a canvas.</param>
    static AnimatorLayer Portrait(float unit)
    {
        // What all portrait states share: they loop, he breathes twice in a round, and the hair
        // follows. The sad mouth is set in each of them, on or off, so that it doesn't stay when
        // he cheers up.
        Motion Front(string name, float length, string mouth, float blink = -1, bool happy = false, bool surprised = false) =>
            new Motion(name, length, loop: true).With(Face("", mouth, blink, happy, surprised)).Show("mouth-sad", mouth == "sad")
                .Scale("body", Swing(.01f, length / 2, 1), Swing(.02f, length / 2, 1))
                .Turn("hair", Swing(1.5f, length / 2, ahead: .2f));

        // Only distances are multiplied by unit; turns and scales are the same on a canvas and in
        // the world. In Alegre he hops twice in 1.2 s, .3 units high, at .3 and .9 s. A new Move
        // needs the factor too, or it would hardly be seen on a canvas. Each trigger at the end
        // bears the name of its state and gives the time of the blend: .06 s into Asombrado, for a
        // start, but .4 s into Triste.
        return new AnimatorLayer()
            .State(Front(Neutro, 4, "smile", blink: 2.6f)
                .Turn("arm-left", Swing(4, 4)).Turn("arm-right", Swing(-4, 4)).Turn("head", Swing(2, 4)))
            .State(Front(Habla, 2.4f, "rest", blink: 1.7f).Speak("", Speech, Pace)
                .Turn("body", Swing(2, 2.4f)).Turn("head", Swing(3.5f, 1.2f))
                .Turn("arm-left", Keys((0, 0), (.3f, -45), (.9f, -25), (1.2f, 0), (2.4f, 0)))
                .Turn("arm-right", Keys((0, 0), (1.1f, 0), (1.4f, 50), (2, 25), (2.4f, 0)))
                .Move("brows", y: Keys((0, 0), (.3f, .05f * unit), (1, 0), (1.5f, .04f * unit), (2.4f, 0))))
            .State(Front(Alegre, 1.2f, "smile", happy: true)
                .Move("pose", y: t => .3f * unit * MathF.Abs(MathF.Sin(t / 1.2f * MathF.Tau)))
                .Turn("arm-left", Swing(12, .6f, -95)).Turn("arm-right", Swing(-12, .6f, 95))
                .Turn("body", Swing(4, 1.2f)))
            .State(Front(Triste, 4, "sad", blink: 2.8f)
                .Turn("head", Keys((0, 6), (1, 8), (2, 6), (3, 4), (4, 6))).Move("head", y: Still(-.05f * unit))
                .Move("pupils", y: Still(-.025f * unit)).Move("brows", y: Still(-.03f * unit))
                .Turn("arm-left", Still(26)).Turn("arm-right", Still(-26)).Scale("body", Still(1.01f), Swing(.02f, 2, .96f)))
            .State(Front(Asombrado, 2, "o", surprised: true)
                .Turn("arm-left", Swing(4, .5f, -70)).Turn("arm-right", Swing(-4, .5f, 70)).Move("brows", y: Still(.09f * unit))
                .Scale("pose", Keys((0, .95f), (.12f, 1)), Keys((0, 1.1f), (.12f, 1))))
            .On(Neutro, Neutro, .15f).On(Habla, Habla, .12f).On(Alegre, Alegre, .12f).On(Triste, Triste, .4f).On(Asombrado, Asombrado, .06f);
    }
}
