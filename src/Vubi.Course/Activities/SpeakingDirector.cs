/*
 * Leads the child through a row of syllables, one turn for each. ShowFirst brings syllable 0, and
 * Turns counts on it being there; after each turn the row is painted, the progress bar lights and
 * praise is heard. ClearAway empties the row at the end.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;

namespace Vubi.Course.Activities;

/// <summary>Day 1, activity 3: the child reads the syllables alone.</summary>
public abstract class SpeakingDirector : DayEndDirector
{
    public LetterRow row = null!;

    /// <summary>How many syllables there are to read.</summary>
    public int Syllables;

    protected virtual void Show(int syllable) => row.Show(syllable);

    protected override void ShowFirst() => Show(0);

    protected override Steps Turns()
    {
        yield return Seconds(1);
        for (var k = 0; k < Syllables; k++)
        {
            // Syllable 0 came with ShowFirst, so only later ones replace the one before.
            if (k > 0)
            {
                row.LeaveAll();
                yield return Seconds(1);
                Show(k);
                yield return Seconds(1);
            }
            if (!debug)
                yield return Run(ChildsTurn(row));

            magicD1.Play();
            row.Paint(Tint.Syllable);
            progressBar.Light();
            PlaySingleVoice(Pick(Aciertos, k));
            if (k < Syllables - 1)
                vubi.celSuave();
            else
            {
                vubi.CelFuerte();
                SendMicrophoneAway();
            }
            // PlaySingleVoice doesn't wait for its clip, so this pause is the time that the praise
            // gets.
            yield return Seconds(2);
        }
    }

    protected override Steps ClearAway()
    {
        row.LeaveAll();
        yield break;
    }
}
