/*
 * Opens and closes up to four panels while the activity stands still. Open brings back the volumes
 * noted in OnCreated, shows the panel and halts time and voices through Pause. Close fades the
 * music, fires the panel's way out, lets the activity go on and hides the panel a second later. A
 * Pause must have registered itself with the game before either is called.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>Stops the activity and shows the child on a panel how something is done.</summary>
public sealed class TutorialManager : Component
{
    /// <summary>
    /// Noted once in OnCreated, before a fade can lower them; afterwards the sources no longer hold
    /// their full volume.
    /// </summary>
    float musicVolume, letraVolume;

    /// <summary>Opens a tutorial as soon as the scene begins.</summary>
    public bool tutorial1Enable, tutorial2Enable, tutorial3Enable, tutorial4Enable;

    /// <summary>A scene has those that it needs.</summary>
    public SceneObject tutorial1 = null!, tutorial2 = null!, tutorial3 = null!, tutorial4 = null!;
    public Animator AnimTutorial1 = null!, AnimTutorial2 = null!, AnimTutorial3 = null!, AnimTutorial4 = null!;

    public SoundSource musicaBackGround = null!, clickDedo = null!, salida = null!, entradaPapel = null!, entradaLibro = null!,
        esquivaObstaculo_Ire = null!, magia = null!, recAndPlay = null!, letraMA = null!, finBarra = null!;

    protected override void OnCreated()
    {
        Game.SetInstance(this);
        (musicVolume, letraVolume) = (musicaBackGround.Volume, letraMA.Volume);
    }

    /// <summary>
    /// Each flag is asked on its own: with two set, both panels open in turn, and neither closes
    /// the other.
    /// </summary>
    protected override void OnStart()
    {
        if (tutorial1Enable)
            tutorial_1();
        if (tutorial2Enable)
            tutorial_2();
        if (tutorial3Enable)
            tutorial_3();
        if (tutorial4Enable)
            tutorial_4();
    }

    public void tutorial_1() => Open(tutorial1);
    public void tutorial_2() => Open(tutorial2);
    public void tutorial_3() => Open(tutorial3);
    public void tutorial_4() => Open(tutorial4);

    public void FinTutorial_1() => Close(tutorial1, AnimTutorial1);
    public void FinTutorial_2() => Close(tutorial2, AnimTutorial2);
    public void FinTutorial_3()
    {
        // Goes on beside the fade of the music in Close, which takes twice as long; Open brings
        // both volumes back.
        Run(fadeMusic(letraMA, .5f, 0));
        Close(tutorial3, AnimTutorial3);
    }
    public void FinTutorial_4() => Close(tutorial4, AnimTutorial4);

    public void musicBackGround() => musicaBackGround.Play();
    public void ClickDedo() => clickDedo.Play();
    public void Salida() => salida.Play();
    public void EntradaPapel() => entradaPapel.Play();
    public void EntradaLibro() => entradaLibro.Play();
    public void EsquivaObstaculo_Ire() => esquivaObstaculo_Ire.Play();
    public void EntradaVubi() => magia.Play();
    public void RecAndPlay() => recAndPlay.Play();
    public void LetraMA() => letraMA.Play();
    public void FinBarra() => finBarra.Play();

    void Open(SceneObject panel)
    {
        // the last tutorial faded them out, or is still at it
        StopRoutine(fadeMusic);
        (musicaBackGround.Volume, letraMA.Volume) = (musicVolume, letraVolume);
        entradaPapel.Play();
        musicaBackGround.Play();
        // one that is just leaving begins afresh
        panel.SetActive(false);
        panel.SetActive(true);
        // The pause without Pause's own panel, so that the tutorial is all that comes up.
        Game.Instance<Pause>()!.OnPauseTutorial();
    }

    void Close(SceneObject panel, Animator animator)
    {
        Run(fadeMusic(musicaBackGround, 1, 0));
        salida.Play();
        animator.Fire("Salida");
        entradaPapel.Play();
        Game.Instance<Pause>()!.OnUnPauseTutorial();
        // A panel that isn't showing needs no hiding, but the sounds and the end of the pause have
        // had their turn by now.
        if (panel.Active)
            animator.Run(HideLater(panel));
    }

    /// <summary>Runs on the panel itself, and so ends when it is opened again.</summary>
    static Steps HideLater(SceneObject panel)
    {
        yield return Wait.Seconds(1);
        panel.SetActive(false);
    }

    static Steps fadeMusic(SoundSource source, float duration, float targetVolume)
    {
        var begin = source.Volume;
        // From .8 to 0 in 1 s, the volume after .25 s is .8 - .8 * .25 = .6. The clamp lets a last
        // frame that runs past the end land on the target. With a duration of 0 the loop is
        // skipped and the volume stays as it is.
        for (var time = 0f; time < duration;)
        {
            time += source.Time.Delta;
            source.Volume = begin + (targetVolume - begin) * Math.Clamp(time / duration, 0, 1);
            yield return Wait.Frame;
        }
    }
}
