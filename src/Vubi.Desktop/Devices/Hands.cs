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
    Vector2 place;
    bool pressed;

    public Hands(InputState input, GameWindow window)
    {
        this.input = input;
        window.TextInput += (_, typed) => input.Type(typed.Character);
        window.KeyDown += (_, pressed) => Tell(pressed.Key, input.KeyDown);
        window.KeyUp += (_, released) => Tell(released.Key, input.KeyUp);
    }

    static void Tell(Keys key, Action<Key> what)
    {
        if (Known.TryGetValue(key, out var known))
            what(known);
    }

    /// <summary>Once a frame, since the mouse tells only where it is now.</summary>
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
    }
}
