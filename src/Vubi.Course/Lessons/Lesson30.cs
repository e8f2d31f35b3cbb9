/*
 * Presents the combinations of one letter, with a board for each group that comes in while he
 * tells about it, both in the explanation and between syllables. The word activity returns to two
 * syllables after one of its texts and reuses check with a special number to light them
 * differently. The remaining activities override closings, explanations or pauses, or run as
 * inherited.
 */
using Vubi.Course.Activities;
using Vubi.Course.Texts;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 30: All that g can do: ge and gi, güe and güi, and ag.</summary>
public sealed class SoundManagerL30D1R1 : LetterOnBoard
{
    /// <summary>
    /// The last of the syllables that have a remark, counted from 0.
    /// </summary>
    const int Ag = 4;

    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasG", "g", Spot.Middle, InView: true),
        new("Vocales", "a o u", Spot.AboveLeft),
        new("Siliente", "gue gui", Spot.AboveRight),
        new("J", "ge gi", Spot.AboveRight),
        new("Diarisis", "ü"),
        new("Gue", "güe güi"),
        new("Ag", "ag", Spot.Middle),
    ];

    protected override Steps Intro()
    {
        yield return Seconds(3);
        yield return Tell(Pick(intro, 0));
        // Control passes on only after the intro line has been told.
        GoOn();
    }

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("Vocales");
        yield return Say(Pick(opening, 1));
        // This board and "J" share the spot above right, so one has to go out before the other
        // comes in. "Vocales" stays through both.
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

    /// <summary>What he tells about stands on a board meanwhile: ge and gi, güe and güi, ag.</summary>
    protected override Steps After(int syllable)
    {
        if (syllable is not (1 or 3 or Ag))
            yield break;
        var board = syllable switch { 1 => "J", 3 => "Gue", _ => "Ag" };
        In(board);
        // Whole-number division turns the syllable into the remark: 1 gives 0, 3 gives 1 and 4
        // gives 2. Another syllable in the test above needs this sum and the board choice checked
        // again.
        yield return Tell(Pick(between, syllable / 2));
        Out(board);
        vubi.celSuave();
        yield return Lapse;
    }
}

public sealed class SoundManagerL30D1R2 : PracticeDirector;

public sealed class SoundManagerL30D1R3 : SpeakingDirector;

public sealed class SoundManagerL30D2R1 : WordDirector
{
    protected override Steps Colour(int syllable)
    {
        // The log entry follows the finished colouring, and only for syllables 0 and 1.
        yield return Run(base.Colour(syllable));
        if (syllable < 2)
            Game.Log.Write("aca");
    }

    /// <summary>The syllable in view, without sparkles.</summary>
    const int OnceMore = 5;

    public override void check(int i)
    {
        // OnceMore isn't the number of a syllable to look up but a switch: it lights whatever the
        // row shows at the moment. The lights run without being waited for, so the caller can
        // speak at once.
        if (i == OnceMore)
            Run(Light(row, Timeline.Of("a0 a1 a2 b0-2/1.3 front+out/0")));
        else
            base.check(i);
    }

    /// <summary>After pingüino he shows the two syllables with the dots once more.</summary>
    protected override Steps After(int i)
    {
        yield return Run(base.After(i));
        // The number of the text decides, not its place i; for other texts only the inherited step
        // runs.
        if (texts[i].Number != 4)
            yield break;
        yield return Tell(Pick(comment, 0));
        vubi.espera();
        foreach (var syllable in (int[])[2, 3])
        {
            // Show must come before check, because check gets OnceMore instead of 2 or 3 and so
            // can't tell which syllable is meant. The number of the syllable still picks the
            // letter voice below.
            Show(syllable);
            yield return Lapse;
            vubi.habla();
            check(OnceMore);
            yield return Say(letters[syllable], timeLapseVoice);
        }
        vubi.habla();
        yield return Say(Pick(comment, 1));
        vubi.celSuave();
        yield return Seconds(1);
    }

    protected override int Told => 0;

    /// <summary>
    /// The board stays while leaving does nothing, and goes only in the left step.
    /// </summary>
    protected override Steps End() => EndCheering(leaving: () => { }, left: board.Leave);
}

public sealed class SoundManagerL30D2R2 : WordsAloud
{
    /// <summary>The last praise is for the last word, too.</summary>
    protected override Steps Close()
    {
        yield return Seconds(2);
        // Takes the last entry, so the list must not be empty.
        yield return Tell(aciertos[^1]);
        CloseBook();
        yield return Say(Pick(closing, 0));
        yield return Run(Party(Pick(farewell, 0)));
    }
}

public sealed class SoundManagerL30D2R3 : SliderDirector;

public sealed class SoundManagerL30D3R1 : SentenceDirector
{
    protected override Steps Explain()
    {
        vubi.habla();
        yield return Say(Pick(comment, 0));
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL30D3R2 : SentencesAloud
{
    /// <summary>
    /// Sentences count from 0: the second and fourth are followed by 2, the others by 1.
    /// </summary>
    protected override double PauseAfter(int sentence) => sentence is 1 or 3 ? 2 : 1;
}

public sealed class SoundManagerL30D3R3 : SliderDirector;
