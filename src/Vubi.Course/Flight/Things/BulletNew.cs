using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>For rocks that can also stay, faded.</summary>
public sealed class BulletNew : Bullet
{
    protected override void Break(SceneObject rock) => rock.Get<BulletDestroyObstaculo>().Destroy();
}
