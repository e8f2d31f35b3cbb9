using System.Numerics;
using System.Text;

namespace Vubi.Runtime.Input;

/// <summary>What fingers and keys do. The host reports it as it happens; a frame sees a still picture of it.</summary>
public sealed class InputState
{
    /// <summary>One finger: what it does now, and what the host has told beyond that.</summary>
    sealed class Finger(int id)
    {
        public readonly int Id = id;
        public readonly Queue<(TouchPhase Phase, Vector2 Position)> Coming = new();
        public Touch? Now;
        public bool Seen;
    }

    readonly List<Finger> fingers = [];
    readonly List<Touch> touches = [];
    readonly List<(Key Key, bool Down)> comingKeys = [];
    readonly StringBuilder comingText = new();
    readonly HashSet<Key> down = [], wentDown = [];

    // ---- for the host

    /// <summary>A position is in full-HD pixels from the middle of the picture, y up.</summary>
    public void PointerDown(int id, Vector2 position) => Tell(id, TouchPhase.Began, position);

    public void PointerMove(int id, Vector2 position) => Tell(id, TouchPhase.Moved, position);

    public void PointerUp(int id, Vector2 position) => Tell(id, TouchPhase.Ended, position);

    public void KeyDown(Key key) => comingKeys.Add((key, true));

    public void KeyUp(Key key) => comingKeys.Add((key, false));

    /// <summary>A typed character, with the machine's own layout and accents; '\b' takes one away, '\r' ends the typing.</summary>
    public void Type(char character) => comingText.Append(character);

    void Tell(int id, TouchPhase phase, Vector2 position)
    {
        var finger = fingers.Find(f => f.Id == id);
        if (finger is null)
            fingers.Add(finger = new Finger(id));
        finger.Coming.Enqueue((phase, position));
    }

    // ---- for the game

    /// <summary>Every finger on the screen. One that has just come or gone is told at least until a physics step has seen it.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>What was typed since the last frame.</summary>
    public string Typed { get; private set; } = "";

    public Axis Horizontal { get; } = new();
    public Axis Vertical { get; } = new();

    /// <summary>The "Jump" button was pressed in this frame.</summary>
    public bool Jumped => WentDown(Key.Space);

    /// <summary>A desktop lies still.</summary>
    public Vector3 Acceleration => Vector3.Zero;

    public bool IsDown(Key key) => down.Contains(key);

    public bool WentDown(Key key) => wentDown.Contains(key);

    // ---- the frame

    internal void BeginFrame(float seconds)
    {
        wentDown.Clear();
        foreach (var (key, isDown) in comingKeys)
            if (!isDown)
                down.Remove(key);
            else if (down.Add(key))
                wentDown.Add(key);
        comingKeys.Clear();
        Typed = comingText.ToString();
        comingText.Clear();
        Horizontal.Follow(IsDown(Key.Left) || IsDown(Key.A), IsDown(Key.Right) || IsDown(Key.D), seconds);
        Vertical.Follow(IsDown(Key.Down) || IsDown(Key.S), IsDown(Key.Up) || IsDown(Key.W), seconds);

        touches.Clear();
        fingers.RemoveAll(static f => f is { Now: null, Coming.Count: 0 });
        foreach (var finger in fingers)
        {
            if (finger.Now is null || finger.Seen)
                Go(finger);
            if (finger.Now is { } touch)
                touches.Add(touch);
        }
    }

    /// <summary>A physics step has seen the touches, or time stands still: now the interface hears of them.</summary>
    internal void TellTouches()
    {
        foreach (var finger in fingers)
            if (finger is { Now: { } touch, Seen: false })
            {
                finger.Seen = true;
                Told?.Invoke(touch);
            }
    }

    internal event Action<Touch>? Told;

    static void Go(Finger finger)
    {
        finger.Seen = false;
        if (finger.Now is not { Phase: not TouchPhase.Ended } before)
        {
            finger.Now = null;
            while (finger.Coming.TryDequeue(out var first))
                if (first.Phase == TouchPhase.Began)
                {
                    finger.Now = new Touch(finger.Id, TouchPhase.Began, first.Position, Vector2.Zero);
                    return;
                }
            return;
        }
        var (phase, position) = (TouchPhase.Held, before.Position);
        while (finger.Coming.TryPeek(out var next) && next.Phase == TouchPhase.Moved)
            (phase, position) = finger.Coming.Dequeue();
        if (phase == TouchPhase.Held && finger.Coming.TryPeek(out var last))
        {
            // a new press without an end of the old one: the end got lost outside the window
            if (last.Phase == TouchPhase.Ended)
                finger.Coming.Dequeue();
            (phase, position) = (TouchPhase.Ended, last.Position);
        }
        finger.Now = new Touch(finger.Id, phase, position, position - before.Position);
    }
}
