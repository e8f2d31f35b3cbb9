/*
 * Plays an assigned cinematic when the right visitor enters, with the test kept in one abstract
 * base for four types that add nothing to it. The visitor is known by its object's name, not by a
 * tag, so that name must stay as it is.
 */
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Shows something elsewhere each time that Vavoruv walks in.</summary>
public abstract class CinematicZone : Component
{
    public Cinematic cinematics = null!;

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Name == "Vavoruv")
            cinematics.Play();
    }
}

public sealed class ActivadorCinematica1 : CinematicZone;

public sealed class ActivadorCinematica2 : CinematicZone;

public sealed class ActivadorCinematica3 : CinematicZone;

public sealed class ActivadorInterruptor : CinematicZone;
