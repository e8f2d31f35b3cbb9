/*
 * Measures the recorded music and effects themselves, sample by sample, without starting a game.
 * Each file in the two folders becomes a case of its own, so a new one is tested as soon as it is
 * there. Music must be even in loudness and join its own beginning smoothly; effects need only be
 * short and loud enough.
 */
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Content;

public class MusicTests
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "content");

    public static TheoryData<string> Music => Names("music");
    public static TheoryData<string> Effects => Names("effects");

    static TheoryData<string> Names(string kind) =>
        [.. Directory.GetFiles(Path.Combine(Folder, kind), "*.ogg").Select(path => $"{kind}/{Path.GetFileNameWithoutExtension(path)}")];

    [Theory, MemberData(nameof(Music))]
    public void Music_goes_round_without_a_click_or_a_hole(string name)
    {
        var clip = new SoundBook(Folder)[name];
        var data = clip.Data;

        Assert.InRange(clip.Length, 40, 75);
        // Channels lie interleaved in the data, so one second is the frequency times the channels.
        Assert.All(data.Chunk(clip.Frequency * clip.Channels), second => Assert.True(Decibels(second) > -45, "a second of silence"));
        Assert.InRange(Decibels(data), -25, -19);
        Assert.True(data.Max(Math.Abs) < 0.95);
        for (var channel = 0; channel < clip.Channels; channel++)
        {
            // The index wraps round: At(-1) is the last sample and At(0) the first, as the loop
            // plays them. If the last two are .10 and .12, the wave is heading for .14, and the
            // first may lie between .132 and .148.
            float At(int sample) => data[(sample + clip.Samples) % clip.Samples * clip.Channels + channel];
            // Where the wave should go on to from its last two samples, and where it does.
            Assert.InRange(At(0) - (2 * At(-1) - At(-2)), -0.008f, 0.008f);
        }
    }

    [Theory, MemberData(nameof(Effects))]
    public void Effects_are_short_and_heard(string name)
    {
        var clip = new SoundBook(Folder)[name];

        Assert.InRange(clip.Length, 0.1, 6);
        Assert.InRange(clip.Data.Max(Math.Abs), 0.15f, 0.95f);
    }

    /// <summary>
    /// Loudness is the mean square against full scale: a steady .1 gives -20. The tiny addend turns
    /// pure silence into -120, where the logarithm of zero would be minus infinity.
    /// </summary>
    static double Decibels(float[] samples) => 10 * Math.Log10(samples.Average(sample => (double)sample * sample) + 1e-12);
}
