/*
 * Checks the home screen by pressing its buttons as a child or parent would: welcome, volume
 * sliders, parents' area, web links and the row of books. Starting preferences are handed to
 * CourseGame.Open, and results are read from the screen, from Preferences or from the Volumes of
 * the game. The multiplication gates come up in no known order, so the tests first look which one
 * is open and then choose the answer for it.
 */
using Vubi.Course;
using System.Numerics;
using Vubi.Course.Shell;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Shell;

public class HomeScreenTests
{
    [Fact]
    public void The_welcome_is_shown_once()
    {
        // A stored 0 makes the welcome due; showing it must change that, as the second opening is
        // in the same game.
        using var game = CourseGame.Open("HomeScreen", ("PanelIntro", 0));
        Assert.True(game.Sees("panelIntroAndriod"));
        game.Open("HomeScreen");
        game.Play(0.1);
        Assert.False(game.Sees("panelIntroAndriod"));
    }

    [Fact]
    public void Volumes_act_at_once_and_are_kept_at_once()
    {
        // Sliders are stored from -40 to 0, which isn't the level that sounds: -20 is the middle
        // of the slider and gives a level of -10.
        using var game = CourseGame.Open("HomeScreen", ("VoiceVolume", -20));
        var volumes = Volumes.Of(game.Game);
        // half as loud
        Assert.Equal((-10, 0), (volumes.Voice.Level, volumes.Music.Level));

        game.Press("Options");
        game.Play(0.5);
        // The stored -20 is halfway, so the knob stands at the centre of its track.
        Assert.Equal(0, game.See("Voice").Get<Slider>().Knob!.LocalPosition.X);
        // This drag takes the slider from 100 to 25 percent: stored as -40 + 0.25 * 40 = -30, but
        // heard at level -20, as each halving takes off 10.
        game.Drag("Music", new Vector2(-205, 0));
        Assert.Equal(-20, volumes.Music.Level);
        Assert.Equal(("25", "100"), (game.See("MusicValue").Get<Text>().Value, game.See("EffectsValue").Get<Text>().Value));
        // Far more than the track is long, so the slider has to stop at its end, where the gain is
        // exactly 0 and not just small.
        game.Drag("Effects", new Vector2(-900, 0));
        Assert.Equal(("0", 0), (game.See("EffectsValue").Get<Text>().Value, volumes.Effects.Gain));
        // The default of 7 would give away an FxVolume that was never stored.
        Assert.Equal((-30, -20, -40), (game.Game.Preferences.Int("MusicVolume"), game.Game.Preferences.Int("VoiceVolume"), game.Game.Preferences.Int("FxVolume", 7)));
    }

    [Fact]
    public void A_volume_is_kept_also_while_a_finger_holds_its_slider()
    {
        using var game = CourseGame.Open("HomeScreen");
        game.Press("Options");
        game.Play(0.5);
        // Touching the middle of the slider sets it to -20 at once. The finger isn't lifted before
        // the end of the test, so both values must be stored without a release.
        game.Hold("Voice");
        Assert.Equal(-20, game.Game.Preferences.Int("VoiceVolume"));
        game.MoveTo(game.See("Voice").Get<Slider>().Rect.Corners[0], 0.3);
        Assert.Equal(-40, game.Game.Preferences.Int("VoiceVolume"));
    }

    [Fact]
    public void The_home_screen_says_when_nothing_can_be_saved()
    {
        var folder = Directory.CreateTempSubdirectory("vubi-home-").FullName;
        // A directory under the name of the file to be written makes writing fail; once it is
        // deleted, writing works again and the sign has to go.
        var obstacle = Directory.CreateDirectory(Path.Combine(folder, "preferences.json.new"));
        using (var game = new TestGame(SceneList.All, data: folder))
        {
            game.ExpectError("can't be written");
            game.Arrive("HomeScreen");
            PlayUntilSign(true);
            obstacle.Delete();
            PlayUntilSign(false);
            game.Game.Quit();

            // the disk is asked on another thread, which takes real time
            void PlayUntilSign(bool shown) => game.PlayUntil(() =>
            {
                Thread.Sleep(1);
                return game.Sees("NotSaved") == shown;
            }, limit: 600);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void Erasing_everything_takes_the_volumes_with_it()
    {
        // Both values differ from what an empty store gives, 0 and an empty text, so the last
        // check can tell that they are gone.
        using var game = CourseGame.Open("HomeScreen", ("MusicVolume", -30), ("Player1Name", "Ana"));
        game.See("GameController").Get<CanvasMenuController>().Parents();
        game.Play(0.5);
        game.Press("Erase");
        game.Play(0.5);
        game.Press("EraseYes");
        // The test leaves through Exit before it looks, so a volume written back on the way out
        // would show.
        game.Press("ParentsBack");
        game.Press("Exit");
        Assert.Equal((0, 0, ""), (game.Game.Preferences.Int("MusicVolume"), Volumes.Of(game.Game).Music.Level, game.Game.Preferences.Text("Player1Name")));
    }

    [Fact]
    public void Only_who_can_multiply_gets_to_the_parents_area()
    {
        using var game = CourseGame.Open("HomeScreen");
        // Both lists go by gate: index 0 belongs to GateParents1. The right answers all differ, so
        // they can also stand for the gates already seen.
        string[] right = ["56", "54", "48", "72", "32"], wrong = ["63", "45", "44", "81", "22"];
        var seen = new HashSet<string>();
        // Which gate opens isn't known beforehand, so wrong answers go on until each of the five
        // has been met; a repeated one doesn't make the set grow.
        while (seen.Count < 5)
        {
            game.Press("Parents");
            game.Play(0.5);
            // Single also fails if no gate or more than one is open.
            var panel = Enumerable.Range(1, 5).Single(i => game.Sees($"GateParents{i}")) - 1;
            seen.Add(right[panel]);
            game.Press(wrong[panel]);
            // A wrong answer closes the gate and must not open the area behind it.
            Assert.False(game.Sees("canvasParents") || game.Sees($"GateParents{panel + 1}"));
        }

        game.Press("Parents");
        game.Play(0.5);
        game.Press(right[Enumerable.Range(1, 5).Single(i => game.Sees($"GateParents{i}")) - 1]);
        Assert.True(game.Sees("canvasParents"));
        Assert.False(game.Sees("canvasMenu"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("vubi.example")]
    public void Ways_to_the_web_site_are_there_only_if_it_is(string? site)
    {
        // The site is given as a bare host; the scheme and the closing slash must be added by the
        // time PageOpened reports the page.
        using var game = new TestGame(SceneList.All, webSite: site);
        var opened = "";
        game.Game.PageOpened += page => opened = page;
        game.Arrive("HomeScreen");
        game.Press("Close");
        Assert.Equal(site is not null, game.Sees("Web"));
        if (site is null)
            return;
        game.Press("Web");
        Assert.Equal("https://vubi.example/", opened);
        game.Press("Options");
        game.Play(0.5);
        game.Press("Privacy");
        game.Play(0.5);
        // The privacy page lies behind gates of its own, with the same five answers in the same
        // order.
        var panel = Enumerable.Range(1, 5).Single(i => game.Sees($"GatePrivacy{i}"));
        game.Press(new[] { "56", "54", "48", "72", "32" }[panel - 1]);
        Assert.Equal("https://vubi.example/politica-de-privacidad/", opened);
    }

    /// <summary>One digit for each book: the stars on its cover, or "-" while it sleeps.</summary>
    [Theory]
    [InlineData(0, "0-----", 1)]
    [InlineData(5, "2-----", 1)]
    [InlineData(6, "30----", 2)]
    [InlineData(9, "31----", 2)]
    [InlineData(17, "332---", 3)]
    [InlineData(30, "333330", 6)]
    [InlineData(31, "333331", 6)]
    [InlineData(33, "333333", 6)]
    [InlineData(35, "333333", 6)]
    [InlineData(36, "333333", 0)]
    public void Books_wake_up_one_after_the_other(int finishedLessons, string covers, int next)
    {
        // In books 1 to 5 two finished lessons make a star: 17 lessons are two whole books and 5
        // lessons of the third, so 5 / 2 = 2 stars. Book 6 gives a star for each lesson up to
        // three, so 33 and 35 look alike.
        using var game = CourseGame.Open("HomeScreen", 0, finishedLessons);
        var listener = new Listener(game);
        game.Press("Play");
        game.Play(0.1);
        var books = game.See("GameController").Get<CanvasLeccionesManager>();
        // The picture's name ends in its number of stars, so its last character is the digit to
        // compare.
        Assert.Equal(covers, string.Concat(books.Lessons.Select(b => b.Interactable ? b.Image.Picture!.Name[^1] : '-')));
        Assert.Equal(next, Array.FindIndex(books.Pointers, p => p.Active) + 1);
        // The animated book must be the one the hand points at, and with 36 lessons finished there
        // is neither.
        Assert.Equal(next, Array.FindIndex(books.Lessons, b => b.Object.Get<Animator>().Enabled) + 1);

        for (var book = 1; book <= 6; book++)
            if (covers[book - 1] == '-')
            {
                game.Press($"Sleeping{book}");
                game.Play(0.5);
                Assert.StartsWith($"shell/book{book}", books.Asleep.Picture!.Name);
                game.Press("WarningClose");
            }
        Assert.Empty(listener.Complaints);
        // Books wake in order, so the count of awake ones is also the number of the last: "332---"
        // gives 3 and leads to L3_Map.
        var last = covers.Count(book => book != '-');
        game.Press($"Book{last}");
        game.Arrive($"L{last}_Map");
    }
}
