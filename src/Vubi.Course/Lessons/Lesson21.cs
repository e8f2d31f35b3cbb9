/*
 * Sets up one lesson, mostly with inherited behaviour. Its own steps are a delayed explanation in
 * the word activity, a farewell in two parts, and a sentence explanation that lights single
 * characters as he speaks.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 21: l behind a vowel.</summary>
public sealed class SoundManagerL21D1R1 : VowelFirst;

public sealed class SoundManagerL21D1R2 : PracticeDirector;

public sealed class SoundManagerL21D1R3 : SpeakingDirector;

public sealed class SoundManagerL21D2R1 : WordDirector
{
    protected override double Parting => 1;

    protected override Steps Explain()
    {
        // The inherited explanation starts only a second after celSuave.
        vubi.celSuave();
        yield return Seconds(1);
        yield return Run(base.Explain());
    }
}

public sealed class SoundManagerL21D2R2 : WordsAloud
{
    public override Steps FunParteFinal()
    {
        yield return Tell(Pick(farewell, 0));
        vubi.frontal();
        yield return Seconds(2);
        yield return Tell(Pick(farewell, 1));
        vubi.frontal();
    }
}

public sealed class SoundManagerL21D2R3 : SliderDirector;

public sealed class SoundManagerL21D3R1 : SentenceDirector
{
    /// <summary>The marks of a call, and the capital that it begins with.</summary>
    protected override Steps Explain()
    {
        yield return Tell(Pick(comment, 0));
        // The number picks the comment line and the string the place to light, counted from 0:
        // "b25" is the 26th character.
        yield return Say(1, "b0");
        yield return Say(2, "b1");
        yield return Say(3, "b25");
        yield return Run(SendOff());
    }
}

public sealed class SML21D3R2 : SentencesAloud<OracionesManagerL21D3>;

/// <summary>Reads the sentences of day 3 out.</summary>
public sealed class OracionesManagerL21D3 : OracionesManager;

public sealed class SoundManagerL21D3R3 : SliderDirector;
