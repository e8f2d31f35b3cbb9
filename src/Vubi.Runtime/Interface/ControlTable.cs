using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Interface;

/// <summary>Brings the fingers to the controls that they touch.</summary>
public sealed class ControlTable(Game game)
{
    /// <summary>Two taps within these seconds and pixels are meant for the same thing.</summary>
    const double DoubleTap = 0.5, SamePlace = 60;

    readonly List<Control> held = [];
    (SceneObject? Target, Vector2 At, double Time) lastTap;

    /// <summary>The field that gets what is typed.</summary>
    internal TextField? Typing { get; set; }

    internal void Tell(Touch touch)
    {
        held.RemoveAll(static c => c.Finger is null);
        var target = At(touch.Position);
        if (touch.Phase == TouchPhase.Began)
        {
            if (Typing?.Object != target)
                Typing = null;
            if (target is not null && !IsMeantForAnother(target, touch.Position))
            {
                lastTap = (target, touch.Position, game.Time.RealNow);
                Begin(target, touch);
            }
            return;
        }
        foreach (var control in held.ToArray())
            if (control.Finger == touch.Id)
                GoOn(control, touch, control.Object == target);
    }

    /// <summary>A child taps twice, and the second tap finds what the first has brought up in the same place.</summary>
    bool IsMeantForAnother(SceneObject target, Vector2 at) =>
        lastTap.Target is not null && lastTap.Target != target && game.Time.RealNow - lastTap.Time < DoubleTap && Vector2.Distance(lastTap.At, at) < SamePlace;

    void Begin(SceneObject target, Touch touch)
    {
        foreach (var control in target.Components.OfType<Control>().ToArray())
            if (control is { On: true, Interactable: true, IsPressed: false })
            {
                (control.Finger, control.Over) = (touch.Id, true);
                held.Add(control);
                control.Call(static (c, t) => ((Control)c).OnPointerDown(t), touch);
            }
    }

    static void GoOn(Control control, Touch touch, bool over)
    {
        var left = control.Over && !over;
        control.Over = over;
        if (touch.Phase == TouchPhase.Moved)
            control.Call(static (c, t) => ((Control)c).OnPointerDrag(t), touch);
        if (left && control.IsPressed)
            control.Call(static (c, t) => ((Control)c).OnPointerExit(t), touch);
        if (touch.Phase != TouchPhase.Ended || !control.IsPressed)
            return;
        control.Finger = null;
        control.Call(static (c, t) => ((Control)c).OnPointerUp(t), touch);
    }

    // ---- what stands under the finger

    /// <summary>The object whose control a touch at that place of the screen would get, if any.</summary>
    public SceneObject? At(Vector2 point) => IsOnScreen(point) ? Taker(Top(point)) : null;

    static bool IsOnScreen(Vector2 point) =>
        Math.Abs(point.X) <= DrawList.ViewSize.X / 2 && Math.Abs(point.Y) <= DrawList.ViewSize.Y / 2;

    /// <summary>What is touched on an icon, say, goes to the button that it stands on.</summary>
    static SceneObject? Taker(SceneObject? touched)
    {
        while (touched is not null && touched.Find<Control>() is null)
            touched = touched.Parent;
        return touched;
    }

    /// <summary>What the child sees at that place.</summary>
    SceneObject? Top(Vector2 point)
    {
        SceneObject? top = null;
        var nearest = (OnScreen: false, Order: int.MinValue);
        foreach (var root in game.Scenes.AllRoots)
            Search(root, 0, false);
        return top;

        void Search(SceneObject o, int order, bool onScreen)
        {
            if (!o.Active || o.Stillborn || o.Opacity <= 0)
                return;
            order += o.Order;
            onScreen |= o.IsCanvas;
            // the same order as they are drawn in
            if ((onScreen, order).CompareTo(nearest) >= 0 && Takes(o) && o.Find<Rect>()?.HasOnScreen(point) == true)
                (top, nearest) = (o, (onScreen, order));
            for (var i = 0; i < o.Children.Count; i++)
                Search(o.Children[i], order, onScreen);
        }
    }

    /// <summary>Where on the screen a finger reaches the control of that name; null and the reason if it can't.</summary>
    public Vector2? Reach(string name, out string reason)
    {
        reason = "isn't there, or it is hidden";
        foreach (var o in game.Objects.FindAll(name))
            if (o.Find<Control>() is { On: true } control)
            {
                var middle = control.Rect.ToScreen(control.Rect.Size * (new Vector2(0.5f) - control.Rect.Pivot));
                if (!control.Interactable)
                    reason = "is disabled";
                else if (!IsOnScreen(middle))
                    reason = $"is off the screen, at {middle.X:0}, {middle.Y:0}";
                else if (Top(middle) is var top && Taker(top) != o)
                    reason = $"is covered by {top}";
                else
                    return middle;
            }
        return null;
    }

    static bool Takes(SceneObject o)
    {
        for (var i = 0; i < o.Components.Count; i++)
            if (o.Components[i] is Control { On: true } or Image { On: true, Visible: true, CatchesTouches: true, Color.A: > 0 })
                return true;
        return false;
    }
}
