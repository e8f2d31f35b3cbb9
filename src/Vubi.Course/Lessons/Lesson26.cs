using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Runtime.Animation;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 26: ch.</summary>
public sealed class SoundManagerL26D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasC", "c", Spot.Left, InView: true),
        new("ManagerLetrasH", "h", Spot.Right, InView: true),
    ];
}

public sealed class SoundManagerL26D1R2 : PracticeDirector
{
    /// <summary>All syllables on one board.</summary>
    public Animator Silabas = null!;

    /// <summary>He has much to tell about these syllables, and flies on afterwards.</summary>
    protected override Steps Close()
    {
        Game.Instance<Dragons>()!.ComeToBook();
        Leave();
        yield return Seconds(letters[^1].Length);
        vubi.hablaRapido();
        PlaySingleVoice(Pick(closing, 0));
        yield return Seconds(12);
        Silabas.Fire("In");
        yield return Seconds(22);
        Silabas.Fire("Out");
        Celebrate();
        yield return Seconds(4.2);
    }
}

public sealed class SoundManagerL26D1R3 : SpeakingDirector;

public sealed class SoundManagerL26D2R1 : WordDirector
{
    protected override bool WaitsAtFirstWord => false;

    protected override double LeadPause => 0;

    protected override Steps Explain()
    {
        yield return Say(0, "/.9 b0-1");
        yield return Seconds(.9);
    }

    protected override Steps End() => EndCheering();
}

public sealed class SoundManagerL26D2R2 : WordsAloud
{
    /// <summary>The dragons have heard of the churros.</summary>
    protected override Steps Close()
    {
        yield return Seconds(2);
        yield return Tell(Pick(closing, 0));
        CloseBook();
        Game.Instance<Dragons>()!.ComeToBook();
        yield return Say(Pick(closing, 1));
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL26D2R3 : SliderDirector
{
    protected override Steps Greet()
    {
        if (!debug)
            yield return Run(base.Greet());
    }
}

public sealed class SoundManagerL26D3R1 : SentenceDirector
{
    /// <summary>After the name.</summary>
    const int oracion1Coma = 5;

    /// <summary>A comma comes into the sentence, and changes who is spoken to.</summary>
    protected override Steps Explain()
    {
        yield return Tell(Pick(comment, 0));
        board.Change(oracion1Coma, ",");
        yield return Say(1, $"b{oracion1Coma}");
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL26D3R2 : SentencesAloud
{
    /// <summary>He hasn't read the last sentence yet, and the dragons are back.</summary>
    public override Steps ReadOut(int sentence)
    {
        if (sentence == texts.Length - 1)
            Game.Instance<Dragons>()!.ComeToBook();
        return base.ReadOut(sentence);
    }
}

public sealed class SoundManagerL26D3R3 : SliderDirector;
