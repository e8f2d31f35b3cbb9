/*
 * Plays a farewell on a fixed timetable. OnStart sounds the entrance and starts the Audio routine,
 * which gives each cue to an animator, a sound or an object after a wait. The waits add up, so a
 * change to one moves all cues after it.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Spares;

/// <summary>The guide says goodbye, badge after badge comes up, and the picture fades. It runs by itself.</summary>
public sealed class Salida : Component
{
    public Animator vubianimator = null!, fade = null!;
    public SoundSource audioSourceVubiEntra = null!, audioSourceVubi = null!, audioSourceBoton = null!, audioSourceSalida = null!;
    public SceneObject Like = null!, Suscribe = null!, stores = null!;

    protected override void OnStart()
    {
        audioSourceVubiEntra.Play();
        Run(Audio());
    }

    Steps Audio()
    {
        yield return Wait.Seconds(3);
        audioSourceVubi.Play();
        vubianimator.Fire(Vubi.Rapido);
        yield return Wait.Seconds(4.5);
        Like.SetActive(true);
        yield return Wait.Seconds(1);
        audioSourceBoton.Play();
        yield return Wait.Seconds(7);
        Suscribe.SetActive(true);
        yield return Wait.Seconds(1);
        audioSourceBoton.Play();
        yield return Wait.Seconds(11);
        vubianimator.Fire(Vubi.Salida);
        yield return Wait.Seconds(2);
        audioSourceVubiEntra.Play();
        stores.SetActive(true);
        yield return Wait.Seconds(6);
        // Comes 35.5 seconds into the routine: 3 + 4.5 + 1 + 7 + 1 + 11 + 2 + 6.
        fade.Fire("FadeIn");
        audioSourceSalida.Play();
    }
}
