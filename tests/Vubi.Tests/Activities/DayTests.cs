using Vubi.Course;
using Vubi.Course.Shell;
using Vubi.Course.Texts;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

/// <summary>A day of every lesson, from the map and back. Eleven lessons each, so that they are played side by side.</summary>
public abstract class DayTests(int day, int first)
{
    protected int Day => day;

    public static TheoryData<int> Eleven => [.. Enumerable.Range(0, 11)];

    [Theory]
    [MemberData(nameof(Eleven))]
    public void A_child_plays_the_day_and_gets_a_star(int later)
    {
        var lesson = first + later;
        var (map, before) = ($"L{LessonScene.BookOf(lesson)}_Map", 9 * (lesson - 1) + 3 * (day - 1));
        using var game = CourseGame.Open(map, before, lesson - 1);
        var stars = Stars();
        // not in every lesson: it takes its time
        var child = new Child(game) { Spells = later is 0 or 10 };
        var listener = new Listener(game);
        Assert.Equal($"L{lesson}D{day}R1", child.PlayOn());
        Assert.Equal($"L{lesson}D{day}R2", child.PlayOn());
        Assert.Equal($"L{lesson}D{day}R3", child.PlayOn());
        Assert.Equal(ReadWithHim(lesson, game), child.Read);
        child.Read.Clear();
        Assert.Equal(day == 3 && lesson == CourseTexts.Lessons ? "VideoVavoruv" : map, child.PlayOn());
        Assert.Equal(ReadAlone(lesson, game), child.Read);
        Assert.True(listener.Complaints.Count == 0, string.Join("\n", listener.Complaints));
        if (game.Scene() != map)
            game.Open(map);
        Assert.Equal(stars + 1, Stars());
        Assert.Equal(before + 3, game.Game.Preferences.Int("PlayerLevel"));

        int Stars()
        {
            var map = game.See("Map").Get<BookMap>();
            return map.Stars[(lesson - 1) % 6].Count(star => star.Visible && star.Picture == map.StarWon);
        }
    }

    /// <summary>What a child reads at the book, after the guide.</summary>
    protected abstract IEnumerable<string> ReadWithHim(int lesson, TestGame game);

    /// <summary>What it reads at the end of the day.</summary>
    protected virtual IEnumerable<string> ReadAlone(int lesson, TestGame game) => ReadWithHim(lesson, game);

    protected static CourseTexts Texts(TestGame game) => CourseBook.Of(game.Game).Texts;
}

/// <summary>The syllables, as the plan of the lessons has them; nobody says wu.</summary>
public abstract class FirstDayTests(int first) : DayTests(1, first)
{
    protected override IEnumerable<string> ReadWithHim(int lesson, TestGame game) =>
        Texts(game).Letters(lesson).Items.Where(item => item != "wu");
}

/// <summary>Words on the second day, sentences on the third.</summary>
public abstract class ReadingDayTests(int day, int first) : DayTests(day, first)
{
    protected override IEnumerable<string> ReadWithHim(int lesson, TestGame game) =>
        Of(lesson, game).Where(text => text.Repeat is not null).Select(text => text.Text.Spoken);

    protected override IEnumerable<string> ReadAlone(int lesson, TestGame game) =>
        Of(lesson, game).OrderBy(text => text.Turn).Select(text => text.Text.Spoken);

    IEnumerable<TimedText> Of(int lesson, TestGame game) => Day == 2 ? Texts(game).Words(lesson) : Texts(game).Sentences(lesson);
}

public class FirstDaysFrom1() : FirstDayTests(1);

public class FirstDaysFrom12() : FirstDayTests(12);

public class FirstDaysFrom23() : FirstDayTests(23);

public class SecondDaysFrom1() : ReadingDayTests(2, 1);

public class SecondDaysFrom12() : ReadingDayTests(2, 12);

public class SecondDaysFrom23() : ReadingDayTests(2, 23);

public class ThirdDaysFrom1() : ReadingDayTests(3, 1);

public class ThirdDaysFrom12() : ReadingDayTests(3, 12);

public class ThirdDaysFrom23() : ReadingDayTests(3, 23);
