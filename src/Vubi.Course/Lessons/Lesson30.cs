using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 30: All that g can do: ge and gi, güe and güi, and ag.</summary>
public sealed class SoundManagerL30D1R1 : LetterOnBoard
{
    const int Ag = 4;

    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasG", "g", Place.Middle, InView: true),
        new("Vocales", "a o u", Place.AboveLeft),
        new("Siliente", "gue gui", Place.AboveRight),
        new("J", "ge gi", Place.AboveRight),
        new("Diarisis", "ü"),
        new("Gue", "güe güi"),
        new("Ag", "ag", Place.Left),
        new("KC", "k c", Place.Right),
    ];

    /// <summary>The g stands alone where it closes a syllable.</summary>
    public override string Shown(int syllable, string item) => syllable == Ag ? "g" : item;

    public override IEnumerable<Utterance> Said(string item, Timeline lights) => item == "ag"
        ? [new(Speech.OfSounds("g"), 0), new(Speech.OfSyllable(item), 2.9)]
        : base.Said(item, lights);

    protected override Steps Intro()
    {
        yield return Seconds(3);
        yield return Tell(Pick(intro, 0));
        GoOn();
    }

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("Vocales");
        yield return Say(Pick(opening, 1));
        In("Siliente");
        yield return Say(Pick(opening, 2));
        Out("Siliente");
        In("J");
        yield return Say(Pick(opening, 3));
        Out("J", "Vocales");
        In("Diarisis");
        yield return Say(Pick(opening, 4));
        Out("Diarisis");
        In("Gue");
        yield return Say(Pick(opening, 5));
        Out("Gue");
        yield return Say(Pick(opening, 6));
    }

    protected override Steps After(int syllable)
    {
        switch (syllable)
        {
            case 1 or 3:
                yield return Tell(Pick(between, syllable / 2));
                vubi.celSuave();
                yield return Lapse;
                break;
            case Ag:
                In("Ag", "KC");
                yield return Tell(Pick(between, 2));
                break;
        }
    }

    protected override Steps Closing()
    {
        foreach (var line in closing)
        {
            vubi.hablaRapido();
            progresBar.Fire("Out");
            row.LeaveAll();
            yield return Lapse;
            var said = Say(line);
            Out("KC");
            yield return Seconds(1);
            Out("Ag");
            yield return said;
            vubi.celSuave();
            yield return Lapse;
        }
    }
}

public sealed class SoundManagerL30D1R2 : PracticeDirector;

public sealed class SoundManagerL30D1R3 : SpeakingDirector;

public sealed class SoundManagerL30D2R1 : ReadingDirector;

public sealed class SoundManagerL30D2R2 : ReadAloudDirector;

public sealed class SoundManagerL30D2R3 : SliderDirector;

public sealed class SoundManagerL30D3R1 : ReadingDirector;

public sealed class SoundManagerL30D3R2 : ReadAloudDirector;

public sealed class SoundManagerL30D3R3 : SliderDirector;
