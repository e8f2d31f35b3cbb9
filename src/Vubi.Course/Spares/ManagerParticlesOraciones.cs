/*
 * Starts one assigned particle system each time particlesEmitter1 is called, and keeps no state of
 * its own.
 */
using Vubi.Runtime.Objects;
using Vubi.Runtime.Particles;

namespace Vubi.Course.Spares;

public sealed class ManagerParticlesOraciones : Component
{
    public ParticleSystem particles1 = null!;

    public void particlesEmitter1() => particles1.Play();
}
