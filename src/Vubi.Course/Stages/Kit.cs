using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Course.Stages;

/// <summary>The looks that all scenes share: a button, a panel, a landscape to stand in.</summary>
public static class Kit
{
    public static readonly Color Paper = Color.Hex("#FFFDF5"), Sun = Color.Hex("#FFE58A"), Leaf = Color.Hex("#C5E98E"), Sea = Color.Hex("#A9ECE8"),
        Coral = Color.Hex("#FFB3A0"), Sky = Color.Hex("#D6F0FF"), Grape = Color.Hex("#D9C6FA");

    /// <summary>A drawing of a full screen behind everything: a stage, a map, the home screen's view.</summary>
    public static void AddView(this Scene scene, string picture) =>
        scene.Add("View", view =>
        {
            view.Order = -1000;
            var drawing = scene.Game.Pictures[picture];
            view.Add<Sprite>(s => s.Picture = drawing);
            if (drawing.IsPlain)
                view.LocalScale = DrawList.ViewSize / drawing.Size;
        });

    /// <summary>The book's country as a quiet stage.</summary>
    public static void AddStage(this Scene scene, int book) => scene.AddView($"landscapes/{Landscapes.Of(book)}/stage");

    /// <summary>The way to all other scenes.</summary>
    public static LevelManager AddLevels(this Scene scene) => scene.Add("LevelManager").Add<LevelManager>();

    /// <param name="color">Of the button: "sun" for what to press next, "leaf", "sea", "coral", "grape", "sky", "stone".</param>
    /// <param name="icon">What stands on it: "play", "back", "close"...</param>
    /// <param name="size">Of the button across, in pixels.</param>
    public static Button AddRoundButton(
        this SceneObject parent, string name, Vector2 at, string color, string icon, float size, Action clicked) =>
        parent.AddButton(name, at, "kit/button-" + color, "kit/icon-" + icon, size / 200, clicked).Sounds();

    /// <summary>Begins an activity: a large button with a hand that taps on it. It is hidden at first, and goes when it is pressed.</summary>
    public static Button AddBegin(this SceneObject canvas, Vector2 at, Action clicked)
    {
        var button = canvas.AddRoundButton("Begin", at, "sun", "play", 380, clicked);
        button.Clicked += () => button.Object.SetActive(false);
        button.Object.AddHand(new(70, -110));
        button.Object.Hops().SetActive(false);
        return button;
    }

    /// <summary>Looks like a round button, but only tells what stands beside it.</summary>
    public static void AddBadge(this SceneObject parent, Vector2 at, float size, string color, string icon)
    {
        parent.AddImage("Badge", at, $"kit/button-{color}#up", new(size));
        parent.AddImage("Icon", at, "kit/icon-" + icon, new(size * .66f));
    }

    /// <summary>For grown-ups: a button with words on it.</summary>
    public static Button AddWordButton(this SceneObject parent, string name, Vector2 at, Vector2 size, string words, Color color, Action clicked)
    {
        var paper = parent.AddImage(name, at, "kit/panel", size);
        paper.Color = color;
        paper.Object.AddText("Words", new(0, 4), size - new Vector2(60, 30), words, 56);
        return paper.Object.Add<Button>(b => b.Clicked += clicked).Sounds();
    }

    /// <summary>A picture to press.</summary>
    public static Button AddPictureButton(this SceneObject parent, string name, Vector2 at, Vector2 size, string picture, Action clicked) =>
        parent.AddImage(name, at, picture, size).Object.Add<Button>(b => b.Clicked += clicked).Sounds();

    static Button Sounds(this Button button)
    {
        button.Clicked += () => button.Game.Voices.PlayOnce(button, button.Game.Sounds["effects/press"], .6f, Volumes.Of(button.Game).Effects);
        return button;
    }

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

    public static Text AddRibbon(this SceneObject parent, Vector2 at, string title, string ribbon = "panel-title")
    {
        var room = parent.AddImage("Title", at, "kit/" + ribbon).Object;
        var words = room.AddText("Words", new(0, 8), new(540, 90), title, 64);
        words.Color = Paper;
        return words;
    }

    /// <summary>The way out of a panel, at its upper right corner.</summary>
    public static Button AddClose(this SceneObject sheet, Vector2 panelSize, Action clicked) =>
        sheet.AddRoundButton("Close", panelSize / 2 - new Vector2(24, 24), "coral", "close", 120, clicked);

    /// <summary>A hand that taps at a place: here it goes on.</summary>
    public static SceneObject AddHand(this SceneObject parent, Vector2 at) =>
        parent.Add("Hand", at, o => o.Taps().AddImage("Picture", new(42, -94), "kit/pointer-hand").CatchesTouches = false);

    /// <summary>The nearest place of the screen to point at with the whole hand in sight.</summary>
    public static Vector2 HandInSight(Vector2 at) => new(Math.Min(at.X, 800), Math.Max(at.Y, -305));

    /// <summary>The guide on a sheet of paper, his arms up for joy.</summary>
    public static void AddCheeringGuide(this SceneObject sheet, Vector2 at, float size) =>
        sheet.Add("Vubi", at, place => place.Hops().Add("Figure", figure =>
        {
            figure.LocalScale = new(size);
            figure.AddFigure("vubi/front");
            if (figure.Child("body") is not { } body)
                return;
            body.Child("arm-left")!.LocalRotation = -70;
            body.Child("arm-right")!.LocalRotation = 70;
            body.Child("mouth-rest")!.Get<Sprite>().Visible = false;
            body.Child("mouth-e")!.Get<Sprite>().Visible = true;
        }));
}
