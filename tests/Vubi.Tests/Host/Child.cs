using System.Numerics;
using System.Text.RegularExpressions;
using Vubi.Course.Activities;
using Vubi.Course.Chapters;
using Vubi.Course.Flight;
using Vubi.Course.LessonServices;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Input;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Host;

/// <summary>
/// Plays whatever is on the screen as a child does who can't read: presses what a hand points at, pulls what can be pulled,
/// steers after the sparks, and speaks when the microphone shows.
/// </summary>
public sealed partial class Child(TestGame game)
{
    /// <summary>Seconds between two looks at the screen.</summary>
    const double Glance = .2;

    /// <summary>What a child presses as soon as it can: the book, and a panel's way on.</summary>
    static readonly string[] Calling = ["Book", "Go", "MuyBienClose", "FinishClose"];

    Key? held;
    float lastX;

    /// <summary>
    /// Repeats at the book of the first two days just what the guide said, a little slower, and else reads syllable by syllable,
    /// with a beginner's pauses. Expects to hear all of it again. Others say a word, which is quicker.
    /// </summary>
    public bool Spells { get; init; }

    /// <summary>Walks through a chapter with a mouse alone, and takes a second from button to button. Others have keys.</summary>
    public bool OneFinger { get; init; }

    /// <summary>What stood there each time that it spoke.</summary>
    public List<string> Read { get; } = [];

    /// <summary>Plays until another scene opens, and says which.</summary>
    public string PlayOn(double limit = 800)
    {
        var scene = game.Scene();
        PlayUntil(() => game.Game.Scenes.Find(scene) is null, limit);
        game.PlayUntil(() => game.Game.Scenes.Loaded.Count == 1);
        game.Play(1);
        return game.Scene();
    }

    /// <summary>Plays until it has come that far.</summary>
    public void PlayUntil(Func<bool> there, double limit)
    {
        for (var end = game.Game.Time.RealNow + limit; !there(); game.Play(Glance))
        {
            if (game.Game.Time.RealNow > end)
                Assert.Fail($"The child gets no further in {game.Scene()}");
            Answer();
        }
    }

    void Answer()
    {
        if (Array.Find(Calling, name => game.Game.Controls.Reach(name, out _) is not null) is { } calling)
            game.Press(calling);
        else if (IsAsked())
        {
            Read.Add(Written());
            if (Spells)
                Spell(Read[^1]);
            else
                game.Say(.6);
            game.PlayUntil(() => !IsAsked());
        }
        else if (game.Game.Instance<Scholar>() is { } scholar)
        {
            if (OneFinger)
                WalkWithOneFinger(scholar);
            else
                Walk(scholar);
        }
        else if (game.Game.Controls.Reach("Slider", out _) is { } track)
            Pull(game.Game.Controls.At(track)!.Get<Slider>());
        else if (Pointed() is { } at)
            Tap(at);
        else
            Hold(game.Sees("Joystick") ? Way() : null);
    }

    void Spell(string text)
    {
        var said = Guide(text) is { } guide ? Slower(guide.Data) : Spelled(text);
        game.Say(said);
        game.PlayUntil(() => !IsAsked());
        var take = game.Game.Objects.Find<AudioRepeater>()!.Object.Get<SoundSource>().Clip!.Data;
        var (spoken, heard) = (said.Count(IsVoice), take.Count(IsVoice));
        Assert.True(heard == spoken, $"{game.Scene()}: only {heard * 100 / spoken} % of \"{text}\" is heard again");
    }

    static bool IsVoice(float sample) => Math.Abs(sample) > .02f;

    /// <summary>What the guide said, where a child is to say the same.</summary>
    Clip? Guide(string text) => game.Game.Objects.Find<BookDirector>() switch
    {
        PracticeDirector practice => practice.voiceSource.Clip,
        WordsAloud words => words.oraciones[Array.FindIndex(words.texts, word => word.Text.Spoken == text)],
        _ => null,
    };

    /// <summary>With pauses that are a quarter longer.</summary>
    static float[] Slower(float[] said)
    {
        const int pause = Microphone.Frequency / 10;
        var slower = new List<float>();
        for (int i = 0, quiet = 0; i < said.Length; i++)
        {
            slower.Add(said[i]);
            quiet = IsVoice(said[i]) ? 0 : quiet + 1;
            if (quiet > pause && quiet % 4 == 0)
                slower.Add(0);
        }
        return [.. slower];
    }

    static float[] Spelled(string text)
    {
        const double syllable = .35, afterSyllable = .8, afterWord = 1.5;
        var said = new List<float>();
        foreach (var word in text.Split([' ', '\n']))
        {
            foreach (var _ in Syllable().EnumerateMatches(word))
            {
                Add(.5f, syllable);
                Add(0, afterSyllable);
            }
            Add(0, afterWord - afterSyllable);
        }
        return [.. said[..(said.FindLastIndex(IsVoice) + 1)]];

        void Add(float strength, double seconds) =>
            said.AddRange(Enumerable.Range(0, (int)(seconds * Microphone.Frequency)).Select(i => i / 70 % 2 == 0 ? strength : -strength));
    }

    /// <summary>As many as there are vowels, or pairs of them.</summary>
    [GeneratedRegex("[aeiouyáéíóúü]+", RegexOptions.IgnoreCase)]
    private static partial Regex Syllable();

    /// <summary>Where a hand points at something that can be pressed.</summary>
    Vector2? Pointed()
    {
        foreach (var hand in game.Game.Objects.FindAll("Hand"))
            if (game.Game.Controls.At(hand.Position)?.Find<Button>() is { Interactable: true })
                return hand.Position;
        return null;
    }

    void Tap(Vector2 at)
    {
        game.Touch(at);
        game.Play(.1);
        game.LetGo();
    }

    /// <summary>Takes the knob to the end of its way.</summary>
    void Pull(Slider slider)
    {
        game.Touch(slider.Knob!.Position);
        game.MoveTo(slider.Rect.Corners[3], 1);
        game.LetGo();
    }

    /// <summary>What stands there to be read: on a chapter's page, on the tiles, or on the board in view.</summary>
    string Written() => game.Game.Instance<ChapterDirector>() is { } chapter ? chapter.cuadroTexto.Single(InView).Object.FindBelow<Text>()!.Value
        : game.Game.Objects.Find<LetterRow>() is { } row ? string.Concat(row.Tiles.Where(tile => InView(tile.Object.Get<Animator>())).Select(tile => tile.letterValue.Value))
        : game.Game.Objects.FindAll<ReadingBoard>().Single(board => InView(board.Object.Get<Animator>())).Shown.Spoken;

    static bool InView(Animator shown) => shown.State is "Here" or "Hopping";

    /// <summary>To the right, and up where it goes no further.</summary>
    void Walk(Scholar scholar)
    {
        var x = scholar.Object.Position.X;
        if (!game.Sees("Joystick"))
            Hold(null);
        else if (held == Key.Right && x - lastX < .3f)
        {
            game.Hold(Key.Up);
            game.LetGo(Key.Up);
        }
        else
            Hold(Key.Right);
        lastX = x;
    }

    /// <summary>The same: the finger is either on the arrow or on the jump.</summary>
    void WalkWithOneFinger(Scholar scholar)
    {
        if (!game.Sees("Joystick"))
            return;
        game.Hold("Right");
        do
        {
            lastX = scholar.Object.Position.X;
            game.Play(Glance);
        }
        while (scholar.Object.Position.X - lastX > .3f);
        game.LetGo();
        game.Play(1);
        if (!game.Sees("Joystick"))
            return;
        game.Press("Jump");
        game.Play(1);
    }

    /// <summary>The microphone shows.</summary>
    bool IsAsked() => game.Game.Objects.Find<AudioRepeater>()?.iconAnimator.State == "Speak";

    /// <summary>After the next spark that is still ahead.</summary>
    Key? Way()
    {
        var flyer = game.See(Runner.Player).Position;
        var spark = game.Game.Objects.FindAll("Ire").Select(o => o.Position).Where(at => at.X > flyer.X + .5f).DefaultIfEmpty(flyer).MinBy(at => at.X);
        return (spark.Y - flyer.Y) switch { > .3f => Key.Up, < -.3f => Key.Down, _ => null };
    }

    void Hold(Key? key)
    {
        if (key == held)
            return;
        if (held is { } old)
            game.LetGo(old);
        held = key;
        if (key is { } next)
            game.Hold(next);
    }
}
