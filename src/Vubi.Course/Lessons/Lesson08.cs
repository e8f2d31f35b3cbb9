using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 8: b.</summary>
public sealed class SoundManagerL8D1R1 : LetterPresentation
{
    public override bool HasTimedIntro => true;
}
