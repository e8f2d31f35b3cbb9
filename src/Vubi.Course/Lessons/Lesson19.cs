/*
 * Fits one lesson into the shared activities by overriding single steps, which the base classes
 * call. The letter presentation differs most: its opening, syllables, colouring and closing are
 * its own, and they count on syllables 0 to 4. The word and sentence activities replace their
 * explanation, and the remaining classes add nothing.
 */
using Vubi.Course.Activities;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 19: s behind a vowel.</summary>
public sealed class SoundManagerL19D1R1 : LetterPresentation
{
    public override int[] Staying => [1];

    public override int[] InView => [0, 1];

    /// <summary>
    /// In and Out find the board by this name in the closing, so both places must change together.
    /// </summary>
    public override LetterBoard[] Boards => [new("letrasnuevas", "as es is os us")];

    protected override Steps Opening()
    {
        yield return Tell(Pick(opening, 0));
        vubi.frontal();
        yield return Seconds(.5);
    }

    protected override Steps Syllable(int i)
    {
        yield return Seconds(1.7);
        vubi.habla();
        check(i);
        // Syllables 0 to 3 hand timeLapseVoice to Say, the last one hands over 0.
        yield return Say(letters[i], i < 4 ? timeLapseVoice : 0);
    }

    /// <summary>The next vowel comes as soon as the last one has gone.</summary>
    protected override Steps Colour(int syllable)
    {
        yield return Run(base.Colour(syllable));
        // Syllable 3 still brings 4 into view; after 4 there is no next one to show.
        if (syllable < 4)
            row.Show(syllable + 1);
    }

    protected override Steps Closing()
    {
        progresBar.Fire("Out");
        yield return Tell(Pick(closing, 0));
        row.Fire("VocalDestello", 0);
        yield return Say(Pick(closing, 1));
        row.Fire("VocalDestelloOut", 0);
        row.Fire("LetraDestello", 1);
        yield return Say(Pick(closing, 2));
        row.Fire("LetraDestelloOut", 1);
        In("letrasnuevas");
        yield return Say(Pick(closing, 3));
        Out("letrasnuevas");
        row.LeaveAll();
    }
}

public sealed class SoundManagerL19D1R2 : PracticeDirector;

public sealed class SoundManagerL19D1R3 : SpeakingDirector;

public sealed class SoundManagerL19D2R1 : WordDirector
{
    protected override Steps Explain() => PointOut("/2.5 b6");
}

public sealed class SoundManagerL19D2R2 : WordsAloud;

public sealed class SoundManagerL19D2R3 : SliderDirector;

public sealed class SoundManagerL19D3R1 : SentenceDirector
{
    protected override Steps Come(int i)
    {
        // Bring is not waited for; the fixed second is the only pause here.
        Bring(i);
        yield return Seconds(1);
    }

    protected override Steps Explain()
    {
        yield return Tell(Pick(comment, 0));
        board.Leave();
        yield return Seconds(1);
        vubi.celSuave();
    }
}

public sealed class SoundManagerL19D3R2 : SentencesAloud;

public sealed class SoundManagerL19D3R3 : SliderDirector;
