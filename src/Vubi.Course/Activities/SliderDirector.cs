using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>Days 2 and 3, activity 3: the child pulls a slider, a word or sentence appears under its finger, and it reads it alone.</summary>
public abstract class SliderDirector : DayEndDirector
{
    /// <summary>In the order in which they are read.</summary>
    public SliderController[] oraciones = [];

    // ---- what a lesson can do differently

    /// <summary>Seconds between his line and the button.</summary>
    protected virtual double Breath => Place.Day == 3 ? timeLapseVoice : 0;

    /// <summary>He cheers greatly after the last one.</summary>
    protected virtual bool EndsGreatly => Place.Day == 3;

    protected override bool CheersAtStar => true;

    protected override Steps Greet()
    {
        yield return Seconds(3);
        yield return Tell(Pick(ParteInicial, 0), Breath);
    }

    /// <summary>Seconds between one board's leaving and the next one's coming.</summary>
    protected virtual double Between(int next) => 0;

    protected override Steps ClearAway()
    {
        oraciones[^1].Board.Leave();
        SendMicrophoneAway();
        yield return Seconds(2);
    }

    protected override int? LessonsDone => Place.Day == 3 ? Place.Lesson : null;

    /// <summary>Here the way leaves a mark, too.</summary>
    public override void Lesson1Map()
    {
        Game.Preferences.Set("state_l1", 3);
        base.Lesson1Map();
    }

    // ---- the script

    protected override void ShowFirst() => oraciones[0].Board.Come();

    protected override Steps Turns()
    {
        yield return Seconds(1);
        for (var k = 0; k < oraciones.Length; k++)
        {
            if (k > 0)
            {
                oraciones[k - 1].Board.Leave();
                if (Between(k) is > 0 and var seconds)
                    yield return Seconds(seconds);
                oraciones[k].Board.Come();
                yield return Seconds(1);
            }
            var (oracion, board) = (oraciones[k], oraciones[k].Board);
            if (!debug)
            {
                yield return Wait.Until(() => oracion.Done);
                yield return Run(ChildsTurn(() => board.Paint(Tint.Syllable)));
            }

            magicD1.Play();
            board.Paint(Tint.Fluent);
            progressBar.Light();
            if (EndsGreatly && k == oraciones.Length - 1)
                vubi.CelFuerte();
            else
                vubi.celSuave();
            yield return Say(Pick(Aciertos, k));
        }
    }

    // ---- for the scene

    /// <summary>Here it sounds where the effects do.</summary>
    public override void RandomizeVoice(IReadOnlyList<Clip> clips) => RandomizeSfx(clips);
}
