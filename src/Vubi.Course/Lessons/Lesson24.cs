/*
 * Adapts one lesson, chiefly its letter presentation, where two boards go and come back in time
 * with the spoken lines. Practice, word and sentence activities change a step or a pause each.
 * Steps that replace the inherited intro or end call GoOn themselves, as their last act.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 24: d behind a vowel.</summary>
public sealed class SoundManagerL24D1R1 : VowelFirst
{
    public override LetterBoard[] Boards =>
    [
        new("ant", "a e i o u", Spot.AboveLeft, InView: true),
        new("bnt", "d", Spot.AboveRight, InView: true),
    ];

    protected override Steps Intro()
    {
        yield return Seconds(3);
        yield return Tell(Pick(intro, 0));
        yield return Say(Pick(intro, 1));
        vubi.frontal();
        yield return Seconds(4);
        yield return Tell(Pick(intro, 2));
        GoOn();
    }

    protected override Steps Opening()
    {
        yield return Tell(Pick(opening, 0));
        Out("ant");
        yield return Say(Pick(opening, 1));
        Out("bnt");
        yield return Say(Pick(opening, 2));
        In("ant", "bnt");
        yield return Seconds(1);
        row.LeaveAll();
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL24D1R2 : PracticeDirector
{
    protected override void Free()
    {
        // The voice starts before the inherited work, which doesn't wait for it to end.
        PlaySingleVoice(Pick(steering, 0));
        base.Free();
    }
}

public sealed class SoundManagerL24D1R3 : SpeakingDirector;

public sealed class SoundManagerL24D2R1 : WordDirector
{
    protected override Steps Explain()
    {
        vubi.celSuave();
        yield return Seconds(1);
        yield return Run(base.Explain());
    }

    protected override Steps End()
    {
        vubi.celSuave();
        yield return Seconds(1);
        vubi.habla();
        yield return Say(Pick(closing, 0));
        vubi.celSuave();
        // The board leaves only after the closing line has been spoken, and has a second to go
        // before GoOn.
        board.Leave();
        yield return Seconds(1);
        GoOn();
    }
}

public sealed class SoundManagerL24D2R2 : WordsAloud;

public sealed class SoundManagerL24D2R3 : SliderDirector;

public sealed class SoundManagerL24D3R1 : SentenceDirector;

public sealed class SoundManagerL24D3R2 : SentencesAloud
{
    /// <summary>
    /// Counted from 0, the second and fourth sentences are followed by the longer pause.
    /// </summary>
    protected override double PauseAfter(int sentence) => sentence is 1 or 3 ? 2 : 1;
}

public sealed class SoundManagerL24D3R3 : SliderDirector;
