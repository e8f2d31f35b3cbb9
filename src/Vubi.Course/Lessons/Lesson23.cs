using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 23: m behind a vowel.</summary>
public sealed class SoundManagerL23D1R1 : VowelFirst;

public sealed class SoundManagerL23D1R2 : PracticeDirector;

public sealed class SoundManagerL23D1R3 : SpeakingDirector;
