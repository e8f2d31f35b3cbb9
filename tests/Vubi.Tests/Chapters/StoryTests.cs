/*
 * Plays the opening story in game time, once to its end and once left early through the pause
 * panel. The first test watches the voice frame by frame until L34 is loaded, counting the lines
 * begun and checking that none starts while another is still sounding.
 */
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class StoryTests
{
    const string Story = "VideoVavoruv";

    [Fact]
    public void The_story_is_told_to_its_end_and_the_first_chapter_opens()
    {
        using var game = CourseGame.Open(Story);
        var (begin, lines, speaking) = (game.Game.Time.Now, 0, false);
        var voice = game.See("Voice").Get<SoundSource>();
        while (game.Game.Scenes.Find("L34") is null)
        {
            // Plays grows with each line begun, so a rise marks a new one; speaking still holds
            // the state of the frame before. The voice may be gone already while the next scene
            // loads, hence Alive.
            if (voice.Alive && voice.Plays > lines)
            {
                Assert.False(speaking, $"Line {lines} is cut off by the next: give its picture more time");
                lines = voice.Plays;
            }
            speaking = voice.Playing;
            game.PlayFrame();
            Assert.True(game.Game.Time.Now - begin < 90);
        }
        Assert.Equal(15, lines);
        Assert.InRange(game.Game.Time.Now - begin, 82, 85);
        Assert.Equal(1, game.Game.Preferences.Int("FadeVavoruv"));
    }

    [Fact]
    public void Who_has_seen_it_leaves_by_the_pause_panel()
    {
        using var game = CourseGame.Open(Story);
        game.Play(8);
        game.Press("PauseButton");
        game.Press("Exit");
        game.Arrive("L6_Map");
    }
}
