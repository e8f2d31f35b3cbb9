/*
 * Adapts the shared activity base classes to one lesson. Only the letter presentation and the word
 * activity change anything, through a few overridden values and one overridden step; the other
 * classes run as inherited.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 18: k.</summary>
public sealed class SoundManagerL18D1R1 : LetterPresentation
{
    protected override double Breath => .2;
}

public sealed class SoundManagerL18D1R2 : PracticeDirector;

public sealed class SoundManagerL18D1R3 : SpeakingDirector;

public sealed class SoundManagerL18D2R1 : WordDirector
{
    protected override bool WaitsAtFirstWord => false;

    protected override double LeadPause => 0;

    protected override Steps Lead()
    {
        // The inherited lead has to finish before celSuave is called, and the two seconds hold
        // back whatever comes after the lead.
        yield return Run(base.Lead());
        vubi.celSuave();
        yield return Seconds(2);
    }
}

public sealed class SoundManagerL18D2R2 : WordsAloud;

public sealed class SoundManagerL18D2R3 : SliderDirector;

public sealed class SML18D3R1 : SentenceDirector;

public sealed class SML18D3R2 : SentencesAloud;

public sealed class SoundManagerL18D3R3 : SliderDirector;
