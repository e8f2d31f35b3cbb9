/*
 * Directs lesson 15, whose letter has two sounds, so the vowels stand on two boards. Boards
 * declares them by name, and In and Out use the same names to bring them and take them away around
 * the line that goes with them. Other overrides set waits or wrap the base's steps, and one slider
 * scene has a farewell of its own.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 15: c with its two sounds.</summary>
public sealed class SoundManagerL15D1R1 : LetterPresentation
{
    protected override double Breath => .2;

    /// <summary>
    /// The names must match those that Opening gives to In and Out.
    /// </summary>
    public override LetterBoard[] Boards =>
    [
        new("Vocales", "a o u"),
        new("VocalesV2", "e i"),
        new("Z", "z"),
    ];

    protected override Steps Intro()
    {
        yield return Run(base.Intro());
        // said while he flies on
        PlaySingleVoice(Pick(intro, 2));
    }

    protected override Steps Opening()
    {
        // A board comes in before its line and goes out after it, so they take turns; the fourth
        // line is told when all three are out.
        In("Vocales");
        yield return Tell(Pick(opening, 0));
        Out("Vocales");
        In("VocalesV2");
        yield return Tell(Pick(opening, 1));
        Out("VocalesV2");
        In("Z");
        yield return Tell(Pick(opening, 2));
        Out("Z");
        yield return Tell(Pick(opening, 3));
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL15D1R2 : PracticeDirector;

public sealed class SoundManagerL15D1R3 : SpeakingDirector;

public sealed class SoundManagerL15D2R1 : WordDirector
{
    protected override bool WaitsAfterSyllables => false;

    protected override double LeadPause => 0;

    protected override double Parting => 1;

    protected override int Told => 3;

    protected override double Rest => timeLapseVoice;

    protected override Steps Lead()
    {
        yield return Run(base.Lead());
        yield return Lapse;
    }

    protected override Steps Explain()
    {
        // The base's explanation ends before the Lapse begins, so the pause adds to it.
        yield return Run(base.Explain());
        yield return Lapse;
    }
}

public sealed class SoundManagerL15D2R2 : WordsAloud;

public sealed class SoundManagerL15D2R3 : SliderDirector
{
    /// <summary>He waves while he speaks, and flies away in peace.</summary>
    protected override Steps Farewell()
    {
        progressBar.Leave();
        var line = Pick(ParteFinal, 2);
        // Starts the line without waiting for it, so the steps below run on while it plays.
        PlaySingleVoice(line);
        yield return Seconds(5);
        vubi.frontal();
        vubi.salida();
        // Counts the line's full length after the 5 s: a line of 8 s holds the scene for 13 s from
        // its start, a missing one for 5 s.
        yield return Seconds(line?.Length ?? 0);
    }
}

public sealed class SoundManagerL15D3R1 : SentenceDirector
{
    protected override int Told => 2;

    /// <summary>
    /// Declared anew, as this scene has its own director; Lead calls both boards by these names.
    /// </summary>
    public override LetterBoard[] Boards => [new("Vocales", "a o u"), new("VocalesV2", "e i")];

    protected override Steps Lead()
    {
        // Takes the place of the base's lead: a line for each board, then one second with both
        // out.
        In("Vocales");
        yield return Tell(Pick(lead, 0));
        Out("Vocales");
        In("VocalesV2");
        yield return Tell(Pick(lead, 1));
        Out("VocalesV2");
        yield return Seconds(1);
    }

    protected override Steps Explain()
    {
        // The board stays until the comment has been told and he has turned to the child.
        yield return Tell(Pick(comment, 0));
        vubi.frontal();
        board.Leave();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL15D3R2 : SentencesAloud;

public sealed class SoundManagerL15D3R3 : SliderDirector;
