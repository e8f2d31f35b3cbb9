using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 10: r between two vowels.</summary>
public sealed class SoundManagerL10D1R1 : LetterPresentation
{
    public override int[] Staying => [1];

    /// <summary>One long line: the vowels come in as he speaks of them.</summary>
    protected override Steps Opening()
    {
        vubi.hablaRapido();
        PlaySingleVoice(Pick(opening, 0));
        yield return Seconds(8);
        row.Show(0);
        yield return Seconds(24);
        vubi.frontal();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL10D1R2 : PracticeDirector
{
    protected override double BookWait => 1;

    protected override double[] BookPauses => [.5, 0];
}

public sealed class SoundManagerL10D1R3 : SpeakingDirector
{
    protected override bool CheersAtStar => true;
}

public sealed class SoundManagerL10D2R1 : WordDirector
{
    public override int[] Staying => [1];

    protected override double Look => 1.5;

    protected override Steps End()
    {
        board.Leave();
        yield return Tell(Pick(closing, 0));
        GoOn();
    }
}

public sealed class SoundManagerL10D2R2 : WordsAloud
{
    /// <summary>He has said all at the book.</summary>
    public override bool SaysFarewell => false;

    protected override Steps Close() => Party(Pick(farewell, 0));
}

public sealed class SoundManagerL10D2R3 : SliderWithTime;

public sealed class SoundManagerL10D3R1 : SentenceDirector
{
    public override int[] Staying => [1];

    public override int[] InView => [1];

    /// <summary>He leads over to the sentences in any case.</summary>
    protected override Steps BeginAtOnce() => Begin();

    protected override double Look => 1.5;

    protected override double Rest => 0;
}

public sealed class SoundManagerL10D3R2 : SentencesAloud
{
    protected override double IntroWait => 4.8;

    /// <summary>The stars are there already, and fly ahead to the book.</summary>
    protected override Steps Introduce()
    {
        progressBar.Object.SetActive(true);
        yield return Run(base.Introduce());
        progressBar.Leave();
    }
}

public sealed class SoundManagerL10D3R3 : SliderDirector
{
    protected override bool EndsGreatly => false;
}
