using Vubi.Course.Flight;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Activities;

/// <summary>
/// Directs a flight. All that is heard in it sounds through here: the runner asks for its sounds, and for other music while
/// a power lasts.
/// </summary>
public abstract class FlightDirector : ActivityDirector
{
    /// <summary>The levels by which a flight turns its music and the power-ups' music up and down.</summary>
    internal const string Music = "VolumeMusica", PowerMusic = "VolumenPowerUpMusic";

    /// <summary>Decibels of the landscape's music in a flight, and of the power-ups' music.</summary>
    public const float MusicLevel = -20, PowerMusicLevel = -11;

    /// <summary>Flies the guide.</summary>
    public Runner Player = null!;

    /// <summary>Shown only while the child steers.</summary>
    public SceneObject joystick = null!;

    public SoundSource efxSource2 = null!, powerUpSource = null!, musicPowerUpSource = null!;

    public Mixer mixerMusicBackGround2 = null!, mixerMusicPowerUp = null!;
    public Clip? musicPowerUp;

    /// <summary>What is said at the praise zones, in their order.</summary>
    public Clip[] ListaAciertosVuelos = [];

    /// <summary>What is said at the cars, at their places in the common order of praise zones and cars.</summary>
    public Clip[] Carros = [];

    /// <summary>Lessons with one music keep it as it is while a power lasts.</summary>
    public bool DuckMusic { get; set; } = true;

    /// <summary>How long the power-ups' music takes to go; it fades as if it had three seconds.</summary>
    public float PowerUpFadeSeconds { get; set; } = 1;

    /// <summary>From now on the child steers.</summary>
    protected void LetFly()
    {
        if (Game.Instance<ProgressBar>() is { } bar)
        {
            bar.progressBarAnimator.SetActive(true);
            bar.DesactivarAnimatorProgressBar();
            bar.magnetic.Fire(ProgressBar.In);
        }
        vubi.lateral();
        Player.canMove = true;
        joystick.SetActive(true);
        Player.Object.Get<Animator>().Fire(Runner.Small);
    }

    /// <summary>From the book the guide's path goes on.</summary>
    protected void FlyOn()
    {
        if (Game.Instance<CameraRig>() is { } rig)
            (rig.OffsetX, rig.HorizontalFollowSmoothness) = (0, 0);
        Player.splineCheckPoint1.Resume();
        Player.Object.Get<Animator>().Fire(Runner.Small);
    }

    public void PlaySingleFx2(Clip? clip) => efxSource2.Play(clip);

    public void PlaySinglePowerUps(Clip? clip) => powerUpSource.Play(clip);

    // ---- the music of a power

    public void MusicPowerUp() => musicPowerUpSource.Play(musicPowerUp);

    public void DownMusic()
    {
        if (DuckMusic)
            Run(Fade(mixerMusicBackGround2, Music, MixerGroup.Silence, 3, 5));
    }

    public void UpMusic()
    {
        if (DuckMusic)
            Run(Fade(mixerMusicBackGround2, Music, MusicLevel, 1, 5));
    }

    public void StopMusicPowerUp() => Run(EndMusicPowerUp());

    Steps EndMusicPowerUp()
    {
        yield return Run(Fade(mixerMusicPowerUp, PowerMusic, MixerGroup.Silence, 3, PowerUpFadeSeconds));
        musicPowerUpSource.Stop();
        mixerMusicPowerUp.Set(PowerMusic, PowerMusicLevel);
    }

    /// <summary>Holds the level for as long as it lasts, so that the fade begun last decides in the end.</summary>
    Steps Fade(Mixer mixer, string name, float target, float seconds, float lasts)
    {
        mixer.Get(name, out var start);
        for (var time = 0f; time < lasts;)
        {
            time += Time.Delta;
            mixer.Set(name, start + (target - start) * Math.Min(time / seconds, 1));
            yield return Wait.Frame;
        }
    }
}
