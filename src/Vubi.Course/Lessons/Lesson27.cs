using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 27: ll.</summary>
public sealed class SoundManagerL27D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasL", "l", Place.Left, InView: true),
        new("ManagerLetrasl", "l", Place.Right, InView: true),
    ];

    public override string Lights(int syllable) => syllable < 4
        ? "a0-1/1.5 a2/1.8 b0-2+sparkle+cheer/1 out/0"
        : "a0-1/1.5 a2/1.8 b0-2+sparkle+out/0";
}

public sealed class SoundManagerL27D1R2 : PracticeDirector;

public sealed class SoundManagerL27D1R3 : SpeakingDirector;
