using System.Diagnostics;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>espeak-ng speaking Latin American Spanish with our characters' voices (the files in characters/).</summary>
sealed class Synthesizer : IDisposable
{
    public const int SampleRate = 22050;

    /// <summary>In hundredths. At full volume, the vowels of our voices would be cut off at the top.</summary>
    const int Volume = 40;

    readonly string data;

    /// <summary>espeak-ng only finds voices among its own data, so ours get a folder with links to the rest of it.</summary>
    public Synthesizer(string characters)
    {
        data = Directory.CreateTempSubdirectory("vubi-voices").FullName;
        var own = Directory.CreateDirectory(Path.Combine(data, "espeak-ng-data", "voices", "!v"));
        foreach (var character in Directory.EnumerateFiles(characters))
            File.Copy(character, Path.Combine(own.FullName, Path.GetFileName(character)));

        var installed = Run("espeak-ng", ["--version"], reader => reader.ReadToEnd()).Split("Data at: ")[1].Trim();
        foreach (var entry in Directory.EnumerateFileSystemEntries(installed).Where(entry => Path.GetFileName(entry) != "voices"))
            File.CreateSymbolicLink(Path.Combine(data, "espeak-ng-data", Path.GetFileName(entry)), entry);
    }

    /// <param name="text">Ordinary writing, or phonemes in double brackets.</param>
    /// <param name="speed">Words a minute.</param>
    /// <param name="pitch">From 0 to 99; the characters' own is 50.</param>
    public float[] Speak(Speaker speaker, string text, int speed, int pitch)
    {
        var wave = Run("espeak-ng",
            [$"--path={data}", "-v", $"es-419+{speaker.ToString().ToLowerInvariant()}", "-s", $"{speed}", "-a", $"{Volume}", "-p", $"{pitch}", "--stdout", "--", text],
            reader =>
            {
                using var bytes = new MemoryStream();
                reader.BaseStream.CopyTo(bytes);
                return bytes.ToArray();
            });
        const int header = 44;
        var samples = new float[Math.Max(0, wave.Length - header) / 2];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = BitConverter.ToInt16(wave, header + 2 * i) / 32768f * 100 / Volume;
        return samples;
    }

    public void Dispose() => Directory.Delete(data, recursive: true);

    static T Run<T>(string program, string[] arguments, Func<StreamReader, T> read)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true })!;
        var result = read(process.StandardOutput);
        process.WaitForExit();
        return process.ExitCode == 0 ? result : throw new InvalidOperationException($"{program} {string.Join(' ', arguments)} failed");
    }
}
