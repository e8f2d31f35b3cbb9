/*
 * Presents a single letter on one board and fits the word, reading and sentence activities to the
 * lesson. Their explanations light parts of a text along with numbered comment lines, and their
 * closings hand over to shared endings such as EndPraising, Party and SendOff.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 25: ñ.</summary>
public sealed class SoundManagerL25D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards => [new("Managerñ", "ñ", Spot.Middle, InView: true)];
}

public sealed class SoundManagerL25D1R2 : PracticeDirector;

public sealed class SoundManagerL25D1R3 : SpeakingDirector;

public sealed class SoundManagerL25D2R1 : WordDirector
{
    protected override bool WaitsAtFirstWord => false;

    protected override double LeadPause => 0;

    /// <summary>Each syllable by the letter that it begins with.</summary>
    protected override Steps Explain()
    {
        yield return Say(Pick(comment, 0));
        // The starts 0, 2 and 4 divide positions 0 to 5 into three pairs, and "b0-5" then takes in
        // all six.
        yield return Say(1, "a0");
        yield return Say(2, "a2");
        yield return Say(3, "a4");
        yield return Say(4, "b0-5");
        yield return Say(Pick(comment, 5));
    }

    protected override Steps End() => EndPraising();
}

public sealed class SoundManagerL25D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        yield return Seconds(2);
        yield return Tell(Pick(closing, 0));
        // The book closes after the closing line and before the first farewell, so only the second
        // farewell is left for the party.
        CloseBook();
        yield return Say(Pick(farewell, 0));
        yield return Run(Party(Pick(farewell, 1)));
    }
}

public sealed class SoundManagerL25D2R3 : SliderDirector;

public sealed class SoundManagerL25D3R1 : SentenceDirector
{
    protected override Steps Explain()
    {
        yield return Tell(Pick(comment, 0));
        // Both ends count, so this range covers ten characters, 6 to 15.
        yield return Say(1, "b6-15");
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL25D3R2 : SentencesAloud;

public sealed class SoundManagerL25D3R3 : SliderDirector;
