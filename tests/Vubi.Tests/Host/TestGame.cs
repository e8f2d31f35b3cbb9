using System.Globalization;
using System.Numerics;
using Vubi.Runtime;
using Vubi.Runtime.Input;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Scenes;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Host;

/// <summary>
/// A game without a window, and the child who plays it: looks for a control, presses it where it stands, types and speaks.
/// Time passes only while the test lets it. An error in the game's log fails the test, unless it was expected.
/// </summary>
public sealed class TestGame : IDisposable
{
    static readonly string Content = Path.Combine(AppContext.BaseDirectory, "content");

    readonly List<string> expected = [];
    readonly bool spoiled;
    readonly Queue<float> voice = new();
    long samplesHeard;
    int errorsSeen;
    (int Id, Vector2 At)? finger;

    /// <summary>Plays any scenes. The first is open.</summary>
    /// <param name="data">The folder of what the game remembers; null forgets it all with the game.</param>
    /// <param name="content">Spoiled pictures, sounds and texts, whose errors are the test's affair; null for the course's own.</param>
    public TestGame(IReadOnlyDictionary<string, Action<Scene>> scenes, string? open = null, string? data = null, string? webSite = null, string? content = null)
    {
        spoiled = content is not null;
        Game = new Game(new GameSetup
        {
            Scenes = scenes,
            Content = content ?? Content,
            Data = data,
            WebSite = webSite,
            Seed = 1,
            Clock = () => Start.AddSeconds(Game!.Time.RealNow),
            Culture = CultureInfo.GetCultureInfo("es-ES"),
        });
        Game.Microphone.Devices = ["the child's microphone"];
        Open(open ?? scenes.Keys.First());
    }

    /// <summary>Plays one scene of the test's own.</summary>
    public TestGame(Action<Scene> scene, string? data = null)
        : this(new Dictionary<string, Action<Scene>> { ["Scene"] = scene }, data: data) { }

    public Game Game { get; }

    /// <summary>The date and time at which the game begins.</summary>
    public DateTime Start { get; set; } = new(2025, 3, 14, 10, 0, 0);

    /// <summary>Opens a scene in place of all others.</summary>
    public void Open(string scene)
    {
        var change = Game.Scenes.LoadOnly(scene);
        PlayUntil(() => change.Done);
    }

    // ---- time

    /// <summary>Lets one frame pass, as long as the game wants its frames.</summary>
    public void PlayFrame()
    {
        Game.Advance(1.0 / Game.Time.TargetFrameRate);
        Hear();
        CheckLog();
        FramePassed?.Invoke();
    }

    public event Action? FramePassed;

    public void Play(double seconds)
    {
        for (var end = Game.Time.RealNow + seconds - 1e-6; Game.Time.RealNow < end;)
            PlayFrame();
    }

    /// <summary>Plays until something is so; the test fails if that takes longer than it may.</summary>
    public void PlayUntil(Func<bool> condition, double limit = 30)
    {
        for (var end = Game.Time.RealNow + limit; !condition(); PlayFrame())
            if (Game.Time.RealNow > end)
                Assert.Fail($"Nothing came of it in {limit} s");
    }

    // ---- hands

    /// <summary>Presses a control that can be seen and reached, and lets go.</summary>
    public void Press(string name, double seconds = 0.1)
    {
        Hold(name);
        Play(seconds);
        LetGo();
    }

    /// <summary>Puts a finger on a control and keeps it there.</summary>
    public void Hold(string name)
    {
        var at = Game.Controls.Reach(name, out var reason);
        if (at is null)
            Assert.Fail($"\"{name}\" can't be pressed: it {reason}");
        Touch(at.Value);
    }

    /// <summary>Puts the finger on any place of the screen: pixels from the middle, y up.</summary>
    public void Touch(Vector2 at)
    {
        Assert.Null(finger);
        finger = (0, at);
        Game.Input.PointerDown(0, at);
        PlayFrame();
    }

    /// <summary>Moves the finger over the screen, taking its time.</summary>
    public void MoveTo(Vector2 to, double seconds = 0.3)
    {
        var from = finger!.Value.At;
        for (double begin = Game.Time.RealNow, part = 0; part < 1;)
        {
            part = Math.Min(1, (Game.Time.RealNow - begin + 1.0 / Game.Time.TargetFrameRate) / seconds);
            finger = (0, Vector2.Lerp(from, to, (float)part));
            Game.Input.PointerMove(0, finger.Value.At);
            PlayFrame();
        }
    }

    public void LetGo()
    {
        Game.Input.PointerUp(0, finger!.Value.At);
        finger = null;
        PlayFrame();
    }

    /// <summary>Drags a control's knob, or itself, by so many pixels.</summary>
    public void Drag(string name, Vector2 by, double seconds = 0.3)
    {
        Hold(name);
        MoveTo(finger!.Value.At + by, seconds);
        LetGo();
    }

    public void Type(string text)
    {
        foreach (var character in text)
        {
            Game.Input.Type(character);
            PlayFrame();
        }
    }

    public void Hold(Key key)
    {
        Game.Input.KeyDown(key);
        PlayFrame();
    }

    public void LetGo(Key key)
    {
        Game.Input.KeyUp(key);
        PlayFrame();
    }

    // ---- voice

    /// <summary>Speaks for so long, in a clear and even voice.</summary>
    public void Say(double seconds) =>
        Say([.. Enumerable.Range(0, (int)(seconds * Microphone.Frequency)).Select(i => 0.5f * MathF.Sin(i * 0.03f))]);

    /// <summary>Speaks into the microphone, which takes as long as it takes.</summary>
    public void Say(IEnumerable<float> samples)
    {
        foreach (var sample in samples)
            voice.Enqueue(sample);
        PlayUntil(() => voice.Count == 0, limit: 1 + (double)voice.Count / Microphone.Frequency);
    }

    /// <summary>The microphone is there, but gives nothing at all.</summary>
    public bool Deaf { get; set; }

    /// <summary>What a loud room adds to each sample.</summary>
    public Func<float>? Noise { get; set; }

    /// <summary>The microphone hears the child, or a quiet room, as time passes.</summary>
    void Hear()
    {
        var heard = new float[(long)(Game.Time.RealNow * Microphone.Frequency) - samplesHeard];
        Array.Fill(heard, Deaf ? 0 : .0001f);
        for (var i = 0; i < heard.Length && voice.TryDequeue(out var sample); i++)
            heard[i] = sample;
        for (var i = 0; i < heard.Length && Noise is not null; i++)
            heard[i] += Noise();
        samplesHeard += heard.Length;
        Game.Microphone.Hear(heard);
    }

    // ---- eyes

    /// <summary>The object of that name, which must be there and active.</summary>
    public SceneObject See(string name) =>
        Game.Objects.Find(name) ?? throw new Xunit.Sdk.XunitException($"There is no \"{name}\" to be seen");

    public bool Sees(string name) => Game.Objects.Find(name) is not null;

    // ---- the log

    /// <summary>An error with these words must come, and doesn't fail the test.</summary>
    public void ExpectError(string words) => expected.Add(words);

    void CheckLog()
    {
        for (; errorsSeen < Game.Log.Errors.Count && !spoiled; errorsSeen++)
        {
            var error = Game.Log.Errors[errorsSeen];
            if (expected.Find(error.Contains) is { } words)
                expected.Remove(words);
            else
            {
                errorsSeen = Game.Log.Errors.Count;
                Assert.Fail("The game logged an error: " + error);
            }
        }
    }

    public void Dispose()
    {
        CheckLog();
        Assert.Empty(expected);
    }
}
