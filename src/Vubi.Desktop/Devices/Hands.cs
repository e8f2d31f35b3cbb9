using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Vubi.Runtime.Input;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Desktop.Devices;

/// <summary>Tells the game what the mouse and the keys do. A finger on a touch screen arrives as the mouse.</summary>
public sealed class Hands
{
    static readonly Dictionary<Keys, Key> Known = new()
    {
        [Keys.Left] = Key.Left, [Keys.Right] = Key.Right, [Keys.Up] = Key.Up, [Keys.Down] = Key.Down,
        [Keys.A] = Key.A, [Keys.D] = Key.D, [Keys.W] = Key.W, [Keys.S] = Key.S,
        [Keys.Space] = Key.Space, [Keys.Enter] = Key.Enter, [Keys.Escape] = Key.Escape,
    };

    readonly InputState input;
    readonly HashSet<Key> down = [];
    Vector2 place;
    bool pressed;

    public Hands(InputState input, Microsoft.Xna.Framework.GameWindow window)
    {
        this.input = input;
        window.TextInput += (_, typed) => input.Type(typed.Character);
    }

    public void Move(Letterbox box)
    {
        var mouse = Mouse.GetState();
        var now = box.ToCanvas(mouse.X, mouse.Y);
        var isPressed = mouse.LeftButton == ButtonState.Pressed;
        if (isPressed && !pressed)
            input.PointerDown(0, now);
        else if (!isPressed && pressed)
            input.PointerUp(0, now);
        else if (isPressed && now != place)
            input.PointerMove(0, now);
        (place, pressed) = (now, isPressed);

        var keys = Keyboard.GetState();
        foreach (var (key, known) in Known)
            if (keys.IsKeyDown(key) && down.Add(known))
                input.KeyDown(known);
            else if (keys.IsKeyUp(key) && down.Remove(known))
                input.KeyUp(known);
    }
}
