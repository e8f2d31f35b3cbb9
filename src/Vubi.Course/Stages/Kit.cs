using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages;

/// <summary>The looks that all scenes share: a button, a panel, a landscape to stand in.</summary>
public static class Kit
{
    public static readonly Color Paper = Color.Hex("#FFFDF5");

    /// <summary>A drawing of a full screen behind everything: a stage, a map, the home screen's view.</summary>
    public static void AddView(this Scene scene, string picture) =>
        scene.Add("View", view =>
        {
            view.Order = -1000;
            view.Add<Sprite>(s => s.Picture = scene.Game.Pictures[picture]);
        });

    /// <summary>The book's country as a quiet stage.</summary>
    public static void AddStage(this Scene scene, int book) => scene.AddView($"landscapes/{Landscapes.Of(book)}/stage");

    /// <param name="color">Of the button: "sun" for what to press next, "leaf", "sea", "coral", "grape", "sky", "stone".</param>
    /// <param name="icon">What stands on it: "play", "back", "close"...</param>
    /// <param name="size">Of the button across, in pixels.</param>
    public static Button AddRoundButton(
        this SceneObject parent, string name, Vector2 at, string color, string icon, float size, Action clicked) =>
        parent.AddButton(name, at, "kit/button-" + color, "kit/icon-" + icon, size / 200, clicked);

    /// <summary>
    /// A sheet of paper in front of everything, hidden until its object is shown; what lies behind it can't be touched. Its
    /// content stands on the object "Sheet", whose middle is 0,0.
    /// </summary>
    /// <param name="ribbon">"panel-title", "panel-title-sea" or "panel-title-grape".</param>
    public static SceneObject AddPanel(
        this SceneObject canvas, string name, Vector2 size, string? title, Action<SceneObject> build, string ribbon = "panel-title") =>
        canvas.Add(name, panel =>
        {
            panel.Order = 100;
            panel.AddImage("Veil", default, "kit/plain", DrawList.ViewSize).Color = Text.Ink.WithAlpha(.5f);
            panel.Add("Sheet", sheet =>
            {
                sheet.PopsUp();
                sheet.AddImage("Paper", default, "kit/panel", size);
                if (title is not null)
                    sheet.AddRibbon(new(0, size.Y / 2 - 10), title, ribbon);
                build(sheet);
            });
            panel.SetActive(false);
        });

    public static void AddRibbon(this SceneObject parent, Vector2 at, string title, string ribbon = "panel-title")
    {
        var room = parent.AddImage("Title", at, "kit/" + ribbon).Object;
        room.AddText("Words", new(0, 8), new(540, 90), title, 64).Color = Paper;
    }

    /// <summary>The way out of a panel, at its upper right corner.</summary>
    public static Button AddClose(this SceneObject sheet, Vector2 panelSize, Action clicked) =>
        sheet.AddRoundButton("Close", panelSize / 2 - new Vector2(24, 24), "coral", "close", 120, clicked);

    /// <summary>Plays on and on, quietly enough to speak over it.</summary>
    public static SoundSource AddMusic(this Scene scene, string name) =>
        scene.Add("Music").Add<SoundSource>(s =>
            (s.Clip, s.Loop, s.PlaysWhenEnabled, s.Volume) = (scene.Game.Sounds["music/" + name], true, true, .5f));
}
