using System.Buffers.Binary;
using NVorbis;

namespace Vubi.Runtime.Sound;

/// <summary>Reads recordings. A scene knows hundreds of them but plays few, so that opening one must cost next to nothing.</summary>
public static class OggFile
{
    /// <summary>No part of an Ogg file is longer, so that its last part begins within so many bytes from the end.</summary>
    const int LongestPage = 65307;

    public static Clip Open(string name, string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            Span<byte> start = stackalloc byte[44];
            file.ReadExactly(start);
            if (!start[..4].SequenceEqual("OggS"u8) || !start[29..35].SequenceEqual("vorbis"u8))
                throw new ContentException($"{path} is not an Ogg Vorbis recording");
            int channels = start[39], frequency = BinaryPrimitives.ReadInt32LittleEndian(start[40..]);

            var end = new byte[Math.Min(file.Length, LongestPage)];
            file.Seek(-end.Length, SeekOrigin.End);
            file.ReadExactly(end);
            var lastPage = end.AsSpan().LastIndexOf("OggS"u8);
            var samples = (int)BinaryPrimitives.ReadInt64LittleEndian(end.AsSpan(lastPage + 6));
            return new Clip(name, samples, channels, frequency, () => Read(path, samples * channels));
        }
        catch (EndOfStreamException)
        {
            throw new ContentException($"{path} is cut short");
        }
    }

    static IEnumerable<ReadOnlyMemory<float>> Read(string path, int length)
    {
        var part = new float[Math.Min(length, 1 << 16)];
        using var reader = new VorbisReader(path);
        for (int left = length, read; left > 0 && (read = reader.ReadSamples(part, 0, Math.Min(left, part.Length))) > 0; left -= read)
            yield return part.AsMemory(0, read);
    }
}
