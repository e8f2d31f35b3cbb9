using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 33: w.</summary>
public sealed class SoundManagerL33D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerW", "w", Place.Middle, InView: true),
        new("ManagerU", "u"),
    ];

    protected override Steps Explain()
    {
        In("ManagerU");
        yield return Tell(Pick(opening, 0));
        Out("ManagerU");
        yield return Tell(Pick(opening, 1));
    }
}

public sealed class SoundManagerL33D1R2 : PracticeDirector;

public sealed class SoundManagerL33D1R3 : SpeakingDirector;

public sealed class SoundManagerL33D2R1 : ReadingDirector;

public sealed class SoundManagerL33D2R2 : ReadAloudDirector;

public sealed class SoundManagerL33D2R3 : SliderDirector;

public sealed class SoundManagerL33D3R1 : ReadingDirector;

public sealed class SoundManagerL33D3R2 : ReadAloudDirector;

public sealed class SoundManagerL33D3R3 : SliderDirector;
