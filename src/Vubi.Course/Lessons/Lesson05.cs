using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 5: l.</summary>
public sealed class SoundManagerL5D1R2 : PracticeDirector;

public sealed class SoundManagerL5D1R3 : SpeakingDirector;
