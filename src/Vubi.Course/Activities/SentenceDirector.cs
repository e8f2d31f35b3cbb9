using Vubi.Course.LessonServices;
using Vubi.Course.Texts;

namespace Vubi.Course.Activities;

/// <summary>Day 3, activity 1: whole sentences, word by word, and then read fluently.</summary>
public abstract class SentenceDirector : ReadingDirector
{
    protected override double Rest => timeLapseVoice;

    /// <summary>The first board comes while he leads over to it.</summary>
    protected virtual bool ShowsFirst => false;

    protected override Steps Begin()
    {
        if (ShowsFirst)
            Bring(0);
        yield return Run(Lead());
        vubi.frontal();
        yield return ShowsFirst ? Seconds(2) : Run(Come(0));
    }

    protected override Steps BeginAtOnce() => Come(0);

    protected virtual Steps Lead()
    {
        yield return Tell(Pick(lead, 0));
    }

    protected override Steps Read(int i)
    {
        Hasten();
        yield return Run(base.Read(i));
    }

    /// <summary>The timeline of a sentence says how its board leaves, unless there is something to tell about it; that of the last one ends the activity.</summary>
    protected override Steps After(int i)
    {
        yield return Lapse;
        if (texts[i].Number == Told && comment.Length > 0)
            yield return Run(Explain());
    }

    protected virtual Steps Explain()
    {
        vubi.hablaRapido();
        foreach (var line in comment)
            yield return Say(line);
        yield return Run(SendOff());
    }

    /// <summary>A board leaves with sparkles.</summary>
    protected Steps SendOff(double seconds = 1)
    {
        board.Leave();
        magicD1.Play();
        vubi.celSuave();
        yield return Seconds(seconds);
    }

    protected override void SayClosing() => PlaySingleVoice(Pick(closing, 0));

    protected override void Perform(Cue cue, ILights board)
    {
        base.Perform(cue, board);
        if (cue == Cue.Go)
            Calm();
    }
}
