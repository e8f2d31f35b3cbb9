using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 14: h, which says nothing.</summary>
public sealed class SoundManagerL14D1R1 : LetterPresentation
{
    /// <summary>While the h lights up he lays a finger on his mouth.</summary>
    public override string Lights(int syllable) => syllable < 4
        ? "a0+hush/1.6 a1+talk/2 b0-1+sparkle+cheer/1 out/0"
        : "a0+hush/1.6 a1+talk/2 b0-1+sparkle/0";
}

public sealed class SoundManagerL14D1R2 : PracticeDirector;

public sealed class SoundManagerL14D1R3 : SpeakingDirector;
