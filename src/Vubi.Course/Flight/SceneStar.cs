/*
 * Turns the flyer into a star when the scene asks, with no timed end in the routine itself.
 * PowerUpStarNow runs that routine on the runner, so it ends with the runner's other routines.
 * StopAllPowerUp goes through the bar first, then stops the sparkles started here.
 */
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight;

/// <summary>A star that the scene itself begins, and that lasts until the scene ends it.</summary>
public sealed class SceneStar : Component
{
    public Runner runner = null!;
    public PowerBar bar = null!;
    public ParticleSystem PowerUpStars2 = null!;

    public void star2() => PowerUpStars2.Play();

    public void PowerUpStarNow() => runner.Run(_PlayPowerUpStarsNow());

    Steps _PlayPowerUpStarsNow()
    {
        var (director, display) = (runner.SoundManager, bar.Display);
        // Nothing has changed until this wait is over, so a routine ended during it leaves no
        // half-made star.
        yield return Wait.Seconds(.1);
        director.DownMusic();
        director.MusicPowerUp();
        (bar.aux1, bar.aux2) = (true, true);
        // Runs on the display, so ending the runner's routines doesn't end it.
        display.Run(display.ChangeSpeed(display.score, 1, 1));
        director.PlaySinglePowerUps(bar.star.ClipPowerUpStars);
        runner.Shape.IsTrigger = true;
        runner.AnimatorVubi.Fire(Vubi.InStar);
        star2();
        runner.moveSpeed = runner.Profile.StarSpeed;
        display.magnetic.Fire(ProgressBar.Out);
        display.particle.Fire(ProgressBar.In);
        display.particle.Fire(ProgressBar.Action);
    }

    /// <summary>Ends its sparkles with those of all other powers.</summary>
    public void StopAllPowerUp()
    {
        bar.StopAllPowerUp();
        PowerUpStars2.Stop();
    }
}
