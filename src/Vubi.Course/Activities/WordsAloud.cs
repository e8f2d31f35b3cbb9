using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Day 2: the book has five words.</summary>
public abstract class WordsAloud : ReadAloudDirector
{
    /// <summary>Said on the way out. Most lessons say some of it at the party already.</summary>
    public Clip[] farewell = [];

    protected override double IntroWait => 2.7;

    protected override Steps TellOfBook()
    {
        // later he speaks as soon as he is there
        if (Place.Lesson < 20)
            yield return Seconds(2);
        yield return Tell(Pick(book, 0));
    }

    protected override Steps Praise(int word)
    {
        var oneMore = word == texts.Length - 2;
        if (oneMore)
            vubi.hablaRapido();
        yield return Say(Pick(aciertos, word));
        if (oneMore)
            vubi.frontal();
        board.Leave();
        yield return Seconds(1);
    }

    protected override Steps Close()
    {
        yield return Seconds(2);
        foreach (var line in closing)
            yield return Tell(line);
        yield return Run(Party(Pick(farewell, 0)));
    }

    /// <summary>Most of the first lessons: a word to the child, and the book closes before the party.</summary>
    protected Steps CloseBeforeParty(Clip? word, Clip? line)
    {
        SendMicrophoneAway();
        yield return Tell(word);
        yield return Run(CloseBeforeParty(line));
    }

    protected Steps CloseBeforeParty(Clip? line)
    {
        vubi.frontal();
        CloseBook();
        yield return Seconds(2);
        yield return Run(Party(line));
    }

    /// <summary>The book has gone when he speaks.</summary>
    protected Steps CloseThenSpeak()
    {
        yield return Seconds(2);
        CloseBook();
        yield return Tell(Pick(closing, 0));
        yield return Run(Party(Pick(farewell, 0)));
    }

    /// <summary>He says something more on the way out, with the camera beside him.</summary>
    public virtual bool SaysFarewell => true;

    /// <summary>On the way out.</summary>
    public virtual Steps FunParteFinal()
    {
        foreach (var line in farewell)
            yield return Tell(line);
        vubi.frontal();
    }
}
