/*
 * Turns dragon spawners on or off by the name of the mark that is entered. Marks can switch off
 * all four points, but switch on only the second and fourth.
 */
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight;

/// <summary>Marks on the way switch the dragons' spawners, so that dragons come where the flyer is.</summary>
public sealed class SpawnerMarkers : Component
{
    public SceneObject SpawnPoint1 = null!, SpawnPoint2 = null!, SpawnPoint3 = null!, SpawnPoint4 = null!;

    protected override void OnTriggerEnter(SceneObject other)
    {
        var (point, on) = other.Name switch
        {
            "EnableParte2" => (SpawnPoint2, true),
            "EnableParte4" => (SpawnPoint4, true),
            "DisableParte1" => (SpawnPoint1, false),
            "DisableParte2" => (SpawnPoint2, false),
            "DisableParte3" => (SpawnPoint3, false),
            "DisableParte4" => (SpawnPoint4, false),
            _ => (null, false),
        };
        // "DisableParte3" disables the spawner on SpawnPoint3; an unlisted name gives null and
        // changes nothing.
        point?.Get<InstantiateSpawnPoint>().Enabled = on;
    }
}
