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
    long frame;

    /// <summary>Null until the first look has an answer, for which the game doesn't wait.</summary>
    bool? isThere;
    Task<bool>? look = OpenAl.Aside(Find);
    double sinceLook;

    public Speaker(Log log) => this.log = log;

    /// <summary>The one that is there now, at first or in the place of a lost one.</summary>
    static bool Find()
    {
        if (OpenAl.HadLoudspeaker)
            return OpenAl.FindLoudspeaker();
        // the framework asks once, and takes a no for ever
        if (!OpenAl.CanSound())
            return false;
        try
        {
            SoundEffect.Initialize();
        }
        catch (NoAudioHardwareException) { }
        return OpenAl.HadLoudspeaker;
    }

    /// <param name="seconds">Real time since the last call.</param>
    public void Follow(IReadOnlyList<SoundSource> sounding, double seconds)
    {
        if (!IsThere(seconds))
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
        if (look is { IsCompleted: true })
        {
            if (look.Result != isThere)
                Change(look.Result);
            look = null;
        }
        sinceLook += seconds;
        if (look is null && sinceLook >= LookEvery)
        {
            sinceLook = 0;
            look = OpenAl.Aside<bool>(isThere is true ? static () => OpenAl.HasLoudspeaker : Find);
        }
        return isThere is true;
    }

    void Change(bool now)
    {
        if (!now || isThere is not null)
            log.Write(now ? "There is a loudspeaker now" : "There is no loudspeaker: the game goes on silently until there is one");
        isThere = now;
        if (!now)
            EndAll();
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
