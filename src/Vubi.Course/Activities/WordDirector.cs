
namespace Vubi.Course.Activities;

/// <summary>Day 2, activity 1: the first words.</summary>
public abstract class WordDirector : ReadingDirector
{
    /// <summary>From lesson 21 on the syllables follow each other at once.</summary>
    protected override double Breath => Place.Lesson < 21 ? timeLapseVoice : 0;

    protected override double Rest => 0;

    /// <summary>Seconds to breathe before he leads over to the words.</summary>
    protected virtual double LeadPause => 2;

    /// <summary>Seconds from one word's leaving to the next one's coming. Lessons 3 to 8 give more time after the first.</summary>
    protected virtual double Pause(int word) => word == 0 && Place.Lesson is >= 3 and <= 8 ? 2 : 1;

    /// <summary>Seconds from the last word's leaving to his own.</summary>
    protected virtual double Parting => 0;

    protected override Steps Begin()
    {
        yield return Run(Lead());
        Watch();
        yield return Run(Come(0));
    }

    /// <summary>In the wood, and a little longer, he waits for a moment after each syllable.</summary>
    protected virtual bool WaitsAfterSyllables => Place.Lesson is >= 13 and <= 20;

    /// <summary>From the wood to the desert he waits while the child looks at the first word; else he turns to it.</summary>
    protected virtual bool WaitsAtFirstWord => Place.Lesson is >= 13 and <= 30;

    protected override Steps Syllable(int i)
    {
        yield return Run(base.Syllable(i));
        if (WaitsAfterSyllables)
            vubi.espera();
    }

    protected virtual Steps Lead()
    {
        yield return Seconds(LeadPause);
        yield return Tell(Pick(lead, 0));
    }

    void Watch()
    {
        if (WaitsAtFirstWord)
            vubi.espera();
        else
            vubi.frontal();
    }

    protected override Steps After(int i)
    {
        if (texts[i].Number == Told)
            yield return Run(Explain());
        if (i == texts.Count - 1)
        {
            yield return Run(End());
            yield break;
        }
        board.Leave();
        vubi.celSuave();
        yield return Seconds(Pause(i));
    }

    protected virtual Steps Explain()
    {
        foreach (var line in comment)
            yield return Tell(line);
    }

    /// <summary>His last words, while the last word still stands there.</summary>
    protected virtual Steps Conclude()
    {
        foreach (var line in closing)
            yield return Tell(line);
    }

    /// <summary>A line about the word, in which letters light up when he comes to speak of them: "/.65 b3-4".</summary>
    protected Steps PointOut(string letters)
    {
        vubi.hablaRapido();
        yield return Say(0, letters);
    }

    protected virtual Steps End()
    {
        yield return Run(Conclude());
        vubi.frontal();
        board.Leave();
        yield return Seconds(Parting);
        GoOn();
    }

    /// <summary>An end with more joy: he cheers before the last words and after them.</summary>
    protected Steps EndCheering(Action? leaving = null, Action? left = null)
    {
        vubi.celSuave();
        yield return Seconds(2);
        (leaving ?? board.Leave)();
        yield return Tell(Pick(closing, 0));
        left?.Invoke();
        vubi.celSuave();
        yield return Seconds(2);
        GoOn();
    }

    /// <summary>The same with praise for the last word.</summary>
    protected Steps EndPraising()
    {
        vubi.celSuave();
        board.Leave();
        yield return Say(Pick(praise, 0));
        vubi.habla();
        yield return Say(Pick(closing, 0));
        vubi.celSuave();
        yield return Seconds(2);
        GoOn();
    }
}
