using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 23: m behind a vowel.</summary>
public sealed class SoundManagerL23D1R1 : VowelFirst;

public sealed class SoundManagerL23D1R2 : PracticeDirector;

public sealed class SoundManagerL23D1R3 : SpeakingDirector;

public sealed class SoundManagerL23D2R1 : ReadingDirector;

public sealed class SoundManagerL23D2R2 : ReadAloudDirector;

public sealed class SoundManagerL23D2R3 : SliderDirector;

public sealed class SoundManagerL23D3R1 : ReadingDirector;

public sealed class SML23D3R2 : ReadAloudDirector;

public sealed class SoundManagerL23D3R3 : SliderDirector;
