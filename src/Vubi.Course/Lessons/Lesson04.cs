using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 4: t.</summary>
public sealed class SoundManagerL4D1R1 : LetterPresentation;

public sealed class SoundManagerL4D1R2 : PracticeDirector
{
    /// <summary>He goes on talking with his hands.</summary>
    protected override void ShowBook() => Book.SetActive(true);
}

public sealed class SoundManagerL4D1R3 : SpeakingDirector;

public sealed class SoundManagerL4D2R1 : WordDirector;

public sealed class SoundManagerL4D2R2 : WordsAloud
{
    protected override Steps Close() => CloseBeforeParty(Pick(farewell, 0), Pick(farewell, 1));
}

public sealed class SoundManagerL4D2R3 : SliderDirector
{
    protected override double Breath => timeLapseVoice;

    protected override Steps Farewell() => SpeakThenLeave();
}

public sealed class SoundManagerL4D3R1 : SentenceDirector
{
    protected override double Arrival => 5;

    protected override double Answer => 0;
}

public sealed class SoundManagerL4D3R2 : SentencesAloud;

public sealed class SoundManagerL4D3R3 : SliderDirector
{
    protected override Steps Farewell() => SpeakThenLeave();
}
