using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Sound;

/// <summary>
/// Plays one clip at a time. The game's time says where the clip stands and when it ends, with or without a loudspeaker;
/// a paused game doesn't hold it.
/// </summary>
public sealed class SoundSource : Component
{
    Clip? clip;
    double position;
    float volume = 1, pitch = 1;

    /// <summary>Another clip ends what sounds.</summary>
    public Clip? Clip
    {
        get => clip;
        set
        {
            if (clip == value)
                return;
            Stop();
            clip = value;
        }
    }

    public float Volume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    /// <summary>2 is twice as fast and an octave higher. It stays until it is set again.</summary>
    public float Pitch
    {
        get => pitch;
        set => pitch = Math.Max(0.01f, value);
    }

    public bool Mute { get; set; }
    public bool Loop { get; set; }

    /// <summary>Plays by itself each time that it becomes active and enabled.</summary>
    public bool PlaysWhenEnabled { get; set; }

    public MixerGroup? Group { get; set; }

    /// <summary>Seconds of its clip at normal pitch; 0 without one.</summary>
    public float Length => clip?.Length ?? 0;

    /// <summary>It sounds now; a paused source doesn't.</summary>
    public bool Playing { get; private set; }

    public bool Paused { get; private set; }

    /// <summary>Where the clip stands, in samples.</summary>
    public int Position
    {
        get => (int)position;
        set => position = Math.Clamp(value, 0, clip?.Samples ?? 0);
    }

    /// <summary>Its object was made for this one sound and goes with it.</summary>
    internal bool PlaysOnce { get; set; }

    /// <summary>Counts the beginnings, so that a clip played again isn't taken for the one that sounds.</summary>
    public int Plays { get; private set; }

    /// <summary>What its samples are multiplied with, all in all.</summary>
    public float Gain => Mute ? 0 : volume * (Group?.Gain ?? 1);

    /// <summary>Plays a clip from its beginning, in place of what sounded.</summary>
    public void Play(Clip? clip)
    {
        Clip = clip;
        Play();
    }

    public void Play()
    {
        Stop();
        if (clip is null || !Enabled || !Object.Active || !Alive)
            return;
        Playing = true;
        Plays++;
        Game.Voices.Add(this);
    }

    public void Pause()
    {
        Paused |= Playing;
        Playing = false;
    }

    /// <summary>Goes on where it was paused, and only then.</summary>
    public void Resume()
    {
        Playing |= Paused;
        Paused = false;
    }

    public void Stop()
    {
        Playing = Paused = false;
        position = 0;
    }

    internal void Advance(double seconds)
    {
        if (!Playing)
            return;
        position += seconds * clip!.Frequency * pitch;
        // a hair less is only the rounding of many small times
        if (position < clip.Samples - 0.01)
            return;
        if (Loop && clip.Samples > 0)
            position %= clip.Samples;
        else
        {
            Stop();
            if (PlaysOnce)
                Object.Destroy();
        }
    }

    protected internal override void OnEnabled()
    {
        if (PlaysWhenEnabled)
            Play();
    }

    protected internal override void OnDisabled() => Stop();
}
