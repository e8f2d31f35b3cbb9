using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 22: r behind a vowel.</summary>
public sealed class SoundManagerL22D1R1 : VowelFirst
{
    const int Er = 1;

    protected override Steps After(int syllable)
    {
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
        base.Free();
        PlaySingleVoice(Pick(steering, 0));
    }
}

public sealed class SoundManagerL22D1R3 : SpeakingDirector;

public sealed class SoundManagerL22D2R1 : ReadingDirector;

public sealed class SoundManagerL22D2R2 : ReadAloudDirector;

public sealed class SoundManagerL22D2R3 : SliderDirector;

public sealed class SoundManagerL22D3R1 : ReadingDirector;

public sealed class SML22D3R2 : ReadAloudDirector;

public sealed class SoundManagerL22D3R3 : SliderDirector;
