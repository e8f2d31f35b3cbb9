using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 18: k.</summary>
public sealed class SoundManagerL18D1R1 : LetterPresentation
{
    protected override double Breath => .2;
}

public sealed class SoundManagerL18D1R2 : PracticeDirector;

public sealed class SoundManagerL18D1R3 : SpeakingDirector;
