using System.Collections.Concurrent;

namespace Vubi.Runtime.Sound;

/// <summary>The recordings of the content folder by name, such as "music/home". Games in one process share what they read.</summary>
public sealed class SoundBook(string folder)
{
    readonly ConcurrentDictionary<string, Clip> clips = new();

    public Clip this[string name] => clips.GetOrAdd(name, Open);

    public bool Has(string name) => clips.ContainsKey(name) || File.Exists(PathOf(name));

    string PathOf(string name) => Path.Combine(folder, name + ".ogg");

    Clip Open(string name) =>
        File.Exists(PathOf(name)) ? OggFile.Open(name, PathOf(name)) : throw new ContentException($"There is no sound {name}.ogg");
}
