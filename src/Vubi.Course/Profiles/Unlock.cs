using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;

namespace Vubi.Course.Profiles;

/// <summary>A place that does something only when it is held down for long.</summary>
public sealed class Unlock : Control
{
    public UnlockLevel unlockLevel = null!;

    /// <summary>How many seconds it must be held.</summary>
    public float durationThreshold = 1;

    public event Action? onLongPress;

    /// <summary>Set by a scene that wants to see in the log that this place is reached.</summary>
    public bool a, b;

    /// <summary>Null while nothing presses it, and once the press has done its work.</summary>
    double? timePressStarted;

    protected override void OnStart() => Game.Preferences.Set("Temporal", 0);

    protected override void OnPointerDown(Touch touch)
    {
        timePressStarted = Time.Now;
        base.OnPointerDown(touch);
    }

    protected override void OnPointerUp(Touch touch)
    {
        timePressStarted = null;
        base.OnPointerUp(touch);
    }

    protected override void OnPointerExit(Touch touch)
    {
        timePressStarted = null;
        base.OnPointerExit(touch);
    }

    protected override void OnFrame()
    {
        if (Time.Now - timePressStarted > durationThreshold)
        {
            timePressStarted = null;
            Fire(onLongPress);
        }
        if (a && b)
            search();
    }

    public void search()
    {
        Game.Log.Write("desbloqueado");
        Game.Preferences.Set("Temporal", 1);
    }

    public void unlockA() => unlockLevel.a = true;
    public void unlockB() => unlockLevel.b = true;
}
