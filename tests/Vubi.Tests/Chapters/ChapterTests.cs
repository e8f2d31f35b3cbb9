using Vubi.Course.Chapters;
using Vubi.Course.Texts;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class ChapterTests
{
    /// <summary>From the map and back: it finds every leaf, hears the story once, repeats it, and reads it alone.</summary>
    [Theory]
    [InlineData(34)]
    [InlineData(35)]
    [InlineData(36)]
    public void A_child_plays_a_whole_chapter(int chapter)
    {
        using var game = CourseGame.Open("L6_Map", 263 + chapter, chapter - 1);
        game.Press($"Lesson{chapter}");
        game.Arrive($"L{chapter}");
        var director = game.Game.Instance<ChapterDirector>()!;

        var child = new Child(game);
        Assert.Equal("L6_Map", child.PlayOn(1500));
        Assert.Equal(12, director.trozosPerdidos);
        var text = CourseBook.Of(game.Game).Texts.Chapters.Single(c => c.Number == chapter);
        var boxes = text.Boxes.Select(box => string.Join('\n', box.Breaths.Select(breath => breath.Text))).ToList();
        Assert.Equal([.. boxes, .. boxes], child.Read);
        Assert.Equal(264 + chapter, game.Game.Preferences.Int("PlayerLevel"));
        Assert.Equal(chapter, game.Game.Preferences.Int("PlayerLevelStat"));
    }
}
