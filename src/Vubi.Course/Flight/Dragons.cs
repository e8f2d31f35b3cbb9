using Vubi.Course.Flight.Things;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;

namespace Vubi.Course.Flight;

/// <summary>
/// The dragons of a flight. They come from four places, one for each part of the way; marks that the flyer passes switch from
/// one to the next, so that dragons come where he is. The third part is the book, where the director lets them come.
/// </summary>
public sealed class Dragons : Component
{
    public static readonly string[] Colors = ["Verde", "Purpura", "Rojo", "Naranja"];

    const float LateSeconds = 40;

    public SceneObject SpawnPoint1 = null!, SpawnPoint2 = null!, SpawnPoint3 = null!, SpawnPoint4 = null!;

    /// <summary>What is cleared away behind the flyer when he is at the book.</summary>
    public SceneObject parte1 = null!;

    /// <summary>Where the first dragons come late: hidden until then.</summary>
    public SceneObject? parte1Waypoint;

    protected override void OnCreated() => Game.SetInstance(this);

    protected override void OnStart() => DragonesInicial();

    /// <summary>Lets the late ones come, counted from now.</summary>
    public void DragonesInicial() => Run(_iniciodragones());

    Steps _iniciodragones()
    {
        yield return Wait.Seconds(LateSeconds);
        if (parte1Waypoint is { Alive: true })
            parte1Waypoint.SetActive(true);
    }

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
        point?.Get<InstantiateSpawnPoint>().Enabled = on;
    }

    /// <summary>From now on they fly past the book, too.</summary>
    public void ComeToBook() => SpawnPoint3.Get<InstantiateSpawnPoint>().Enabled = true;

    /// <summary>Clears the way to the book, once it can't be seen any more, and all dragons that are about.</summary>
    public void destroyParte1()
    {
        parte1.Destroy();
        foreach (var color in Colors)
            foreach (var dragon in (string[])[$"Dragon{color}(Clone)", $"Dragon{color}2(Clone)"])
                foreach (var found in Game.Objects.FindAll(dragon).ToList())
                    found.Destroy();
    }
}
