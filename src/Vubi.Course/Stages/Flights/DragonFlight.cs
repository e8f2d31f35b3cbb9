using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Scenes;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Flights;

/// <summary>
/// The flight among the dragons. They come in at the right of the picture, in each part of the way from another height; marks
/// on the way switch from one part to the next. The third part is the book, where the director lets them come.
/// </summary>
public sealed class DragonFlight
{
    static readonly string[] Colors = ["Verde", "Purpura", "Rojo", "Naranja"];

    static readonly AnimatorLayer Flap = new AnimatorLayer().State(new Motion("Flap", 1.2f, loop: true)
        .Turn("wing-back", Swing(24, .6f)).Turn("wing-front", Swing(-24, .6f)).Turn("tail", Swing(12, 1.2f))
        .Turn("head", Swing(7, 1.2f)).Turn("jaw", Keys((0, 0), (.3f, 14), (.7f, 14), (1, 0))).Move("body", y: Swing(.1f, 1.2f)));

    readonly CameraRig camera;

    internal DragonFlight(Scene scene, Runner runner, CameraRig camera, float end)
    {
        this.camera = camera;
        SpawnPoint3 = AddSpawner(3, 3.4f, false);
        runner.Object.Add<SpawnerMarkers>(m => (m.SpawnPoint1, m.SpawnPoint2, m.SpawnPoint3, m.SpawnPoint4) =
            (AddSpawner(1, 2.5f, true), AddSpawner(2, -2.3f, false), SpawnPoint3, AddSpawner(4, -2.5f, false)));
        foreach (var (name, x) in (ValueTuple<string, float>[])
            [
                ("EnableParte2", end * .45f), ("DisableParte1", end * .5f), ("DisableParte2", end - 12),
                // behind the book
                ("EnableParte4", end + 11), ("DisableParte3", end + 12), ("DisableParte4", end + 20),
            ])
            scene.Add(name, new Vector2(x, 0)).Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.5f, 12), true));
        AddWaker();
    }

    /// <summary>For the director, who lets its dragons come at the book.</summary>
    public SceneObject SpawnPoint3 { get; }

    SceneObject AddSpawner(int part, float height, bool on) => camera.Object.Add($"SpawnPoint{part}", new Vector2(11, height), o =>
        o.Add<InstantiateSpawnPoint>(s =>
        {
            s.Enabled = on;
            s.spawnPoint = o;
            s.spawnRate = 3.2f;
            s.dragons = [.. Colors.Select(color => Dragon(color, part % 2 == 0 ? "2" : ""))];
        }));

    /// <summary>He glides asleep until the flyer comes near.</summary>
    static Template Dragon(string color, string kind) => new($"Dragon{color}{kind}", o =>
    {
        o.Tag = Runner.House;
        o.Order = 30;
        o.AddFigure("dragons/" + color.ToLowerInvariant());
        o.Add<Animator>(a => (a.Plan, a.Enabled) = ([Flap], false));
        o.Add<CapsuleCollider>(c => c.Size = new(1.3f, 1.1f));
        o.Add<SoftObstacle>(s => s.Yields = true);
        o.Add<SpeedObstaculoSpawn>(s => s.Speed = 3.6f);
        o.Add(Bullet.Obstacle).Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.3f, true));
    });

    void AddWaker() => camera.Object.Add("Waker", new Vector2(3, 0), o =>
    {
        o.Add(new Body { Kind = BodyKind.Kinematic });
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(10, 10), true));
        o.Add<CollObstaculoL26>();
    });
}
