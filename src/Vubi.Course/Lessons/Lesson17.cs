/*
 * Directs lesson 17, where syllables 1 and 2 are que and qui. Five directors override Show in the
 * same way: the base shows the syllable, then SparkleAfterQu lets the row's third tile sparkle if
 * it is one of those two. Other overrides tell extra lines, change waits or write to the log. As
 * elsewhere, the scene's name picks the class.
 */
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;

namespace Vubi.Course.Lessons;

/// <summary>Lesson 17: c, and qu before e and i.</summary>
public sealed class SoundManagerL17D1R1 : LetterPresentation
{
    protected override double Breath => .2;

    public override int[] Staying => [];

    public override int[] InView => [0];

    public override LetterBoard[] Boards => [new("VocalesSolas", "e i")];

    /// <summary>The q comes with its friend, the u.</summary>
    protected override Steps Opening()
    {
        yield return Tell(Pick(opening, 0));
        // Tell is yielded above, so the row changes when the first line is over.
        row.Set(1);
        row.ComeAgain(0, 1);
        yield return Say(Pick(opening, 1));
        // The vowels are in for the third line alone, under the name Boards gives them; then the
        // row leaves too, before the two seconds of rest.
        In("VocalesSolas");
        yield return Say(Pick(opening, 2));
        Out("VocalesSolas");
        row.LeaveAll();
        vubi.frontal();
        yield return Seconds(2);
    }

    protected override void Show(int syllable)
    {
        // The base goes first, so its showing has been called for when the sparkle follows.
        base.Show(syllable);
        row.SparkleAfterQu(syllable);
    }
}

public sealed class SoundManagerL17D1R2 : PracticeDirector
{
    protected override double[] BookPauses => [.5];

    protected override void Show(int syllable)
    {
        base.Show(syllable);
        row.SparkleAfterQu(syllable);
    }

    /// <summary>After "qui" he tells about the u that says nothing.</summary>
    protected override Steps After(int syllable)
    {
        // Syllables count from 0, so 2 is the third. The base's After runs for it as well, once
        // the extra line is told.
        if (syllable == 2)
        {
            vubi.habla();
            yield return Say(Pick(between, 0));
            vubi.frontal();
        }
        yield return Run(base.After(syllable));
    }
}

public sealed class SoundManagerL17D1R3 : SpeakingDirector
{
    protected override void Show(int syllable)
    {
        base.Show(syllable);
        row.SparkleAfterQu(syllable);
    }
}

public sealed class SoundManagerL17D2R1 : WordDirector
{
    protected override bool WaitsAfterSyllables => false;

    protected override double Breath => 0;

    protected override double Parting => 1;

    /// <summary>
    /// The base's AwaitChild isn't called: he turns to the child, and that is all.
    /// </summary>
    protected override void AwaitChild() => vubi.frontal();

    public override int[] Staying => [];

    protected override void Show(int syllable)
    {
        base.Show(syllable);
        row.SparkleAfterQu(syllable);
    }
}

public sealed class SoundManagerL17D2R2 : WordsAloud;

public sealed class SoundManagerL17D2R3 : SliderDirector;

public sealed class SoundManagerL17D3R1 : SentenceDirector
{
    protected override double Breath => 0;

    public override int[] Staying => [];

    protected override void Show(int syllable)
    {
        base.Show(syllable);
        row.SparkleAfterQu(syllable);
    }
}

/// <summary>
/// Directors.Of reaches it by the title SM.
/// </summary>
public sealed class SML17D3R2 : SentencesAloud
{
    /// <summary>Between his two lines he listens with the child.</summary>
    protected override Steps Introduce()
    {
        // The base's introduction doesn't run, but its IntroWait is kept before the first line;
        // the four seconds lie between the two lines.
        yield return Seconds(IntroWait);
        yield return Tell(Pick(parteInicial, 0));
        vubi.frontal();
        yield return Seconds(4);
        yield return Tell(Pick(parteInicial, 1));
        vubi.frontal();
    }

    protected override Steps Read()
    {
        // This method has no yield of its own, so the entry is written as soon as Read is called,
        // before the returned steps are run.
        Game.Log.Write("finparteiteractiva2");
        return base.Read();
    }
}

public sealed class SoundManagerL17D3R3 : SliderDirector;

/// <summary>
/// An extension method, so that directors with different bases can share it; no other file can see
/// it.
/// </summary>
file static class AfterQu
{
    /// <summary>The e and the i of que and qui come with sparkles.</summary>
    public static void SparkleAfterQu(this LetterRow row, int syllable)
    {
        // Tile 2 is the third: q, u, then e or i. Other syllables get no sparkle, and for 1 and 2
        // the row must hold at least three tiles.
        if (syllable is 1 or 2)
            row.Tiles[2]._ParticlesUltima();
    }
}
