using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Desktop.Devices;

/// <summary>Tells the game what fingers, the mouse and the keys do.</summary>
public sealed class Hands
{
    static readonly Dictionary<Keys, Key> Known = new()
    {
        [Keys.Left] = Key.Left, [Keys.Right] = Key.Right, [Keys.Up] = Key.Up, [Keys.Down] = Key.Down,
        [Keys.A] = Key.A, [Keys.D] = Key.D, [Keys.W] = Key.W, [Keys.S] = Key.S,
        [Keys.Space] = Key.Space, [Keys.Enter] = Key.Enter, [Keys.Escape] = Key.Escape,
    };

    readonly InputState input;

    /// <summary>What is pressed now, and the number of that press: each has its own.</summary>
    readonly Dictionary<(long TouchScreen, long Finger), int> down = [];
    int presses;

    public Hands(InputState input, GameWindow window, Func<Letterbox> box)
    {
        this.input = input;
        window.TextInput += (_, typed) => input.Type(typed.Character);
        window.KeyDown += (_, pressed) => Tell(pressed.Key, input.KeyDown);
        window.KeyUp += (_, released) => Tell(released.Key, input.KeyUp);
        Pointers.Watch(box, Point);
    }

    static void Tell(Keys key, Action<Key> what)
    {
        if (Known.TryGetValue(key, out var known))
            what(known);
    }

    void Point((long TouchScreen, long Finger) pointer, TouchPhase phase, Vector2 at)
    {
        if (phase == TouchPhase.Began && !down.ContainsKey(pointer))
            input.PointerDown(down[pointer] = presses++, at);
        else if (phase == TouchPhase.Moved && down.TryGetValue(pointer, out var moved))
            input.PointerMove(moved, at);
        else if (phase == TouchPhase.Ended && down.Remove(pointer, out var lifted))
            input.PointerUp(lifted, at);
    }

    /// <summary>Another window has come to the front: nobody may tell any more when the fingers are lifted. What they hold isn't clicked.</summary>
    public void LetGo()
    {
        foreach (var press in down.Values)
            input.PointerUp(press, DrawList.ViewSize);
        down.Clear();
    }
}
