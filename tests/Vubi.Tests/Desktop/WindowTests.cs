/*
 * Runs the game, or this test assembly with scenes of its own, as a separate process that saves a
 * picture of its window, and then examines the pixels. The Photograph overloads end in one that
 * builds the command, waits for the exit and decodes the file. BuildPictures lays out the scene
 * whose colours the theory probes, so its places and the theory's cases must change together. The
 * way into the first lesson is rehearsed without a window, and the recorded presses are then
 * replayed in the real one.
 */
using System.Diagnostics;
using System.Globalization;
using System.Net.Sockets;
using System.Numerics;
using SkiaSharp;
using Vubi.Course;
using Vubi.Desktop;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Scenes;
using Vubi.Tests.Host;

namespace Vubi.Tests.Desktop;

/// <summary>Opens the real window, on a virtual screen where there is one, and looks at photographs of it.</summary>
public sealed class WindowTests
{
    [Fact]
    public void The_game_shows_itself()
    {
        using var shot = Photograph(typeof(GameProgram).Assembly.Location, "--at", "1");
        Assert.Equal((1280, 720), (shot.Width, shot.Height));
        // A blank window or a plain background has few distinct colours, so more than a hundred
        // mean that a scene was really drawn.
        var colours = shot.Pixels.Distinct().Count();
        Assert.True(colours > 100, $"The picture has only {colours} colours");
    }

    /// <summary>The system's sound server takes the call and never answers.</summary>
    [Fact]
    public void A_sound_server_that_hangs_holds_up_neither_the_first_picture_nor_the_end()
    {
        // The test relies on a Unix socket and on variables for Linux sound, so on other systems
        // it passes without checking anything.
        if (!OperatingSystem.IsLinux())
            return;
        var file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
        using var server = new Socket(AddressFamily.Unix, SocketType.Stream, ProtocolType.Unspecified);
        server.Bind(new UnixDomainSocketEndPoint(file));
        // Nothing ever accepts: the system queues the connection, so the game gets through to the
        // server and then waits for an answer that doesn't come.
        server.Listen();
        var watch = Stopwatch.StartNew();
        using var shot = Photograph(out _, new Dictionary<string, string> { ["PULSE_SERVER"] = $"unix:{file}", ["ALSOFT_DRIVERS"] = "pulse" }, typeof(GameProgram).Assembly.Location, "--at", "1");
        Assert.True(watch.Elapsed.TotalSeconds < 20, $"It took {watch.Elapsed.TotalSeconds:0} seconds");
        // A listening socket is readable once a connection waits in its queue. Without this check
        // the test would also pass if the game had not tried the sound server.
        Assert.True(server.Poll(0, SelectMode.SelectRead), "The game has never called the server");
        File.Delete(file);
    }

    /// <summary>The real game, from its first picture into a lesson: pressed where a child presses.</summary>
    [Fact]
    public void Buttons_lead_from_the_home_screen_into_the_first_lesson()
    {
        var input = Path.GetTempFileName();
        File.WriteAllLines(input, WayToTheFirstLesson(out var seconds));
        // The picture is taken six seconds after the end of the rehearsal, which leaves the lesson
        // time to appear.
        using var arrived = Photograph(typeof(GameProgram).Assembly.Location, "--input", input, "--fast", "3", "--at", $"{seconds + 6:0}");
        using var lesson = Photograph(typeof(GameProgram).Assembly.Location, "--scene", "L1D1R1", "--at", "4");
        // Compares the pixels at equal places. The two pictures show different moments of the
        // lesson, so moving things may differ and 60% is enough.
        var alike = arrived.Pixels.Zip(lesson.Pixels).Count(pair => pair.First == pair.Second);
        Assert.True(alike > arrived.Pixels.Length * .6, $"Only {100 * alike / arrived.Pixels.Length}% of the picture are the lesson's");
        File.Delete(input);
    }

    /// <summary>Goes the way without a window first, to see where each button stands.</summary>
    static List<string> WayToTheFirstLesson(out double seconds)
    {
        using var game = new TestGame(SceneList.All);
        var presses = new List<string>();
        foreach (var name in (string[])["Close", "Children", "Player1", "Name1", "Girl1", "Older1", "Face1", "EditorDone", "RecordPlay", "Book1", "Lesson1"])
        {
            game.PlayUntil(() => game.Game.Controls.Reach(name, out _) is not null, 10);
            // a window that is still busy has a second more
            game.Play(1);
            var at = game.Game.Controls.Reach(name, out _)!.Value;
            // Turns a place counted from the middle with y upwards into one counted from the upper
            // left of 1920 x 1080: (0, 0) becomes 960 540, and (-960, 540) becomes 0 0. The
            // invariant culture keeps the decimal point.
            presses.Add(string.Create(CultureInfo.InvariantCulture, $"{game.Game.Time.Now:0.0} press {at.X + 960:0} {540 - at.Y:0}"));
            // The rehearsal has to press as well, or the next button in the list would not appear.
            game.Press(name);
            if (name == "Name1")
            {
                // The script types 0.2 s after the press and the rehearsal waits just as long, so
                // the times of later presses fit both runs.
                presses.Add(string.Create(CultureInfo.InvariantCulture, $"{game.Game.Time.Now + .2:0.0} type Ana"));
                game.Play(.2);
                game.Type("Ana");
            }
        }
        seconds = game.Game.Time.Now;
        return presses;
    }

    /// <summary>What the scene below shows at places of the full-HD view, counted from its upper left.</summary>
    [Theory]
    [InlineData(150, 150, "FF0000", "upper left")]
    [InlineData(250, 150, "00FF00", "upper right")]
    [InlineData(150, 250, "0000FF", "lower left")]
    [InlineData(550, 150, "00FF00", "mirrored")]
    [InlineData(650, 250, "0000FF", "mirrored")]
    [InlineData(950, 150, "00FF00", "turned left")]
    [InlineData(950, 250, "FF0000", "turned left")]
    [InlineData(1400, 200, "804020", "tinted")]
    [InlineData(1800, 200, "FF8080", "half transparent")]
    [InlineData(150, 600, "FFFFFF", "the figure's other part")]
    [InlineData(250, 600, "0000FF", "one part, with the figure's gradient")]
    [InlineData(958, 900, "FF8000", "left of the cut through a wide picture")]
    [InlineData(960, 900, "FF8000", "at the cut")]
    [InlineData(962, 900, "FF8000", "right of the cut")]
    public void Pictures_stand_where_they_belong(int x, int y, string colour, string what)
    {
        // The cases count in full HD but the picture is 1280 wide, hence two thirds: 150 becomes
        // 100, and 958, 960 and 962 become 638, 640 and 641.
        var (seen, expected) = (Pictures.Value.GetPixel(x * 2 / 3, y * 2 / 3), SKColor.Parse(colour));
        // The channel that is furthest off decides. Two steps are allowed, since blending may
        // round half of 255 to 127 or 128.
        var off = Math.Max(Math.Abs(seen.Red - expected.Red), Math.Max(Math.Abs(seen.Green - expected.Green), Math.Abs(seen.Blue - expected.Blue)));
        Assert.True(off <= 2, $"{what}: {seen} in place of {expected}");
    }

    /// <summary>
    /// Lazy, so that one process and one picture serve all cases of the theory, whichever runs
    /// first.
    /// </summary>
    static readonly Lazy<SKBitmap> Pictures = new(() => Photograph(typeof(WindowTests).Assembly.Location, "window", "--at", "0.2"));

    /// <summary>The other process: the window with the tests' own scene.</summary>
    public static int Show(string[] switches) => new GameProgram
    {
        FirstScene = "Pictures",
        Scenes = new Dictionary<string, Action<Scene>> { ["Pictures"] = BuildPictures, ["Fingers"] = FingerTests.Build },
    }.Run(switches);

    static void BuildPictures(Scene scene)
    {
        // Three quarters have different colours and the fourth stays empty, so a mirrored square
        // can be told from a turned one: turned left, lime moves to the upper left and red to the
        // lower left.
        var quarters = Square("""<path fill="red" d="M0 0h100v100h-100z"/><path fill="lime" d="M100 0h100v100h-100z"/><path fill="blue" d="M0 100h100v100h-100z"/>""");
        var white = Square("""<path fill="white" d="M0 0h200v200h-200z"/>""");
        // The gradient stands outside both parts, so drawing "right" alone works only if the
        // figure's definitions come along. With a single stop it is plain blue.
        const string figure = """
            <defs><linearGradient id="ink"><stop stop-color="blue"/></linearGradient></defs>
            <g id="left"><path fill="red" d="M0 0h100v200h-100z"/></g>
            <g id="right"><path fill="url(#ink)" d="M100 0h100v200h-100z"/></g>
            """;
        // At 4200 wide and centred on 960 it reaches beyond both sides of the view. The cases at
        // 958, 960 and 962 look for a gap or a seam at its middle.
        var wide = new Picture("wide", new(4200, 100), new(2100, 50),
            () => """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4200 100"><path fill="#FF8000" d="M0 0h4200v100h-4200z"/></svg>""");

        scene.Add("Screen", screen =>
        {
            screen.IsCanvas = true;
            // Takes places from the upper left, as the theory's cases do, and converts them to the
            // scene's own, which count from the middle with y upwards.
            void Put(float x, float y, Picture picture, Color? color = null, float turn = 0, float width = 1, float height = 1) =>
                screen.Add(picture.Name, new Vector2(x - 960, 540 - y), o =>
                {
                    (o.LocalRotation, o.LocalScale) = (turn, new(width, height));
                    o.Add<Sprite>(s => (s.Picture, s.Color) = (picture, color ?? Color.White));
                });
            // Comes first, as the ground for the rest: 200 x 200 scaled by 10 and 6 covers the
            // view. The half transparent red needs this white beneath it to give FF8080.
            Put(960, 540, white, width: 10, height: 6);
            Put(200, 200, quarters);
            Put(600, 200, quarters, width: -1);
            Put(1000, 200, quarters, turn: 90);
            Put(1400, 200, white, Color.Hex("#804020"));
            Put(1800, 200, white, new Color(1, 0, 0, 0.5f));
            Put(200, 600, Square(figure, "right"));
            Put(960, 900, wide);
        });
    }

    /// <summary>
    /// The pivot is the middle of the square, so Put names its centre, and turning or mirroring
    /// leaves it in place.
    /// </summary>
    static Picture Square(string shapes, string? part = null) => new("square", new(200, 200), new(100, 100),
        () => $"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200">{shapes}</svg>""") { Part = part };

    static SKBitmap Photograph(string program, params string[] arguments) => Photograph(out _, program, arguments);

    internal static SKBitmap Photograph(out string said, string program, params string[] arguments) => Photograph(out said, [], program, arguments);

    /// <param name="said">What the game wrote in its log.</param>
    /// <param name="variables">The environment's, beyond the usual ones.</param>
    static SKBitmap Photograph(out string said, Dictionary<string, string> variables, string program, params string[] arguments)
    {
        // A new folder for each run holds both the picture and the game's data, so nothing
        // remembered from an earlier run changes what is seen.
        var folder = Directory.CreateTempSubdirectory("vubi-window-").FullName;
        try
        {
            var file = Path.Combine(folder, "shot.png");
            string[] command = ["dotnet", program, .. arguments, "--shot", file, "--data", folder];
            // xvfb-run supplies a virtual screen, and -a lets it choose a free display number, so
            // that several runs can go on side by side.
            if (OperatingSystem.IsLinux())
                command = ["xvfb-run", "-a", "-s", "-screen 0 1920x1080x24", .. command];
            var start = new ProcessStartInfo(command[0], command[1..]) { RedirectStandardError = true };
            foreach (var (name, value) in variables)
                start.Environment[name] = value;
            using var window = Process.Start(start)!;
            // Read to the end before waiting for the exit: a child that fills the pipe would block
            // while the test waited for it.
            said = window.StandardError.ReadToEnd();
            window.WaitForExit();
            // The log serves as the message of a failure. The check comes before decoding, as a
            // failed run may have left no picture.
            Assert.True(window.ExitCode == 0, said);
            return SKBitmap.Decode(file);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
