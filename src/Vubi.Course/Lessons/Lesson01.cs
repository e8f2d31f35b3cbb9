using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 1: m.</summary>
public sealed class SoundManagerL1D1R1 : LetterPresentation
{
    /// <summary>Shows the help again; only the first lesson has it.</summary>
    public SceneObject? button_Vavoruv;

    /// <summary>Called by the path before the first letters light up.</summary>
    public void Vavoruv() => Run(_Vavoruv());

    Steps _Vavoruv()
    {
        button_Vavoruv!.SetActive(true);
        yield return Seconds(1);
        Game.Instance<TutorialManager>()!.tutorial_1();
    }
}

public sealed class SoundManagerL1D1R2 : FirstFlights
{
    /// <summary>Shows how to fly and how to read.</summary>
    public bool tutorial_Video;

    protected override void Free()
    {
        base.Free();
        if (tutorial_Video)
            Run(ShowFlying());
    }

    Steps ShowFlying()
    {
        yield return Seconds(2);
        Game.Instance<TutorialManager>()!.tutorial_2();
    }

    protected override void ShowBook()
    {
        base.ShowBook();
        if (tutorial_Video)
            Game.Instance<TutorialManager>()!.tutorial_3();
    }
}

public sealed class SoundManagerL1D1R3 : SpeakingDirector
{
    protected override int? LessonsDone => Place.Lesson - 1;
}

public sealed class SoundManagerL1D2R1 : AccentedWords
{
    /// <summary>The first word is there before he speaks of it.</summary>
    protected override Steps Begin()
    {
        yield return Run(Come(0));
        yield return Tell(Pick(lead, 0));
    }
}

public sealed class SoundManagerL1D2R2 : WordsAloud
{
    protected override Steps Close() => CloseBeforeParty(Pick(closing, 0), Pick(closing, 1));
}

public sealed class SoundManagerL1D2R3 : SliderWithTime
{
    /// <summary>Shows how to pull. Time stands still until the child has seen it.</summary>
    protected override void ShowFirst()
    {
        Game.Instance<TutorialManager>()!.tutorial_4();
        base.ShowFirst();
    }
}

public sealed class SoundManagerL1D3R1 : SentenceDirector;

public sealed class SoundManagerL1D3R2 : SentencesAloud
{
    /// <summary>His first words are for the child, beside what it has read; then there is a party.</summary>
    protected override Steps Close()
    {
        SendMicrophoneAway();
        progressBar.Leave();
        yield return Seconds(1);
        yield return Tell(Pick(closing, 0));
        vubi.frontal();
        CloseBook();
        yield return Seconds(1);
        yield return Run(Party(Pick(closing, 1)));
    }
}

public sealed class SoundManagerL1D3R3 : SliderDirector
{
    protected override double Breath => 0;

    protected override bool EndsGreatly => false;

    protected override bool CheersAtStar => false;

    protected override double Between(int next) => next == 1 ? 1 : 0;

    /// <summary>The last sentence leaves as he begins to speak.</summary>
    protected override Steps ClearAway()
    {
        SendMicrophoneAway();
        yield return Seconds(1);
        oraciones[^1].Board.Leave();
    }

    protected override Steps Farewell()
    {
        yield return Run(base.Farewell());
        yield return Seconds(1);
    }
}
