using Vubi.Course.Activities;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>
/// Sparks fill the bar, and a full bar grants a power: the magnet and the star in turn, at first both together. A bar that
/// fills while its magnet lasts makes a star of it.
/// </summary>
public class PowerBar : Component
{
    const float SparkWorth = .006f, SparkCosts = .01f;

    public Runner runner = null!;
    public StarPower star = null!;
    public MagnetPower magnet = null!;

    /// <summary>Sparks empty the bar; a scene of the first such lesson can ask for it.</summary>
    public bool loseIre;

    /// <summary>The bar's magnet lasts; a star that came in its place lasts.</summary>
    public bool isPowerUp_1, isPowerUp_2;

    /// <summary>No magnet next; no star next; the bar has filled during a star that came in a magnet's place.</summary>
    public bool aux1, aux2, aux3;

    public ProgressBar Display => Game.Instance<ProgressBar>()!;

    protected FlightDirector SoundManager => runner.SoundManager;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag != Runner.Spark)
            return;
        Display.score += loseIre ? -SparkCosts : SparkWorth;
        if (Display.score >= 1)
            PowerUp();
    }

    // ---- what a full bar grants

    public void PowerUp()
    {
        if (!isPowerUp_1)
        {
            aux3 |= isPowerUp_2;
            if (!aux2 && !aux3)
            {
                Display.score = 0;
                powerupStar();
            }
        }
        else if (!aux2)
        {
            (isPowerUp_1, isPowerUp_2, aux1) = (false, true, true);
            Display.score = 0;
            Display.ChangeP2();
            runner.StopRoutines();
            StopMagneticPowerUp();
            magnet.LookBack();
            powerupStar();
        }
        if (aux1)
            return;
        (aux2, isPowerUp_1) = (false, true);
        Display.score = 0;
        Display.ChangeP1();
        powerupMagnet();
    }

    public void powerupStar()
    {
        if (runner.Profile.LogsPowers)
            Game.Log.Write("star");
        star.Begin();
    }

    public void powerupMagnet()
    {
        if (runner.Profile.LogsPowers)
            Game.Log.Write("magnet");
        magnet.Begin();
    }

    public void StopMagneticPowerUp()
    {
        magnet.EndField();
        Display.particulaMagnetic.Stop();
        ProgressBar.Retire(Display.magnetic);
        Display.particle.Fire(ProgressBar.In);
        Display.particle.Fire(ProgressBar.Action);
    }

    // ---- their ends, whether the bar granted them or they lay in the way

    public virtual void StarEnded()
    {
        Musicstop();
        Display.particulaParticle.Stop();
        Display.EntradaMagnetic();
        (isPowerUp_2, aux1, aux2) = (false, false, true);
        if (!aux3)
            return;
        (aux3, isPowerUp_1) = (false, false);
        Display.score = 0;
    }

    public virtual void MagnetEnded()
    {
        Musicstop();
        Display.particulaMagnetic.Stop();
        Display.EntradaParticulas();
        (isPowerUp_1, aux1) = (false, true);
    }

    /// <summary>Brings the landscape's music back.</summary>
    public void Musicstop()
    {
        SoundManager.StopMusicPowerUp();
        SoundManager.UpMusic();
    }

    /// <summary>On a way to the book or out, nothing of a power is to be seen or heard. What still runs comes to its own end.</summary>
    public virtual void StopAllPowerUp()
    {
        runner.EndFlight();
        magnet.EndField();
        runner.Shape.IsTrigger = false;
        star.EndEffects();
        Display.particulaMagnetic.Stop();
        Display.particulaParticle.Stop();
        Display.particulasFill.Stop();
        Musicstop();
    }
}
