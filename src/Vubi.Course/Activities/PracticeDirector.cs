using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Day 1, activity 2: the book has the lesson's syllables. A lesson says what it does differently.</summary>
public abstract class PracticeDirector : BookDirector
{
    public LetterRow row = null!;

    /// <summary>What some lessons say as the child begins to steer, and between two syllables.</summary>
    public Clip[] steering = [], between = [];

    /// <summary>The syllables as he reads them, and how they light up meanwhile.</summary>
    public Clip[] letters = [];
    public Timeline[] lights = [];

    /// <summary>Seconds without tiles, between one syllable and the next.</summary>
    public double timewait = .8;

    // ---- what a lesson can do differently

    /// <summary>Seconds to look around before he speaks; from lesson 24 on a little more.</summary>
    protected virtual double IntroWait => Place.Lesson < 24 ? 2.5 : 3;

    /// <summary>Seconds before he speaks of the book.</summary>
    protected virtual double BookWait => 0;

    /// <summary>Seconds to breathe after each line about the book: none at first, and longer from book to book.</summary>
    protected virtual double[] BookPauses => Place.Lesson switch { < 20 => [0, 0], < 24 => [.2, 0], < 31 => [1, 0], _ => [0, 1] };

    /// <summary>Seconds to breathe after the first syllable.</summary>
    protected virtual double FirstPause => timeLapseVoice;

    protected override Steps Introduce()
    {
        yield return Seconds(IntroWait);
        yield return Tell(Pick(parteInicial, 0));
        vubi.frontal();
    }

    protected virtual void Show(int syllable) => row.Show(syllable);

    /// <summary>After the praise for a syllable.</summary>
    protected virtual Steps After(int syllable)
    {
        if (syllable == 3)
            vubi.frontal();
        yield break;
    }

    protected virtual Steps Close()
    {
        Leave();
        vubi.CelFuerte();
        vubi.hablaRapido();
        Celebrate();
        yield return Say(Pick(closing, 0));
    }

    protected void Leave()
    {
        SendMicrophoneAway();
        progressBar.Leave();
        Book.Get<Animator>().Fire("Out");
        row.LeaveAll();
    }

    // ---- the script

    protected override Steps TellOfBook()
    {
        // the first lessons are tried out with it
        if (debug && Place.Lesson > 20)
            yield break;
        if (BookWait > 0)
            yield return Seconds(BookWait);
        vubi.hablaRapido();
        for (var i = 0; i < book.Length; i++)
            yield return Say(book[i], BookPauses[i]);
    }

    protected override Steps Read()
    {
        for (var k = 0; k < letters.Length; k++)
        {
            Show(k);
            // once a child knows how it goes, the first books give it more time
            yield return Seconds(k == 0 ? 1 : k > 1 && Place.Lesson <= 12 ? timewait : timeLapseVoice);
            vubi.habla();
            check(k);
            yield return Say(letters[k], k == 0 ? FirstPause : 0);
            vubi.frontal();
            if (!debug)
                yield return Run(ChildsTurn(row));

            row.Paint(Tint.Syllable);
            magicD1.Play();
            progressBar.Light();
            if (k == letters.Length - 1)
                break;
            vubi.CelFuerte();
            if (k == 3)
                vubi.hablaRapido();
            yield return Say(Pick(aciertos, k));
            yield return Run(After(k));
            row.LeaveAll();
            yield return Seconds(timewait);
        }
        yield return Run(Close());
    }

    /// <summary>Lights a syllable up; nobody waits for it.</summary>
    public void check(int i)
    {
        if (i >= 0 && i < letters.Length)
            Run(Light(row, lights[i]));
    }
}
