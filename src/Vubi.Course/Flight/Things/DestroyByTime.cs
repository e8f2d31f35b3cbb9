/*
 * Destroys its own object once lifetime has passed since it started.
 */
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

public sealed class DestroyByTime : Component
{
    public float lifetime = 1;

    protected override void OnStart() => Object.Destroy(lifetime);
}
