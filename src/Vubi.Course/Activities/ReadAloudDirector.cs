using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 2: the book has words or sentences. The guide reads each one, then the child does.</summary>
public abstract class ReadAloudDirector : BookDirector
{
    /// <summary>Lies on the open book and shows one text after the other.</summary>
    public ReadingBoard board = null!;

    public TimedText[] texts = [];

    /// <summary>Tells the child that it may read.</summary>
    public Clip? turn;

    /// <summary>The texts as he reads them.</summary>
    public Clip[] oraciones = [];

    // ---- what a day, and a lesson in it, can do differently

    protected abstract double IntroWait { get; }

    protected override Steps Introduce()
    {
        yield return Seconds(IntroWait);
        if (parteInicial.Length == 3)
            yield return Run(TellOfSparksAndStars());
        else
            yield return Tell(Pick(parteInicial, 0));
        vubi.frontal();
    }

    /// <summary>He reads, and the letters light up.</summary>
    public virtual Steps ReadOut(int text)
    {
        PlaySingleVoice(oraciones[text]);
        if (text + 1 < oraciones.Length)
            Game.ReadAhead(oraciones[text + 1]);
        yield return Run(Light(board, texts[text].Repeat!));
    }

    /// <summary>The child listens to one text.</summary>
    protected virtual Steps Listen(int text) => ReadOut(text);

    /// <summary>The child reads it after him. The first time he says so.</summary>
    protected virtual Steps Repeat(int text)
    {
        vubi.frontal();
        if (debug)
            yield break;
        if (text == 0)
        {
            yield return Silence;
            yield return Tell(turn);
            vubi.frontal();
        }
        yield return Run(ChildsTurn(board.Hop));
    }

    /// <summary>The praise for a text, until its board is gone.</summary>
    protected abstract Steps Praise(int text);

    /// <summary>After the child's last turn.</summary>
    protected abstract Steps Close();

    // ---- what leaves at the end; each can be asked for again

    protected void CloseBook()
    {
        board.Leave();
        Book.Get<Animator>().Fire("Out");
    }

    protected void PutAway()
    {
        CloseBook();
        SendMicrophoneAway();
        progressBar.Leave();
    }

    protected Steps Party(Clip? line)
    {
        PutAway();
        Celebrate();
        yield return Tell(line);
    }

    // ---- the script

    protected override Steps Read()
    {
        for (var k = 0; k < texts.Length; k++)
        {
            board.Show(texts[k].Text);
            board.Come();
            yield return Seconds(2);
            vubi.habla();
            yield return Run(Listen(k));
            board.Paint(Tint.Syllable);
            yield return Run(Repeat(k));

            magicD1.Play();
            board.Paint(Tint.Fluent);
            progressBar.Light();
            vubi.CelFuerte();
            if (k < texts.Length - 1)
                yield return Run(Praise(k));
        }
        yield return Run(Close());
    }
}
