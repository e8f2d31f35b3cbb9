using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 7: d.</summary>
public sealed class SoundManagerL7D1R1 : LetterPresentation
{
    public override bool HasTimedIntro => true;
}
