using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Day 1, activity 1: the guide tells about the new letter, and it joins the vowels.</summary>
public abstract class LetterPresentation : DrillDirector
{
    /// <summary>The board with all syllables of the lesson.</summary>
    public const string Learned = "Learned";

    /// <summary>Fills with each syllable, and goes when all are done.</summary>
    public Animator progresBar = null!;
    public Image progress = null!;

    /// <summary>What is said as he comes, before the syllables, between them and after them.</summary>
    public Clip[] intro = [], opening = [], between = [], closing = [];

    /// <summary>Seconds between opening his mouth and the first word.</summary>
    protected virtual double Breath => 0;

    // ---- called by the path

    public void voiceParte1() => Run(Intro());

    public void ParteInteractiva() => Run(_ParteInteractiva());

    // ---- the script

    protected virtual Steps Intro()
    {
        yield return Seconds(3);
        vubi.hablaRapido();
        if (Breath > 0)
            yield return Seconds(Breath);
        yield return Say(Pick(intro, 0));
        vubi.frontal();
        yield return Seconds(4);
        yield return Tell(Pick(intro, 1));
        GoOn();
    }

    Steps _ParteInteractiva()
    {
        yield return Run(Opening());
        for (var i = 0; i < letters.Length; i++)
        {
            yield return Run(Syllable(i));
            yield return Run(After(i));
        }
        yield return Run(Closing());
        GoOn();
    }

    protected virtual Steps Opening()
    {
        yield return Tell(Pick(opening, 0));
        vubi.frontal();
        yield return Seconds(1);
    }

    protected virtual Steps After(int syllable)
    {
        yield break;
    }

    /// <summary>He says all syllables once more, and the child can read along.</summary>
    protected virtual Steps Closing()
    {
        foreach (var board in Boards)
            Out(board.Name);
        In(Learned);
        foreach (var line in closing)
        {
            vubi.hablaRapido();
            progresBar.Fire("Out");
            row.LeaveAll();
            yield return Say(line);
        }
        Out(Learned);
    }

    protected override void Perform(Cue cue, ILights board)
    {
        base.Perform(cue, board);
        if (cue == Cue.Sparkle)
            progress.FillAmount += 1f / letters.Length;
    }
}
