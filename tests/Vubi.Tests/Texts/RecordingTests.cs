using NVorbis;
using Vubi.Course.Texts;

namespace Vubi.Tests.Texts;

public class RecordingTests
{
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
