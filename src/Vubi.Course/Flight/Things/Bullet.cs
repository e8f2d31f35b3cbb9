using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight.Things;

/// <summary>Flies straight on and breaks the rock that it hits.</summary>
public class Bullet : Component
{
    /// <summary>The name of a rock's zone; the rock itself is its parent.</summary>
    public const string Obstacle = "Obstaculo";

    bool spent;

    public float speed = 20, lifetime = 1.2f;

    /// <summary>Where its sparks fly, and the sound that a hit leaves.</summary>
    public SceneObject _Bullet = null!;
    public Template particulas = null!, sound = null!;

    protected override void OnStart()
    {
        Object.Get<Body>().Velocity = Object.Right * speed;
        Run(AutoDestroy());
    }

    Steps AutoDestroy()
    {
        yield return Wait.Seconds(lifetime);
        particulas.Copy(this, _Bullet.Position, _Bullet.Rotation);
        Object.Destroy();
    }

    protected override void OnTriggerEnter(SceneObject other)
    {
        if (spent || other.Name != Obstacle)
            return;
        spent = true;
        particulas.Copy(this, _Bullet.Position, _Bullet.Rotation);
        sound.Copy(this, _Bullet.Position, _Bullet.Rotation);
        Break(other.Parent!);
        Object.Destroy();
    }

    protected virtual void Break(SceneObject rock) => rock.Get<Dissolve>().Destroy();
}
