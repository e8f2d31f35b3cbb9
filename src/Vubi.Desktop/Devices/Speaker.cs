using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>Lets the loudspeaker follow what sounds in the game, whose clock leads.</summary>
public sealed class Speaker
{
    /// <summary>The device can't sound more at a time.</summary>
    const int MostVoices = 200;

    /// <summary>Seconds between two looks at whether the loudspeaker is still there.</summary>
    const double LookEvery = 1;

    /// <summary>Bytes of sounds kept at hand although they are silent now.</summary>
    const long IdleBytes = 8 << 20;

    readonly Dictionary<SoundSource, Voice> voices = [];
    readonly Dictionary<Clip, LoadedClip> clips = [];
    readonly Log log;
    readonly bool silent;
    long frame;
    bool lost;
    double sinceLook;

    public Speaker(Log log)
    {
        this.log = log;
        try
        {
            SoundEffect.Initialize();
        }
        catch (NoAudioHardwareException)
        {
            silent = true;
            log.Write("No loudspeaker was found: the game goes on silently");
        }
    }

    /// <param name="seconds">Real time since the last call.</param>
    public void Follow(IReadOnlyList<SoundSource> sounding, double seconds)
    {
        if (silent || !IsThere(seconds))
            return;
        frame++;
        for (var i = 0; i < sounding.Count && i < MostVoices; i++)
        {
            var source = sounding[i];
            if (!clips.TryGetValue(source.Clip!, out var clip))
                clips.Add(source.Clip!, clip = new LoadedClip(source.Clip!));
            clip.LastUsed = frame;
            if (!voices.TryGetValue(source, out var voice))
                voices.Add(source, voice = new Voice(source));
            voice.LastUsed = frame;
            voice.Follow(clip, seconds);
        }
        foreach (var (source, voice) in voices)
            if (voice.LastUsed != frame)
            {
                voice.End();
                voices.Remove(source);
            }
        ForgetIdle();
    }

    /// <summary>The system's sound server can end and come back, and a headset can be unplugged: the game sounds on from where it is.</summary>
    bool IsThere(double seconds)
    {
        sinceLook += seconds;
        if (sinceLook < LookEvery)
            return !lost;
        sinceLook = 0;
        if (!lost && !OpenAl.HasLoudspeaker)
        {
            lost = true;
            log.Write("The loudspeaker is gone: the game goes on silently until there is one again");
            EndAll();
        }
        else if (lost && OpenAl.FindLoudspeaker())
        {
            lost = false;
            log.Write("There is a loudspeaker again");
        }
        return !lost;
    }

    void EndAll()
    {
        foreach (var voice in voices.Values)
            voice.End();
        voices.Clear();
    }

    /// <summary>Holds what sounds, until the game goes on.</summary>
    public void Pause()
    {
        foreach (var voice in voices.Values)
            voice.Pause();
    }

    void ForgetIdle()
    {
        var idle = 0L;
        foreach (var clip in clips.Values)
            idle += clip.LastUsed == frame ? 0 : clip.Bytes;
        while (idle > IdleBytes)
        {
            var (clip, loaded) = clips.MinBy(c => c.Value.LastUsed);
            idle -= loaded.Bytes;
            loaded.Dispose();
            clips.Remove(clip);
        }
    }
}
