using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// Day 1, activity 3: the child reads the syllables alone, hears itself, and is praised. Then the first day is done, and the
/// map has a star more.
/// </summary>
public abstract class SpeakingDirector : ActivityDirector
{
    public LevelManager levelmanager = null!;
    public LessonScene Place;

    public LetterRow row = null!;

    /// <summary>How many syllables there are to read.</summary>
    public int Syllables;

    /// <summary>Begins the child's turns.</summary>
    public Button boton = null!;

    /// <summary>A star for each syllable, the microphone, and the star of the day. The scene begins without them.</summary>
    public StarRow progressBar = null!;
    public SceneObject iconVoice = null!, panelFinish = null!;

    public Clip? estrella, terminarRound;
    public Clip[] DialogoInicial = [], DialogoFinal = [], Aciertos = [];

    /// <summary>The guide cheers when the day's star appears.</summary>
    protected virtual bool CheersAtStar => false;

    protected virtual void Show(int syllable) => row.Show(syllable);

    public void Dialogo_Inicial() => Run(_DialogoInicial());

    Steps _DialogoInicial()
    {
        yield return Seconds(3);
        yield return Tell(Pick(DialogoInicial, 0));
        vubi.frontal();
        boton.Object.SetActive(true);
        path.Resume();
    }

    public void Play()
    {
        boton.Interactable = false;
        Show(0);
        iconVoice.SetActive(true);
        progressBar.Object.SetActive(true);
        Run(_Play());
    }

    Steps _Play()
    {
        yield return Seconds(1);
        for (var k = 0; k < Syllables; k++)
        {
            if (k > 0)
            {
                row.LeaveAll();
                yield return Seconds(1);
                Show(k);
                yield return Seconds(1);
            }
            if (!debug)
                yield return Run(ChildsTurn(() => row.Paint(Tint.Sound)));

            magicD1.Play();
            row.Paint(Tint.Syllable);
            progressBar.Light();
            PlaySingleVoice(Pick(Aciertos, k));
            if (k < Syllables - 1)
                vubi.celSuave();
            else
            {
                vubi.CelFuerte();
                iconVoice.Get<Animator>().Fire("OUT");
            }
            yield return Seconds(2);
        }
        Run(_DialogoFinal());
    }

    Steps _DialogoFinal()
    {
        row.LeaveAll();
        yield return Tell(Pick(DialogoFinal, 0));

        PlaySingleFx(estrella);
        panelFinish.SetActive(true);
        progressBar.Object.Get<Animator>().Fire("Star");
        if (CheersAtStar)
        {
            vubi.CelFuerte();
            vubi.hablaRapido();
        }
        yield return Say(Pick(DialogoFinal, 1));

        progressBar.Object.Get<Animator>().Fire("Out");
        vubi.frontal();
        vubi.salida();
        yield return Say(Pick(DialogoFinal, 2));

        PlaySingleFx(terminarRound);
        EndDay();
    }

    protected virtual void EndDay()
    {
        levelmanager.ASetLevel(Place.LevelAfterDay);
        levelmanager.ALoadLevel(Place.Map);
    }
}
