/*
 * Shows one letter twice, on two boards side by side, and adapts the other activities by small
 * overrides. Two of them turn the party off, and the word and sentence activities explain in their
 * own way before control goes back to the inherited course.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 27: ll.</summary>
public sealed class SoundManagerL27D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasL", "l", Spot.Left, InView: true),
        new("ManagerLetrasl", "l", Spot.Right, InView: true),
    ];
}

public sealed class SoundManagerL27D1R2 : PracticeDirector
{
    public override bool HasParty => false;
}

public sealed class SoundManagerL27D1R3 : SpeakingDirector;

public sealed class SoundManagerL27D2R1 : WordDirector
{
    protected override bool WaitsAtFirstWord => false;

    protected override double LeadPause => 0;

    protected override Steps Explain()
    {
        vubi.celSuave();
        yield return Seconds(1);
        vubi.hablaRapido();
        // The mark carries a delay of .9 before its range, and the wait below lasts just as long.
        yield return Say(0, "/.9 b0-1");
        yield return Seconds(.9);
    }

    protected override Steps End() => EndCheering();
}

public sealed class SoundManagerL27D2R2 : WordsAloud
{
    public override bool HasParty => false;

    protected override Steps Close() => CloseThenSpeak();
}

public sealed class SoundManagerL27D2R3 : SliderDirector;

public sealed class SoundManagerL27D3R1 : SentenceDirector
{
    /// <summary>The sentence has gone while he speaks of it.</summary>
    protected override Steps Explain()
    {
        // The board leaves before the comment is told, and the sound plays only once the telling
        // is over.
        board.Leave();
        yield return Tell(Pick(comment, 0));
        magicD1.Play();
        vubi.celSuave();
        yield return Seconds(1);
    }
}

public sealed class SoundManagerL27D3R2 : SentencesAloud
{
    public override bool HasParty => false;
}

public sealed class SoundManagerL27D3R3 : SliderDirector;
