/*
 * Presents one letter, and then in turn the sounds that it can stand for, each on a board of its
 * own. The sentence activity shows a board of syllables during its lead and explains its text
 * range by range. Boards are called by name, so the names in the lists and in the steps must
 * agree.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 32: x with its disguises.</summary>
public sealed class SoundManagerL32D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerX", "x", Spot.Middle, InView: true),
        new("ManagerS", "s"),
        new("ManagerK", "ks"),
        new("ManagerJ", "j"),
    ];

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("ManagerS");
        yield return Tell(Pick(opening, 1));
        Out("ManagerS");
        In("ManagerK");
        yield return Tell(Pick(opening, 2));
        Out("ManagerK");
        yield return Tell(Pick(opening, 3));
        In("ManagerJ");
        yield return Tell(Pick(opening, 4));
        Out("ManagerJ");
        yield return Tell(Pick(opening, 5));
    }
}

public sealed class SoundManagerL32D1R2 : PracticeDirector;

public sealed class SoundManagerL32D1R3 : SpeakingDirector;

public sealed class SoundManagerL32D2R1 : WordDirector
{
    protected override double LeadPause => 0;

    protected override int Told => 3;

    protected override Steps Explain()
    {
        yield return Say(Pick(comment, 0));
        // Lights positions 1, 2 and 4, counted from 0, and leaves out 3.
        yield return Say(1, "b1-2,4");
    }

    protected override Steps End() => EndPraising();
}

public sealed class SoundManagerL32D2R2 : WordsAloud
{
    protected override Steps Close() => CloseThenSpeak();
}

public sealed class SoundManagerL32D2R3 : SliderDirector;

public sealed class SoundManagerL32D3R1 : SentenceDirector
{
    public override LetterBoard[] Boards => [new("ManagerInversas", "ax ex ix ox ux")];

    protected override Steps Lead()
    {
        // The board frames the whole inherited lead and goes only when that has finished.
        In("ManagerInversas");
        yield return Run(base.Lead());
        Out("ManagerInversas");
    }

    protected override Steps Explain()
    {
        string[] lit = ["", "b2-12", "b22-29", "b33-42", ""];
        for (var line = 0; line < lit.Length; line++)
        {
            // Called again before each line, not just once before the loop.
            vubi.hablaRapido();
            yield return Say(line, lit[line]);
        }
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL32D3R2 : SentencesAloud;

public sealed class SoundManagerL32D3R3 : SliderDirector;
