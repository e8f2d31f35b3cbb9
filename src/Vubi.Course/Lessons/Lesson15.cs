using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 15: c with its two sounds.</summary>
public sealed class SoundManagerL15D1R1 : LetterPresentation
{
    protected override double Breath => .2;

    public override LetterBoard[] Boards =>
    [
        new("Vocales", "a o u"),
        new("VocalesV2", "e i"),
        new("Z", "z"),
    ];

    protected override Steps Intro()
    {
        yield return Run(base.Intro());
        // said while he flies on
        PlaySingleVoice(Pick(intro, 2));
    }

    protected override Steps Opening()
    {
        In("Vocales");
        yield return Tell(Pick(opening, 0));
        Out("Vocales");
        In("VocalesV2");
        yield return Tell(Pick(opening, 1));
        Out("VocalesV2");
        In("Z");
        yield return Tell(Pick(opening, 2));
        Out("Z");
        yield return Tell(Pick(opening, 3));
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL15D1R2 : PracticeDirector;

public sealed class SoundManagerL15D1R3 : SpeakingDirector;

public sealed class SoundManagerL15D2R1 : ReadingDirector;

public sealed class SoundManagerL15D2R2 : ReadAloudDirector;

public sealed class SoundManagerL15D2R3 : SliderDirector;

public sealed class SoundManagerL15D3R1 : ReadingDirector;

public sealed class SoundManagerL15D3R2 : ReadAloudDirector;

public sealed class SoundManagerL15D3R3 : SliderDirector;
