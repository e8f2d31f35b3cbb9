/*
 * Directs lesson 4 with one class for each scene, found by its name; the overrides touch the book
 * and some waits.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 4: t.</summary>
public sealed class SoundManagerL4D1R1 : LetterPresentation;

/// <summary>
/// ShowBook doesn't call the base's: the book is set active, and nothing else happens at that step.
/// </summary>
public sealed class SoundManagerL4D1R2 : PracticeDirector
{
    /// <summary>He goes on talking with his hands.</summary>
    protected override void ShowBook() => Book.SetActive(true);
}

public sealed class SoundManagerL4D1R3 : SpeakingDirector;

public sealed class SoundManagerL4D2R1 : WordDirector;

public sealed class SoundManagerL4D2R2 : FirstWordsAloud;

public sealed class SoundManagerL4D2R3 : SliderWithGoodbye
{
    protected override double Breath => timeLapseVoice;
}

public sealed class SoundManagerL4D3R1 : SentenceDirector
{
    protected override double Arrival => 5;

    protected override double Answer => 0;
}

public sealed class SoundManagerL4D3R2 : SentencesAloud;

public sealed class SoundManagerL4D3R3 : SliderWithGoodbye;
