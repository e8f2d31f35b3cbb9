using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 1: the syllables once more, then words or sentences that light up while the guide reads them.</summary>
public abstract class ReadingDirector : DrillDirector
{
    /// <summary>Begins the syllables.</summary>
    public Button boton = null!;

    /// <summary>Shows one text after the other.</summary>
    public ReadingBoard board = null!;

    public IReadOnlyList<TimedText> texts = [];

    /// <summary>The texts as he reads them.</summary>
    public Clip[] oraciones = [];

    /// <summary>What is said as he comes, before the syllables, before the first text, about one of them, and at the end.</summary>
    public Clip[] intro = [], task = [], lead = [], comment = [], praise = [], closing = [];

    /// <summary>The letter stays while the vowels change. Once the vowel goes first, both come anew each time.</summary>
    public override int[] Staying => Place.Lesson < 19 ? [0] : [];

    public override int[] InView => [];

    // ---- called by the path and by the button

    public void FunParteInicial() => Run(Introduce());

    public void FunParteInteractiva1() => Run(GiveTask());

    public void FunParteInteractiva2() => Run(Play());

    /// <summary>The texts without the syllables, for a scene that begins with them.</summary>
    public void _oraciones() => Run(Oraciones(BeginAtOnce()));

    // ---- the script

    /// <summary>Seconds until he speaks, and those that he gives the child to answer his greeting.</summary>
    protected virtual double Arrival => 3;
    protected virtual double Answer => 4;

    Steps Introduce()
    {
        yield return Seconds(Arrival);
        yield return Tell(Pick(intro, 0));
        foreach (var line in intro.Skip(1))
        {
            if (Answer > 0)
            {
                vubi.frontal();
                yield return Seconds(Answer);
            }
            yield return Tell(line);
        }
        GoOn();
    }

    Steps GiveTask()
    {
        yield return Tell(Pick(task, 0));
        AwaitChild();
        boton.Object.SetActive(true);
    }

    protected virtual void AwaitChild() => vubi.espera();

    Steps Play()
    {
        for (var i = 0; i < letters.Length; i++)
            yield return Run(Syllable(i));
        yield return Run(Oraciones(Begin()));
    }

    Steps Oraciones(Steps begin)
    {
        yield return Run(begin);
        for (var i = 0; i < texts.Count; i++)
        {
            if (i > 0)
                yield return Run(Come(i));
            yield return Run(Read(i));
            yield return Run(After(i));
        }
    }

    // ---- the syllables

    /// <summary>Seconds before the tiles of a syllable come, and before it is said.</summary>
    protected virtual double Breath => timeLapseVoice;
    protected virtual double Look => timeLapseVoice;

    /// <summary>Seconds from the last syllable to the words that follow.</summary>
    protected abstract double Rest { get; }

    protected override Steps Syllable(int i)
    {
        yield return Seconds(Breath);
        Show(i);
        yield return Seconds(Look);
        vubi.habla();
        check(i);
        yield return Say(letters[i], i < letters.Length - 1 ? timeLapseVoice : Rest);
    }

    protected override Steps Colour(int syllable)
    {
        yield return Run(base.Colour(syllable));
        if (syllable == letters.Length - 1)
            row.LeaveAll();
    }

    // ---- the texts

    /// <summary>Leads over to the texts, and brings the first one.</summary>
    protected abstract Steps Begin();

    /// <summary>The same when no syllables came before.</summary>
    protected virtual Steps BeginAtOnce() => Begin();

    /// <summary>Brings a text, and gives the child time to look at it.</summary>
    protected virtual Steps Come(int i)
    {
        Bring(i);
        yield return Seconds(2);
    }

    protected void Bring(int i)
    {
        board.Show(texts[i].Text);
        board.Come();
        Game.ReadAhead(oraciones[i]);
    }

    protected virtual Steps Read(int i)
    {
        vubi.habla();
        if (i + 1 < oraciones.Length)
            Game.ReadAhead(oraciones[i + 1]);
        checkOraciones(i);
        yield return Say(oraciones[i]);
        board.Settle();
    }

    /// <summary>Lights a text up, on the board in any case; nobody waits for it.</summary>
    public void checkOraciones(int i)
    {
        if (i < 0 || i >= texts.Count)
            return;
        if (board.Shown != texts[i].Text)
            board.Show(texts[i].Text);
        Run(Light(board, texts[i].Listen));
    }

    /// <summary>What follows a text: a word about it, its way out, or the end.</summary>
    protected abstract Steps After(int i);

    /// <summary>The number of the text that there is something to tell about.</summary>
    protected virtual int Told => 1;

    /// <summary>Says a line about the text on the board, and lets some of its pieces light up: "a0-2".</summary>
    protected Wait Say(int line, string pieces)
    {
        Run(Light(board, Timeline.Of(pieces)));
        return Say(Pick(comment, line));
    }
}
