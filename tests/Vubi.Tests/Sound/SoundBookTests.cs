/*
 * Checks that SoundBook gives clips whose length agrees with what a separate Ogg Vorbis reader
 * finds, and that a missing or broken recording fails with a message that names the trouble. The
 * good recordings come from the content beside the tests, the broken ones from a temporary folder.
 */
using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Sound;

public sealed class SoundBookTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vubi-sound-");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>A length that is too short cuts the end, one that is too long makes the guide wait in silence.</summary>
    [Fact]
    public void A_length_known_at_once_is_the_length_that_sounds()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "content");
        var sounds = new SoundBook(content);
        foreach (var file in Directory.GetFiles(Path.Combine(content, "effects")))
        {
            var clip = sounds["effects/" + Path.GetFileNameWithoutExtension(file)];
            // Samples counts per channel, so a stereo clip has twice as many values in Data.
            Assert.Equal(clip.Samples * clip.Channels, clip.Data.Length);
            using var reader = new NVorbis.VorbisReader(file);
            Assert.Equal((reader.TotalSamples, reader.Channels, reader.SampleRate), (clip.Samples, clip.Channels, clip.Frequency));
        }
    }

    [Theory]
    [InlineData("There is no sound voice.ogg", null)]
    [InlineData("is not an Ogg Vorbis recording", "This is a long text with a name that ends in .ogg, and not a sound")]
    [InlineData("is cut short", "OggS")]
    public void A_broken_recording_says_what_is_wrong(string message, string? text)
    {
        // Null stands for no file at all, which is the first case.
        if (text is not null)
            File.WriteAllText(Path.Combine(folder.FullName, "voice.ogg"), text);
        // The exception is expected by the time the clip is asked for, so both making the book and
        // the lookup are inside.
        Assert.Contains(message, Assert.Throws<ContentException>(() => new SoundBook(folder.FullName)["voice"]).Message);
    }
}
