using System.Diagnostics;

/// <summary>Writes sound as Ogg Vorbis, with oggenc (Debian package vorbis-tools).</summary>
static class Ogg
{
    public static void Write(string path, float[][] channels)
    {
        // A fixed serial number: the same sound is the same file.
        using var encoder = Process.Start(new ProcessStartInfo("oggenc",
            ["--quiet", "--quality", "3", "--serial", "1", "--raw", "--raw-rate", $"{Studio.Rate}", "--raw-chan", $"{channels.Length}", "--output", path, "-"])
            { RedirectStandardInput = true })!;
        using (var samples = new BinaryWriter(new BufferedStream(encoder.StandardInput.BaseStream, 1 << 16)))
            for (var i = 0; i < channels[0].Length; i++)
                foreach (var channel in channels)
                    samples.Write((short)Math.Round(channel[i] * short.MaxValue));
        encoder.WaitForExit();
        if (encoder.ExitCode != 0)
            throw new IOException($"oggenc could not write {path}");
    }
}
