using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>A clip as the device takes it. It is read on another thread, since a piece of music takes longer than a frame.</summary>
sealed class LoadedClip(Clip clip) : IDisposable
{
    readonly Task<byte[]> reading = Task.Run(() => SixteenBits(clip.Data));
    SoundEffect? whole;

    public long LastUsed { get; set; }
    public long Bytes => 2L * clip.Samples * clip.Channels;
    public bool IsReady => clip.Samples > 0 && reading.IsCompletedSuccessfully;
    public SoundEffect Whole => whole ??= From(0);

    public SoundEffect From(int sample)
    {
        var skipped = sample * clip.Channels * 2;
        var bytes = reading.Result;
        return new SoundEffect(bytes, skipped, bytes.Length - skipped, clip.Frequency, (AudioChannels)clip.Channels, 0, 0);
    }

    static byte[] SixteenBits(float[] samples)
    {
        var bytes = new byte[samples.Length * 2];
        var shorts = MemoryMarshal.Cast<byte, short>(bytes.AsSpan());
        for (var i = 0; i < samples.Length; i++)
            shorts[i] = (short)(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
        return bytes;
    }

    public void Dispose() => whole?.Dispose();
}
