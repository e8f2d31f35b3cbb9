using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 21: l behind a vowel.</summary>
public sealed class SoundManagerL21D1R1 : VowelFirst;

public sealed class SoundManagerL21D1R2 : PracticeDirector;

public sealed class SoundManagerL21D1R3 : SpeakingDirector;

public sealed class SoundManagerL21D2R1 : ReadingDirector;

public sealed class SoundManagerL21D2R2 : ReadAloudDirector;

public sealed class SoundManagerL21D2R3 : SliderDirector;

public sealed class SoundManagerL21D3R1 : ReadingDirector;

public sealed class SML21D3R2 : ReadAloudDirector;

public sealed class SoundManagerL21D3R3 : SliderDirector;
