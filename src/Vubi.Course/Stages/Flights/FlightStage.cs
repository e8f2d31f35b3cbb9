using System.Numerics;
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Cameras;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Paths;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Course.Stages.Flights;

/// <summary>
/// A flight of any lesson and day: the book's country, the course, the flyer and his director. What happens at the book is
/// the director's affair: he binds it to <see cref="AtBook"/>, and the way to the next scene to <see cref="Left"/>.
/// </summary>
public sealed class FlightStage
{
    /// <summary>The flyer stands a little left of the middle, so that the child sees what comes.</summary>
    const float LookAhead = 1;

    /// <summary>Decibels that make up for the levels which the fades of a flight return to.</summary>
    const float MusicGain = 8, PowerMusicGain = 1;

    /// <summary>From the last spark to the book, and from the middle of the picture out of it.</summary>
    const float ToBook = 9, Out = 11;

    /// <summary>How many seconds he waves before he is off, how many he needs upwards out of the picture, and how many he is seen as a star that leaves the book.</summary>
    const float WaveSeconds = 1.8f, UpSeconds = .6f, StarInSight = 2.5f;

    /// <param name="course">Another course than the lesson's own.</param>
    public FlightStage(Scene scene, LessonScene place, FlightDirector director, FlightCourse? course = null)
    {
        course ??= FlightCourse.Of(place);
        var profile = new RunnerProfile(place.Lesson, place.Day);
        Scene = scene;
        Display = new FlightDisplay(scene, profile);
        Runner = scene.AddFlyer(profile, director, Display, new(0, 0));
        Camera = AddCamera(place.Landscape);

        Course = scene.Add("Course");
        var things = new ThingKit(Course, profile);
        foreach (var thing in course.Things)
            things.Add(thing);
        if (Runner.Object.Find<RiriZones>() is { } zones)
            zones.Groups = [.. things.Riris];
        if (profile.Dragons)
            AtBook += Runner.AddDragons(Camera, Course, course.Length).destroyParte1;
        // nobody sees the wall behind the start
        Scene.Add("Start", new Vector2(-3, 0)).Add<BoxCollider>(c => c.Size = new(1, 12));
        AddZone(profile.FirstTag, course.Length);
        AddWays(profile, course.Length);

        director.Player = Runner;
        director.path = Runner.splineCheckPoint1;
        director.vubi = Runner.vubi;
        director.joystick = Display.JoystickObject;
        AddSounds(director, profile, course.Things.Count(thing => thing.What is Thing.Ring or Thing.Car));
    }

    public Scene Scene { get; }
    public FlightDisplay Display { get; }
    public Runner Runner { get; }
    public CameraRig Camera { get; }

    /// <summary>All that stands on the way to the book.</summary>
    public SceneObject Course { get; }

    /// <summary>The guide has come to the book, and waits there until his way is resumed.</summary>
    public event Action? AtBook;

    /// <summary>
    /// What he says as he flies on from the book, with the camera beside him. When it is over, he leaves the picture; without
    /// it he does so at once.
    /// </summary>
    public Func<Steps>? Farewell { get; set; }

    /// <summary>He has flown out of the picture.</summary>
    public event Action? Left;

    CameraRig AddCamera(string landscape)
    {
        var ahead = Runner.Object.Add("Ahead", new Vector2(LookAhead, 0));
        return Scene.Add("Camera").Add(new CameraRig { Targets = [ahead], HorizontalFollowSmoothness = .3f }, rig =>
        {
            var sky = Scene.Add("sky", o => o.Order = -1000);
            sky.Add<Sprite>().Picture = Scene.Game.Pictures[$"landscapes/{landscape}/sky"];
            rig.Layers.Add(new ParallaxLayer(sky, 0));
            if (Display.Bar is { } bar)
                rig.Layers.Add(new ParallaxLayer(bar, 0));

            void Layer(string name, float speed, int order)
            {
                var layer = Scene.Add(name, new(0, -DrawList.ViewSize.Y / DrawList.PixelsPerUnit / 2), o => o.Order = order);
                layer.Add(new Backdrop { Picture = Scene.Game.Pictures[$"landscapes/{landscape}/{name}"] });
                rig.Layers.Add(new ParallaxLayer(layer, speed));
            }
            Layer("far", .12f, -900);
            Layer("mid", .3f, -800);
            Layer("near", .6f, -700);
            Layer("ground", 1, -600);
            Layer("front", 1.35f, 400);
        });
    }

    void AddWays(RunnerProfile profile, float end)
    {
        // where he stands at the book
        var place = new Vector2(end + ToBook, -.4f);
        var (flyer, toBook, leaving) = (Runner.Object, Runner.splineCheckPoint1, Runner.splineCheckPoint5);
        (toBook.Speed, toBook.Soft) = (6, true);
        toBook.Waypoints.AddRange(
        [
            new Waypoint(new(end + 3, .6f)).Calling(() =>
            {
                EndPowers();
                Camera.lerpSetOffSetx(Camera.OffsetX, 0);
                flyer.Get<Animator>().Fire(FlyerKit.Large);
            }),
            new Waypoint(place) { Halts = true }.Calling(() => AtBook?.Invoke()),
            new(place + new Vector2(12, 1)),
        ]);
        AddZone(profile.ExitTag, place.X + 5);
        leaving.Speed = 5;
        leaving.Waypoints.Add(new Waypoint(place + new Vector2(6, .9f)).Calling(() => Runner.Run(FlyOut())));
        // up and down, for as long as he may have something to say
        for (var i = 1; i < 60; i++)
            leaving.Waypoints.Add(new(place + new Vector2(6 + 7 * i, i % 2 == 0 ? .9f : .2f)));
    }

    /// <summary>He flies on in sight until he has said goodbye, and then out of the picture.</summary>
    Steps FlyOut()
    {
        Runner.splineCheckPoint1.Stop();
        if (Farewell is { } farewell)
        {
            Runner.Object.Get<Animator>().Fire(FlyerKit.Large);
            yield return Runner.Run(farewell());
            Runner.vubi.salida();
            yield return Wait.Seconds(WaveSeconds);
        }
        EndPowers();
        var star = Runner.Object.Find<SceneStar>();
        if (star is not null)
        {
            star.PowerUpStarNow();
            Runner.splineCheckPoint5.Speed = Runner.Profile.StarSpeed;
            yield return Wait.Seconds(StarInSight);
        }
        Camera.Targets.Clear();
        // after a goodbye he is up and away at once
        if (Farewell is not null && star is null)
            yield return Wait.Seconds(UpSeconds);
        else
            yield return Wait.Until(() => Runner.Object.Position.X > Camera.Object.Position.X + Out);
        Left?.Invoke();
    }

    void EndPowers()
    {
        if (Runner.Object.Find<SceneStar>() is { } star)
            star.StopAllPowerUp();
        else
            Runner.Object.Find<PowerBar>()?.StopAllPowerUp();
    }

    void AddZone(string tag, float x) => Scene.Add(tag, new(x, 0), o =>
    {
        o.Tag = tag;
        o.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(1, 12), true));
    });

    void AddSounds(FlightDirector director, RunnerProfile profile, int zones)
    {
        var (game, mixer, volumes) = (Scene.Game, new Mixer(), Volumes.Of(Scene.Game));
        // made anew for each flight, so that a music turned down when the child leaves isn't down in the next
        var music = mixer.Add(FlightDirector.Music, new MixerGroup(volumes.Music, MusicGain), FlightDirector.MusicLevel);
        var power = mixer.Add(FlightDirector.PowerMusic, new MixerGroup(volumes.Music, PowerMusicGain), FlightDirector.PowerMusicLevel);
        var sounds = Scene.Add("Sounds");
        SoundSource Source(MixerGroup group) => sounds.Add<SoundSource>(s => s.Group = group);
        (director.efxSource, director.efxSource2, director.powerUpSource) = (Source(volumes.Effects), Source(volumes.Effects), Source(volumes.Effects));
        // there are so many sparks that their sound would drown his praise
        director.efxSource.Volume = .5f;
        director.voiceSource = Source(volumes.Voice);
        (director.musicSource, director.musicSource2) = (Source(music), Source(music));
        director.musicPowerUpSource = Source(power);
        director.musicSource.Loop = director.musicSource2.Loop = director.musicPowerUpSource.Loop = true;
        (director.mixerMusicBackGround2, director.mixerMusicPowerUp) = (mixer, mixer);
        director.DuckMusic = profile.DucksMusic;
        director.musicPowerUp = game.Sounds[director.DuckMusic ? "music/power" : "music/shimmer"];
        director.PowerUpFadeSeconds = profile.PowerMusicFade;
        // as many as there are zones: from its end a list begins again, but its last line comes last
        Clip[] Lines(string moment) => game.Record("flight", moment, profile.Lesson) is { Length: > 1 } lines
            ? [.. Enumerable.Range(1, zones).Select(i => i == zones ? lines[^1] : lines[(i - 1) % (lines.Length - 1)])]
            : [];
        (director.ListaAciertosVuelos, director.Carros) = (Lines("praise"), Lines("cars"));
    }
}
