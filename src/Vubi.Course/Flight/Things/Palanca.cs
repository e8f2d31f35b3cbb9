using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A lever that the flyer throws in passing.</summary>
public sealed class Palanca : Component
{
    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Tag == Runner.Player)
            Object.Get<Animator>().Fire("Entrada");
    }
}
