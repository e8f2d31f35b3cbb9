using Vubi.Course.Activities;
using Vubi.Course.Texts;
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

public sealed class SoundManagerL2D2R2 : WordsAloud
{
    /// <summary>When all is read, the accent of "pío" blinks as he tells about it.</summary>
    protected override Steps Close()
    {
        const int accent = 2;
        SendMicrophoneAway();
        yield return Tell(Pick(farewell, 0));
        var aboutAccent = Pick(farewell, 1);
        PlaySingleVoice(aboutAccent);
        for (var blink = 0; blink < 2; blink++)
        {
            yield return Seconds(.2);
            board.Hide([accent]);
            yield return Seconds(.2);
            board.Light(new Glow(Tint.Fluent, [accent]));
        }
        yield return Seconds(aboutAccent?.Length ?? 0);
        yield return Run(CloseBeforeParty(Pick(closing, 0)));
    }
}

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

public sealed class SoundManagerL2D3R2 : SentencesAloud;

/// <summary>Lessons 2 and 9.</summary>
public class SoundManagerL2D3R3 : SoundManagerL3D3R3
{
    protected override bool EndsGreatly => false;
}
