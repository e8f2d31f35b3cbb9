namespace Vubi.Runtime.Sound;

/// <summary>The recordings of the content folder by name, such as "music/home".</summary>
public sealed class SoundBook(string folder)
{
    readonly Dictionary<string, Clip> clips = [];

    public Clip this[string name] => clips.TryGetValue(name, out var clip) ? clip : clips[name] = Open(name);

    public bool Has(string name) => clips.ContainsKey(name) || File.Exists(PathOf(name));

    string PathOf(string name) => Path.Combine(folder, name + ".ogg");

    Clip Open(string name) =>
        File.Exists(PathOf(name)) ? OggFile.Open(name, PathOf(name)) : throw new ContentException($"There is no sound {name}.ogg");
}
