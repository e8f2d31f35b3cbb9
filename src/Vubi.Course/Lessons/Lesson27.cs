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
}

public sealed class SoundManagerL27D1R2 : PracticeDirector;

public sealed class SoundManagerL27D1R3 : SpeakingDirector;

public sealed class SoundManagerL27D2R1 : ReadingDirector;

public sealed class SoundManagerL27D2R2 : ReadAloudDirector;

public sealed class SoundManagerL27D2R3 : SliderDirector;

public sealed class SoundManagerL27D3R1 : ReadingDirector;

public sealed class SoundManagerL27D3R2 : ReadAloudDirector;

public sealed class SoundManagerL27D3R3 : SliderDirector;
