using System.Numerics;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>Brings the joystick to wherever a finger comes down, so that a child can steer anywhere on the screen.</summary>
public sealed class SingleJoystickTouchController : Component
{
    int singleSideFingerID = -1;
    Vector2? home;

    public SingleJoystick singleJoystick = null!;

    /// <summary>It can be seen without a finger on it.</summary>
    public bool singleJoyStickAlwaysVisible = true;

    protected override void OnStart() => Show(singleJoyStickAlwaysVisible);

    protected override void OnPhysicsStep()
    {
        if (!singleJoystick.Object.Active)
        {
            GoHome();
            return;
        }
        for (var i = 0; i < Game.Input.Touches.Count; i++)
        {
            var touch = Game.Input.Touches[i];
            if (touch.Phase == TouchPhase.Began)
                Begin(touch);
            else if (touch.Phase == TouchPhase.Ended && touch.Id == singleSideFingerID)
            {
                Show(singleJoyStickAlwaysVisible);
                GoHome();
            }
        }
    }

    /// <summary>Out of the way, where it was drawn.</summary>
    void GoHome()
    {
        if (home is { } corner)
            singleJoystick.MoveTo(corner);
    }

    void Begin(Touch touch)
    {
        // a finger that goes for a button doesn't want to steer
        if (Game.Controls.At(touch.Position)?.Find<Control>() is { Interactable: true } control && control != singleJoystick)
            return;
        singleSideFingerID = touch.Id;
        home ??= singleJoystick.Object.Position;
        if (singleJoystick.joystickStaysInFixedPosition)
            Show(singleJoystick.Rect.HasOnScreen(touch.Position));
        else
        {
            singleJoystick.MoveTo(touch.Position + singleJoystick.Size * new Vector2(.5f, -.5f));
            Show(true);
        }
    }

    void Show(bool shown)
    {
        foreach (var image in singleJoystick.Object.AllBelow<Image>())
            image.Visible = shown;
    }
}
