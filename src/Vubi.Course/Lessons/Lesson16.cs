/*
 * Directs lesson 16 through the shared bases; a class here overrides one value at most, and
 * Directors.Of needs even the empty ones to find a scene's director.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 16: j.</summary>
public sealed class SoundManagerL16D1R1 : LetterPresentation
{
    protected override double Breath => .2;
}

public sealed class SoundManagerL16D1R2 : PracticeDirector;

public sealed class SoundManagerL16D1R3 : SpeakingDirector
{
    protected override bool CheersAtStar => true;
}

public sealed class SoundManagerL16D2R1 : WordDirector
{
    protected override int Told => 3;
}

public sealed class SoundManagerL16D2R2 : WordsAloud;

public sealed class SoundManagerL16D2R3 : SliderDirector;

public sealed class SoundManagerL16D3R1 : SentenceDirector;

public sealed class SoundManagerL16D3R2 : SentencesAloud;

public sealed class SoundManagerL16D3R3 : SliderDirector;
