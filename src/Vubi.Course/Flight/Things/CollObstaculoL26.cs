using Vubi.Runtime.Animation;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>Goes before the flyer and wakes what sleeps in the way.</summary>
public sealed class CollObstaculoL26 : Component
{
    protected override void OnTriggerEnter(SceneObject other)
    {
        if (other.Name == Bullet.Obstacle)
            other.FindAbove<Animator>()?.Enabled = true;
    }
}
