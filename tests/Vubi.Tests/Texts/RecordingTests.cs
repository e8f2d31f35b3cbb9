using NVorbis;
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

public class RecordingTests
{
    [Fact]
    public void All_that_is_said_has_a_recording_and_all_recordings_are_said()
    {
        var voices = Path.Combine(Content.Folder, "voices");
        var recorded = Directory.EnumerateFiles(voices, "*.ogg", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(voices, path)[..^4].Replace('\\', '/')).ToHashSet();
        var said = Speech.All(Content.Course, Content.Lines).Select(speech => speech.Recording).ToHashSet();

        Assert.True(said.IsSubsetOf(recorded), $"Run tools/Voices; not recorded: {string.Join(", ", said.Except(recorded).Take(10))}");
        Assert.True(recorded.IsSubsetOf(said), $"Run tools/Voices; said no more: {string.Join(", ", recorded.Except(said).Take(10))}");
    }

    [Fact]
    public void Recordings_can_be_heard_and_are_as_the_game_plays_them()
    {
        foreach (var speech in Speech.All(Content.Course, Content.Lines).Where((_, index) => index % 10 == 0))
        {
            using var reader = new VorbisReader(Path.Combine(Content.Folder, "voices", speech.Recording + ".ogg"));
            Assert.Equal((1, Narration.SampleRate), (reader.Channels, reader.SampleRate));
            Assert.True(Content.Load(speech.Recording).Max(Math.Abs) is > .05f and < 1 || speech.Text == "[h]", speech.Recording);
        }
    }

    /// <summary>Here the scene goes on after a fixed time, whatever is still being said.</summary>
    [Theory]
    [InlineData("letter-presentation", "opening", 10, 32)]
    [InlineData("letter-practice", "closing", 26, 38)]
    public void A_long_line_ends_before_its_scene_goes_on(string activity, string moment, int lesson, double seconds) =>
        Assert.InRange(Content.Seconds(Content.Lines.Of(activity, moment, lesson).Single()), seconds - 4, seconds);
}
