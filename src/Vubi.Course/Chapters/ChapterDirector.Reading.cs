using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>How the text is read: box by box and sentence by sentence, each word lit when it is heard.</summary>
public abstract partial class ChapterDirector
{
    protected const string In = "In", Out = "Out", Talks = "Habla", Listens = "Neutro";

    public Chapter text = null!;

    /// <summary>The page, and all that comes with it.</summary>
    public Animator parrafoAnimator = null!, canvasParrafos = null!;

    /// <summary>The title and then the text's parts, each in a box of its own.</summary>
    public Animator[] cuadroTexto = [];

    /// <summary>The colour of each word of the text, in reading order.</summary>
    public Color[] oracion1 = [];

    /// <summary>Of a word that is read out, of one at rest, and of one that the child reads.</summary>
    public Color c1 = ReadingBoard.Tints[0], c2 = ReadingBoard.Tints[1], c3 = ReadingBoard.Tints[2];

    /// <summary>The sentences as Vavoruv reads them.</summary>
    public Clip[] parrafo = [];

    public VoiceRepeater voiceRepeater = null!;

    /// <summary>Tells that it is the child's turn.</summary>
    public Clip? audioRecAndPlay;

    /// <summary>The child reads each box, and Vavoruv reads each sentence.</summary>
    public bool recAndPlay;
    public bool vavoruvHabla;

    /// <summary>The word that was lit last.</summary>
    public int? Lit { get; private set; }

    /// <summary>The sentence that is being read.</summary>
    public int i { get; private set; }

    /// <summary>Frames a second while the text is read.</summary>
    public virtual int ReadingFrameRate => 30;

    /// <summary>One reading of the whole text.</summary>
    Steps Round()
    {
        yield return Seconds(3);
        Time.TargetFrameRate = ReadingFrameRate;
        yield return Run(BeginText());
        i = 0;
        for (var box = 0; box < text.Boxes.Count; box++)
        {
            yield return Run(TurnTo(box));
            for (var sentence = 0; sentence < text.Boxes[box].Breaths.Count; sentence++, i++)
                if (vavoruvHabla)
                    yield return Run(Narrate());
            if (recAndPlay)
                yield return Run(ChildReads(box));
            yield return Run(AfterBox(box));
        }
        EndText();
        yield return Seconds(2);
        Calm();
    }

    Steps Narrate()
    {
        checkOraciones(i);
        vavoruvAnimatorHUD.Fire(Talks);
        yield return Say(Pick(parrafo, i));
        vavoruvAnimatorHUD.Fire(Listens);
        yield return Run(AfterSentence());
    }

    Steps ChildReads(int box)
    {
        voiceRepeater.maxTimeTalking = Math.Max(VoiceRepeater.UsualTake, (float)text.Boxes[box].ReadingSeconds);
        yield return Seconds(1);
        if (debug)
            yield break;
        // the first chapter says in the log which box it is when the box comes
        if (Chapter > 34 && box < 3)
            Game.Log.Write($" {box + 1}");
        yield return Run(ChildsTurn(audioRecAndPlay, () => Linea(box)));
    }

    // ---- what the chapters do differently

    protected virtual Steps BeginText()
    {
        parrafoAnimator.Fire("Entrada");
        yield return Seconds(3);
    }

    /// <summary>The box comes in, and the one before it leaves.</summary>
    protected virtual Steps TurnTo(int box)
    {
        if (box > 0)
            cuadroTexto[box - 1].Fire(Out);
        cuadroTexto[box].Fire(In);
        yield return Seconds(1);
    }

    protected virtual Steps AfterSentence() { yield break; }

    protected virtual Steps AfterBox(int box) { yield break; }

    protected virtual void EndText() => cuadroTexto[^1].Fire(Out);

    // ---- the words light up; nobody waits for them

    /// <summary>A sentence, from the moment at which its recording starts.</summary>
    public void checkOraciones(int sentence)
    {
        var first = 0;
        foreach (var breath in text.Boxes.SelectMany(box => box.Breaths))
        {
            if (sentence-- == 0)
                RunTask(Light(first, breath.Waits.Skip(1).Prepend(0), () => c1));
            first += breath.Words.Count;
        }
    }

    /// <summary>All sentences of a box, as a child reads them.</summary>
    public void Linea(int box) => RunTask(Light(
        text.Boxes.Take(box).Sum(before => before.Breaths.Sum(breath => breath.Words.Count)),
        text.Boxes[box].Breaths.SelectMany(breath => breath.Waits), () => c3));

    Steps Light(int word, IEnumerable<double> waits, Func<Color> color)
    {
        foreach (var wait in waits)
        {
            if (wait > 0)
                yield return Seconds(wait);
            oracion1[word] = color();
            Lit = word++;
        }
        yield return Seconds(Breath.LastWord);
        if (Lit == word - 1)
            Lit = null;
    }

    public void ResetColorLetras() => Array.Fill(oracion1, c2);
}
