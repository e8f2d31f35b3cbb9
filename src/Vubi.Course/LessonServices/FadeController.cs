using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.LessonServices;

/// <summary>Lets a scene's picture go and come. The first one of a scene is the one that others reach.</summary>
public sealed class FadeController : Component
{
    public Animator cameraAnimation = null!;
    public SoundSource fxSource = null!;

    protected override void OnCreated()
    {
        if (Game.Instance<FadeController>() is null)
            Game.SetInstance(this);
    }

    /// <summary>Returns at once; the picture is gone a second later.</summary>
    public void fadein() => Run(Fade("FadeIn"));

    public void fadeout() => Run(Fade("FadeOut"));

    public void PlaySingleFx(Clip clip) => fxSource.Play(clip);

    Steps Fade(string trigger)
    {
        cameraAnimation.Fire(trigger);
        yield return Wait.Seconds(1);
    }
}
