using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>A clip as the device takes it. It is read on another thread, since a piece of music takes longer than a frame.</summary>
sealed class LoadedClip(Clip clip) : IDisposable
{
    Task<byte[]>? reading = Task.Run(() => SixteenBits(clip));
    SoundEffect? whole;

    public long LastUsed { get; set; }
    public long Bytes => 2L * clip.Samples * clip.Channels;
    public bool IsReady => clip.Samples > 0 && (whole is not null || reading!.IsCompletedSuccessfully);

    /// <summary>The device keeps a copy of its own; one of a whole piece of music is enough.</summary>
    public SoundEffect Whole
    {
        get
        {
            whole ??= From(0);
            reading = null;
            return whole;
        }
    }

    public SoundEffect From(int sample)
    {
        var skipped = sample * clip.Channels * 2;
        var bytes = reading?.Result ?? SixteenBits(clip);
        return new SoundEffect(bytes, skipped, bytes.Length - skipped, clip.Frequency, (AudioChannels)clip.Channels, 0, 0);
    }

    static byte[] SixteenBits(Clip clip)
    {
        var bytes = new byte[clip.Samples * clip.Channels * 2];
        var shorts = MemoryMarshal.Cast<byte, short>(bytes.AsSpan());
        var done = 0;
        foreach (var part in clip.Parts)
            foreach (var sample in part.Span)
                shorts[done++] = (short)(Math.Clamp(sample, -1, 1) * short.MaxValue);
        return bytes;
    }

    public void Dispose() => whole?.Dispose();
}
