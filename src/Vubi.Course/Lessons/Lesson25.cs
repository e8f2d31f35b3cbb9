using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 25: ñ.</summary>
public sealed class SoundManagerL25D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards => [new("Managerñ", "ñ", Place.Middle, InView: true)];

    public override string Lights(int syllable) => syllable < 4 ? base.Lights(syllable) : "a0/1.5 a1/1.8 b0-1+sparkle/0";
}

public sealed class SoundManagerL25D1R2 : PracticeDirector;

public sealed class SoundManagerL25D1R3 : SpeakingDirector;
