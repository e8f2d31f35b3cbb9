using System.Globalization;
using Vubi.Runtime.Scenes;

namespace Vubi.Runtime;

/// <summary>What a game is given by whoever runs it.</summary>
public sealed class GameSetup
{
    public required IReadOnlyDictionary<string, Action<Scene>> Scenes { get; init; }

    /// <summary>The folder of pictures, letters, texts and sounds.</summary>
    public required string Content { get; init; }

    /// <summary>Where the preferences are kept; null keeps them in memory only.</summary>
    public string? Data { get; init; }

    /// <summary>The host name of the web site about the game; null where there is none.</summary>
    public string? WebSite { get; init; }

    /// <summary>Whoever wants to read it listens before the game begins: a damaged file is told at once.</summary>
    public Log Log { get; init; } = new();

    public int? Seed { get; init; }
    public Func<DateTime> Clock { get; init; } = () => DateTime.Now;
    public CultureInfo Culture { get; init; } = CultureInfo.CurrentCulture;
}
