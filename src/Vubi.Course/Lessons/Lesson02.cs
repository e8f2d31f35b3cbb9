using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 2: p.</summary>
public sealed class SoundManagerL2D1R1 : LetterPresentation;

public sealed class SoundManagerL2D1R2 : SoundManagerL1D1R2;

public sealed class SoundManagerL2D1R3 : SoundManagerL1D1R3;

public sealed class SoundManagerL2D2R1 : ReadingDirector;

public sealed class SoundManagerL2D2R2 : ReadAloudDirector;

public sealed class SoundManagerL2D2R3 : SliderDirector;

public sealed class SoundManagerL2D3R1 : ReadingDirector;

public sealed class SoundManagerL2D3R2 : ReadAloudDirector;

public sealed class SoundManagerL2D3R3 : SliderDirector;
