using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 13: v.</summary>
public sealed class SoundManagerL13D1R1 : LetterPresentation;

public sealed class SoundManagerL13D1R2 : PracticeDirector;

public sealed class SoundManagerL13D1R3 : SpeakingDirector;
