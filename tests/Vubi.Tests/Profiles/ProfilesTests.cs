/*
 * Runs the children's screen of HomeScreen by pressing its buttons and checks what ends up in the
 * preferences. Each place has its own keys, such as Player2Level, and choosing a child copies its
 * progress to PlayerLevel and PlayerLevelStat, which the lessons go by. An empty place opens the
 * editor, and a used one opens the record. Names of buttons and keys count places from 1, but
 * PlayerSelected and the arrays count from 0.
 */
using Vubi.Course.Profiles;
using Vubi.Tests.Host;

namespace Vubi.Tests.Profiles;

public class ProfilesTests
{
    /// <summary>
    /// Ana is the current player, as PlayerLevel equals her own level. Leo has no Player2Sexo, and
    /// the third place is empty.
    /// </summary>
    static readonly (string, object)[] AnaAndLeo =
    [
        ("PlayerLevel", 200), ("PlayerLevelStat", 22),
        ("Player1Level", 200), ("Player1LevelStat", 22), ("Player1Name", "Ana"), ("Player1Edad", 7), ("Player1Sexo", 1), ("Player1Image", 3),
        ("Player2Level", 30), ("Player2LevelStat", 3), ("Player2Name", "Leo"), ("Player2Edad", 5), ("Player2Image", 2),
    ];

    /// <summary>
    /// The extra pairs come last, so a case can also give a second value to a key that Ana or Leo
    /// already has.
    /// </summary>
    static TestGame OpenProfiles(params (string, object)[] more)
    {
        var game = CourseGame.Open("HomeScreen", [.. AnaAndLeo, .. more]);
        game.Press("Children");
        game.Play(0.5);
        return game;
    }

    /// <summary>A digit for each lesson: which of the star pictures it shows.</summary>
    static string Stars(TestGame game)
    {
        var social = game.Game.Instance<SocialScript>()!;
        // Comparing by digit works while the index has one; a picture that isn't in Stars would
        // show up as -1.
        return string.Concat(social.LessonStars.Select(star => Array.IndexOf(social.Stars, star.Picture)));
    }

    [Fact]
    public void Each_child_plays_with_its_own_progress()
    {
        using var game = OpenProfiles();
        var kept = game.Game.Preferences;
        game.Press("Player2");
        game.Play(0.5);
        Assert.Equal("¡Hola, Leo!", game.Game.Instance<SocialScript>()!.PlayerNameRecord.Value);
        Assert.Equal((1, 30, 3), (kept.Int("PlayerSelected"), kept.Int("PlayerLevel"), kept.Int("PlayerLevelStat")));
        // Level 30 is three lessons of 9 and 3 more: three times a 2, then a 1 for the lesson
        // begun, then 3 for those not yet reached.
        Assert.StartsWith("22213333", Stars(game));

        game.Press("RecordBack");
        game.Press("Player1");
        game.Play(0.5);
        Assert.Equal((200, 200, 30), (kept.Int("PlayerLevel"), kept.Int("Player1Level"), kept.Int("Player2Level")));
        Assert.Equal(("Ana", 7, 1, 3), (kept.Text("Player1Name"), kept.Int("Player1Edad"), kept.Int("Player1Sexo"), kept.Int("Player1Image")));
    }

    /// <summary>
    /// The first 33 lessons have 9 levels each: 147 is 16 whole ones and 3 over, so sixteen 2s and
    /// a 1. From 297 on the last three turn from 4 to 5. A level of 301 is out of range and shows
    /// the same as 0.
    /// </summary>
    [Theory]
    [InlineData(0, "333333333333333333333333333333333444")]
    [InlineData(2, "033333333333333333333333333333333444")]
    [InlineData(3, "133333333333333333333333333333333444")]
    [InlineData(7, "233333333333333333333333333333333444")]
    [InlineData(9, "203333333333333333333333333333333444")]
    [InlineData(147, "222222222222222213333333333333333444")]
    [InlineData(296, "222222222222222222222222222222222444")]
    [InlineData(297, "222222222222222222222222222222222544")]
    [InlineData(298, "222222222222222222222222222222222554")]
    [InlineData(300, "222222222222222222222222222222222555")]
    [InlineData(301, "333333333333333333333333333333333444")]
    public void The_record_has_a_star_for_each_lesson(int level, string stars)
    {
        using var game = CourseGame.Open("HomeScreen", level, 0);
        game.Game.Instance<SocialScript>()!.CheckPlayer1();
        game.Play(0.1);
        Assert.Equal(stars, Stars(game));
    }

    [Fact]
    public void Nothing_of_an_erased_child_comes_back()
    {
        using var game = OpenProfiles();
        game.Press("Player2");
        // A copy in the cloud could bring the level back after the erasing, so it has to be erased
        // there too.
        game.Game.Cloud.Set("Player1Level", 200);
        game.Game.Instance<SocialScript>()!.clearkey();
        game.Play(0.5);
        game.Press("RecordBack");
        game.Press("Player1");
        game.Play(0.5);
        // The editor opens instead of the record because the place counts as empty again.
        Assert.True(game.Sees("Editor"));

        var kept = game.Game.Preferences;
        Assert.Equal((0, 0, 0, "", ""), (kept.Int("PlayerLevel"), kept.Int("Player1Level"), kept.Int("Player1Edad"), kept.Text("Player1Name"), kept.Text("Player2Name")));
        Assert.False(game.Game.Cloud.Has("Player1Level"));
    }

    [Fact]
    public void Of_a_new_child_nothing_is_told_before_somebody_tells_it()
    {
        using var game = CourseGame.Open("HomeScreen");
        game.Press("Children");
        game.Play(0.5);
        game.Press("Player2");
        game.Play(0.5);
        var social = game.Game.Instance<SocialScript>()!;
        // Both faces at full strength mean that nothing is chosen; after a choice the other one
        // fades to a half. The function reads the variable social anew at each call, so it follows
        // the assignment further down.
        float[] Faces() => [social.Genero[2].Image.Color.A, social.Genero[3].Image.Color.A];
        Assert.Equal("?", social.PlayerAgeText[1].Value);
        Assert.Equal([1, 1], Faces());

        game.Press("Name2");
        game.Type("Leo");
        game.Press("EditorDone");
        game.Open("HomeScreen");
        game.Play(0.5);
        // The screen has been opened again, so the script has to be fetched again as well.
        social = game.Game.Instance<SocialScript>()!;
        Assert.Equal([1, 1], Faces());
        social.Player2M();
        // The first step from the unknown age leads to 1.
        social.Edad2Sum();
        game.Play(0.1);
        Assert.Equal("1", social.PlayerAgeText[1].Value);
        Assert.Equal([1, .5f], Faces());
    }

    /// <summary>
    /// Values outside the range, far too large or of the wrong type. Both children are opened in
    /// turn, so that loading and storing each get a chance to spread the damage.
    /// </summary>
    [Theory]
    [InlineData("Player1Image", 99)]
    [InlineData("Player1Image", -1)]
    [InlineData("Player1Image", 1e300)]
    [InlineData("Player1Edad", "siete")]
    [InlineData("PlayerSelected", 7)]
    public void One_bad_value_costs_that_value_only(string key, object bad)
    {
        using var game = OpenProfiles((key, bad));
        game.Press("Player1");
        game.Play(0.5);
        game.Press("RecordBack");
        game.Press("Player2");
        game.Play(0.5);
        var kept = game.Game.Preferences;
        // PlayerLevel is 30 because Leo was chosen last. The image and the age of Ana are left out
        // below, as they may be the bad value itself.
        Assert.Equal(("Leo", 5, 2, 30), (kept.Text("Player2Name"), kept.Int("Player2Edad"), kept.Int("Player2Image"), kept.Int("PlayerLevel")));
        Assert.Equal(("Ana", 1, 200), (kept.Text("Player1Name"), kept.Int("Player1Sexo"), kept.Int("Player1Level")));
    }

    [Fact]
    public void Whoever_looks_at_a_new_place_can_go_back_and_the_old_player_plays()
    {
        using var game = OpenProfiles();
        var kept = game.Game.Preferences;
        var social = game.Game.Instance<SocialScript>()!;
        (int, int, int) Player() => (kept.Int("PlayerSelected"), kept.Int("PlayerLevel"), kept.Int("PlayerLevelStat"));
        game.Press("Player3");
        game.Play(0.5);
        // Nothing has been entered yet, so there is nothing to confirm.
        Assert.False(social.EditorDone.Interactable);
        game.Press("Face5");
        game.Press("Older3");
        game.Press("Name3");
        game.Type("Eva");
        // nor does it matter if the game is closed here
        Assert.Equal((0, 200, 22), Player());
        game.Press("EditorBack");
        game.Play(0.5);
        // The draft with Eva is dropped on the way back, and the place is offered as new again.
        Assert.Equal(["Ana", "Leo", "Nuevo"], social.PlayerNameLabel.Select(label => label.Value));

        game.Press("Player1");
        game.Play(0.5);
        game.Press("Edit");
        game.Play(0.5);
        game.Press("Face5");
        game.Press("EditorBack");
        game.Play(0.5);
        // Going back from the editor leads a known child to its record, and the face just picked
        // is not kept.
        Assert.True(game.Sees("Record"));
        game.Press("RecordBack");
        Assert.Equal((0, 200, 22), Player());
        Assert.Equal((3, "", 0, 0), (kept.Int("Player1Image"), kept.Text("Player3Name"), kept.Int("Player3Image"), kept.Int("Player3Edad")));

        // a face is enough for who can't write yet
        game.Press("Player3");
        game.Play(0.5);
        game.Press("Face5");
        game.Press("EditorDone");
        // A confirmed new child becomes the player at once and starts from zero.
        Assert.Equal((2, 0, 0), Player());
        game.Play(0.5);
        game.Press("RecordBack");
        game.Press("Player3");
        Assert.True(game.Sees("Record"));
    }

    /// <summary>Somebody has played at once, as the first or between two others, and then a brother comes.</summary>
    [Theory]
    [InlineData(1, 45, 5, "5")]
    [InlineData(1, 3, 0, "1")]
    [InlineData(3, 45, 5, "5")]
    public void Who_plays_without_a_name_keeps_its_place_and_its_stars(int place, int level, int levelStat, string stars)
    {
        (string, object)[] others = place == 3 ? AnaAndLeo : [];
        using var game = CourseGame.Open("HomeScreen", [.. others, ($"Player{place}Level", level), ($"Player{place}LevelStat", levelStat)]);
        var (social, kept) = (game.Game.Instance<SocialScript>()!, game.Game.Preferences);
        game.Press("Children");
        game.Play(0.5);
        // The number of stars stands in for the missing name, so children with a name don't show
        // it.
        var count = Assert.Single(social.PlayerStars, text => text.Object.Active);
        // Level 45 shows its 5 finished lessons. At level 3 none is finished, but the count is
        // still 1.
        Assert.Equal((place - 1, stars), (Array.IndexOf(social.PlayerStars, count), count.Value));
        Assert.Equal("", social.PlayerNameLabel[place - 1].Value);
        Assert.Same(social.AnyFace, social.PlayerButtonImage[place - 1].Picture);

        // the brother gets a place of his own
        if (Array.FindIndex(social.PlayerNameLabel, label => label.Value == "Nuevo") is >= 0 and var free)
        {
            // Reached when a place is free: with place 1 taken, free is 1 and the button is
            // Player2. With place 3 taken as well, FindIndex gives -1 and this part is skipped.
            game.Press($"Player{free + 1}");
            game.Play(0.5);
            game.Press($"Name{free + 1}");
            game.Type("Leo");
            game.Press("EditorDone");
            Assert.Equal((free, 0), (kept.Int("PlayerSelected"), kept.Int("PlayerLevel")));
            game.Play(0.5);
            game.Press("RecordBack");
        }

        game.Press($"Player{place}");
        game.Play(0.5);
        Assert.True(game.Sees("Record"));
        Assert.Equal((level, levelStat), (kept.Int("PlayerLevel"), kept.Int("PlayerLevelStat")));
        game.Press("Edit");
        game.Play(0.5);
        game.Press($"Name{place}");
        game.Type("Eva");
        game.Press("Face5");
        game.Press("EditorDone");
        game.Play(0.5);
        game.Press("RecordBack");
        Assert.Equal("Eva", social.PlayerNameLabel[place - 1].Value);
        Assert.DoesNotContain(social.PlayerStars, text => text.Object.Active);
        // Getting a name must not cost the progress made without one.
        Assert.Equal((level, level), (kept.Int("PlayerLevel"), kept.Int($"Player{place}Level")));
    }

    [Theory]
    [InlineData("Player3Name", "Eva")]
    [InlineData("Player3Image", 5)]
    [InlineData("Player3Level", 3)]
    public void The_hidden_gesture_erases_nobody(string key, object value)
    {
        using var game = OpenProfiles((key, value));
        var kept = game.Game.Preferences;
        // Both holds are long enough to count, so it is the value in the third place that has to
        // hold the gesture back.
        game.Press("UnlockA", 1.2);
        game.Press("UnlockB", 1.2);
        game.Play(0.1);
        Assert.Equal(value, value is string ? kept.Text(key) : kept.Int(key));
        Assert.Equal(0, kept.Int("Player3LevelStat"));
    }

    [Fact]
    public void The_hidden_gesture_sets_the_third_child_alone()
    {
        using var game = OpenProfiles();
        var kept = game.Game.Preferences;
        // A hold of .9 seconds is too short. The one on UnlockB counts and is remembered, so a
        // long hold on UnlockA completes the gesture afterwards.
        game.Press("UnlockA", 0.9);
        game.Press("UnlockB", 1.2);
        Assert.Equal(0, kept.Int("Player3Level"));
        game.Press("UnlockA", 1.2);
        game.Play(0.1);
        // 33 lessons of 9 levels make 297. The current player stays at 200 until the third child
        // is chosen.
        Assert.Equal((297, 33), (kept.Int("Player3Level"), kept.Int("Player3LevelStat")));
        Assert.Equal(("Ana", 200, 200), (kept.Text("Player1Name"), kept.Int("Player1Level"), kept.Int("PlayerLevel")));

        game.Press("Player3");
        Assert.Equal(297, kept.Int("PlayerLevel"));
    }
}
