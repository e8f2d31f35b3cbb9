/*
 * Checks how loud and how long the recordings are: the music against the voice in three scenes,
 * and the length of the praise in the lessons 1 to 33.
 */
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class VoiceTests
{
    /// <summary>Music and voices are recorded equally loud, so the gains tell: a fourth is 12 decibels.</summary>
    [Theory]
    [InlineData("L1D1R1")]
    [InlineData("L8D1R2")]
    [InlineData("L21D1R3")]
    public void The_voice_stands_out_from_the_music(string scene)
    {
        using var game = CourseGame.Open(scene);
        var director = game.Game.Objects.Find<ActivityDirector>()!;
        game.PlayUntil(() => director.voiceSource.Playing, 5);
        Assert.True(director.musicSource.Playing);
        // A ratio of .25 is about -12 decibels and .1 is -20, so the music must stay clearly below
        // the voice without vanishing.
        Assert.InRange(director.musicSource.Gain / director.voiceSource.Gain, .1f, .26f);
    }

    [Fact]
    public void He_finishes_his_praise_before_he_goes_on()
    {
        using var game = CourseGame.Open("L1_Map");
        // The lower bound catches an empty recording, the upper one praise that would run into
        // what follows.
        for (var lesson = 1; lesson <= 33; lesson++)
            Assert.All(game.Game.Record("letter-speaking", "praise", lesson), clip => Assert.InRange(clip.Length, .1, 2));
    }
}
