using Vubi.Course.LessonServices;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>Stands in for an activity that isn't built yet: its name, the guide, and the way back to the map.</summary>
public static class PlaceholderStage
{
    public static void Build(Scene scene, int book)
    {
        scene.AddStage(book);
        scene.Add("Vubi", new(0, -1), o => o.AddGuide(1.6f));
        var levels = scene.AddLevels();
        scene.AddCanvas("Canvas", canvas =>
        {
            canvas.AddRibbon(new(0, 380), scene.Name);
            canvas.AddRoundButton("Back", new(-820, 400), "sky", "back", 160, () => levels.ALoadLevel(LessonScene.MapOf(book)));
        });
    }
}
