using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// The first activity of a lesson: the guide tells about the new letter, and it joins the vowels tile by tile, in time with
/// the voice. The child watches and listens. A lesson says what it does differently.
/// </summary>
public abstract class LetterPresentation : ActivityDirector
{
    /// <summary>The board with all syllables of the lesson.</summary>
    public const string Learned = "Learned";

    public LetterRow row = null!;

    /// <summary>Fills with each syllable, and goes when all are done.</summary>
    public Animator progresBar = null!;
    public Image progress = null!;

    /// <summary>The boards of the lesson by their names.</summary>
    public Dictionary<string, Animator> boards = [];

    /// <summary>What is said as he comes, before the syllables, between them and after them; and the syllables.</summary>
    public Clip[] intro = [], opening = [], between = [], closing = [], letters = [];

    /// <summary>Seconds between opening his mouth and the first word.</summary>
    protected virtual double Breath => 0;

    /// <summary>The tiles that can be seen as he comes.</summary>
    public virtual int[] InView => Staying;

    /// <summary>The tiles that stay from syllable to syllable.</summary>
    public virtual int[] Staying => [0];

    public virtual LetterBoard[] Boards => [];

    /// <summary>How a syllable's letters light up: a alone, b as a syllable.</summary>
    public virtual string Lights(int syllable) => syllable < 4
        ? "a0/1.6 a1/2 b0-1+sparkle+cheer/1 out/0"
        : "a0/1.6 a1/2 b0-1+sparkle/0";

    /// <summary>What the tiles show of a drill item.</summary>
    public virtual string Shown(int syllable, string item) => item;

    /// <summary>What is heard while a syllable lights up.</summary>
    public virtual IEnumerable<Utterance> Said(string item, Timeline lights) => Narration.Script(ReadingText.Parse(item), lights);

    // ---- called by the path

    public void voiceParte1() => Run(Intro());

    public void ParteInteractiva() => Run(_ParteInteractiva());

    // ---- the script

    protected virtual Steps Intro()
    {
        yield return Seconds(3);
        vubi.hablaRapido();
        if (Breath > 0)
            yield return Seconds(Breath);
        yield return Say(Pick(intro, 0));
        vubi.frontal();
        yield return Seconds(4);
        yield return Tell(Pick(intro, 1));
        GoOn();
    }

    Steps _ParteInteractiva()
    {
        yield return Run(Opening());
        for (var i = 0; i < letters.Length; i++)
        {
            yield return Run(Syllable(i));
            yield return Run(After(i));
        }
        yield return Run(Closing());
        GoOn();
    }

    protected virtual Steps Opening()
    {
        yield return Tell(Pick(opening, 0));
        vubi.frontal();
        yield return Seconds(1);
    }

    protected virtual Steps Syllable(int i)
    {
        Show(i);
        yield return Lapse;
        vubi.habla();
        check(i);
        yield return Say(letters[i], timeLapseVoice);
    }

    protected virtual void Show(int syllable) => row.Show(syllable);

    /// <summary>Lights a syllable up; nobody waits for it.</summary>
    public void check(int i)
    {
        if (i is >= 0 and < 5)
            Run(Colour(i));
    }

    protected virtual Steps Colour(int syllable) => Light(row, Timeline.Of(Lights(syllable)));

    protected virtual Steps After(int syllable)
    {
        yield break;
    }

    /// <summary>He says all syllables once more, and the child can read along.</summary>
    protected virtual Steps Closing()
    {
        In(Learned);
        foreach (var line in closing)
        {
            vubi.hablaRapido();
            progresBar.Fire("Out");
            row.LeaveAll();
            yield return Say(line);
        }
        Out(Learned);
    }

    protected void GoOn()
    {
        vubi.frontal();
        vubi.lateral();
        path.Resume();
    }

    protected void In(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            boards[name].Fire("In");
    }

    protected void Out(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
            boards[name].Fire("Out");
    }

    protected override void Perform(Cue cue, ILights board)
    {
        base.Perform(cue, board);
        if (cue == Cue.Sparkle)
            progress.FillAmount += 1f / letters.Length;
    }
}
