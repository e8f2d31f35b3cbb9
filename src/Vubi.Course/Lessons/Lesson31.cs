/*
 * Presents one letter, with a second board of two other letters during the first spoken line. The
 * word and reading activities choose shared endings, and the others run as inherited.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 31: z.</summary>
public sealed class SoundManagerL31D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerZ", "z", Spot.Middle, InView: true),
        new("SC", "s c"),
    ];

    protected override Steps Explain()
    {
        In("SC");
        yield return Tell(Pick(opening, 0));
        Out("SC");
        yield return Say(Pick(opening, 1));
    }
}

public sealed class SoundManagerL31D1R2 : PracticeDirector;

public sealed class SoundManagerL31D1R3 : SpeakingDirector;

public sealed class SoundManagerL31D2R1 : WordDirector
{
    protected override double LeadPause => 0;

    protected override Steps End() => EndPraising();
}

public sealed class SoundManagerL31D2R2 : WordsAloud
{
    protected override Steps Close() => CloseThenSpeak();
}

public sealed class SoundManagerL31D2R3 : SliderDirector;

public sealed class SoundManagerL31D3R1 : SentenceDirector;

public sealed class SoundManagerL31D3R2 : SentencesAloud;

public sealed class SoundManagerL31D3R3 : SliderDirector;
