using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 21: l behind a vowel.</summary>
public sealed class SoundManagerL21D1R1 : VowelFirst;

public sealed class SoundManagerL21D1R2 : PracticeDirector;

public sealed class SoundManagerL21D1R3 : SpeakingDirector;
