namespace Vubi.Runtime.Sound;

/// <summary>The recordings of the content folder by name, such as "music/home".</summary>
/// <param name="log">Is told what is missing or damaged, and nothing is heard in its place; without a log it is thrown.</param>
public sealed class SoundBook(string folder, Log? log = null)
{
    readonly Dictionary<string, Clip> clips = [];

    public Clip this[string name] => clips.TryGetValue(name, out var clip) ? clip : clips[name] = Open(name);

    public bool Has(string name) => clips.ContainsKey(name) || File.Exists(PathOf(name));

    string PathOf(string name) => Path.Combine(folder, name + ".ogg");

    Clip Open(string name)
    {
        try
        {
            return File.Exists(PathOf(name)) ? OggFile.Open(name, PathOf(name), log) : throw new ContentException($"There is no sound {name}.ogg");
        }
        catch (ContentException e) when (log is not null)
        {
            log.Error(e.Message);
            return new Clip(name, 0);
        }
    }
}
