using Vubi.Course.LessonServices;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Flight;

/// <summary>For a while sparks fly to the guide, and the camera looks ahead to show more of them.</summary>
public sealed class MagnetPower : Component
{
    public const string Pickup = "PowerUpMagnet";

    /// <summary>How far the camera looks ahead while a magnet or a fire lasts.</summary>
    public const float Ahead = 4.5f;

    const float Moment = .1f;

    /// <summary>Music, sparks and field come one after the other. Those that are still to come end with the magnet.</summary>
    Routine? coming;

    public Runner runner = null!;
    public PowerBar bar = null!;

    /// <summary>The field that draws sparks. It isn't the flyer's child, else he would meet what it meets.</summary>
    public SceneObject ireMagnet = null!;

    public ParticleSystem campMagnetic = null!;

    /// <summary>Shorter than a star: where both begin together, the bar goes on only if the magnet ends first.</summary>
    public float timeMagnetic = 8;

    public Clip? clipPowerUpMagnetic;

    CameraRig? Rig => Game.Instance<CameraRig>();

    protected override void OnFrame() => ireMagnet.Position = Object.Position;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Pickup || !runner.Profile.MagnetPickup)
            return;
        other.Destroy();
        Begin();
    }

    public void Begin()
    {
        Rig?.lerpSetOffSetx(0, Ahead);
        runner.SoundManager.PlaySinglePowerUps(clipPowerUpMagnetic);
        runner.Run(_PlayPowerUpMagnetic());
    }

    Steps _PlayPowerUpMagnetic()
    {
        yield return coming = runner.Run(Come());
        yield return Wait.Seconds(timeMagnetic);
        EndField();
        if (!runner.ischeckPoint)
            LookBack();
        bar.MagnetEnded();
    }

    Steps Come()
    {
        var late = runner.Profile.LateMusic;
        bar.Display.magnetic.Fire(ProgressBar.Action);
        if (late)
            yield return Wait.Seconds(Moment);
        runner.SoundManager.DownMusic();
        if (late)
            yield return Wait.Seconds(Moment);
        runner.SoundManager.MusicPowerUp();
        campMagnetic.Play();
        yield return Wait.Seconds(1);
        ireMagnet.SetActive(true);
    }

    public void LookBack() => Rig?.lerpSetOffSetx(Ahead, 0);

    public void EndField()
    {
        coming?.Stop();
        ireMagnet.SetActive(false);
        campMagnetic.Stop();
    }
}
