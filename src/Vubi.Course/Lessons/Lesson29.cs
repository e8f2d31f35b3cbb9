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

    public override string Lights(int syllable) => syllable switch
    {
        < 3 => "a0/1.5 a1/2 b0-1+sparkle+cheer/1 out/0",
        3 => "a0/1.5 a1/.3 a2/1.8 b0-2+sparkle+cheer/1 out/0",
        _ => "a0/1.5 a1/.3 a2/1.8 b0-2+sparkle/1 out/0",
    };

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
