/*
 * Plays the first scene of a lesson, in which letters join to syllables, and watches the tiles,
 * the reading board and the voice from outside. One test runs through the lessons 1 to 33 up to
 * the flight; the others look closely at lesson 13, where v meets the vowels. They wait for a
 * certain clip or sample position instead of a fixed time, so that the lights are compared with
 * what is heard at that moment.
 */
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class LetterPresentationTests
{
    public static TheoryData<int> Lessons => [.. Enumerable.Range(1, 33)];

    [Theory]
    [MemberData(nameof(Lessons))]
    public void Each_joins_its_letters_to_its_five_syllables_and_leads_on_to_the_flight(int lesson)
    {
        using var game = CourseGame.Open($"L{lesson}D1R1");
        // Lesson 1 stops at a tutorial that has to be closed with Go; without this the wait below
        // would run out.
        if (lesson == 1)
        {
            game.PlayUntil(() => game.Sees("Tutorial1"), 60);
            game.Play(1);
            game.Press("Go");
        }
        var row = game.See("Letters").Get<LetterRow>();
        var joined = new List<string>();
        var before = "";
        // Looks at the tiles after each step and notes a syllable when the joined text has grown.
        // Because the remembered text shrinks along with the tiles, "va", "", "ve" gives two
        // entries, while a syllable that stays in view is noted once.
        game.PlayUntil(() =>
        {
            // The row can die with its scene before the next scene is found, and then counts as
            // empty.
            var now = row.Alive ? Joined(row) : "";
            if (now.Length > before.Length)
                joined.Add(now);
            before = now;
            return game.Game.Scenes.Find($"L{lesson}D1R2") is not null;
        }, 240);

        Assert.Equal(CourseBook.Of(game.Game).Texts.Letters(lesson).Items, joined);
    }

    /// <summary>What the tiles in view show in the colour of a whole syllable.</summary>
    static string Joined(LetterRow row) => string.Concat(row.Tiles
        .Where(tile => tile.letterValue.Color == tile.color[3] && tile.Object.Child("Moving")!.Opacity == 1)
        .Select(tile => tile.letterValue.Value));

    [Fact]
    public void A_letter_lights_up_when_its_sound_is_heard()
    {
        using var game = CourseGame.Open("L13D1R1");
        var director = game.See("SoundManager").Get<LetterPresentation>();
        var (consonant, vowel) = (director.row.Tiles[0], director.row.Tiles[1]);
        game.PlayUntil(() => director.voiceSource.Clip == director.letters[1], 90);
        bool Hops(ManagerLetras tile) => tile.Object.Get<Animator>().State == "Hopping";
        // Seconds into the clip, the colour index of the consonant, that of the vowel, and who
        // hops. At 1.5 the default stands for (false, false): v keeps its colour but has stopped
        // hopping, and e hasn't begun.
        foreach (var (at, first, second, hops) in new[]
            { (.1, 2, 0, (true, false)), (1.5, 2, 0, default), (1.7, 2, 2, (false, true)), (3.5, 2, 2, default), (3.7, 3, 3, (true, true)) })
        {
            // Position counts samples, 44100 a second, so 1.7 seconds are 74970.
            game.PlayUntil(() => director.voiceSource.Position >= at * 44100);
            Assert.Equal((consonant.color[first], vowel.color[second]), (consonant.letterValue.Color, vowel.letterValue.Color));
            Assert.Equal(hops, (Hops(consonant), Hops(vowel)));
        }
        // v and e alone, then ve
        float Loudness(double from) => director.letters[1].Data.Skip((int)(from * 44100)).Take(8820).Max();
        // Each window is 8820 samples, a fifth of a second. The sounds begin a tenth of a second
        // before the lights are looked at above, and the quiet windows end just before the second
        // and the third sound. So the sound itself is shown to match the lights.
        Assert.All([0.0, 1.6, 3.6], start => Assert.True(Loudness(start) > .05f));
        Assert.All([1.35, 3.35], silence => Assert.True(Loudness(silence) < .01f));
    }

    [Fact]
    public void The_child_reads_along_when_all_syllables_are_said_once_more()
    {
        using var game = CourseGame.Open("L13D1R1");
        var director = game.See("SoundManager").Get<LetterPresentation>();
        var board = game.See(LetterPresentation.Learned).Child("Moving")!;
        game.PlayUntil(() => director.voiceSource.Clip == director.closing[0], 90);
        game.Play(1);
        Assert.Equal((1, "va ve vi vo vu"), (board.Opacity, board.FindBelow<Text>()!.Value));
        var letters = board.FindBelow<Text>()!;
        // In "va ve vi vo vu" position 0 is the v of "va" and position 12 the v of "vu", so the
        // first syllable is lit while the last still has the plain colour.
        Assert.Equal(ReadingBoard.Tints[1], letters.LookOf!(0).Color);
        Assert.Equal(letters.Color, letters.LookOf!(12).Color);
        game.PlayUntil(() => letters.LookOf!(12).Color == ReadingBoard.Tints[1], 6);
        game.Play(.5);
        Assert.True(letters.LookOf!(12).Size > 1);
        // then he speaks of other things
        game.Play(.6);
        // The last syllable must shrink again when its time is over, though the board is still
        // there.
        Assert.Equal(1, letters.LookOf!(12).Size);
        game.PlayUntil(() => director.path.Moving);
        game.Play(.6);
        Assert.Equal(0, board.Opacity);
    }

    [Fact]
    public void A_missing_line_is_logged_and_the_lesson_goes_on()
    {
        using var game = CourseGame.Open("L13D1R1");
        var director = game.See("SoundManager").Get<LetterPresentation>();
        // With both lists empty, a request for one of their clips finds 0 of them. The scene has
        // to log that three times and still reach the flight.
        director.intro = [];
        director.opening = [];
        for (var i = 0; i < 3; i++)
            game.ExpectError("L13D1R1: there are only 0 of the clips");
        game.PlayUntil(() => game.Game.Scenes.Find("L13D1R2") is not null, 120);
    }
}
