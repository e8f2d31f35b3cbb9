using Vubi.Course.LessonServices;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Flight;

/// <summary>The guide shoots volleys of three bullets that break rocks. Houses still stop him.</summary>
public sealed class FirePower : Component
{
    public const string Pickup = "PowerUpFire";
    const float Speed = 8;

    public Runner runner = null!;

    /// <summary>How many volleys, and the seconds after each.</summary>
    public int numeroDisparos = 8;
    public float velocidadDisparo = .5f;

    /// <summary>Where the bullets of a volley come from; each flies to its point's right.</summary>
    public SceneObject firePoint = null!, firePoint1 = null!, firePoint2 = null!;

    public Template bulletPrefab = null!;
    public ParticleSystem particlesPowerUpFire = null!;

    /// <summary>Heard when it is taken, and at each volley.</summary>
    public Clip? pickupClip, powerUpFire;

    CameraRig? Rig => Game.Instance<CameraRig>();

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Pickup || !runner.Profile.FirePickup)
            return;
        Rig?.lerpSetOffSetx(0, MagnetPower.Ahead);
        runner.SoundManager.PlaySinglePowerUps(pickupClip);
        other.Destroy();
        runner.Run(_PlayPowerUpFire());
        runner.moveSpeed = Speed;
    }

    Steps _PlayPowerUpFire()
    {
        particlesPowerUpFire.Play();
        try
        {
            for (var volley = 0; volley < numeroDisparos; volley++)
            {
                runner.SoundManager.PlaySingleFx2(powerUpFire);
                foreach (var point in (SceneObject[])[firePoint, firePoint1, firePoint2])
                    bulletPrefab.Copy(this, point.Position, point.Rotation);
                yield return Wait.Seconds(velocidadDisparo);
            }
        }
        finally
        {
            // also when a new power ends all routines
            particlesPowerUpFire.Stop();
        }
        Rig?.lerpSetOffSetx(MagnetPower.Ahead, 0);
        runner.moveSpeed = runner.Profile.SpeedAfterPower;
    }
}
