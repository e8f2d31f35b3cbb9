using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 29: g, and gu before e and i.</summary>
public sealed class SoundManagerL29D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasG", "g", Place.Middle, InView: true),
        new("Vocales", "a o u"),
        new("Siliente", "gue gui"),
    ];

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("Vocales");
        yield return Say(Pick(opening, 1));
        Out("Vocales");
        yield return Seconds(1);
    }

    protected override Steps After(int syllable)
    {
        if (syllable != 2)
            yield break;
        In("Siliente");
        yield return Tell(Pick(between, 0));
        Out("Siliente");
        vubi.celSuave();
        yield return Lapse;
    }
}

public sealed class SoundManagerL29D1R2 : PracticeDirector;

public sealed class SoundManagerL29D1R3 : SpeakingDirector;

public sealed class SoundManagerL29D2R1 : ReadingDirector;

public sealed class SoundManagerL29D2R2 : ReadAloudDirector;

public sealed class SoundManagerL29D2R3 : SliderDirector;

public sealed class SoundManagerL29D3R1 : ReadingDirector;

public sealed class SoundManagerL29D3R2 : ReadAloudDirector;

public sealed class SoundManagerL29D3R3 : SliderDirector;
