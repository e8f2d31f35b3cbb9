namespace Vubi.Course.Activities;

/// <summary>The first flights: he shows what a spark is, and how many stars wait in the book.</summary>
public abstract class FirstFlights : PracticeDirector
{
    protected override double BookWait => 1;

    protected override Steps Introduce()
    {
        yield return Seconds(IntroWait);
        yield return Run(TellOfSparksAndStars());
        vubi.frontal();
    }
}
