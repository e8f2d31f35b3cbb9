using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 12: f.</summary>
public sealed class SoundManagerL12D1R1 : LetterPresentation;

public sealed class SoundManagerL12D1R2 : PracticeDirector;

public sealed class SoundManagerL12D1R3 : SpeakingDirector;
