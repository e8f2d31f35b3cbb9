/*
 * Gives the parts of lesson 33 as subclasses of shared activity classes, overriding only what
 * differs here; four of them have empty bodies and run just as their base does.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 33: w.</summary>
public sealed class SoundManagerL33D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerW", "w", Spot.Middle, InView: true),
        new("ManagerU", "u"),
    ];

    protected override Steps Explain()
    {
        // The name must match the one in Boards. The u is brought in for the first opening line
        // only and is out before the second.
        In("ManagerU");
        yield return Tell(Pick(opening, 0));
        Out("ManagerU");
        yield return Tell(Pick(opening, 1));
    }
}

public sealed class SoundManagerL33D1R2 : PracticeDirector;

public sealed class SoundManagerL33D1R3 : SpeakingDirector;

public sealed class SoundManagerL33D2R1 : WordDirector
{
    protected override double LeadPause => 0;

    protected override Steps End() => EndPraising();
}

public sealed class SoundManagerL33D2R2 : WordsAloud
{
    /// <summary>The last praise is for the last word, too.</summary>
    protected override Steps Close()
    {
        yield return Seconds(2);
        // Takes the last entry, so an empty list would throw here.
        yield return Tell(aciertos[^1]);
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL33D2R3 : SliderDirector;

public sealed class SoundManagerL33D3R1 : SentenceDirector
{
    protected override Steps Explain()
    {
        yield return Tell(Pick(comment, 0));
        vubi.hablaRapido();
        yield return Say(1, "b0-5");
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL33D3R2 : SentencesAloud;

/// <summary>
/// The name returned here is a key in SceneList, built by StoryStage, so both must be renamed
/// together.
/// </summary>
public sealed class SoundManagerL33D3R3 : SliderDirector
{
    /// <summary>All letters are learned: the stories begin.</summary>
    protected override string Afterwards => "VideoVavoruv";
}
