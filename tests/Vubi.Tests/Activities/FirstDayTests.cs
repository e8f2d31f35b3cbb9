using Vubi.Course.Shell;
using Vubi.Course.Stages;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class FirstDayTests
{
    public static TheoryData<int> Lessons => [.. Enumerable.Range(1, 33)];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void A_child_plays_the_first_day_of_a_lesson_and_gets_a_star(int lesson)
    {
        var (map, before) = ($"L{LessonScene.BookOf(lesson)}_Map", 9 * (lesson - 1));
        using var game = CourseGame.Open(map, before, lesson - 1);
        if (game.Sees("panelFinish"))
            game.Press("FinishClose");
        var stars = Stars();
        game.Press($"Lesson{lesson}");
        game.Arrive($"L{lesson}D1R1");

        var child = new Child(game);
        Assert.Equal($"L{lesson}D1R2", child.PlayOn());
        Assert.Equal($"L{lesson}D1R3", child.PlayOn());
        Assert.Equal(map, child.PlayOn());
        Assert.Equal(stars + 1, Stars());
        Assert.Equal(before + 3, game.Game.Preferences.Int("PlayerLevel"));

        int Stars() => game.See("Map").Get<BookMap>().Stars[(lesson - 1) % 6].Count(star => star.Visible);
    }
}
