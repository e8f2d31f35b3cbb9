/*
 * Changes single steps of the shared activities for one lesson. The letter presentation puts in a
 * remark after one syllable, the practice adds a spoken line, and the word activity explains a
 * word part by part. The sentence activity sets its own pauses and names its reader as a type
 * argument.
 */
using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 22: r behind a vowel.</summary>
public sealed class SoundManagerL22D1R1 : VowelFirst
{
    /// <summary>
    /// Counted from 0, so this is the second syllable.
    /// </summary>
    const int Er = 1;

    protected override Steps After(int syllable)
    {
        // The remark belongs to one syllable; after the others the step ends at once, without any
        // pause.
        if (syllable != Er)
            yield break;
        yield return Tell(Pick(between, 0));
        vubi.celSuave();
        row.LeaveAll();
        yield return Lapse;
    }

    protected override Steps Closing()
    {
        yield return Run(base.Closing());
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL22D1R2 : PracticeDirector
{
    protected override void Free()
    {
        // The inherited work comes first, and the voice starts after it without being waited for.
        base.Free();
        PlaySingleVoice(Pick(steering, 0));
    }
}

public sealed class SoundManagerL22D1R3 : SpeakingDirector;

public sealed class SoundManagerL22D2R1 : WordDirector
{
    protected override double Parting => 1;

    /// <summary>A long word with a tender end: he goes through it part by part.</summary>
    protected override Steps Explain()
    {
        yield return Seconds(1);
        yield return Tell(Pick(comment, 0));
        Run(Light(board, Timeline.Of("a0-1 a2-3 a4-5 a6-9")));
        yield return Say(Pick(comment, 1));
        yield return Say(Pick(comment, 2));
        yield return Say(3, "c6-9");
        yield return Say(Pick(comment, 4));
        yield return Say(5, "b7-8");
    }
}

public sealed class SoundManagerL22D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        yield return Tell(Pick(closing, 0));
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL22D2R3 : SliderDirector;

public sealed class SoundManagerL22D3R1 : SentenceDirector;

public sealed class SML22D3R2 : SentencesAloud<OracionesManagerL22D3>
{
    /// <summary>
    /// Sentences count from 0, so the second one gets the longer pause.
    /// </summary>
    protected override double PauseAfter(int sentence) => sentence == 1 ? 1.5 : 1;
}

/// <summary>Reads the sentences of day 3 out.</summary>
public sealed class OracionesManagerL22D3 : OracionesManager;

public sealed class SoundManagerL22D3R3 : SliderDirector;
