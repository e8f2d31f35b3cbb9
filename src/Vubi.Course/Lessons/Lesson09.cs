using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 9: r, as a word begins with it.</summary>
public sealed class SoundManagerL9D1R1 : LetterPresentation;

public sealed class SoundManagerL9D1R2 : PracticeDirector
{
    protected override double BookWait => 1;
}

public sealed class SoundManagerL9D1R3 : SpeakingDirector;

public sealed class SoundManagerL9D2R1 : ReadingDirector;

public sealed class SoundManagerL9D2R2 : ReadAloudDirector;

public sealed class SoundManagerL9D2R3 : SliderDirector;

public sealed class SoundManagerL9D3R1 : ReadingDirector;

public sealed class SoundManagerL9D3R2 : ReadAloudDirector;

public sealed class SoundManagerL9D3R3 : SliderDirector;
