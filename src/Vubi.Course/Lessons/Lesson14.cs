/*
 * Directs lesson 14 through the shared bases, with a single override, for explaining the words.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 14: h, which says nothing.</summary>
public sealed class SoundManagerL14D1R1 : LetterPresentation;

public sealed class SoundManagerL14D1R2 : PracticeDirector;

public sealed class SoundManagerL14D1R3 : SpeakingDirector;

public sealed class SoundManagerL14D2R1 : WordDirector
{
    /// <summary>
    /// Replaces the base's Explain with the steps PointOut makes of this text.
    /// </summary>
    protected override Steps Explain() => PointOut("/2.9 b0");
}

public sealed class SoundManagerL14D2R2 : WordsAloud;

public sealed class SoundManagerL14D2R3 : SliderDirector;

public sealed class SoundManagerL14D3R1 : SentenceDirector;

/// <summary>
/// Directors.Of looks for SoundManagerL14D3R2 first and then reaches this class by the shorter
/// title, SM.
/// </summary>
public sealed class SML14D3R2 : SentencesAloud;

public sealed class SoundManagerL14D3R3 : SliderDirector;
