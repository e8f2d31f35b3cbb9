using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// The third activity of every day: the child reads alone, hears itself, and is praised. Then the day is done, and the map
/// has a star more.
/// </summary>
public abstract class DayEndDirector : ActivityDirector
{
    public LevelManager levelmanager = null!;

    /// <summary>Begins the child's turns.</summary>
    public Button boton = null!;

    /// <summary>A star for each thing to read, and the star of the day. The scene begins without them.</summary>
    public StarRow progressBar = null!;
    public SceneObject panelFinish = null!;

    public Clip? estrella, terminarRound;
    public Clip[] ParteInicial = [], ParteFinal = [], Aciertos = [];

    // ---- what an activity, and a lesson in it, can do differently

    protected virtual Steps Greet()
    {
        yield return Seconds(3);
        yield return Tell(Pick(ParteInicial, 0));
    }

    /// <summary>The first thing to read appears with the microphone.</summary>
    protected abstract void ShowFirst();

    /// <summary>All that the child reads.</summary>
    protected abstract Steps Turns();

    /// <summary>What was read last leaves.</summary>
    protected abstract Steps ClearAway();

    /// <summary>The guide cheers when the day's star appears.</summary>
    protected virtual bool CheersAtStar => false;

    protected virtual Steps Farewell()
    {
        progressBar.Leave();
        vubi.frontal();
        vubi.salida();
        yield return Say(Pick(ParteFinal, 2));
    }

    /// <summary>The scene that the day leads to.</summary>
    protected virtual string Afterwards => Place.Map;

    /// <summary>How many lessons are done with this day, where it tells.</summary>
    protected virtual int? LessonsDone => null;

    void EndDay()
    {
        if (LessonsDone is { } lessons)
            levelmanager.ASetStatLevel(lessons);
        levelmanager.ASetLevel(Place.LevelAfterDay);
        levelmanager.ALoadLevel(Afterwards);
    }

    // ---- the script

    public void Dialogo_Inicial() => Run(_DialogoInicial());

    Steps _DialogoInicial()
    {
        yield return Run(Greet());
        vubi.frontal();
        boton.Object.SetActive(true);
        path.Resume();
    }

    public void Play()
    {
        boton.Interactable = false;
        ShowFirst();
        iconVoice.SetActive(true);
        progressBar.Object.SetActive(true);
        Run(_Play());
    }

    Steps _Play()
    {
        yield return Run(Turns());
        DialogoFinal();
    }

    /// <summary>All is read, and the day is done.</summary>
    public void DialogoFinal() => Run(_DialogoFinal());

    Steps _DialogoFinal()
    {
        yield return Run(ClearAway());
        yield return Tell(Pick(ParteFinal, 0));

        PlaySingleFx(estrella);
        panelFinish.SetActive(true);
        progressBar.Merge();
        if (CheersAtStar)
        {
            vubi.CelFuerte();
            vubi.hablaRapido();
        }
        yield return Say(Pick(ParteFinal, 1));
        yield return Run(Farewell());

        PlaySingleFx(terminarRound);
        EndDay();
    }

    // ---- for a button that leaves early

    /// <summary>To the first book's map, in place of all scenes at once. The day isn't done by that.</summary>
    public virtual void Lesson1Map() => Run(LoadMapLesson1());

    Steps LoadMapLesson1()
    {
        Game.Instance<FadeController>()!.fadein();
        yield return Seconds(1);
        Game.Scenes.LoadOnly("L1_Map");
    }
}
