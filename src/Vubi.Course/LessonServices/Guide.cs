using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.LessonServices;

/// <summary>The guide's figure and all that he can do. He is three drawings, from the front, from the side and in his star suit.</summary>
public static class Guide
{
    const string Front = "front", Side = "side", Star = "star";
    static readonly string[] Views = [Front, Side, Star];

    /// <summary>Puts the guide on an object. He looks well from 1 to 4 units high.</summary>
    public static Vubi AddGuide(this SceneObject o, float size = 1)
    {
        o.Add("pose", pose =>
        {
            pose.LocalScale = new(size);
            foreach (var view in Views)
                pose.Add(view, figure =>
                {
                    figure.AddFigure("vubi/" + view);
                    figure.Opacity = view == Front ? 1 : 0;
                });
        });
        var animator = o.Add<Animator>(a => a.Plan = [Plan]);
        return o.Add(new Vubi { animatorVubi = animator });
    }

    /// <summary>
    /// Whatever he is asked for last, he does; asked again for what he does already, he just goes on. A bump and a cheer end
    /// by themselves.
    /// </summary>
    static readonly AnimatorLayer Plan = new AnimatorLayer()
        .State("Frontal", Idle())
        .State("Espera", Wait())
        .State("HablaLento", ReadOut())
        .State("HablaRapido", Talk("HablaRapido", "a m e a o m a e rest o a m", .1f, 5))
        .State("Calla", Hush())
        .State("CelSuave", Cheer("CelSuave", 1.4f, .25f, 1))
        .State("CelFuerte", BigCheer)
        .State("CelFuerteHabla", BigCheer)
        .State("Lateral", Fly("VueloLateral", Side))
        .State("LateralChoque", Bump())
        .State("PowerUpStar", Fly("PowerUpStar", Star))
        .State("Salida", Leave("Salida", Front))
        .State("Salida_Star", Leave("Salida_Star", Star))
        .On(Vubi.Frontal, "Frontal", .12f)
        .On(Vubi.Espera, "Espera", .2f)
        .On(Vubi.Lento, "HablaLento", .12f)
        .On(Vubi.Rapido, "HablaRapido", .12f)
        .On(Vubi.Calla, "Calla", .12f)
        .On(Vubi.Suave, "CelSuave", .1f).Then("CelSuave", "Frontal", .2f)
        .On(Vubi.Fuerte, "CelFuerte", .1f).Then("CelFuerte", "Frontal", .2f)
        // he is glad first, and then he talks
        .On(Vubi.Rapido, "CelFuerte", "CelFuerteHabla").Then("CelFuerteHabla", "HablaRapido", .2f)
        .On(Vubi.Lateral, "Lateral", .12f)
        .On(Vubi.Choque, "LateralChoque", .05f).Then("LateralChoque", "Lateral", .15f)
        .On(Vubi.Choque, "PowerUpStar", "PowerUpStar")
        .On(Vubi.Lateral, "PowerUpStar", "PowerUpStar")
        .On(Vubi.InStar, "PowerUpStar", .1f)
        .On(Vubi.OutStar, "PowerUpStar", "Lateral", .1f).Elsewhere(Vubi.OutStar)
        .On(Vubi.Salida, "Salida").On(Vubi.SalidaStar, "Salida_Star");

    // ---- what he does

    /// <summary>Small things keep him alive: a little wave once he has turned to the child, a look about, a nod.</summary>
    static Motion Idle() => Body("VueloFrontal", 12, Front, loop: true).With(Face(Front, "smile", blink: 2.6f))
        .Turn("front/arm-left", Swing(6, 2))
        .Turn("front/arm-right", Keys((0, 0), (.9f, 0), (1.2f, 62), (1.45f, 38), (1.7f, 62), (1.95f, 38), (2.4f, 0), (3.4f, -6), (5, 6), (8.5f, 0), (8.8f, 22), (9.4f, 0), (12, 0)))
        .Turn("front/body", Keys((0, 0), (1, 0), (1.4f, -5), (2.2f, -5), (2.8f, 0), (5.4f, 0), (5.9f, 5), (7.4f, 5), (8, 0), (12, 0)))
        .Move("front/pupils", Keys((0, 0), (5.3f, 0), (5.6f, .04f), (7.2f, .04f), (7.5f, 0), (12, 0)))
        .Move("front/brows", y: Keys((0, 0), (1, 0), (1.3f, .05f), (2.2f, .05f), (2.6f, 0), (8.6f, 0), (8.9f, .05f), (9.4f, 0), (12, 0)));

    /// <summary>He looks about a little, one arm at his side and the other inviting.</summary>
    static Motion Wait() => Body("Espera", 6, Front, loop: true).With(Face(Front, "smile", blink: 1.9f))
        .Turn("front/arm-left", Swing(4, 3, 34)).Turn("front/arm-right", Keys((0, -34), (2, -34), (2.4f, 28), (2.9f, 12), (3.4f, 28), (4, -34), (6, -34)))
        .Turn("front/body", Keys((0, 0), (1, 4), (3, 4), (4, -4), (5.4f, -4), (6, 0)))
        .Move("front/pupils", Keys((0, 0), (.6f, .04f), (2, .04f), (2.4f, 0), (4, 0), (4.4f, -.04f), (5.4f, -.04f), (6, 0)));

    static Motion Talk(string name, string mouths, float pace, float liveliness)
    {
        var shapes = mouths.Split(' ');
        var length = shapes.Length * pace * 2;
        return Body(name, length, Front, loop: true).With(Face(Front, "rest", blink: length * .7f))
            .Turn("front/arm-left", Swing(liveliness * 4, length, -8)).Turn("front/arm-right", Swing(liveliness * 5, length, 12, .3f))
            .Turn("front/body", Swing(liveliness * .7f, length))
            .Move("front/brows", y: Keys((0, 0), (length * .3f, .05f), (length * .6f, 0)))
            .Speak("front/", shapes, pace);
    }

    /// <summary>
    /// Reads something out that stands beside him, up to a minute long: he follows the letters, points at them, and looks now
    /// and then whether the child does, too.
    /// </summary>
    static Motion ReadOut()
    {
        const float pace = .17f, length = 64 * pace;
        return Body("HablaLento", length, Front, loop: true).With(Face(Front, "rest", blink: 4.6f))
            .Turn("front/arm-left", Swing(12, length / 4, -8))
            .Turn("front/arm-right", Keys((0, 12), (.6f, 12), (1, 46), (1.6f, 38), (2.4f, 48), (3.2f, 40), (3.8f, 12), (5.4f, 20), (6.4f, 8), (7.2f, 44), (8.2f, 36), (9, 46), (9.8f, 12), (length, 12)))
            .Turn("front/body", Keys((0, 0), (.7f, 0), (1.2f, -5), (3.6f, -3), (4.2f, 3), (5.2f, 3), (6.2f, 0), (7, -5), (9.4f, -3), (length, 0)))
            .Move("front/pupils", Keys((0, 0), (.4f, .05f), (3.8f, .05f), (4, 0), (5.8f, 0), (6, .05f), (10, .05f), (10.3f, 0), (length, 0)))
            .Move("front/brows", y: Keys((0, 0), (3.9f, 0), (4.2f, .05f), (5, .05f), (5.4f, 0), (length, 0)))
            .Speak("front/", "m a e o a m o e".Split(' '), pace);
    }

    static Motion Hush() => Body("Calla", 4, Front, loop: true).With(Face(Front, "rest", blink: 3))
        .Show("front/arm-hush").Hide("front/arm-left").Move("front/brows", y: Still(.05f));

    static Motion BigCheer => Cheer("CelFuerte", 1.9f, .55f, 2);

    static Motion Cheer(string name, float length, float height, int jumps) => Body(name, length, Front, loop: false)
        .With(Face(Front, "e", happy: true))
        .Move("pose", y: t => height * MathF.Abs(MathF.Sin(t / length * MathF.PI * jumps)))
        .Turn("front/arm-left", Keys((0, 0), (.2f, -75), (length * .5f, -55), (length - .2f, -75), (length, 0)))
        .Turn("front/arm-right", Keys((0, 0), (.2f, 75), (length * .5f, 55), (length - .2f, 75), (length, 0)))
        .Turn("front/body", jumps > 1 ? Keys((0, 0), (length * .25f, 14), (length * .75f, -14), (length, 0)) : Swing(5, length));

    static Motion Fly(string name, string view) => Body(name, 2.4f, view, loop: true).With(Face(view, "smile", blink: 1.7f))
        .Turn(view + "/arm-left", Swing(7, 1.2f)).Turn(view + "/arm-right", Swing(5, 1.2f, ahead: .3f))
        .Turn(view + "/foot-left", Swing(10, .6f)).Turn(view + "/foot-right", Swing(-10, .6f));

    /// <summary>Funny, not painful: he wobbles like a jelly and shakes his head.</summary>
    static Motion Bump() => Body("LateralChoque", .9f, Side, loop: false).With(Face(Side, "o", surprised: true))
        .Scale("pose", Keys((0, 1), (.08f, .72f), (.22f, 1.15f), (.36f, .92f), (.5f, 1.05f), (.9f, 1)),
            Keys((0, 1), (.08f, 1.25f), (.22f, .88f), (.36f, 1.07f), (.5f, .97f), (.9f, 1)))
        .Turn("side/body", Keys((0, 0), (.1f, 18), (.3f, -10), (.5f, 6), (.9f, 0)))
        .Turn("side/tuft", Swing(25, .3f));

    /// <summary>He waves for a while before he is gone.</summary>
    static Motion Leave(string name, string view) => Body(name, 3.2f, view, loop: false).With(Face(view, "smile"))
        .Turn(view + "/arm-right", Keys((0, 0), (.2f, 60), (.5f, 30), (.8f, 60), (1.1f, 30), (1.4f, 60), (1.7f, 30), (2, 60), (3.2f, 60)))
        .Move("pose", Keys((0, 0), (1.8f, 0), (2.3f, -.3f), (3.2f, 6)), Keys((0, 0), (1.8f, 0), (2.3f, -.25f), (3.2f, 12)));

    // ---- what is always there

    /// <summary>He hovers and breathes, and only one of his drawings is seen.</summary>
    static Motion Body(string name, float length, string view, bool loop)
    {
        // a whole number of flaps and breaths, so that the loop has no seam
        var flap = length / MathF.Round(length / .28f);
        var breath = length / MathF.Max(1, MathF.Round(length / 2));
        var body = new Motion(name, length, loop)
            .Move("pose", y: Swing(.06f, breath))
            .Scale(view + "/body", Swing(.012f, breath, 1), Swing(.018f, breath, 1, .5f))
            .Turn(view + "/wing-back", Swing(16, flap)).Turn(view + "/wing-front", Swing(-16, flap))
            .Turn(view + "/tuft", Swing(5, breath, ahead: .2f));
        foreach (var other in Views)
            body.Opacity(other, Still(other == view ? 1 : 0));
        return body;
    }

    static Motion Face(string view, string mouth, float blink = -1, bool happy = false, bool surprised = false) =>
        Expression.Face(view + "/", mouth, blink, happy, surprised).Show(view + "/arm-hush", false).Show(view + "/arm-left");
}
