using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 9: r, as a word begins with it.</summary>
public sealed class SoundManagerL9D1R1 : LetterPresentation;

public sealed class SoundManagerL9D1R2 : PracticeDirector
{
    protected override double BookWait => 1;
}

public sealed class SoundManagerL9D1R3 : SpeakingDirector;
