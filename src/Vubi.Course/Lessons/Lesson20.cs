/*
 * Adjusts the opening of the letter presentation, the end of the word activity and the repeating
 * of sentences, and leaves the other activities as inherited. The sentence activity takes its
 * reader as a type argument, a class that only gives the shared reader a type of its own.
 */
using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 20: n behind a vowel.</summary>
public sealed class SoundManagerL20D1R1 : VowelFirst
{
    /// <summary>The second line is about both tiles, and they light up.</summary>
    protected override Steps Opening()
    {
        // The glow starts before the first line and the paint before the second, so each is on the
        // tiles while he speaks.
        row.Light(new Glow(Tint.Sound, Letter));
        yield return Tell(Pick(opening, 0));
        row.Paint(Tint.Sound);
        yield return Say(Pick(opening, 1));
        row.LeaveAll();
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL20D1R2 : PracticeDirector;

public sealed class SoundManagerL20D1R3 : SpeakingDirector;

public sealed class SoundManagerL20D2R1 : WordDirector
{
    protected override double Parting => 1;

    /// <summary>As slowly as he has read.</summary>
    protected override Steps Conclude()
    {
        vubi.habla();
        yield return Say(Pick(closing, 0));
    }
}

public sealed class SoundManagerL20D2R2 : WordsAloud;

public sealed class SoundManagerL20D2R3 : SliderDirector;

public sealed class SoundManagerL20D3R1 : SentenceDirector;

public sealed class SoundManagerL20D3R2 : SentencesAloud<OracionesManagerL20D3>
{
    protected override Steps Repeat(int sentence)
    {
        var logged = sentence == 0;
        // Only sentence 0 is logged. "1" goes before the inherited repeat and is left out in
        // debug; "2" follows once the repeat is over, in debug too.
        if (logged && !debug)
            Game.Log.Write("1");
        yield return Run(base.Repeat(sentence));
        if (logged)
            Game.Log.Write("2");
    }
}

/// <summary>Reads the sentences of day 3 out.</summary>
public sealed class OracionesManagerL20D3 : OracionesManager;

public sealed class SoundManagerL20D3R3 : SliderDirector;
