namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 2: the book has words or sentences. The guide reads each one, then the child does.</summary>
public abstract class ReadAloudDirector : BookDirector
{
    protected override Steps Introduce()
    {
        yield return Seconds(3);
        yield return Tell(Pick(parteInicial, 0));
        vubi.frontal();
    }

    protected override Steps TellOfBook()
    {
        yield return Tell(Pick(book, 0));
    }

    protected override Steps Read()
    {
        yield break;
    }
}
