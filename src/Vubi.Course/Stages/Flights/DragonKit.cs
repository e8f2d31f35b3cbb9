/*
 * Builds what dragons need in a flight: four spawners and a waking zone that travel with the
 * camera, and markers that stand still along the way. AddDragons places them and hands the
 * spawners to a Dragons component on the runner. The first spawner alone starts enabled.
 */
using System.Numerics;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using static Vubi.Runtime.Animation.Curve;

namespace Vubi.Course.Stages.Flights;

/// <summary>Lets dragons come in at the right of the picture, in each part of the way from another height.</summary>
static class DragonKit
{
    /// <summary>
    /// The wings swing in .6 seconds, half the loop, so they beat twice and end where they began;
    /// other periods would make the loop jump.
    /// </summary>
    static readonly AnimatorLayer Flap = new AnimatorLayer().State(new Motion("Flap", 1.2f, loop: true)
        .Turn("wing-back", Swing(24, .6f)).Turn("wing-front", Swing(-24, .6f)).Turn("tail", Swing(12, 1.2f))
        .Turn("head", Swing(7, 1.2f)).Turn("jaw", Keys((0, 0), (.3f, 14), (.7f, 14), (1, 0))).Move("body", y: Swing(.1f, 1.2f)));

    /// <param name="course">All that stands on the way to the book, and where it ends.</param>
    public static Dragons AddDragons(this Runner runner, CameraRig camera, SceneObject course, float end)
    {
        var late = runner.Profile.LateDragons;
        // he has flown some way before the first come
        var change = late ? .8f : .45f;
        // Markers reach from -6 to 6, so they are met at any height of the way. With an end of
        // 200, part 2 is enabled at 90 and part 1 disabled at 100, or at 160 and 170 when late.
        // When late, DisableParte1 comes before DisableParte2 only if end is above 80. No marker
        // enables part 3.
        foreach (var (name, x) in (ValueTuple<string, float>[])
            [
                ("EnableParte2", end * change), ("DisableParte1", end * (change + .05f)), ("DisableParte2", end - 12),
                // behind the book
                ("EnableParte4", end + 11), ("DisableParte3", end + 12), ("DisableParte4", end + 20),
            ])
            runner.Object.Scene.Add(name, new Vector2(x, 0)).Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(.5f, 12), true));
        camera.Object.AddWaker();
        // Inactive when late, so that spawner 1 waits although it is enabled.
        var first = camera.Object.Add("Parte1", o => o.SetActive(!late));
        return runner.Object.Add<Dragons>(d =>
        {
            (d.SpawnPoint1, d.SpawnPoint2) = (first.AddSpawner(1, 3, true), camera.Object.AddSpawner(2, -2.8f, false));
            (d.SpawnPoint3, d.SpawnPoint4) = (camera.Object.AddSpawner(3, 3.4f, false), camera.Object.AddSpawner(4, -2.8f, false));
            // Usually the whole course is part 1, and parte1Waypoint is null; when late, both are
            // the object that holds spawner 1.
            d.parte1 = late ? first : course;
            d.parte1Waypoint = late ? first : null;
        });
    }

    static SceneObject AddSpawner(this SceneObject place, int part, float height, bool on) => place.Add($"SpawnPoint{part}", new Vector2(11, height), o =>
        o.Add<InstantiateSpawnPoint>(s =>
        {
            s.Enabled = on;
            s.spawnPoint = o;
            s.spawnRate = 3.2f;
            s.dragons = [.. Dragons.Colors.Select(color => Dragon(color, part % 2 == 0 ? "2" : ""))];
        }));

    /// <summary>He glides asleep until the flyer comes near.</summary>
    static Template Dragon(string color, string kind) => new($"Dragon{color}{kind}", o =>
    {
        o.Tag = Runner.House;
        o.Order = 30;
        o.AddFigure("dragons/" + color.ToLowerInvariant());
        // Disabled at first, so the wings hold still.
        o.Add<Animator>(a => (a.Plan, a.Enabled) = ([Flap], false));
        o.Add<CapsuleCollider>(c => c.Size = new(1.3f, 1.1f));
        o.Add<SoftObstacle>(s => s.Yields = true);
        o.Add<SpeedObstaculoSpawn>(s => s.Speed = 3.6f);
        o.Add(Bullet.Obstacle).Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (.3f, true));
    });

    /// <summary>
    /// The zone covers -2 to 8 from the camera and the spawners stand at 11, so a dragon appears
    /// outside it and has to glide in.
    /// </summary>
    static void AddWaker(this SceneObject camera) => camera.Add("Waker", new Vector2(3, 0), o =>
    {
        o.Add(new Body { Kind = BodyKind.Kinematic });
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(10, 10), true));
        o.Add<CollObstaculoL26>();
    });
}
