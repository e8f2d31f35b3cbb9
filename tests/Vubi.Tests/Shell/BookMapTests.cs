/*
 * Opens the map of a book at a given progress and checks what it shows and where its lessons lead.
 * Progress is two numbers, the level reached and the count of finished lessons, which the tests
 * pass in or store as PlayerLevel and PlayerLevelStat. A lesson spans nine levels, three to a
 * star, except the last three of book 6 with one level each. So books 1 to 5 take 54 levels each
 * and book 6 takes 30, which makes 300.
 */
using Vubi.Course.Shell;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class BookMapTests
{
    /// <summary>For each lesson its stars, and those of them that are won, or "-" while it is closed.</summary>
    [Theory]
    [InlineData(1, 0, "1-----", "0-----", 1)]
    [InlineData(1, 3, "2-----", "1-----", 1)]
    [InlineData(1, 6, "3-----", "2-----", 1)]
    [InlineData(1, 9, "31----", "30----", 2)]
    [InlineData(1, 34, "3333--", "3332--", 4)]
    [InlineData(1, 120, "333333", "333333", 0)]
    [InlineData(1, 300, "333333", "333333", 0)]
    [InlineData(2, 50, "1-----", "0-----", 1)]
    [InlineData(2, 69, "33----", "32----", 2)]
    [InlineData(3, 147, "33332-", "33331-", 5)]
    [InlineData(4, 162, "1-----", "0-----", 1)]
    [InlineData(5, 264, "333332", "333331", 6)]
    [InlineData(6, 296, "333---", "332---", 3)]
    [InlineData(6, 297, "3331--", "3330--", 4)]
    [InlineData(6, 298, "33331-", "33330-", 5)]
    [InlineData(6, 299, "333331", "333330", 6)]
    [InlineData(6, 300, "333333", "333333", 0)]
    public void Stars_show_what_is_done_and_a_hand_what_comes_next(int book, int level, string stars, string won, int next)
    {
        // Level 34 in book 1 gives 34 / 9 = 3 finished lessons; the 7 levels left over win 2 stars
        // in lesson 4, and the star being worked on shows as a third. Book 3 begins at level 108,
        // so 147 leaves 39: four full lessons and one star in the fifth.
        using var game = CourseGame.Open($"L{book}_Map", level, level / 9);
        var map = game.See("Map").Get<BookMap>();
        Assert.Equal(stars, string.Concat(Enumerable.Range(0, 6).Select(i =>
            map.buttonLecciones[i].Get<Button>().Interactable ? $"{map.Stars[i].Count(s => s.Visible)}" : "-")));
        Assert.Equal(won, string.Concat(Enumerable.Range(0, 6).Select(i =>
            map.buttonLecciones[i].Get<Button>().Interactable ? $"{map.Stars[i].Count(s => s.Visible && s.Picture == map.StarWon)}" : "-")));
        // Without its dashes the text has one digit for each open lesson, and as many base images
        // must be turning.
        Assert.Equal(stars.Replace("-", "").Length, map.baseImage.Count(b => b.Get<Rotate>().Enabled));
        // FindIndex gives -1 if no pointer is active, so next is 0 then. BackPointer takes over in
        // that case, as at level 120 in book 1, until level 300.
        Assert.Equal(next, Array.FindIndex(map.Pointers, p => p.Active) + 1);
        // after the whole course there is nothing to point at
        Assert.Equal(next == 0 && level < 300, map.BackPointer.ActiveSelf);
    }

    [Theory]
    [InlineData(1, 0, 0, 1, "L1D1R1")]
    [InlineData(4, 199, 22, 23, "L23D1R2")]
    [InlineData(4, 210, 23, 24, "L24D2R1")]
    [InlineData(5, 222, 24, 25, "L25D3R1")]
    [InlineData(6, 297, 33, 34, "L34")]
    [InlineData(6, 299, 35, 36, "L36")]
    [InlineData(2, 50, 5, 7, null)]
    [InlineData(1, 60, 0, 1, null)]
    public void A_lesson_goes_on_where_the_child_left_off(int book, int level, int levelStat, int lesson, string? scene)
    {
        // The levels beyond the finished lessons pick the part: 199 - 22 * 9 = 1 gives D1R2, 210 -
        // 23 * 9 = 3 gives D2R1. Lessons 34 to 36 are single scenes without parts.
        using var game = CourseGame.Open($"L{book}_Map", ("PlayerLevel", level), ("PlayerLevelStat", levelStat), ($"Book{book}Complete", 1));
        // At some levels the praise panel is open on arrival and has to be closed before a lesson
        // is pressed.
        if (game.Sees("panelMuyBien"))
            game.Press("MuyBienClose");
        game.Press($"Lesson{lesson}");
        if (scene is not null)
            game.Arrive(scene);
        else
        {
            // A scene switch takes little more than a second, so after two seconds a wrong one
            // would show. Lesson 7 isn't reached at level 50, and lesson 1 is already finished at
            // level 60.
            game.Play(2);
            Assert.Equal($"L{book}_Map", game.Scene());
        }
    }

    [Theory]
    [InlineData(1, 9, 3)]
    [InlineData(6, 297, 35)]
    public void A_closed_lesson_stirs_and_stays_closed(int book, int level, int lesson)
    {
        using var game = CourseGame.Open($"L{book}_Map", level, level / 9);
        bool Sounds() => game.Game.Voices.Sounding.Any(sound => sound.Clip!.Name == "effects/error-soft");
        var closed = game.See($"Lesson{lesson}");
        // The touch is spread over a tenth of a second to catch the lesson while it is still
        // turned; two seconds later it must be back at exactly 0.
        game.Touch(closed.Position);
        game.Play(0.1);
        game.LetGo();
        Assert.True(Sounds());
        Assert.NotEqual(0, closed.Rotation);
        game.Play(2);
        Assert.Equal(($"L{book}_Map", 0), (game.Scene(), closed.Rotation));

        // an open one has better things to do
        game.Press($"Lesson{lesson - 1}");
        Assert.False(Sounds());
    }

    [Fact]
    public void A_finished_lesson_offers_all_its_parts()
    {
        // Lesson 8 covers levels 63 to 71, so at 75 it is finished and a press opens a choice of
        // parts instead of a scene.
        using var game = CourseGame.Open("L2_Map", 75, 8);
        game.Press("Lesson8");
        game.Play(0.5);
        Assert.False(game.Sees("Back"));
        game.Press("Close");
        Assert.True(game.Sees("Back"));
        game.Press("Lesson8");
        game.Play(0.5);
        game.Press("L8D3R2");
        game.Arrive("L8D3R2");
    }

    [Theory]
    [InlineData(1, 54)]
    [InlineData(5, 270)]
    [InlineData(6, 300)]
    public void The_end_of_a_book_is_celebrated_once(int book, int level)
    {
        // One level before the end there must be no celebration yet.
        using var game = CourseGame.Open($"L{book}_Map", level - 1, 0);
        Assert.False(game.Sees("panelFinish"));
        // The map is opened again after the level is set, and it is this opening that celebrates.
        game.Game.Preferences.Set("PlayerLevel", level);
        game.Open($"L{book}_Map");
        game.Play(0.5);
        Assert.True(game.Sees("panelFinish"));
        game.Press("FinishClose");
        Assert.True(game.Sees("Back"));
        game.Open($"L{book}_Map");
        game.Play(0.5);
        Assert.False(game.Sees("panelFinish"));
    }
}
