using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 32: x with its disguises.</summary>
public sealed class SoundManagerL32D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerX", "x", Place.Middle, InView: true),
        new("ManagerS", "s"),
        new("ManagerK", "ks"),
        new("ManagerJ", "j"),
    ];

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("ManagerS");
        yield return Tell(Pick(opening, 1));
        Out("ManagerS");
        In("ManagerK");
        yield return Tell(Pick(opening, 2));
        Out("ManagerK");
        yield return Tell(Pick(opening, 3));
        In("ManagerJ");
        yield return Tell(Pick(opening, 4));
        Out("ManagerJ");
        yield return Tell(Pick(opening, 5));
    }
}

public sealed class SoundManagerL32D1R2 : PracticeDirector;

public sealed class SoundManagerL32D1R3 : SpeakingDirector;

public sealed class SoundManagerL32D2R1 : ReadingDirector;

public sealed class SoundManagerL32D2R2 : ReadAloudDirector;

public sealed class SoundManagerL32D2R3 : SliderDirector;

public sealed class SoundManagerL32D3R1 : ReadingDirector;

public sealed class SoundManagerL32D3R2 : ReadAloudDirector;

public sealed class SoundManagerL32D3R3 : SliderDirector;
