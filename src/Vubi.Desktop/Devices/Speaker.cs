using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>Lets the loudspeaker follow what sounds in the game, whose clock leads.</summary>
public sealed class Speaker
{
    /// <summary>The device can't sound more at a time.</summary>
    const int MostVoices = 200;

    /// <summary>Bytes of sounds kept at hand although they are silent now.</summary>
    const long IdleBytes = 8 << 20;

    readonly Dictionary<SoundSource, Voice> voices = [];
    readonly Dictionary<Clip, LoadedClip> clips = [];
    readonly bool silent;
    long frame;

    public Speaker(Log log)
    {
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
        if (silent)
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
