using System.Numerics;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;

namespace Vubi.Runtime.Interface;

/// <summary>Puts up the usual things of a screen in one line each. Places are pixels from the parent's own place, y up.</summary>
public static class InterfaceKit
{
    const float IconOnButton = 1.15f;

    /// <summary>Stands on the screen in front of the world; 0,0 is its middle.</summary>
    public static SceneObject AddCanvas(this Scene scene, string name, Action<SceneObject>? build = null) =>
        scene.Add(name, canvas =>
        {
            canvas.IsCanvas = true;
            build?.Invoke(canvas);
        });

    public static Image AddImage(this SceneObject parent, string name, Vector2 at, string picture, Vector2? size = null)
    {
        var shown = parent.Game.Pictures[picture];
        return parent.AddRoom(name, at, size ?? shown.Size).Add<Image>(i => i.Picture = shown);
    }

    /// <param name="letters">The height of a tall letter with its tail.</param>
    public static Text AddText(this SceneObject parent, string name, Vector2 at, Vector2 size, string text, float letters = 60) =>
        parent.AddRoom(name, at, size).Add<Text>(t => (t.Value, t.Style) = (text, new TextStyle(letters)));

    /// <param name="look">A drawing with the parts "up", "down" and "off".</param>
    /// <param name="icon">What stands on the button.</param>
    /// <param name="scale">Of button and icon.</param>
    public static Button AddButton(
        this SceneObject parent, string name, Vector2 at, string look, string? icon = null, float scale = 1, Action? clicked = null)
    {
        var pictures = ButtonLook.Of(parent.Game.Pictures, look);
        var room = parent.AddRoom(name, at, pictures.Up.Size * scale);
        room.Add<Image>();
        return room.Add<Button>(b =>
        {
            b.Look = pictures;
            if (icon is not null)
                b.Icon = room.AddImage("Icon", Vector2.Zero, icon, parent.Game.Pictures[icon].Size * scale * IconOnButton);
            b.Clicked += clicked;
        });
    }

    public static Slider AddSlider(this SceneObject parent, string name, Vector2 at, float width)
    {
        var track = parent.AddImage(name, at, "kit/slider-track", new(width, 60)).Object;
        return track.Add<Slider>(s =>
        {
            s.Fill = track.AddImage("Fill", Vector2.Zero, "kit/slider-fill", new(width, 60));
            s.Knob = track.AddImage("Knob", Vector2.Zero, "kit/slider-knob").Object;
        });
    }

    public static TextField AddTextField(this SceneObject parent, string name, Vector2 at, float width, string placeholder)
    {
        var field = parent.AddImage(name, at, "kit/field", new(width, 100)).Object;
        Text Line(string child, string text, float alpha)
        {
            var line = field.AddText(child, new(0, -6), new(width - 90, 80), text);
            line.Style = line.Style with { Across = Across.Left };
            line.Color = line.Color.WithAlpha(alpha);
            return line;
        }
        return field.Add<TextField>(f =>
        {
            f.Placeholder = Line("Placeholder", placeholder, 0.45f);
            f.Typed = Line("Text", "", 1);
            f.Cursor = field.AddImage("Cursor", Vector2.Zero, "kit/cursor");
        });
    }

    /// <summary>An object that takes room, but shows nothing yet.</summary>
    public static SceneObject AddRoom(this SceneObject parent, string name, Vector2 at, Vector2 size) =>
        parent.Add(name, at, o => o.Add<Rect>(r => r.Size = size));
}
