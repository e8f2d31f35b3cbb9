using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 13: v.</summary>
public sealed class SoundManagerL13D1R1 : LetterPresentation;
