/*
 * Replaces what the bar does when a star or a magnet ends, and adds the fire's particles to a full
 * stop. StarPower calls StarEnded last, after speed and collider are set back. The two endings
 * leave aux2 opposite: false after a star, true after a magnet.
 */
namespace Vubi.Course.Flight;

/// <summary>A bar that grants stars alone after its first magnet, and shows the fire's icon after them.</summary>
public sealed class StarBar : PowerBar
{
    public override void StarEnded()
    {
        Musicstop();
        Display.particulaMagnetic.Stop();
        Display.particulaParticle.Stop();
        Display.FireIn();
        (isPowerUp_2, aux1, aux2) = (false, true, false);
    }

    public override void MagnetEnded()
    {
        Musicstop();
        Display.particulaFire.Stop();
        Display.particulaMagnetic.Stop();
        Display.EntradaParticulas();
        (isPowerUp_1, aux2) = (false, true);
    }

    public override void StopAllPowerUp()
    {
        base.StopAllPowerUp();
        Display.particulaFire.Stop();
    }

    public void StopFirePowerUp()
    {
        Display.particulaFire.Stop();
        ProgressBar.Retire(Display.fire);
        Display.particle.Fire(ProgressBar.In);
        Display.particle.Fire(ProgressBar.Action);
    }
}
