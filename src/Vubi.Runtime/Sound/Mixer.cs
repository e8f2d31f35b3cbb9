namespace Vubi.Runtime.Sound;

/// <summary>Offers the levels of some groups by name. Another mixer may use the same names for groups of its own.</summary>
public sealed class Mixer
{
    readonly Dictionary<string, MixerGroup> groups = [];

    /// <summary>Makes a group whose level goes by this name.</summary>
    public MixerGroup Add(string name, MixerGroup? parent = null, float level = 0) => groups[name] = new MixerGroup(parent, level);

    public MixerGroup this[string name] => groups[name];

    /// <summary>Sets a level in decibels; false if no group has that name.</summary>
    public bool Set(string name, float level)
    {
        if (!groups.TryGetValue(name, out var group))
            return false;
        group.Level = level;
        return true;
    }

    public bool Get(string name, out float level)
    {
        var found = groups.TryGetValue(name, out var group);
        level = group?.Level ?? 0;
        return found;
    }
}
