using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// An activity in which the child watches and listens: the lesson's letters join tile by tile, in time with the voice. A
/// lesson says what it does differently.
/// </summary>
public abstract class DrillDirector : ActivityDirector
{
    public LetterRow row = null!;

    /// <summary>The boards of the lesson by their names; those with more than one letter can be read.</summary>
    public Dictionary<string, Animator> boards = [];
    public List<ReadingBoard> readings = [];

    /// <summary>The syllables as he reads them, and how they light up meanwhile.</summary>
    public Clip[] letters = [];
    public Timeline[] lights = [];

    /// <summary>The tiles that can be seen as he comes.</summary>
    public virtual int[] InView => Staying;

    /// <summary>The tiles that stay from syllable to syllable.</summary>
    public virtual int[] Staying => [0];

    public virtual LetterBoard[] Boards => [];

    /// <summary>What is heard while a syllable lights up.</summary>
    public virtual IEnumerable<Utterance> Said(string item, Timeline lights) => Narration.Script(ReadingText.Parse(item), lights, timeLapseVoice);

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
    public virtual void check(int i)
    {
        if (i >= 0 && i < lights.Length)
            Run(Colour(i));
    }

    protected virtual Steps Colour(int syllable) => Light(row, lights[syllable]);

    /// <summary>The tiles with the letter that he tells about.</summary>
    protected virtual int[] Letter => Staying;

    /// <summary>A board that shows what he says lights up there; or else the letter hops.</summary>
    protected override void Hear(string sound)
    {
        foreach (var board in readings.Where(board => LetterRow.IsThere(board.Animator)))
            if (board.Shown.Words.FirstOrDefault(word => Phonics.Join(Phonics.Letters(word.Spelling)) == sound) is { } word)
            {
                board.Light(new Glow(Tint.Syllable, [.. Enumerable.Range(word.First, word.Last - word.First + 1)]));
                return;
            }
        row.Light(new Glow(Tint.Sound, Letter));
        foreach (var board in boards.Values.Where(LetterRow.IsThere))
            board.Fire("Hop");
    }

    protected override void EndHearing()
    {
        foreach (var board in readings)
            board.Settle();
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
}
