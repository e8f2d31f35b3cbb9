using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 23: m behind a vowel.</summary>
public sealed class SoundManagerL23D1R1 : VowelFirst;

public sealed class SoundManagerL23D1R2 : PracticeDirector
{
    public override bool HasParty => false;
}

public sealed class SoundManagerL23D1R3 : SpeakingDirector;

public sealed class SoundManagerL23D2R1 : WordDirector
{
    protected override double Parting => 1;

    /// <summary>Parts of the word light up as he speaks of them; what blinks is what he has just found in it.</summary>
    protected override Steps Explain()
    {
        vubi.celSuave();
        yield return Seconds(1);
        yield return Tell(Pick(comment, 0));
        yield return Say(1, "a5-9");
        yield return Lapse;
        yield return Say(2, "a0-1");
        yield return Say(Pick(comment, 3));
        yield return Say(4, "a2");
        yield return Say(5, "c0-1");
        yield return Say(6, "a0-1+b2-4+a5-9 b3-4/.2 a3-4/.2 b3-4/.2 a3-4/.2 b3-4/.2 a3-4/.2 b3-4");
        yield return Say(7, "b5-9/3.5 a9/.2 b9/.2 a9/.2 b9/.2 a9/.2 b9");
        yield return Say(8, "c0-1 c2-4 c5-9");
        yield return Say(Pick(comment, 9));
    }
}

public sealed class SoundManagerL23D2R2 : WordsAloud
{
    public override bool HasParty => false;
}

public sealed class SoundManagerL23D2R3 : SliderDirector;

public sealed class SoundManagerL23D3R1 : SentenceDirector;

public sealed class SML23D3R2 : SentencesAloud<OracionesManagerL23D3>
{
    public override bool HasParty => false;
}

/// <summary>Reads the sentences of day 3 out.</summary>
public sealed class OracionesManagerL23D3 : OracionesManager;

public sealed class SoundManagerL23D3R3 : SliderDirector;
