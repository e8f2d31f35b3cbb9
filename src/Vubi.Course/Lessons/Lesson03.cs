using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 3: s.</summary>
public sealed class SoundManagerL3D1R1 : LetterPresentation;

public sealed class SoundManagerL3D1R2 : SoundManagerL1D1R2;

public sealed class SoundManagerL3D1R3 : SoundManagerL1D1R3;

public sealed class SoundManagerL3D2R1 : WordDirector;

public class SoundManagerL3D2R2 : WordsAloud
{
    protected override Steps Close()
    {
        SendMicrophoneAway();
        yield return Tell(Pick(farewell, 0));
        yield return Run(CloseBeforeParty(Pick(farewell, 1)));
    }
}

/// <summary>Lessons 3, 4, 7 and 8.</summary>
public class SoundManagerL3D2R3 : SoundManagerL5D2R3
{
    protected override double Breath => timeLapseVoice;
}

public sealed class SoundManagerL3D3R1 : SentenceDirector
{
    protected override double Arrival => 5;

    protected override double Answer => 0;
}

public sealed class SoundManagerL3D3R2 : SentencesAloud;

/// <summary>Lessons 2, 3, 4, 7 and 9.</summary>
public class SoundManagerL3D3R3 : SliderDirector
{
    protected override Steps Farewell() => SpeakThenLeave();
}
