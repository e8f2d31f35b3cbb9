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

    /// <summary>From the last spark to the book, and from there out of sight.</summary>
    const float ToBook = 9, Out = 16;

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

    /// <summary>He has flown out of the picture.</summary>
    public event Action? Left;

    /// <summary>Where the guide stands at the book.</summary>
    public Vector2 BookPlace { get; private set; }

    CameraRig AddCamera(string landscape)
    {
        var ahead = Runner.Object.Add("Ahead", new Vector2(LookAhead, 0));
        return Scene.Add("Camera").Add(new CameraRig { Targets = [ahead], HorizontalFollowSmoothness = .3f }, rig =>
        {
            var sky = Scene.Add("sky", o => o.Order = -1000);
            sky.Add<Sprite>().Picture = Scene.Game.Pictures[$"landscapes/{landscape}/sky"];
            rig.Layers.Add(new ParallaxLayer(sky, 0));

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
        BookPlace = new(end + ToBook, -.4f);
        var (flyer, toBook, leaving) = (Runner.Object, Runner.splineCheckPoint1, Runner.splineCheckPoint5);
        toBook.Speed = leaving.Speed = 6;
        toBook.Waypoints.AddRange(
        [
            new Waypoint(new(end + 3, .6f)).Calling(() =>
            {
                EndPowers();
                Camera.lerpSetOffSetx(Camera.OffsetX, 0);
                flyer.Get<Animator>().Fire(FlyerKit.Large);
            }),
            new Waypoint(BookPlace) { Halts = true }.Calling(() => AtBook?.Invoke()),
            // from here on he leaves the camera behind
            new Waypoint(BookPlace + new Vector2(3, .6f)).Calling(Camera.Targets.Clear)
                .Calling(() => flyer.Find<SceneStar>()?.PowerUpStarNow()),
        ]);
        var outside = new Waypoint(BookPlace + new Vector2(Out, 2));
        if (!profile.Bar)
        {
            toBook.Waypoints.Add(outside);
            toBook.Ended += () => Left?.Invoke();
            return;
        }
        AddZone(profile.ExitTag, BookPlace.X + 5);
        toBook.Waypoints.Add(new(BookPlace + new Vector2(6, 1)));
        leaving.Waypoints.AddRange([new Waypoint(BookPlace + new Vector2(7, 1.2f)).Calling(EndPowers), outside]);
        leaving.Ended += () => Left?.Invoke();
    }

    void EndPowers()
    {
        var (bar, star) = (Runner.Object.Find<PowerBar>(), Runner.Object.Find<SceneStar>());
        if (star is not null)
            star.StopAllPowerUp();
        else
            bar?.StopAllPowerUp();
        if (Runner.Profile.Musicstop)
            bar?.Musicstop();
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
