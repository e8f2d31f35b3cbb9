using Vubi.Course.Shell;
using Vubi.Runtime;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>
/// Stands in for a scene that can't be built. The child finds the way home, and whoever has changed a text reads in which
/// file and line the mistake is.
/// </summary>
public static class TroubleStage
{
    public static void Build(Scene scene, Exception trouble)
    {
        scene.AddCanvas("Trouble", canvas =>
        {
            canvas.AddImage("Wall", default, "kit/plain", DrawList.ViewSize).Color = Kit.Sky;
            canvas.AddImage("Paper", new(0, 150), "kit/panel", new(1500, 600));
            canvas.AddRibbon(new(0, 440), scene.Name);
            canvas.AddText("Words", new(0, 310), new(1340, 100), "Esta parte no se puede abrir.", 72);
            canvas.AddText("Reason", new(0, 90), new(1340, 320), trouble is ContentException ? trouble.Message : $"{trouble.GetType().Name}: {trouble.Message}", 48);
            var home = scene.Name != "HomeScreen";
            canvas.Add("Way", new(0, -330), way => way.Hops().AddRoundButton("Home", default, "leaf", home ? "home" : "exit", 260, () =>
            {
                if (home)
                    ManagerScene.Of(scene.Game).loadScene("HomeScreen");
                else
                    scene.Game.Quit();
            }));
        });
    }
}
