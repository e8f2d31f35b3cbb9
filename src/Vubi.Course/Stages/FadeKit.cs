/*
 * Lays a sheet as large as the view over a canvas and hands its animator, with a sound source in
 * the effects group, to a FadeController.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages;

/// <summary>Lets a scene's whole picture go, where no curtain of clouds comes.</summary>
public static class FadeKit
{
    /// <summary>
    /// The names speak of the sheet, not of the scene: FadeIn takes its opacity from 0 to 1 in .9
    /// seconds and so hides the picture, and FadeOut uncovers it.
    /// </summary>
    static readonly AnimatorLayer Fade = new AnimatorLayer()
        .State(new Motion("Clear", 1).Opacity("", Still(0)))
        .State(new Motion("FadeIn", .9f).Opacity("", Keys((0, 0), (.9f, 1))))
        .State(new Motion("FadeOut", .9f).Opacity("", Keys((0, 1), (.9f, 0))))
        .On("FadeIn", "FadeIn").On("FadeOut", "FadeOut");

    public static void AddFade(this SceneObject canvas)
    {
        // Touches must pass through, or the unseen sheet would block the canvas.
        var cover = canvas.AddImage("Fade", default, "kit/plain", DrawList.ViewSize);
        (cover.Color, cover.CatchesTouches, cover.Object.Order) = (Kit.Paper, false, 200);
        var animator = cover.Object.Add<Animator>(a => a.Plan = [Fade]);
        canvas.Add("FadeController", o =>
        {
            var source = o.Add<SoundSource>(s => s.Group = Volumes.Of(o.Game).Effects);
            o.Add<FadeController>(f => (f.cameraAnimation, f.fxSource) = (animator, source));
        });
    }
}
