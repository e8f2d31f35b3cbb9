using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 6: n.</summary>
public sealed class SoundManagerL6D1R2 : PracticeDirector;

public sealed class SoundManagerL6D1R3 : SoundManagerL5D1R3;
