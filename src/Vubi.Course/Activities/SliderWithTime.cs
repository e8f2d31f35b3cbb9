namespace Vubi.Course.Activities;

/// <summary>For words that are new or hard: he gives the child more time, and cheers greatly after the last one.</summary>
public abstract class SliderWithTime : SliderDirector
{
    protected override double Breath => timeLapseVoice;

    protected override bool EndsGreatly => true;

    protected override Steps Farewell()
    {
        yield return Run(base.Farewell());
        yield return Seconds(1);
    }
}
