using System.Numerics;
using Vubi.Course;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.Stages.Flights;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.Flight;

/// <summary>Any lesson's flight on a course of the test's own, with the child steering from the first moment.</summary>
sealed class TestFlight : IDisposable
{
    public sealed class Director : FlightDirector
    {
        public void Begin() => LetFly();
        public void GoOn() => FlyOn();
    }

    readonly double start;

    public TestFlight(int lesson, int day = 1, float length = 1000, params CourseThing[] things)
    {
        Game = new TestGame(scene =>
        {
            SoundManager = scene.Add("SoundManager").Add<Director>();
            Stage = new FlightStage(scene, new LessonScene(lesson, day, 2), SoundManager, new FlightCourse(things, length));
        });
        SoundManager.Begin();
        start = Game.Game.Time.Now;
    }

    public TestGame Game { get; }
    public FlightStage Stage { get; private set; } = null!;
    public Director SoundManager { get; private set; } = null!;

    public Runner Runner => Stage.Runner;
    public SceneObject Flyer => Runner.Object;
    public ProgressBar Bar => Game.Game.Instance<ProgressBar>()!;
    public CameraRig Camera => Stage.Camera;

    /// <summary>He has bumped into something and says so.</summary>
    public bool Bumps => SoundManager.voiceSource is { Playing: true, Clip: { } said } && Runner.Colision.Contains(said);

    public double Seconds => Game.Game.Time.Now - start;

    public void Play(double seconds) => Game.Play(seconds);

    /// <summary>Lets him meet a zone or a thing with that tag or name, just where he is.</summary>
    public SceneObject Meet(string tag, string name = "Met")
    {
        var met = Stage.Scene.Add(name, Flyer.Position, o =>
        {
            o.Tag = tag;
            o.Add<CircleCollider>(c => c.IsTrigger = true);
        });
        Game.PlayFrame();
        return met;
    }

    /// <summary>Puts a house into his way.</summary>
    public void Bump()
    {
        var house = Stage.Scene.Add("House", Flyer.Position + new Vector2(1.2f, 0), o =>
        {
            o.Tag = Runner.House;
            o.Add<BoxCollider>();
        });
        Game.PlayUntil(() => SoundManager.voiceSource.Playing || Runner.Shape.IsTrigger, 1);
        house.Destroy();
        Game.PlayFrame();
    }

    /// <summary>The moments, in seconds from now, at which something that is watched changes, and to what.</summary>
    public string Watch(double seconds, Func<string> what)
    {
        var (begin, last, told) = (Game.Game.Time.Now, what(), new List<string>());
        while (Game.Game.Time.Now < begin + seconds - 1e-6)
        {
            Game.PlayFrame();
            if (what() is var now && now != last)
                told.Add(FormattableString.Invariant($"{Game.Game.Time.Now - begin:0.0} {last = now}"));
        }
        return string.Join(", ", told);
    }

    public static string NameOf(SoundSource source) => source.Playing ? source.Clip!.Name : "";

    public void Dispose() => Game.Dispose();
}
