/*
 * Turns an OGG file or a 16-bit WAV file into one channel of samples at the microphone's rate.
 * Load picks the decoder by the file's extension, then keeps the first channel and resamples by
 * taking the frame at or just before each moment, without smoothing.
 */
using System.Buffers.Binary;
using System.Text;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop;

/// <summary>Recordings of any kind as the microphone would deliver them.</summary>
public static class Recording
{
    public static float[] Load(string path)
    {
        var clip = Path.GetExtension(path).Equals(".ogg", StringComparison.OrdinalIgnoreCase) ? OggFile.Open(path, path) : ReadWav(path);
        // The product is taken as long, as a few minutes of samples times a frequency pass the
        // range of int.
        var samples = new float[(int)((long)clip.Samples * Microphone.Frequency / clip.Frequency)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = clip.Data[(int)((long)i * clip.Frequency / Microphone.Frequency) * clip.Channels];
        return samples;
    }

    static Clip ReadWav(string path)
    {
        var bytes = File.ReadAllBytes(path).AsSpan();
        int channels = 0, frequency = 0, bits = 0;
        for (var at = 12; at + 8 <= bytes.Length;)
        {
            var (kind, length) = (Encoding.ASCII.GetString(bytes.Slice(at, 4)), BinaryPrimitives.ReadInt32LittleEndian(bytes[(at + 4)..]));
            // A length that is negative or runs past the file is cut to the bytes that are left.
            var chunk = bytes.Slice(at + 8, length < 0 ? bytes.Length - at - 8 : Math.Min(length, bytes.Length - at - 8));
            if (kind == "fmt ")
                (channels, frequency, bits) = (chunk[2], BinaryPrimitives.ReadInt32LittleEndian(chunk[4..]), chunk[14]);
            else if (kind == "data" && bits == 16)
            {
                var data = new float[chunk.Length / 2];
                for (var i = 0; i < data.Length; i++)
                    data[i] = BinaryPrimitives.ReadInt16LittleEndian(chunk[(i * 2)..]) / 32768f;
                return new Clip(path, data, channels, frequency);
            }
            // Chunks begin at even places, so one of 5 bytes moves on by 8 + 5 + 1 = 14.
            at += 8 + chunk.Length + (chunk.Length & 1);
        }
        throw new IOException("only WAV files with 16 bits a sample can be spoken");
    }
}
