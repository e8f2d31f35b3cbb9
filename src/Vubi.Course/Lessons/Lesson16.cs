using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 16: j.</summary>
public sealed class SoundManagerL16D1R1 : LetterPresentation
{
    protected override double Breath => .2;
}

public sealed class SoundManagerL16D1R2 : PracticeDirector;

public sealed class SoundManagerL16D1R3 : SpeakingDirector
{
    protected override bool CheersAtStar => true;
}
