using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 20: n behind a vowel.</summary>
public sealed class SoundManagerL20D1R1 : VowelFirst
{
    /// <summary>The second line is about both tiles, and they light up.</summary>
    protected override Steps Opening()
    {
        row.Light(new Glow(Tint.Sound, Letter));
        yield return Tell(Pick(opening, 0));
        row.Paint(Tint.Sound);
        yield return Say(Pick(opening, 1));
        row.LeaveAll();
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL20D1R2 : PracticeDirector;

public sealed class SoundManagerL20D1R3 : SpeakingDirector;

public sealed class SoundManagerL20D2R1 : WordDirector
{
    protected override double Parting => 1;

    protected override void Watch() => vubi.espera();

    protected override Steps Syllable(int i)
    {
        yield return Run(base.Syllable(i));
        vubi.espera();
    }
}

public sealed class SoundManagerL20D2R2 : ReadAloudDirector;

public sealed class SoundManagerL20D2R3 : SliderDirector;

public sealed class SoundManagerL20D3R1 : SentenceDirector;

public sealed class SoundManagerL20D3R2 : ReadAloudDirector;

public sealed class SoundManagerL20D3R3 : SliderDirector;
