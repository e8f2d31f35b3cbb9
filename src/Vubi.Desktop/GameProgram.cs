using System.Diagnostics;
using Microsoft.Xna.Framework.Graphics;
using Vubi.Desktop.Devices;
using Vubi.Desktop.Pictures;
using Vubi.Runtime;
using Vubi.Runtime.Scenes;

namespace Vubi.Desktop;

/// <summary>Runs a game in a window, as the command line asks. Whoever calls it says which scenes there are.</summary>
public sealed class GameProgram
{
    public required IReadOnlyDictionary<string, Action<Scene>> Scenes { get; init; }

    /// <summary>The scene that a player begins with.</summary>
    public required string FirstScene { get; init; }

    /// <summary>Makes the objects that the first scene would have made for all others, when another is opened at once.</summary>
    public Action<Game> MakeSurvivors { get; init; } = _ => { };

    /// <summary>What a second start shows while the first game is still open.</summary>
    public Action<Scene>? AlreadyOpen { get; init; }

    /// <summary>The host name of the web site about the game; without one, no button leads there.</summary>
    public string? WebSite { get; init; }

    /// <summary>Returns the exit code: 2 where the command line makes no sense. A game that was played to its end may end the process as well.</summary>
    public int Run(string[] args)
    {
        if (args is ["--help"] or ["-h"])
        {
            Console.WriteLine(Switches.Help);
            return 0;
        }
        Switches switches;
        try
        {
            switches = Switches.Read(args);
            if (switches.Scene is { } scene && !Scenes.ContainsKey(scene))
                throw new ArgumentException($"There is no scene \"{scene}\". Known are: {string.Join(", ", Scenes.Keys)}");
        }
        catch (ArgumentException e)
        {
            Console.Error.WriteLine($"{e.Message}\n--help lists the switches.");
            return 2;
        }

        var content = Path.Combine(AppContext.BaseDirectory, "content");
        if (!Directory.Exists(content))
        {
            Console.Error.WriteLine($"The game's pictures and sounds are missing: there is no {content}");
            return 1;
        }

        // drawing the first picture takes a third of a second longer than the others, which passes while the window opens
        Task.Run(Rasterizer.WarmUp);
        var log = new Log();
        log.Written += Console.Error.WriteLine;
        var data = switches.Data ?? Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Vubi");
        using var own = OneGame.Take(data);
        if (own is null)
            log.Write($"Another game is open and keeps its memory in {data}: this one remembers nothing");
        var (scenes, first) = own is null && AlreadyOpen is not null && !switches.IsTrial
            ? (new Dictionary<string, Action<Scene>> { [nameof(AlreadyOpen)] = AlreadyOpen }, nameof(AlreadyOpen))
            : (Scenes, switches.Scene ?? FirstScene);
        var game = new Game(new GameSetup
        {
            Log = log,
            Scenes = scenes,
            WebSite = WebSite,
            Content = content,
            Data = own is null ? null : data,
        });
        game.PageOpened += page => Process.Start(new ProcessStartInfo(page) { UseShellExecute = true })?.Dispose();
        if (switches.Scene is not null)
            MakeSurvivors(game);
        try
        {
            game.Scenes.Load(first);
            using var window = new MainWindow(game, switches);
            if (!Screen.IsThere)
            {
                Console.Error.WriteLine("The game can't open a window here: no screen can be reached");
                return 1;
            }
            window.Run();
            own?.Dispose();
            OpenAl.EndProcess();
            return 0;
        }
        catch (NoSuitableGraphicsDeviceException e)
        {
            Console.Error.WriteLine($"The game can't open a window here: {e.Message}");
            return 1;
        }
    }
}
