using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>
/// Directs a chapter: Vavoruv greets the child, the child walks him through the level, and at each lost paragraph the
/// chapter's text is read. After the third the map has a chapter more.
/// </summary>
public abstract partial class ChapterDirector : SceneDirector
{
    /// <summary>The leaves of one stretch of the level.</summary>
    const int Leaves = 4;

    public LevelManager levelmanager = null!;

    /// <summary>Its object carries the tour that is shown a while after the beginning.</summary>
    public CameraRig kamvo2D = null!;

    /// <summary>What frames the beginning.</summary>
    public Animator zoomTrigerInicial = null!;

    public Scholar vavoruv = null!;

    /// <summary>The walk buttons.</summary>
    public SceneObject joystick = null!;

    /// <summary>The leaves found; hidden until there is one.</summary>
    public SceneObject trozosHUDGO = null!;
    public Animator trozosHUD = null!;
    public int trozosPerdidos { get; private set; }

    /// <summary>Vavoruv's portrait beside the page, and how far the chapter has come.</summary>
    public Animator vavoruvAnimatorHUD = null!, vavoruvProgressHUD = null!;

    public SoundSource efx2Source = null!;

    /// <summary>The sounds of a button, a paragraph found, and the end.</summary>
    public Clip? botones, trozos, final;

    /// <summary>Vavoruv's remarks on the way.</summary>
    public Clip[] frasesAleatorias = [];

    /// <summary>What he says at the beginning and around each of the three readings.</summary>
    public Clip[] audiosR1 = [], audiosR2 = [], audiosR3 = [];

    /// <summary>35 for chapter 35.</summary>
    protected abstract int Chapter { get; }

    /// <summary>A paragraph is being read.</summary>
    public bool Reading { get; private set; }

    protected override void OnCreated() => Game.SetInstance(this);

    protected override void OnStart() => Run(_Parte1());

    // ---- the beginning

    protected virtual Steps _Parte1()
    {
        if (!debug)
        {
            yield return Seconds(3);
            Run(_CinematicaInicial());
            vavoruv.Hablar();
            yield return Say(Pick(audiosR1, 0));
            vavoruv.Descansar();
        }
        joystick.SetActive(true);
    }

    Steps _CinematicaInicial()
    {
        yield return Seconds(40);
        zoomTrigerInicial.Fire("Salida");
        yield return Seconds(5);
        // a look at what comes, wherever Vavoruv has got to; he stays in the picture
        var tour = kamvo2D.Object.Get<Cinematic>();
        tour.Stops.Add((Game.View + new Vector2(4, 0), .8f, .6f));
        tour.Play();
    }

    public void Round1_Parte2() => Run(SayLater());

    public void Round1_Parte3() => Run(SayLater());

    Steps SayLater()
    {
        yield return Seconds(3);
        yield return Say(Pick(audiosR1, 1));
    }

    // ---- the three paragraphs

    public void Parrafo(int number)
    {
        Reading = true;
        RunTask(number switch { 1 => Parrafo1(), 2 => Parrafo2(), _ => Parrafo3() });
    }

    /// <summary>The child listens.</summary>
    protected virtual Steps Parrafo1()
    {
        LeaveLevel();
        vavoruv.Hablar();
        yield return Say(Pick(audiosR1, 1));

        vavoruv.Descansar();
        canvasParrafos.Fire("In");
        yield return Seconds(2);

        vavoruvProgressHUD.Fire("R1");
        parrafoAnimator.Enabled = true;
        yield return Seconds(2);

        EnterStretch(2);
        vavoruvAnimatorHUD.Fire(Talks);
        yield return Say(Pick(audiosR1, 2));
        yield return Say(Pick(audiosR1, 3));
        vavoruvAnimatorHUD.Fire(Listens);
        yield return Run(Round());

        yield return Run(Portrait(audiosR1, 4));
        ClosePage();
        vavoruvProgressHUD.Fire("R1Out");
        vavoruv.Hablar();
        yield return Say(Pick(audiosR1, 5));
        ReturnToLevel();
    }

    /// <summary>The child repeats.</summary>
    Steps Parrafo2()
    {
        LeaveLevel();
        vavoruv.Hablar();
        yield return Say(Pick(audiosR2, 0));

        OpenPage("R2");
        iconVoice.SetActive(true);
        yield return Seconds(2);

        EnterStretch(3);
        yield return Run(Portrait(audiosR2, 1));
        yield return Run(Round());

        AfterRepeating();
        yield return Run(Portrait(audiosR2, 2));
        ClosePage();
        vavoruvProgressHUD.Fire("R2Out");
        SendMicrophoneAway();
        vavoruv.Hablar();
        yield return Say(Pick(audiosR2, 3));
        ReturnToLevel();
    }

    /// <summary>The child reads alone, and the chapter is done.</summary>
    Steps Parrafo3()
    {
        joystick.SetActive(false);
        yield return Seconds(3);

        musicSource.Mute = true;
        OpenPage("R3");
        yield return Seconds(2);

        EnterStretch(4);
        yield return Run(Portrait(audiosR3, 0));
        iconVoice.Get<Animator>().Fire("IN");
        yield return Run(Round());

        yield return AfterReadingAlone;
        SendMicrophoneAway();
        yield return Run(Portrait(audiosR3, 1));
        ClosePage();
        yield return Seconds(2);

        vavoruv.Hablar();
        yield return Say(Pick(audiosR3, 2));
        for (var line = 3; line <= 4; line++)
        {
            if (line == 3)
                vavoruvProgressHUD.Fire("Final");
            if (line == ClosingSoundWith)
                PlaySingleFx2(final);
            yield return Say(Pick(audiosR3, line));
        }
        musicSource.Mute = false;
        vavoruv.Descansar();
        levelmanager.ASetLevel(Chapter + 264);
        levelmanager.ASetStatLevel(Chapter);
        levelmanager.Lesson6Map();
    }

    void LeaveLevel()
    {
        musicSource.Mute = true;
        joystick.SetActive(false);
    }

    void ReturnToLevel()
    {
        joystick.SetActive(true);
        vavoruv.Descansar();
        musicSource.Mute = false;
        ResetColorLetras();
        Reading = false;
    }

    void OpenPage(string progress)
    {
        canvasParrafos.Fire("In");
        parrafoAnimator.Fire("Intro");
        vavoruvProgressHUD.Fire(progress);
    }

    void ClosePage()
    {
        canvasParrafos.Fire("Out");
        parrafoAnimator.Fire("Salida");
        trozosHUD.Fire("TrozoReinicio");
    }

    /// <summary>Vavoruv says something beside the page.</summary>
    Steps Portrait(Clip[] lines, int index)
    {
        vavoruvAnimatorHUD.Fire(Talks);
        yield return Say(Pick(lines, index));
        vavoruvAnimatorHUD.Fire(Listens);
    }

    // ---- what the chapters do differently

    /// <summary>The next stretch of the level takes the place of the last, while the page hides it.</summary>
    protected virtual void EnterStretch(int number) { }

    protected virtual void AfterRepeating() { }

    protected virtual Wait AfterReadingAlone => Seconds(1);

    /// <summary>The line of <see cref="audiosR3"/> with which the chapter's end is celebrated.</summary>
    protected virtual int ClosingSoundWith => 3;

    // ---- the leaves

    /// <summary>One more is found. The display shows those of one stretch.</summary>
    public void ParrafosHUD()
    {
        var n = trozosPerdidos++;
        if (n == 0)
            trozosHUDGO.SetActive(true);
        if (n >= 3 * Leaves)
        {
            Game.Log.Write("Incorrect intelligence level.");
            return;
        }
        trozosHUD.Fire($"Trozo{n % Leaves + 1}");
        Game.Log.Write($"trozo #{n % Leaves + 1} / R{n / Leaves + 1}");
    }

    // ---- sounds

    public void PlaySingleFx2(Clip? clip) => efx2Source.Play(clip);

    public void sonidoParrafo() => PlaySingleFx2(trozos);

    public void sonidoBoton() => PlaySingleFx2(botones);

    public void sonidoFinal() => PlaySingleFx2(final);

    public void VozAleatoriaRecorrido() => RandomizeVoice(frasesAleatorias);
}
