using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 28: y.</summary>
public sealed class SoundManagerL28D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards => [new("ManagerY", "y", Place.Middle, InView: true)];
}

public sealed class SoundManagerL28D1R2 : PracticeDirector;

public sealed class SoundManagerL28D1R3 : SpeakingDirector;

public sealed class SoundManagerL28D2R1 : ReadingDirector;

public sealed class SoundManagerL28D2R2 : ReadAloudDirector;

public sealed class SoundManagerL28D2R3 : SliderDirector;

public sealed class SoundManagerL28D3R1 : ReadingDirector;

public sealed class SoundManagerL28D3R2 : ReadAloudDirector;

public sealed class SoundManagerL28D3R3 : SliderDirector;
