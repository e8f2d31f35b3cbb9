/*
 * Directs lesson 8 through classes that Directors.Of finds by scene name. Where an override wraps
 * its base, it yields the base's steps inside Run, so its own part comes before or after them and
 * not among them.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 8: b.</summary>
public sealed class SoundManagerL8D1R1 : LetterPresentation;

public sealed class SoundManagerL8D1R2 : PracticeDirector
{
    protected override double BookWait => 1;

    protected override Steps Introduce()
    {
        // The stars go ahead once the base's introduction is over; without this wait they would go
        // as it begins.
        yield return Run(base.Introduce());
        SendStarsAhead();
    }
}

public sealed class SoundManagerL8D1R3 : SpeakingDirector;

public sealed class SoundManagerL8D2R1 : WordDirector;

public sealed class SoundManagerL8D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        SendMicrophoneAway();
        yield return Tell(Pick(farewell, 0));
        // The second farewell line goes to the party here; FunParteFinal tells the same line by
        // itself.
        yield return Run(Party(Pick(farewell, 1)));
    }

    public override Steps FunParteFinal()
    {
        yield return Tell(Pick(farewell, 1));
        vubi.frontal();
    }
}

public sealed class SoundManagerL8D2R3 : SliderWithGoodbye
{
    protected override double Breath => timeLapseVoice;
}

public sealed class SoundManagerL8D3R1 : SentenceDirector
{
    protected override double Answer => 0;

    protected override Steps Come(int i)
    {
        // Holds back the arrival of sentence i by 1.5 s, then hands i on unchanged.
        yield return Seconds(1.5);
        yield return Run(base.Come(i));
    }
}

public sealed class SoundManagerL8D3R2 : SentencesAloud
{
    protected override Steps Introduce()
    {
        yield return Run(base.Introduce());
        SendStarsAhead();
    }
}

public sealed class SoundManagerL8D3R3 : SliderDirector;
