using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 11: rr.</summary>
public sealed class SoundManagerL11D1R1 : LetterPresentation
{
    public override int[] Staying => [0, 1];

    public override string Lights(int syllable) => syllable < 4
        ? "a0-1/1.6 a2/2 b0-2+sparkle+cheer/1 out/0"
        : "a0-1/1.6 a2/2 b0-2+sparkle/0";
}

public sealed class SoundManagerL11D1R2 : PracticeDirector
{
    protected override double FirstPause => 0;
}

public sealed class SoundManagerL11D1R3 : SpeakingDirector;
