using System.Diagnostics;
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Vubi.Course.Texts;

namespace Vubi.Voices;

/// <summary>
/// The recordings in content/voices. made.txt says which of them this tool made, and from what; a file that it doesn't
/// know, or that has changed since, is a real recording by somebody and stays as it is. sounds.txt says when a line says a
/// single sound or a word that lights up, as <see cref="SaidSounds"/> reads it.
/// </summary>
sealed class Shelf
{
    readonly string folder;
    readonly SortedDictionary<string, (string Source, string File)> made = new(StringComparer.Ordinal);
    readonly SortedDictionary<string, string> sounds = new(StringComparer.Ordinal);

    public Shelf(string folder)
    {
        this.folder = folder;
        Directory.CreateDirectory(folder);
        if (File.Exists(ListPath))
            foreach (var line in File.ReadLines(ListPath).Select(line => line.Split(' ')))
                made[line[0]] = (line[1], line[2]);
        if (File.Exists(SoundsPath))
            foreach (var line in File.ReadLines(SoundsPath))
                sounds[line.Split(' ')[0]] = line;
    }

    string ListPath => Path.Combine(folder, "made.txt");

    string SoundsPath => Path.Combine(folder, "sounds.txt");

    public bool Needs(string recording, string source) =>
        !File.Exists(PathOf(recording)) || IsOurs(recording) && made[recording].Source != Hash(source);

    public void Put(string recording, string source, Take take)
    {
        var path = PathOf(recording);
        var draft = path + ".part";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using (var encoder = Process.Start(new ProcessStartInfo("oggenc",
            ["--quiet", "--raw", $"--raw-rate={Vocoder.SampleRate}", "--raw-chan=1", "--resample=44100", "--quality=2", "--serial=1", "-o", draft, "-"])
            { RedirectStandardInput = true })!)
        {
            using (var writer = new BinaryWriter(encoder.StandardInput.BaseStream))
                foreach (var sample in take.Samples)
                    writer.Write((short)Math.Round(Math.Clamp(sample, -1, 1) * short.MaxValue));
            encoder.WaitForExit();
            if (encoder.ExitCode != 0)
                throw new InvalidOperationException($"oggenc could not write {path}");
        }

        // Noted at once: were the tool stopped half way, its files would pass for somebody's recordings.
        lock (made)
        {
            made[recording] = (Hash(source), HashFile(draft));
            File.AppendAllLines(ListPath, [Line(recording)]);
            sounds.Remove(recording);
            if (take.Sounds.Count > 0)
            {
                sounds[recording] = string.Join(' ', take.Sounds.Select(said => string.Create(CultureInfo.InvariantCulture, $"{said.Sound}@{said.Seconds:0.00}")).Prepend(recording));
                File.AppendAllLines(SoundsPath, [sounds[recording]]);
            }
        }
        File.Move(draft, path, overwrite: true);
    }

    /// <summary>Throws away made recordings that nobody says any more, and names real ones of that kind.</summary>
    public IReadOnlyList<string> Tidy(IReadOnlySet<string> wanted)
    {
        var left = new List<string>();
        foreach (var path in Directory.EnumerateFiles(folder, "*.ogg", SearchOption.AllDirectories))
        {
            var recording = Path.GetRelativePath(folder, path)[..^4].Replace('\\', '/');
            if (wanted.Contains(recording))
                continue;
            if (IsOurs(recording))
                File.Delete(path);
            else
                left.Add(recording);
        }
        foreach (var recording in made.Keys.Where(recording => !wanted.Contains(recording)).ToList())
            made.Remove(recording);
        foreach (var recording in sounds.Keys.Where(recording => !IsOurs(recording)).ToList())
            sounds.Remove(recording);
        return left;
    }

    public void Save()
    {
        File.WriteAllLines(ListPath, made.Keys.Select(Line));
        File.WriteAllLines(SoundsPath, sounds.Values);
    }

    string Line(string recording) => $"{recording} {made[recording].Source} {made[recording].File}";

    bool IsOurs(string recording) => made.TryGetValue(recording, out var entry) && entry.File == HashFile(PathOf(recording));

    string PathOf(string recording) => Path.Combine(folder, recording + ".ogg");

    static string HashFile(string path) => Short(SHA256.HashData(File.ReadAllBytes(path)));

    static string Hash(string text) => Short(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    static string Short(byte[] hash) => Convert.ToHexStringLower(hash)[..12];
}
