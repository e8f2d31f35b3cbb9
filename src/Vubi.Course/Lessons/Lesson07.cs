/*
 * Directs lesson 7 through classes found by scene name; overrides change how the book appears and
 * how one slider scene is timed.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 7: d.</summary>
public sealed class SoundManagerL7D1R1 : LetterPresentation;

/// <summary>
/// Replaces the base's ShowBook without calling it, so the book is set active and no more.
/// </summary>
public sealed class SoundManagerL7D1R2 : PracticeDirector
{
    /// <summary>He goes on talking with his hands.</summary>
    protected override void ShowBook() => Book.SetActive(true);
}

public sealed class SoundManagerL7D1R3 : SpeakingDirector;

public sealed class SoundManagerL7D2R1 : WordDirector;

public sealed class SoundManagerL7D2R2 : FirstWordsAloud;

public sealed class SoundManagerL7D2R3 : SliderWithGoodbye
{
    protected override double Breath => timeLapseVoice;

    /// <summary>
    /// The same .5 whatever next is.
    /// </summary>
    protected override double Between(int next) => .5;
}

public sealed class SoundManagerL7D3R1 : SentenceDirector;

public sealed class SoundManagerL7D3R2 : SentencesAloud;

public sealed class SoundManagerL7D3R3 : SliderWithGoodbye;
