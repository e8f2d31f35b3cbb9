/*
 * Builds a short-lived scene that shows the home view, the guide and a message, and then ends the
 * game. Two ways lead to Game.Quit: the round button calls it at once, and the Ending component
 * calls it when its wait is over, so the window closes even if nobody presses anything.
 */
using Vubi.Course.LessonServices;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages.Home;

/// <summary>Somebody has started the game twice. This window says so, and leaves the child to the other one.</summary>
public static class AlreadyOpenStage
{
    /// <summary>
    /// Counted from the start of Ending; nothing the child does makes the wait longer.
    /// </summary>
    const float Seconds = 6;

    public static void Build(Scene scene)
    {
        scene.AddView("landscapes/home");
        scene.Add("Vubi", new(-4.4f, -1.5f), o => o.AddGuide(2.1f));
        scene.AddCanvas("Message", canvas =>
        {
            canvas.AddImage("Paper", new(330, 40), "kit/panel", new(1000, 620)).Object.PopsUp();
            canvas.AddRibbon(new(330, 340), "¡Ya estoy aquí!");
            canvas.AddText("Words", new(330, 120), new(860, 260), "Vubi ya está abierto en otra ventana. Esta se cierra sola.", 64);
            canvas.AddRoundButton("Close", new(330, -130), "leaf", "ok", 190, scene.Game.Quit);
        });
        scene.Add("End").Add<Ending>();
    }

    sealed class Ending : Component
    {
        protected override void OnStart() => Run(End());

        Steps End()
        {
            yield return Wait.Seconds(Seconds);
            Game.Quit();
        }
    }
}
