using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 25: ñ.</summary>
public sealed class SoundManagerL25D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards => [new("Managerñ", "ñ", Place.Middle, InView: true)];
}

public sealed class SoundManagerL25D1R2 : PracticeDirector;

public sealed class SoundManagerL25D1R3 : SpeakingDirector;

public sealed class SoundManagerL25D2R1 : ReadingDirector;

public sealed class SoundManagerL25D2R2 : ReadAloudDirector;

public sealed class SoundManagerL25D2R3 : SliderDirector;

public sealed class SoundManagerL25D3R1 : ReadingDirector;

public sealed class SoundManagerL25D3R2 : ReadAloudDirector;

public sealed class SoundManagerL25D3R3 : SliderDirector;
