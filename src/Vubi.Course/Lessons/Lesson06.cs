/*
 * Directs lesson 6 through the shared bases, with a single override, for the first sentence. The
 * empty classes must stay: without one, Directors.Of throws for its scene.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 6: n.</summary>
public sealed class SoundManagerL6D1R1 : LetterPresentation;

public sealed class SoundManagerL6D1R2 : PracticeDirector;

public sealed class SoundManagerL6D1R3 : SpeakingDirector;

public sealed class SoundManagerL6D2R1 : WordDirector;

public sealed class SoundManagerL6D2R2 : FirstWordsAloud;

public sealed class SoundManagerL6D2R3 : SliderWithGoodbye;

public sealed class SoundManagerL6D3R1 : SentenceDirector
{
    /// <summary>The first sentence is there while he speaks of it.</summary>
    protected override bool ShowsFirst => true;
}

public sealed class SoundManagerL6D3R2 : SentencesAloud;

public sealed class SoundManagerL6D3R3 : SliderDirector;
