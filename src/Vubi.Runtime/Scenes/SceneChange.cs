namespace Vubi.Runtime.Scenes;

/// <summary>A load or an unload under way. A routine can wait until it is done.</summary>
public sealed class SceneChange
{
    /// <summary>The scene that comes or goes; none where the request was refused.</summary>
    public Scene? Scene { get; internal init; }

    public bool Done { get; internal set; }

    /// <summary>False holds the loaded scene back: it stands ready, but nothing in it has begun.</summary>
    public bool MayBegin { get; set; } = true;

    internal bool InPlaceOfOthers { get; init; }
    internal bool Built { get; set; }
    internal Func<bool>? Ready { get; set; }

    public Routines.Wait Wait => Routines.Wait.Until(() => Done);
}
