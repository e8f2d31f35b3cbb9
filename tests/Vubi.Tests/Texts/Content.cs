/*
 * Loads the game's texts once for the tests to share, in fields that are filled from top to
 * bottom: Folder must stay first, and Course above Lines, which takes it.
 */
using NVorbis;
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

/// <summary>The game's own texts and recordings.</summary>
static class Content
{
    public static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content");
    public static readonly CourseTexts Course = new(Path.Combine(Folder, "course"));
    public static readonly SpokenLines Lines = new(Path.Combine(Folder, "lines"), Course);

    public static readonly SaidSounds Sounds = new(Path.Combine(Folder, "voices", "sounds.txt"));

    public static float[] Load(string recording)
    {
        using var reader = new VorbisReader(Path.Combine(Folder, "voices", recording + ".ogg"));
        var samples = new float[reader.TotalSamples];
        // One call may give fewer samples than asked for, so reading goes on from where the last
        // call stopped until it gives 0.
        for (int read = 0, count; (count = reader.ReadSamples(samples, read, samples.Length - read)) > 0; read += count) { }
        return samples;
    }

    public static double Seconds(Speech speech)
    {
        using var reader = new VorbisReader(Path.Combine(Folder, "voices", speech.Recording + ".ogg"));
        return reader.TotalTime.TotalSeconds;
    }
}
