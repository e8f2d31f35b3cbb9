using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;

namespace Vubi.Course.Flight.Things;

/// <summary>Sends out any of four dragons, again and again, while it is enabled.</summary>
public sealed class InstantiateSpawnPoint : Component
{
    public SceneObject spawnPoint = null!;
    public Template[] dragons = [];

    /// <summary>Seconds between two, and the time of the next.</summary>
    public float spawnRate = 2;
    public double nextSpawn = 1;

    public int dragonSpawn;

    protected override void OnFrame()
    {
        if (Time.Now <= nextSpawn)
            return;
        dragonSpawn = Game.Chance.Whole(0, 4);
        nextSpawn = Time.Now + spawnRate;
        dragons[dragonSpawn].Copy(this, spawnPoint.Position);
    }

    /// <summary>Riri ends it.</summary>
    protected override void OnContactEnter(Contact contact)
    {
        if (contact.Other.Tag == RiriZones.Tag(1))
            Object.Destroy();
    }
}
