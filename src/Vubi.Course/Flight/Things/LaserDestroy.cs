/*
 * Fires the dissolve animation when LaserBeam's ray hits, then removes the object.
 */
using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight.Things;

/// <summary>What a beam of light melts away.</summary>
public sealed class LaserDestroy : Component
{
    public void DestroyByLaser() => Run(destroy());

    Steps destroy()
    {
        Object.Get<Animator>().Fire("DissolveLaser");
        // Destroying at once would take the animation away unseen.
        yield return Wait.Seconds(1);
        Object.Destroy();
    }
}
