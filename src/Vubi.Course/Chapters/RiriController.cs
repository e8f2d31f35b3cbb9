using System.Numerics;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Chapters;

/// <summary>
/// Riri in one region of a chapter: he comes on his thundercloud with a music of his own, throws lightning where his path
/// calls for it, and leaves when Vavoruv has got past him.
/// </summary>
public abstract class RiriController : Component
{
    const string Normal = "Normal", Sonriendo = "Sonriendo", Sorprendido = "Sorprendido", Vista = "Vista";

    /// <summary>The level of his music beside that of the chapter.</summary>
    const float Volume = .5f;

    /// <summary>What happens how many seconds after he is asked to leave.</summary>
    protected readonly record struct Exit(float Path, float Barrier, float Controls);

    string? currentAnimaton;

    public Template objetoAInstanciar = null!;
    public ParticleSystem electric_Rayo = null!;

    /// <summary>The walk buttons, hidden while he comes and goes.</summary>
    public SceneObject joystick = null!;

    public Animator animator = null!;

    /// <summary>His figure, which turns round when he leaves.</summary>
    public SceneObject riri = null!;

    /// <summary>His ways in and out; each begins by itself when it is enabled.</summary>
    public PathMover entrada = null!, salida = null!;

    /// <summary>They come for good, behind Vavoruv's back.</summary>
    public SceneObject bloqueoLateralIzq = null!, bloqueoLateralDer = null!;

    /// <summary>The chapter's music and his; both play from the beginning, his in silence.</summary>
    public SoundSource music = null!, music2 = null!;

    public SoundSource fx = null!;
    public Clip? clipVoice;

    /// <param name="region">1 to 3.</param>
    protected abstract Exit TimesOf(int region);

    public void ActivarEntradaRiri()
    {
        Run(Come());
        Run(FadeOutMusic(music, 2));
        Run(FadeInMusic(music2, 2, Volume));
        fx.Play(clipVoice);
    }

    Steps Come()
    {
        bloqueoLateralIzq.SetActive(true);
        joystick.SetActive(false);
        entrada.Enabled = true;
        yield return Wait.Seconds(5);
        joystick.SetActive(Enabled);
    }

    public void ActivarSalidaRiri(int region)
    {
        var times = TimesOf(region);
        StopRoutine(_CampoMagnetico);
        entrada.Stop();
        joystick.SetActive(false);
        ChangeAnimationState(Sorprendido);
        riri.LocalScale *= new Vector2(-1, 1);
        Run(FadeOutMusic(music2, 2));
        Run(FadeInMusic(2));
        Run(After(times.Barrier, () => bloqueoLateralDer.SetActive(true)));
        Run(After(times.Path, () => salida.Enabled = true));
        Run(After(times.Controls, () => joystick.SetActive(Enabled)));
        // in the first region it only stops
        if (region > 1)
            Run(After(times.Controls, entrada.Destroy));
    }

    static Steps After(float seconds, Action operation)
    {
        if (seconds > 0)
            yield return Wait.Seconds(seconds);
        operation();
    }

    // ---- lightning

    /// <summary>Throws a bolt, pleased with himself, and looks where it goes.</summary>
    public void Rayo() => Run(InstanciarRayo());

    Steps InstanciarRayo()
    {
        Throw();
        yield return Wait.Seconds(.2);
        electric_Rayo.Play();
        ChangeAnimationState(Sonriendo);
        yield return Wait.Seconds(1);
        ChangeAnimationState(Vista);
    }

    /// <summary>Another way of throwing one. He stops it when he leaves.</summary>
    public void CampoMagnetico() => Run(_CampoMagnetico());

    Steps _CampoMagnetico()
    {
        Throw();
        ChangeAnimationState(Sonriendo);
        yield return Wait.Seconds(.2);
        electric_Rayo.Play();
        ChangeAnimationState(Normal);
        yield return Wait.Seconds(1);
        ChangeAnimationState(Vista);
    }

    void Throw() => objetoAInstanciar.Copy(this, Object.Position);

    void ChangeAnimationState(string newAnimation)
    {
        if (newAnimation == currentAnimaton)
            return;
        animator.Play(newAnimation);
        currentAnimaton = newAnimation;
    }

    // ---- his music comes when the chapter's goes

    Steps FadeOutMusic(SoundSource source, float seconds)
    {
        for (var start = source.Volume; source.Volume > 0;)
        {
            source.Volume -= start * Time.Delta / seconds;
            yield return Wait.EndOfFrame;
        }
    }

    /// <summary>The chapter's own music, to its full level.</summary>
    Steps FadeInMusic(float seconds) => FadeInMusic(music, seconds, 1);

    Steps FadeInMusic(SoundSource source, float seconds, float volume)
    {
        var start = source.Volume;
        for (var time = 0f; time < seconds;)
        {
            time += Time.Delta;
            source.Volume = start + (volume - start) * Math.Min(time / seconds, 1);
            yield return Wait.Frame;
        }
    }
}
