using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Sound;

/// <summary>All that sounds in a game, for whoever has a loudspeaker.</summary>
public sealed class Voices
{
    readonly List<SoundSource> sounding = [];

    /// <summary>The sources that play or are paused.</summary>
    public IReadOnlyList<SoundSource> Sounding => sounding;

    /// <summary>Somebody listens: what takes long to read is better read before it is needed.</summary>
    public bool Heard { get; set; }

    /// <summary>Plays a clip once by itself: it rings on when whoever asked for it is gone.</summary>
    public void PlayOnce(Component maker, Clip clip, float volume = 1, MixerGroup? group = null)
    {
        maker.Object.Scene.Add(clip.Name).Add<SoundSource>(s => (s.Volume, s.Group, s.PlaysOnce) = (volume, group, true)).Play(clip);
    }

    internal void Add(SoundSource source)
    {
        if (!sounding.Contains(source))
            sounding.Add(source);
    }

    internal void Advance(double seconds)
    {
        for (var i = 0; i < sounding.Count; i++)
            sounding[i].Advance(seconds);
        sounding.RemoveAll(static s => !s.Playing && !s.Paused);
    }
}
