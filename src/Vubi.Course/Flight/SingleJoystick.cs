using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>The joystick on the screen. It sits on its base; the knob is the base's first child.</summary>
public sealed class SingleJoystick : Control
{
    static readonly Color Held = Color.White, Free = Color.White.WithAlpha(.5f);

    Vector2 inputVector;

    /// <summary>Decorations that light up while it is held.</summary>
    public Image? joy1, joy2;

    /// <summary>What is hidden when the flight is over.</summary>
    public SceneObject Joystick = null!;

    /// <summary>How far the knob goes: that part of the base's size.</summary>
    public int joystickHandleDistance = 4;

    /// <summary>It is held. While it is not, a drag past its rim takes it along.</summary>
    public bool joystickStaysInFixedPosition { get; private set; }

    SceneObject Knob => Object.Children[0];

    /// <summary>At most 1 long.</summary>
    public Vector2 GetInputDirection() => inputVector;

    public void JoystickOff()
    {
        LetGo();
        Joystick.SetActive(false);
    }

    protected override void OnStart()
    {
        if (Object.Find<Image>() is null)
        {
            Game.Log.Error("There is no joystick image attached to this script.");
            return;
        }
        if (Object.Children.Count == 0 || Knob.Find<Image>() is null)
        {
            Game.Log.Error("There is no joystick handle image attached to this script.");
            return;
        }
        // it is measured from its lower right corner, and stays where it was drawn
        var corner = Rect.Corners[3];
        Rect.Pivot = new(1, 0);
        Object.Position = corner;
        LetGo();
    }

    protected override void OnPointerDown(Touch touch)
    {
        OnPointerDrag(touch);
        joystickStaysInFixedPosition = true;
        Tint(Held);
        base.OnPointerDown(touch);
    }

    protected override void OnPointerDrag(Touch touch)
    {
        var raw = Rect.FromScreen(touch.Position) / Rect.Size * 2 + new Vector2(1, -1);
        inputVector = raw.Length() > 1 ? Vector2.Normalize(raw) : raw;
        PlaceKnob();
        if (!joystickStaysInFixedPosition && raw.Length() > inputVector.Length())
            MoveTo(Object.Position + touch.Movement);
        base.OnPointerDrag(touch);
    }

    protected override void OnPointerUp(Touch touch)
    {
        Tint(Free);
        LetGo();
        base.OnPointerUp(touch);
    }

    /// <summary>Puts its lower right corner somewhere, but never off the screen.</summary>
    internal void MoveTo(Vector2 corner)
    {
        var (half, size) = (DrawList.ViewSize / 2, Size);
        Object.Position = Vector2.Clamp(corner, new(size.X - half.X, -half.Y), new(half.X, half.Y - size.Y));
    }

    /// <summary>On the screen.</summary>
    internal Vector2 Size => Rect.Corners[2] - Rect.Corners[0];

    void LetGo()
    {
        joystickStaysInFixedPosition = false;
        inputVector = Vector2.Zero;
        PlaceKnob();
    }

    void PlaceKnob() => Knob.LocalPosition = Rect.Size * (new Vector2(-.5f, .5f) + inputVector / joystickHandleDistance);

    void Tint(Color color)
    {
        joy1?.Color = color;
        joy2?.Color = color;
    }
}
