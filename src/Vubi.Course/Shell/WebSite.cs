using Vubi.Runtime;

namespace Vubi.Course.Shell;

/// <summary>The pages about the game. Without a site nothing leads there.</summary>
public static class WebSite
{
    public static bool Exists(Game game) => game.WebSite is not null;

    public static void Open(Game game, string path)
    {
        if (game.WebSite is { } host)
            game.OpenPage($"https://{host}{path}");
    }
}
