using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Physics;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Services;
using Vubi.Runtime.Sound;
using Vubi.Runtime.Storage;

namespace Vubi.Runtime;

/// <summary>
/// One running game: its time, scenes, sounds and memory. It does nothing by itself; a host lets its time pass, frame by
/// frame, and shows what there is. Many can run side by side.
/// </summary>
public sealed class Game
{
    readonly Dictionary<Type, Component> instances = [];
    readonly Lazy<Letterforms> letters;
    readonly Preferences cloud;
    double stepDebt;

    public Game(GameSetup setup)
    {
        Content = setup.Content;
        Log = setup.Log;
        Time = new Time { Clock = setup.Clock, Culture = setup.Culture };
        Chance = new Chance(setup.Seed);
        WebSite = setup.WebSite;
        Pictures = new PictureBook(Path.Combine(setup.Content, "art"), Log);
        Sounds = new SoundBook(setup.Content, Log);
        letters = new(() => new Letterforms(Path.Combine(setup.Content, "letters", "letters.txt"), Log));
        Preferences Kept(string file) => new(setup.Data is null ? null : Path.Combine(setup.Data, file), Log);
        Preferences = Kept("preferences.json");
        Cloud = new LocalCloudStore(cloud = Kept("cloud.json"));
        Objects = new ObjectTable(this);
        Routines = new Scheduler(this);
        Scenes = new SceneTable(this, setup.Scenes);
        Controls = new ControlTable(this);
        Input.Told += Controls.Tell;
    }

    /// <summary>The folder of pictures, letters, texts and sounds.</summary>
    public string Content { get; }

    public Log Log { get; }
    public Time Time { get; }
    public Chance Chance { get; }
    public PictureBook Pictures { get; }
    public SoundBook Sounds { get; }
    public Voices Voices { get; } = new();
    public Microphone Microphone { get; } = new();
    public Letterforms Letters => letters.Value;
    public InputState Input { get; } = new();
    public ObjectTable Objects { get; }
    public Scheduler Routines { get; }
    public SceneTable Scenes { get; }
    public PhysicsWorld Physics { get; } = new();
    public ControlTable Controls { get; }

    /// <summary>What this machine remembers.</summary>
    public Preferences Preferences { get; }

    public ICloudStore Cloud { get; init; }
    public ISignIn SignIn { get; init; } = new LocalSignIn();

    /// <summary>The point of the world in the middle of the picture.</summary>
    public Vector2 View { get; set; }

    /// <summary>What the last frame shows, for a host that draws; null spares the work.</summary>
    public DrawList? Picture { get; private set; }

    /// <summary>From now on every frame is also drawn up as a list of pictures.</summary>
    public DrawList Show() => Picture ??= new DrawList(this);

    /// <summary>Somebody asked the game to end.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>Ends the game, as closing its window does. What it remembers is on the disk at once.</summary>
    public void Quit()
    {
        HasQuit = true;
        Save();
    }

    void Save()
    {
        Preferences.Save();
        cloud.Save();
    }

    /// <summary>The host name of the site about the game, if it has one.</summary>
    public string? WebSite { get; }

    /// <summary>Somebody wants to see a page of the World Wide Web, which is the host's affair.</summary>
    public event Action<string>? PageOpened;

    public void OpenPage(string address) => PageOpened?.Invoke(address);

    /// <summary>
    /// Lets one frame pass. The order is a promise that the scenes rely on: what a frame handler decides, a routine sees in
    /// the same frame.
    /// </summary>
    public void Advance(double seconds)
    {
        Time.Begin(seconds);
        Voices.Advance(seconds);
        Input.BeginFrame((float)seconds);
        Routines.BeginFrame();
        Scenes.BeginFrame();
        Objects.CallStarts();

        var seen = Time.Scale == 0;
        for (stepDebt += Time.FrameDelta; stepDebt > Time.Step - 1e-6; stepDebt -= Time.Step)
        {
            seen = true;
            Time.InStep();
            Objects.CallPhysicsSteps();
            Physics.Step();
        }
        Time.InFrame();

        if (seen)
            Input.TellTouches();
        Objects.CallStarts();
        Objects.CallFrames();
        Routines.Frame();
        for (var turn = Turn.Animation; turn <= Turn.Particles; turn++)
            Objects.CallTurn(turn);

        Picture?.Collect();

        Routines.EndOfFrame();
        Scenes.EndOfFrame();
        Objects.EndOfFrame();

        Preferences.Advance(seconds);
        cloud.Advance(seconds);
        if (HasQuit)
            Save();
    }

    /// <summary>The component of which there is one in a game, such as the pause service, as it made itself known.</summary>
    public T? Instance<T>() where T : Component =>
        instances.TryGetValue(typeof(T), out var instance) && instance.Alive ? (T)instance : null;

    /// <summary>Makes a component known to all; a later one takes the place of an earlier one.</summary>
    public void SetInstance<T>(T instance) where T : Component => instances[typeof(T)] = instance;
}
