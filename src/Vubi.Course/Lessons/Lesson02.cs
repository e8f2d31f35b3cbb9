using Vubi.Course.Activities;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 2: p.</summary>
public sealed class SoundManagerL2D1R1 : LetterPresentation;

public sealed class SoundManagerL2D1R2 : SoundManagerL1D1R2;

public sealed class SoundManagerL2D1R3 : SoundManagerL1D1R3;

/// <summary>Lessons 1 and 2: words with an accent.</summary>
public class SoundManagerL2D2R1 : WordDirector
{
    /// <summary>Points at the accent of the first word.</summary>
    public SceneObject tilde = null!;

    protected override Steps Explain()
    {
        vubi.hablaRapido();
        PlaySingleVoice(Pick(comment, 0));
        yield return Seconds(2.5);
        tilde.SetActive(true);
        yield return Seconds(.2);
        tilde.SetActive(false);
        yield return Seconds(.2);
        tilde.SetActive(true);
        yield return Silence;
        tilde.SetActive(false);
    }
}

public sealed class SoundManagerL2D2R2 : ReadAloudDirector;

/// <summary>Lessons 1, 2, 9 and 10.</summary>
public class SoundManagerL2D2R3 : SliderDirector
{
    protected override double Breath => timeLapseVoice;

    protected override bool EndsGreatly => true;

    protected override Steps Farewell()
    {
        yield return Run(base.Farewell());
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL2D3R1 : SentenceDirector;

public sealed class SoundManagerL2D3R2 : ReadAloudDirector;

/// <summary>Lessons 2 and 9.</summary>
public class SoundManagerL2D3R3 : SoundManagerL3D3R3
{
    protected override bool EndsGreatly => false;
}
