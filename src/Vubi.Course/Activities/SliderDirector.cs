namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 3: the child pulls a slider, a word or sentence appears under its finger, and it reads it alone.</summary>
public abstract class SliderDirector : DayEndDirector
{
    protected override void ShowFirst() { }

    protected override Steps Turns()
    {
        yield break;
    }

    protected override void ClearAway() { }
}
