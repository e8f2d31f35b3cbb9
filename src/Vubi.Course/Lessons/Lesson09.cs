/*
 * Directs lesson 9 through the shared bases and slows its words with extra pauses. An override
 * that wraps its base runs those steps to their end and then adds its own, so the order within the
 * base stays as it is.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 9: r, as a word begins with it.</summary>
public sealed class SoundManagerL9D1R1 : LetterPresentation;

public sealed class SoundManagerL9D1R2 : PracticeDirector
{
    protected override double BookWait => 1;
}

public sealed class SoundManagerL9D1R3 : SpeakingDirector;

public sealed class SoundManagerL9D2R1 : WordDirector
{
    protected override double LeadPause => 0;

    protected override Steps Lead()
    {
        // The Lapse follows when the base's lead is over; LeadPause is 0 besides.
        yield return Run(base.Lead());
        yield return Lapse;
    }

    /// <summary>Long words: the child can look at them a little longer.</summary>
    protected override Steps Read(int i)
    {
        yield return Run(base.Read(i));
        // Words 1, 2 and 3 get one Lapse more; word 0 and those from 4 on end with the base's
        // reading.
        if (i is > 0 and < 4)
            yield return Lapse;
    }

    protected override Steps Explain()
    {
        yield return Run(base.Explain());
        yield return Lapse;
    }
}

public sealed class SoundManagerL9D2R2 : WordsAloud
{
    protected override Steps Introduce()
    {
        yield return Run(base.Introduce());
        SendStarsAhead();
    }

    /// <summary>
    /// The two lines come from different lists, closing and farewell, each at index 0.
    /// </summary>
    protected override Steps Close() => CloseBeforeParty(Pick(closing, 0), Pick(farewell, 0));
}

public sealed class SoundManagerL9D2R3 : SliderWithTime;

public sealed class SoundManagerL9D3R1 : SentenceDirector
{
    protected override double Look => 2;
}

public sealed class SoundManagerL9D3R2 : SentencesAloud
{
    public override bool BeginsWithMagic => true;

    protected override double IntroWait => 5;
}

public sealed class SoundManagerL9D3R3 : SliderWithGoodbye
{
    protected override bool EndsGreatly => false;
}
