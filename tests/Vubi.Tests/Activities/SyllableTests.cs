/*
 * Covers the syllables, from the order in which their sounds light up to the scenes in which the
 * child speaks them. Most tests open a scene with a certain level, drive it through its director
 * or through a simulated Child, and then look at the clock, the music or the saved preferences.
 * The level counts finished scenes, nine to a lesson, and several tests check that it rises or
 * stays as it should. The last test follows the long part about ch, where board, dragons and
 * flight take turns.
 */
using Vubi.Course.Activities;
using Vubi.Course.Flight;
using Vubi.Course.Flight.Things;
using Vubi.Course.Lessons;
using Vubi.Course.Stages;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class SyllableTests
{
    /// <summary>Letters that sound as one light up together; a silent first letter has its moment, too.</summary>
    [Theory]
    [InlineData("ma", "m a ma")]
    [InlineData("as", "a s as")]
    [InlineData("ara", "a r a ara")]
    [InlineData("rru", "rr u rru")]
    [InlineData("que", "qu e que")]
    [InlineData("gui", "gu i gui")]
    [InlineData("güi", "g ü i güi")]
    [InlineData("cho", "ch o cho")]
    [InlineData("ha", "h a ha")]
    [InlineData("g", "g g")]
    public void A_syllable_lights_up_sound_by_sound(string syllable, string lit) =>
        Assert.Equal(lit, string.Join(' ', SyllableKit.Lights(syllable).Beats.Select(beat =>
            string.Concat(((Glow)beat.Actions[0]).Pieces.Select(piece => syllable[piece])))));

    [Theory]
    [InlineData(7, 19)]
    [InlineData(17, 19)]
    [InlineData(33, 15)]
    public void Without_the_childs_turns_the_syllables_take_their_time(int lesson, double seconds)
    {
        using var game = Begin(lesson);
        var director = game.Game.Objects.Find<SpeakingDirector>()!;
        // Set before Play, so that the scene runs through though nobody speaks in this test.
        director.debug = true;
        director.Play();
        // The clock runs from Play to the first closing clip, so it measures the syllables with
        // their pauses and nothing before them.
        var begin = game.Game.Time.Now;
        game.PlayUntil(() => director.voiceSource.Clip == director.ParteFinal[0]);
        Assert.Equal(seconds, game.Game.Time.Now - begin, 0.2);
    }

    [Fact]
    public void Without_a_microphone_the_day_ends_all_the_same()
    {
        using var game = Begin(12);
        // The scene is already open when the devices disappear, and it must still reach its end.
        game.Game.Microphone.Devices = [];
        Assert.Equal("L2_Map", new Child(game).PlayOn());
        // Begin set 101; the last scene of the day makes it 102, which is 99 for eleven lessons
        // and 3 for this day.
        Assert.Equal(102, game.Game.Preferences.Int("PlayerLevel"));
    }

    [Fact]
    public void The_music_is_silent_while_the_child_speaks()
    {
        using var game = Begin(8);
        var director = game.Game.Objects.Find<SpeakingDirector>()!;
        game.PlayUntil(() => game.Game.Controls.Reach("Begin", out _) is not null);
        Assert.True(director.musicSource.Playing);
        game.Press("Begin");
        game.Play(3);
        game.Press("PauseButton");
        game.Play(1);
        game.Press("Resume");
        // The pause comes during the child's turn, and resuming must not bring the music back by
        // mistake.
        Assert.False(director.musicSource.Playing);
        // The child speaks for a second, which ends its turn and lets the music return.
        game.Say(1);
        game.PlayUntil(() => director.musicSource.Playing, 10);
    }

    [Fact]
    public void A_day_played_again_takes_nothing_away()
    {
        using var game = CourseGame.Open("L4D1R3", 40, 4);
        Assert.Equal("L1_Map", new Child(game).PlayOn());
        // Finishing this day for the first time would give 3 * 9 + 3 = 30. The child is already at
        // 40, and the lower number must not replace it.
        Assert.Equal(40, game.Game.Preferences.Int("PlayerLevel"));
    }

    /// <summary>The child comes to the map early, and its day isn't done.</summary>
    [Theory]
    [InlineData("L5D1R3", 0)]
    [InlineData("L2D2R3", 3)]
    [InlineData("L4D3R3", 3)]
    public void The_way_past_the_curtain_leads_to_the_map(string scene, int mark)
    {
        using var game = CourseGame.Open(scene, 1, 0);
        game.Game.Objects.Find<DayEndDirector>()!.Lesson1Map();
        game.Arrive("L1_Map");
        // Leaving this way must not count the scene as finished; state_l1 alone tells which day
        // was left, with 0 for the first day and 3 for the later ones.
        Assert.Equal(1, game.Game.Preferences.Int("PlayerLevel"));
        Assert.Equal(mark, game.Game.Preferences.Int("state_l1"));
    }

    [Fact]
    public void The_book_opens_once()
    {
        using var game = CourseGame.Open("L13D1R2", 109, 12);
        game.PlayUntil(() => game.Game.Controls.Reach("Book", out _) is not null, 150);
        game.Press("Book");
        // The button goes dead with the first press, so an impatient second one can't start the
        // reading again.
        Assert.False(game.See("Book").Get<Button>().Interactable);
    }

    /// <summary>Whatever the child reads, he has much to tell about these syllables; his board lights up as he says them.</summary>
    [Fact]
    public void All_syllables_of_ch_stand_on_a_board_before_the_flight_goes_on()
    {
        using var game = CourseGame.Open("L26D1R2", 225, 25);
        var director = game.Game.Objects.Find<SoundManagerL26D1R2>()!;
        director.debug = true;
        var dragons = game.Game.Instance<Dragons>()!;
        // Starts the second part directly, without the syllables that the child would read before
        // it.
        director.PlayInteractive1Part2();
        game.PlayUntil(() => dragons.SpawnPoint3.Get<InstantiateSpawnPoint>().Enabled, 60);
        var begin = game.Game.Time.Now;
        game.PlayUntil(() => director.Silabas.State == "Reading");
        // The clock started when the spawn point was enabled. The board begins to read 15 seconds
        // later, and the flight comes back after 22 more, at 37.
        Assert.Equal(3 + 12, game.Game.Time.Now - begin, 0.1);
        // By now the first syllable is joined and the second isn't, which shows that the board
        // follows the voice instead of lighting up at once.
        game.Play(3.5);
        Assert.Equal(LetterTiles.Joined, game.See("Syllable1").Get<Text>().Color);
        Assert.NotEqual(LetterTiles.Joined, game.See("Syllable2").Get<Text>().Color);
        game.PlayUntil(() => director.zoom!.Active);
        Assert.Equal(3 + 12 + 22, game.Game.Time.Now - begin, 0.1);

        bool SeesDragons() => Array.Exists(["Verde", "Purpura", "Rojo", "Naranja"], color => game.Sees($"Dragon{color}(Clone)"));
        // The dragons must have come first; otherwise their absence below would prove nothing.
        game.PlayUntil(SeesDragons, 4);
        dragons.destroyParte1();
        game.PlayFrame();
        Assert.False(SeesDragons());
        Assert.False(game.Sees("Course"));
    }

    /// <summary>
    /// Opens the third scene of a lesson's first day with the two before it done: for lesson 7 the
    /// level is 9 * 7 - 7 = 56, which is six lessons of nine scenes and two more.
    /// </summary>
    static TestGame Begin(int lesson) => CourseGame.Open($"L{lesson}D1R3", 9 * lesson - 7, lesson - 1);
}
