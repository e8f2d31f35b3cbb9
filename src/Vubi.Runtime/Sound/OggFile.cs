using System.Buffers.Binary;
using NVorbis;

namespace Vubi.Runtime.Sound;

/// <summary>Reads recordings. A scene knows hundreds of them but plays few, so that opening one must cost next to nothing.</summary>
public static class OggFile
{
    /// <summary>No part of an Ogg file is longer, so that its last part begins within so many bytes from the end.</summary>
    const int LongestPage = 65307;

    /// <param name="log">Is told when the file turns out to be damaged further on; the rest is silent then.</param>
    public static Clip Open(string name, string path, Log? log = null)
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
            if (lastPage < 0 || samples < 0 || channels < 1 || frequency < 1)
                throw new ContentException($"{path} is damaged");
            return new Clip(name, samples, channels, frequency, () => Read(path, samples * channels, log));
        }
        catch (Exception e) when (e is UnauthorizedAccessException or IOException and not EndOfStreamException)
        {
            throw new ContentException($"{path} can't be read: {e.Message}");
        }
        catch (EndOfStreamException)
        {
            throw new ContentException($"{path} is cut short");
        }
    }

    static IEnumerable<ReadOnlyMemory<float>> Read(string path, int length, Log? log)
    {
        var part = new float[Math.Min(length, 1 << 16)];
        VorbisReader? reader = null;
        try
        {
            for (int left = length, read; left > 0 && (read = ReadPart(left)) > 0; left -= read)
                yield return part.AsMemory(0, read);
        }
        finally
        {
            reader?.Dispose();
        }

        int ReadPart(int left)
        {
            try
            {
                reader ??= new VorbisReader(path);
                return reader.ReadSamples(part, 0, Math.Min(left, part.Length));
            }
            catch (Exception e) when (log is not null)
            {
                log.Error($"{path} is damaged: {e.Message}");
                return 0;
            }
        }
    }
}
