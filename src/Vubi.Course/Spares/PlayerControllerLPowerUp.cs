/*
 * Turns sparks into a filling bar and a full bar into a call of PowerUp, which ends the old power
 * and begins the new one. The powers are routines run on the runner and not on this component, so
 * that its StopRoutines cuts off the one in progress. The closing steps of that routine are then
 * skipped, and the _Stop methods tidy up its effects instead. The powers share the runner's
 * trigger state and speed, the music and the camera's offset, so the order of stopping and
 * starting matters.
 */
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Spares;

/// <summary>
/// Four powers of which a new one always takes the place of the old: the magnet (1), the star (2), the fire (3) and the ghost
/// (4). A full bar grants the first two in turn; the scene grants the others. It takes the place of the bar's usual rules.
/// </summary>
public sealed class PlayerControllerLPowerUp : Component
{
    const float SparkWorth = .006f, StarSpeed = 10.5f, Speed = 3, Moment = .1f, StarSeconds = 10;

    /// <summary>More than a fire has volleys, so that it ends.</summary>
    const int Spent = 10;

    /// <summary>
    /// Volleys fired so far. It is a field and not a local of the routine, so that _StopFire can
    /// end the loop from outside.
    /// </summary>
    int disparos;

    public Runner runner = null!;
    public ParticleSystem PowerUpStars = null!, particlesPowerUpFire = null!, campMagnetic = null!, particleGhost = null!;
    public Clip? clipPowerUpStars, clipPowerUpMagnetic, clipPowerUpGhost, powerUpFire;
    public int numeroDisparos = 8;
    public float velocidadDisparo = .5f, timeMagnetic = 8;
    public SceneObject firePoint = null!, firePoint1 = null!, firePoint2 = null!, ireMagnet = null!;
    public Template bulletPrefab = null!;

    /// <summary>Which power was granted last.</summary>
    public bool isMagnetic, isParticle, isFire, isGhost;

    /// <summary>The camera looks ahead for a power.</summary>
    public bool cameraAdente;

    /// <summary>The guide is in the middle of something, so that he can't become solid yet.</summary>
    public bool isCollision;

    ProgressBar Bar => Game.Instance<ProgressBar>()!;
    FlightDirector SoundManager => runner.SoundManager;

    // ---- what he meets

    protected override void OnFrame() => ireMagnet.Position = Object.Position;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Runner.Spark)
            return;
        // From an empty bar it takes 167 sparks: 166 make .996, and the next one 1.002. PowerUp
        // then empties the bar.
        Bar.score += SparkWorth;
        if (Bar.score >= 1)
            PowerUp(Bar.RandomPowerUpLibro5());
    }

    /// <summary>
    /// What bears the magnet's name doesn't count as an obstacle, so it doesn't keep a star or a
    /// ghost from ending.
    /// </summary>
    protected override void OnTriggerStay(SceneObject other) => isCollision = other.Name != IreIman.Magnet;

    /// <summary>
    /// Cleared by whatever is left; if something else is still touched, its next OnTriggerStay sets
    /// it again.
    /// </summary>
    protected override void OnTriggerExit(SceneObject other) => isCollision = false;

    // ---- granting

    public void PowerUp(int PowerUp)
    {
        // Any other number is dropped before anything is touched, so the running power and the
        // bar's score stay.
        if (PowerUp is < 1 or > 4)
            return;
        (isMagnetic, isParticle, isFire, isGhost) = (PowerUp == 1, PowerUp == 2, PowerUp == 3, PowerUp == 4);
        // Must come before _StopStars is run below, which is a routine on the same runner and
        // would be cut off too.
        runner.StopRoutines();
        // The other three are ended whether or not they were in progress. This has to be done
        // before the new power starts: _StopGhost makes the runner solid, and powerupStar then
        // makes it a trigger again.
        if (!isMagnetic)
            _StopMagnetic();
        if (!isParticle)
            runner.Run(_StopStars());
        if (!isFire)
            _StopFire();
        if (!isGhost)
            _StopGhost();
        Bar.score = 0;
        switch (PowerUp)
        {
            case 1:
                Bar.ChangeP1();
                Bar.MagneticIn();
                powerupMagnet();
                break;
            case 2:
                Bar.ChangeP2();
                Bar.ParticulasIn();
                powerupStar();
                break;
            case 3:
                Bar.FireIn();
                Bar.ChangeP3();
                powerupFire();
                break;
            case 4:
                Bar.GhostIn();
                Bar.ChangeP4();
                powerupGhost();
                break;
        }
    }

    public void powerupMagnet() => Begin(clipPowerUpMagnetic, _PlayPowerUpMagnetic());

    public void powerupStar()
    {
        // As a trigger he passes through things instead of bumping into them, until Land or one of
        // the _Stop methods makes him solid.
        runner.Shape.IsTrigger = true;
        runner.AnimatorVubi.Fire(Vubi.InStar);
        PowerUpStars.Play();
        Begin(clipPowerUpStars, _PlayPowerUpStars());
        runner.moveSpeed = StarSpeed;
    }

    public void powerupFire() => Begin(powerUpFire, _PlayPowerUpFire());

    public void powerupGhost()
    {
        runner.Shape.IsTrigger = true;
        particleGhost.Play();
        Begin(clipPowerUpGhost, _Ghost());
    }

    /// <summary>
    /// Common start of the four powers. The camera moves ahead only if it isn't there yet, so a
    /// power that replaces another doesn't begin the move again from 0. Without a camera rig the
    /// power works all the same.
    /// </summary>
    void Begin(Clip? clip, Steps power)
    {
        if (!cameraAdente)
            Game.Instance<CameraRig>()?.lerpSetOffSetx(0, MagnetPower.Ahead);
        cameraAdente = true;
        SoundManager.PlaySinglePowerUps(clip);
        runner.Run(power);
    }

    // ---- the powers

    Steps _PlayPowerUpMagnetic()
    {
        // With timeMagnetic at 8 it takes 9.1 seconds: .1 before the music, 1 with only the
        // field's particles to see, then 8 in which the magnet is active.
        Bar.MagneticIn();
        yield return Wait.Seconds(Moment);
        BeginMusic();
        campMagnetic.Play();
        yield return Wait.Seconds(1);
        ireMagnet.SetActive(true);
        yield return Wait.Seconds(timeMagnetic);
        ireMagnet.SetActive(false);
        campMagnetic.Stop();
        EndMusic();
        Bar.particulaMagnetic.Stop();
        ProgressBar.Retire(Bar.magnetic);
        LookBack();
    }

    Steps _PlayPowerUpStars()
    {
        Bar.ParticulasIn();
        yield return Wait.Seconds(Moment);
        BeginMusic();
        yield return Wait.Seconds(StarSeconds);
        // He mustn't become solid inside something, so the star outlasts its ten seconds for as
        // long as he touches an obstacle.
        yield return Wait.Until(() => !isCollision);
        runner.AnimatorVubi.Fire(Vubi.OutStar);
        yield return Wait.Seconds(1);
        runner.AnimatorVubi.Clear(Vubi.OutStar);
        Land();
        EndMusic();
        Bar.particulaParticle.Stop();
        Bar.particle.Fire(ProgressBar.StopAction);
        // The icon gets a moment for its first trigger before the second one sends it out.
        yield return Wait.Seconds(Moment);
        Bar.particle.Fire(ProgressBar.Out);
        LookBack();
    }

    Steps _PlayPowerUpFire()
    {
        particlesPowerUpFire.Play();
        // Eight volleys of three bullets, half a second apart, take 4 seconds, as there is a wait
        // after the last one too. The count has no step in the loop's head because _StopFire may
        // change it during the wait.
        for (disparos = 0; disparos < numeroDisparos;)
        {
            SoundManager.PlaySingleFx2(powerUpFire);
            foreach (var point in (SceneObject[])[firePoint, firePoint1, firePoint2])
                bulletPrefab.Copy(this, point.Position, point.Rotation);
            disparos++;
            yield return Wait.Seconds(velocidadDisparo);
        }
        isFire = false;
        particlesPowerUpFire.Stop();
        LookBack();
        runner.moveSpeed = Speed;
    }

    Steps _Ghost()
    {
        Bar.GhostIn();
        yield return Wait.Seconds(Moment);
        BeginMusic();
        yield return Wait.Seconds(StarSeconds);
        // Waits for free space as the star does, but then lands at once, with no animation to let
        // run out.
        yield return Wait.Until(() => !isCollision);
        isGhost = false;
        Land();
        EndMusic();
        particleGhost.Stop();
        Bar.particulaGhost.Stop();
        ProgressBar.Retire(Bar.ghost);
        LookBack();
    }

    void BeginMusic()
    {
        SoundManager.DownMusic();
        SoundManager.MusicPowerUp();
    }

    /// <summary>
    /// Undoes BeginMusic in reverse: the power's music stops before the other comes up again.
    /// </summary>
    void EndMusic()
    {
        SoundManager.StopMusicPowerUp();
        SoundManager.UpMusic();
    }

    /// <summary>
    /// Gives back what the star and the ghost changed. Call it only where nothing is touched, as
    /// both routines do after their wait.
    /// </summary>
    void Land()
    {
        runner.Shape.IsTrigger = false;
        runner.moveSpeed = Speed;
    }

    void LookBack()
    {
        // The way back of the move in Begin. Clearing the flag lets the next power move the camera
        // ahead again.
        Game.Instance<CameraRig>()?.lerpSetOffSetx(MagnetPower.Ahead, 0);
        cameraAdente = false;
    }

    /// <summary>
    /// Clears both closing triggers, so that one still pending can't act on the icon when it is
    /// next used.
    /// </summary>
    static void Forget(Animator icon)
    {
        icon.Clear(ProgressBar.StopAction);
        icon.Clear(ProgressBar.Out);
    }

    // ---- ending one for another

    Steps _StopStars()
    {
        // Ends a star within .7 seconds, without waiting for free space as the star's own ending
        // does. It is a routine, unlike the other three, because the triggers need time to act
        // before they are cleared.
        runner.AnimatorVubi.Fire(Vubi.OutStar);
        runner.Shape.IsTrigger = false;
        yield return Wait.Seconds(Moment);
        runner.AnimatorVubi.Clear(Vubi.OutStar);
        runner.moveSpeed = Speed;
        Bar.particulaParticle.Stop();
        Bar.particle.Fire(ProgressBar.StopAction);
        yield return Wait.Seconds(.5);
        Bar.particle.Fire(ProgressBar.Out);
        yield return Wait.Seconds(Moment);
        Forget(Bar.particle);
    }

    public void _StopMagnetic()
    {
        ireMagnet.SetActive(false);
        campMagnetic.Stop();
        Bar.particulaMagnetic.Stop();
        Forget(Bar.magnetic);
    }

    public void _StopFire()
    {
        particlesPowerUpFire.Stop();
        // At 10 the count is no longer below numeroDisparos, so the loop ends after its current
        // wait. This holds only while numeroDisparos is 10 or less.
        disparos = Spent;
        Bar.particulaFire.Stop();
        Forget(Bar.fire);
    }

    public void _StopGhost()
    {
        particleGhost.Stop();
        runner.Shape.IsTrigger = false;
        Bar.particulaGhost.Stop();
        Forget(Bar.ghost);
    }

    /// <summary>
    /// Ends everything without granting a new power. The star's effects are stopped here directly
    /// and not through _StopStars, which would need a routine.
    /// </summary>
    public void StopAllPowerUp()
    {
        runner.EndFlight();
        _StopMagnetic();
        _StopFire();
        _StopGhost();
        PowerUpStars.Stop();
        Bar.particulaParticle.Stop();
        Bar.particulasFill.Stop();
        EndMusic();
        // Only the flag is reset and the camera isn't moved, so the next power starts its move
        // from 0.
        cameraAdente = false;
    }
}
