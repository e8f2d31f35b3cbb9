/*
 * Directs lesson 5: Directors.Of makes the class named after the scene, and what it doesn't
 * override runs as in its base.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 5: l.</summary>
public sealed class SoundManagerL5D1R1 : LetterPresentation;

public sealed class SoundManagerL5D1R2 : PracticeDirector;

public sealed class SoundManagerL5D1R3 : SpeakingDirector;

public sealed class SoundManagerL5D2R1 : WordDirector
{
    /// <summary>
    /// These steps stand in for the base's Explain, which doesn't run.
    /// </summary>
    protected override Steps Explain() => PointOut("/2.7 b0");
}

public sealed class SoundManagerL5D2R2 : FirstWordsAloud;

public sealed class SoundManagerL5D2R3 : SliderWithGoodbye;

public sealed class SoundManagerL5D3R1 : SentenceDirector
{
    /// <summary>The first sentence is there while he speaks of it.</summary>
    protected override bool ShowsFirst => true;
}

public sealed class SoundManagerL5D3R2 : SentencesAloud;

public sealed class SoundManagerL5D3R3 : SliderDirector;
