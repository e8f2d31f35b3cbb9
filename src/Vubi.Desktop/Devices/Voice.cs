using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>What the loudspeaker plays for one source of the game.</summary>
sealed class Voice(SoundSource source)
{
    /// <summary>
    /// Seconds that it may be beside the game's clock. After a longer stall it goes on where the game is, so that letters
    /// still light up with their sounds.
    /// </summary>
    const double Tolerance = 0.18;

    int play;
    SoundEffect? rest;
    SoundEffectInstance? instance;

    /// <summary>Where the loudspeaker must be by now, in samples.</summary>
    double position;

    public long LastUsed { get; set; }

    public void Follow(LoadedClip clip, double seconds)
    {
        if (instance is not null && (play != source.Plays || IsBeside))
            End();
        if (instance is null)
        {
            if (!source.Playing || !clip.IsReady)
                return;
            Begin(clip);
        }
        else if (instance.State == SoundState.Playing)
            position += seconds * source.Pitch * source.Clip!.Frequency;

        instance!.Volume = Math.Min(1, source.Gain);
        instance.Pitch = Math.Clamp(MathF.Log2(source.Pitch), -1, 1);
        if (source.Paused)
            instance.Pause();
        else if (instance.State == SoundState.Paused)
            instance.Resume();
    }

    bool IsBeside => !source.Loop && Math.Abs(position - source.Position) > Tolerance * source.Pitch * source.Clip!.Frequency;

    void Begin(LoadedClip clip)
    {
        play = source.Plays;
        // a beginning that is only a little late is still heard whole
        position = source.Loop || source.Position < Tolerance * source.Clip!.Frequency ? 0 : source.Position;
        if (position > 0)
            rest = clip.From(source.Position);
        instance = (rest ?? clip.Whole).CreateInstance();
        instance.IsLooped = source.Loop;
        instance.Volume = Math.Min(1, source.Gain);
        instance.Play();
    }

    /// <summary>It goes on with the next <see cref="Follow"/>.</summary>
    public void Pause() => instance?.Pause();

    public void End()
    {
        instance?.Dispose();
        rest?.Dispose();
        (instance, rest) = (null, null);
    }
}
