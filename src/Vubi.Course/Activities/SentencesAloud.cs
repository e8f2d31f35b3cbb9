
namespace Vubi.Course.Activities;

/// <summary>Day 3: the book has whole sentences.</summary>
public abstract class SentencesAloud : ReadAloudDirector
{
    protected override double IntroWait => 3;

    /// <summary>Seconds without a board, after one has left.</summary>
    protected virtual double PauseAfter(int sentence) => 1;

    protected override Steps TellOfBook()
    {
        yield return Tell(Pick(book, 0));
    }

    protected override void ShowBook()
    {
        base.ShowBook();
        vubi.espera();
    }

    protected override Steps Read()
    {
        Hasten();
        yield return Run(base.Read());
        Calm();
    }

    /// <summary>He has finished: a recording longer than its lights would be heard by the microphone.</summary>
    protected override Steps Repeat(int sentence)
    {
        voiceSource.Stop();
        return base.Repeat(sentence);
    }

    protected override Steps Praise(int sentence)
    {
        yield return Say(Pick(aciertos, sentence));
        board.Leave();
        yield return Seconds(PauseAfter(sentence));
    }

    protected override Steps Close()
    {
        PutAway();
        yield return Seconds(1);
        yield return Run(Party(Pick(closing, 0)));
    }
}

/// <summary>In some lessons somebody else reads the sentences out.</summary>
public abstract class SentencesAloud<TManager> : SentencesAloud where TManager : OracionesManager, new()
{
    TManager reader = null!;

    protected override void OnCreated() => reader = Object.Add(new TManager { director = this });

    protected override Steps Listen(int sentence)
    {
        yield return reader.rutinaOracion(sentence);
    }
}
