using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 3: s.</summary>
public sealed class SoundManagerL3D1R1 : LetterPresentation;

public sealed class SoundManagerL3D1R2 : SoundManagerL1D1R2;

public sealed class SoundManagerL3D1R3 : SoundManagerL1D1R3;

public sealed class SoundManagerL3D2R1 : ReadingDirector;

public sealed class SoundManagerL3D2R2 : ReadAloudDirector;

public sealed class SoundManagerL3D2R3 : SliderDirector;

public sealed class SoundManagerL3D3R1 : ReadingDirector;

public sealed class SoundManagerL3D3R2 : ReadAloudDirector;

public sealed class SoundManagerL3D3R3 : SliderDirector;
