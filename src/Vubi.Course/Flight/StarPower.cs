using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Flight;

/// <summary>For a while the guide is a star: he flies fast, and houses let him through.</summary>
public sealed class StarPower : Component
{
    public const string Pickup = "PowerUpStar";

    /// <summary>Seconds from the star's icon in the bar to the star's music.</summary>
    const float Moment = .1f;

    /// <summary>Its music is still to come, and doesn't if the star is ended meanwhile.</summary>
    Routine? coming;

    public Runner runner = null!;

    /// <summary>The bar of magic, which shows the star while it lasts. It is there from lesson 19 on.</summary>
    public PowerBar? bar;

    public ParticleSystem PowerUpStars = null!;
    public Clip? ClipPowerUpStars;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Pickup || !runner.Profile.StarPickup)
            return;
        other.Destroy();
        Begin();
    }

    public void Begin()
    {
        runner.SoundManager.PlaySinglePowerUps(ClipPowerUpStars);
        runner.Shape.IsTrigger = true;
        runner.AnimatorVubi.Fire(Vubi.InStar);
        PowerUpStars.Play();
        runner.Run(_PlayPowerUpStars());
        runner.moveSpeed = runner.Profile.StarSpeed;
    }

    Steps _PlayPowerUpStars()
    {
        var profile = runner.Profile;
        if (bar is not null)
            yield return coming = runner.Run(BringMusic(bar));
        yield return Wait.Seconds(profile.StarSeconds);
        if (profile.StarEndsSparkles)
            PowerUpStars.Stop();
        runner.AnimatorVubi.Fire(Vubi.OutStar);
        yield return Wait.Seconds(profile.StarTail);
        runner.AnimatorVubi.Clear(Vubi.OutStar);
        runner.Shape.IsTrigger = false;
        runner.moveSpeed = profile.SpeedAfterPower;
        bar?.StarEnded();
    }

    Steps BringMusic(PowerBar bar)
    {
        bar.Display.particle.Fire(ProgressBar.Action);
        yield return Wait.Seconds(Moment);
        runner.SoundManager.DownMusic();
        if (runner.Profile.LateMusic)
            yield return Wait.Seconds(Moment);
        runner.SoundManager.MusicPowerUp();
    }

    public void EndEffects()
    {
        coming?.Stop();
        PowerUpStars.Stop();
    }
}
