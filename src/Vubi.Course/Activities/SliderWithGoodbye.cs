namespace Vubi.Course.Activities;

/// <summary>For most of the first lessons: he says all that he has to say, and then he goes.</summary>
public abstract class SliderWithGoodbye : SliderDirector
{
    protected override Steps Farewell()
    {
        progressBar.Leave();
        yield return Say(Pick(ParteFinal, 2));
        vubi.frontal();
        vubi.salida();
        yield return Seconds(1);
    }
}
