/*
 * Directs lesson 11 through classes found by scene name. Three of them repeat the same Staying
 * list, which they don't share: a change in one leaves the others as they are.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 11: rr.</summary>
public sealed class SoundManagerL11D1R1 : LetterPresentation
{
    public override int[] Staying => [0, 1];
}

public sealed class SoundManagerL11D1R2 : PracticeDirector
{
    protected override double FirstPause => 0;
}

public sealed class SoundManagerL11D1R3 : SpeakingDirector;

public sealed class SoundManagerL11D2R1 : WordDirector
{
    public override int[] Staying => [0, 1];

    /// <summary>
    /// Words count from 0: words 0, 1 and 2 give 2, and word 3 onward gives 1.
    /// </summary>
    protected override double Pause(int word) => word < 3 ? 2 : 1;

    protected override Steps Explain() => PointOut("/.65 b3-4");
}

public sealed class SoundManagerL11D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        // The base's Close doesn't run: the book shuts, two seconds pass, and then the party
        // begins with the first farewell line.
        CloseBook();
        yield return Seconds(2);
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL11D2R3 : SliderDirector;

public sealed class SoundManagerL11D3R1 : SentenceDirector
{
    public override int[] Staying => [0, 1];

    /// <summary>The first sentence is there while he speaks of it.</summary>
    protected override bool ShowsFirst => true;
}

public sealed class SoundManagerL11D3R2 : SentencesAloud;

public sealed class SoundManagerL11D3R3 : SliderDirector;
