/*
 * Presents a letter together with boards that come in only while he speaks of them. The word
 * activity changes its voice gesture for one text and has an ending that resumes the path itself.
 * The sentence activity goes through its text line by line, and the reading of sentences closes
 * while he is still talking.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 29: g, and gu before e and i.</summary>
public sealed class SoundManagerL29D1R1 : LetterOnBoard
{
    public override LetterBoard[] Boards =>
    [
        new("ManagerLetrasG", "g", Spot.Middle, InView: true),
        new("Vocales", "a o u"),
        new("Siliente", "gue gui"),
    ];

    protected override Steps Explain()
    {
        yield return Tell(Pick(opening, 0));
        In("Vocales");
        yield return Say(Pick(opening, 1));
        Out("Vocales");
        yield return Seconds(1);
    }

    protected override Steps After(int syllable)
    {
        // Only the third syllable, counted from 0, has a remark; the others end here without a
        // pause.
        if (syllable != 2)
            yield break;
        In("Siliente");
        yield return Tell(Pick(between, 0));
        Out("Siliente");
        vubi.celSuave();
        yield return Lapse;
    }
}

public sealed class SoundManagerL29D1R2 : PracticeDirector;

public sealed class SoundManagerL29D1R3 : SpeakingDirector;

public sealed class SoundManagerL29D2R1 : WordDirector
{
    protected override int Told => 3;

    protected override Steps Read(int i)
    {
        // The reading is started first and waited for only below. Yielding it right here would put
        // off hablaRapido until the reading was over.
        var reading = Run(base.Read(i));
        if (texts[i].Number == Told)
            vubi.hablaRapido();
        yield return reading;
    }

    /// <summary>The a lights up when he comes to speak of it.</summary>
    protected override Steps Explain()
    {
        vubi.celSuave();
        yield return Seconds(1);
        vubi.hablaRapido();
        yield return Say(0, "/9 a1");
        board.Leave();
        yield return Seconds(1);
    }

    protected override Steps End()
    {
        vubi.celSuave();
        // The praise isn't waited for: the board leaves while it plays, and the path resumes 2.5
        // seconds later (1 + 1.5), however long the voice is.
        PlaySingleVoice(Pick(praise, 0));
        board.Leave();
        yield return Seconds(1);
        vubi.lateral();
        yield return Seconds(1.5);
        path.Resume();
    }
}

public sealed class SoundManagerL29D2R2 : WordsAloud
{
    protected override Steps Close() => CloseThenSpeak();
}

public sealed class SoundManagerL29D2R3 : SliderDirector;

public sealed class SoundManagerL29D3R1 : SentenceDirector
{
    /// <summary>Word by word: what each of them does in the sentence.</summary>
    protected override Steps Explain()
    {
        vubi.habla();
        // Entry n belongs to comment line n, so the array needs one entry per line, here 0 to 9. A
        // comma joins ranges: "b15-22,28-30" takes in 8 and 3 characters.
        string[] lit = ["", "a0-1", "a2-6", "", "b0-6", "", "b7-8", "", "b15-22,28-30", ""];
        for (var line = 0; line < lit.Length; line++)
            yield return Say(line, lit[line]);
        yield return Run(SendOff());
    }
}

public sealed class SoundManagerL29D3R2 : SentencesAloud
{
    protected override double PauseAfter(int sentence) => sentence is 1 or 3 ? 2 : 1;

    /// <summary>He flies on while he is still talking.</summary>
    protected override Steps Close()
    {
        PutAway();
        Celebrate();
        // The voice only starts here; the step ends after three seconds whether or not it has
        // finished.
        PlaySingleVoice(Pick(closing, 0));
        yield return Seconds(3);
    }
}

public sealed class SoundManagerL29D3R3 : SliderDirector;
