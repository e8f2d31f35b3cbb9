using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 4: t.</summary>
public sealed class SoundManagerL4D1R2 : PracticeDirector
{
    /// <summary>He goes on talking with his hands.</summary>
    protected override void ShowBook() => Book.SetActive(true);
}

public sealed class SoundManagerL4D1R3 : SpeakingDirector;
