using Vubi.Course;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

/// <summary>The first day of every lesson, from the map and back. Eleven lessons each, so that they are played side by side.</summary>
public abstract class FirstDayTests(int first)
{
    public static TheoryData<int> Eleven => [.. Enumerable.Range(0, 11)];

    [Theory]
    [MemberData(nameof(Eleven))]
    public void A_child_plays_the_first_day_and_gets_a_star(int later)
    {
        var lesson = first + later;
        var (map, before) = ($"L{LessonScene.BookOf(lesson)}_Map", 9 * (lesson - 1));
        using var game = CourseGame.Open(map, before, lesson - 1);
        var stars = Stars();
        game.Press($"Lesson{lesson}");
        game.Arrive($"L{lesson}D1R1");

        var child = new Child(game);
        Assert.Equal($"L{lesson}D1R2", child.PlayOn());
        Assert.Equal($"L{lesson}D1R3", child.PlayOn());
        var syllables = Syllables(lesson, game);
        Assert.Equal(syllables, child.Read);
        Assert.Equal(map, child.PlayOn());
        Assert.Equal([.. syllables, .. syllables], child.Read);
        Assert.Equal(stars + 1, Stars());
        Assert.Equal(before + 3, game.Game.Preferences.Int("PlayerLevel"));

        int Stars() => game.See("Map").Get<BookMap>().Stars[(lesson - 1) % 6].Count(star => star.Visible);
    }

    /// <summary>As the plan of the lessons has them; a closing g stands alone, and nobody says wu.</summary>
    static IEnumerable<string> Syllables(int lesson, TestGame game) =>
        CourseBook.Of(game.Game).Texts.Letters(lesson).Items.Where(item => item != "wu").Select(item => item == "ag" ? "g" : item);
}

public class FirstDaysFrom1() : FirstDayTests(1);

public class FirstDaysFrom12() : FirstDayTests(12);

public class FirstDaysFrom23() : FirstDayTests(23);
