/*
 * Follows the scenes in which he reads words or sentences from a board, and compares the voice
 * with the colour and size of single letters. Most of the tests find the ReadingDirector of an
 * opened scene, wait for the Begin button and then for a certain clip, from which they measure.
 * Some call the director's methods directly to skip what comes earlier. The last test leaves time
 * aside and measures where the texts stand on their boards.
 */
using Vubi.Course;
using Vubi.Course.Activities;
using Vubi.Course.LessonServices;
using Vubi.Course.Texts;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Letters;
using Vubi.Tests.Host;

namespace Vubi.Tests.Activities;

public class ReadingTests
{
    [Fact]
    public void Voice_and_letters_stop_for_a_pause_and_go_on_together()
    {
        // Nine scenes for each of the 25 lessons before, and six for the first two days of lesson
        // 26, give the level 231 at which this scene is next.
        using var game = CourseGame.Open("L26D3R1", 9 * 25 + 6, 25);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        game.PlayUntil(() => game.Sees("Begin"));
        game.Press("Begin");
        game.PlayUntil(() => director.voiceSource.Clip == director.oraciones[0], 60);

        // The pause falls in the middle of the first text, so that voice and lights both have
        // something left to do.
        game.Play(20);
        game.Press("PauseButton");
        game.Play(7);
        game.Press("Resume");

        // Adds up the beats before the first fluent glow; that is the second of the clip at which
        // the fluent reading should light up.
        var fluent = 0.0;
        foreach (var beat in director.texts[0].Listen.Beats.TakeWhile(beat => !beat.Actions.OfType<Glow>().Any(glow => glow.Tint == Tint.Fluent)))
            fluent += beat.Hold.Lasts(1);
        game.PlayUntil(() => director.board.Letters.LookOf!(0).Color == ReadingBoard.Tints[(int)Tint.Fluent], 60);
        // Position counts samples, so it is divided by the clip's frequency to get seconds. If the
        // voice or the letters alone had gone on during the pause, the two would be seconds apart
        // instead of within .03.
        Assert.Equal(fluent, director.voiceSource.Position / (double)director.voiceSource.Clip!.Frequency, .03);
    }

    /// <summary>On day 2 he leads over to the words; the sentences of day 3 come at once, but in lesson 10.</summary>
    [Theory]
    [InlineData("L13D2R1", true)]
    [InlineData("L13D3R1", false)]
    [InlineData("L10D3R1", true)]
    public void Texts_can_be_read_without_the_syllables(string scene, bool leads)
    {
        using var game = CourseGame.Open(scene, 200, 20);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        game.PlayUntil(() => game.Sees("Begin"));
        // Called directly, so the syllables that would come first are never read.
        director._oraciones();
        game.PlayUntil(() => director.voiceSource.Clip == (leads ? director.lead : director.oraciones)[0], 2.5);
        // The second text must follow by itself, whether or not he led over to the first.
        game.PlayUntil(() => director.voiceSource.Clip == director.oraciones[1], 90);
    }

    [Fact]
    public void Any_text_can_light_up_alone()
    {
        using var game = CourseGame.Open("L13D3R1", 200, 20);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        // The first two numbers lie just outside the list, one on either side. They must neither
        // throw nor keep the valid text after them from being shown.
        director.checkOraciones(-1);
        director.checkOraciones(director.texts.Count);
        director.checkOraciones(2);
        game.Play(.1);
        Assert.Equal(director.texts[2].Text, director.board.Shown);
        Assert.Equal(ReadingBoard.Tints[(int)Tint.Sound], director.board.Letters.LookOf!(0).Color);
    }

    /// <summary>He tells about a text that he has read: nothing stands out any more but what he speaks of.</summary>
    [Theory]
    [InlineData("L1D2R1", 0, "")]
    [InlineData("L5D2R1", 0, "L")]
    [InlineData("L11D2R1", 0, "rr")]
    [InlineData("L14D2R1", 0, "h")]
    [InlineData("L19D2R1", 0, "s")]
    [InlineData("L26D2R1", 0, "ch")]
    [InlineData("L28D2R1", 0, "y")]
    [InlineData("L26D3R1", 1, ",")]
    public void The_letters_that_he_speaks_of_light_up(string scene, int line, string lit)
    {
        using var game = CourseGame.Open(scene, 0, 0);
        var director = game.Game.Objects.Find<ReadingDirector>()!;
        var text = director.board.Letters;
        game.PlayUntil(() => game.Sees("Begin"));
        game.Press("Begin");
        game.PlayUntil(() => director.voiceSource.Clip == director.comment[0], 120);
        game.Play(.3);
        // He has begun to speak about the text, and no letter may be left enlarged from the
        // reading.
        Assert.All(text.Value, (_, i) => Assert.Equal(1, text.LookOf!(i).Size));

        game.PlayUntil(() => director.voiceSource.Clip == director.comment[line]);
        // Stops .2 seconds before the line ends, while its last light is still on.
        game.Play(director.comment[line].Length - .2);
        // Collects the letters that don't have the fluent colour. For lesson 11 this gives "rr";
        // in lesson 1 nothing stands out, so the result is empty.
        Assert.Equal(lit, string.Concat(text.Value.Where((_, i) => text.LookOf!(i).Color != ReadingBoard.Tints[(int)Tint.Fluent])));
    }

    /// <summary>
    /// Puts the texts of days 2 and 3 on the boards of their scenes and compares the free room
    /// above and below the letters. In the third activity the board keeps the text it already
    /// shows.
    /// </summary>
    [Fact]
    public void Every_text_of_the_course_stands_in_the_middle_of_its_board()
    {
        // a board's lower edge has a shadow; around a letter's picture is a little air
        const float shadow = 14, air = 4, leastRoom = 20;
        using var game = CourseGame.Open("L1_Map", 0, 0);
        var texts = CourseBook.Of(game.Game).Texts;
        foreach (var place in LessonScene.All.Where(place => place.Day > 1))
        {
            game.Open(place.Name);
            foreach (var board in game.Game.Scenes.Find(place.Name)!.Roots.SelectMany(root => root.AllBelow<ReadingBoard>()))
                foreach (var text in place.Activity == 3 ? [board.Shown] : (place.Day == 2 ? texts.Words(place.Lesson) : texts.Sentences(place.Lesson)).Select(t => t.Text))
                {
                    board.Show(text);
                    var (written, paper) = (board.Letters, board.Letters.Object.Parent!.Child("Board")!.Get<Image>());
                    // The text is laid out once more here, because the places of the single letter
                    // pictures are needed, not just the box around them.
                    var letters = new TextLayout(game.Game.Letters).Place(written.Value, written.Rect.Size, written.Style).ToArray();
                    // The distance from the paper's upper edge to that of the text box: a paper
                    // 400 high with a box of 200 in its centre gives 200 - 0 - 100 = 100.
                    var middle = paper.Rect.Size.Y / 2 - written.Object.LocalPosition.Y - written.Rect.Size.Y / 2;
                    // From the paper's edge to the highest letter, without the air around its
                    // picture, which grows with the letter's scale.
                    var above = middle + letters.Min(letter => letter.View.M32 + air * letter.Scale);
                    var below = paper.Rect.Size.Y - middle - letters.Max(letter => letter.View.M32 + (letter.Picture.Size.Y - air) * letter.Scale);
                    // The width of the frame depends on the picture: 46 above and 60 below for a
                    // board, otherwise 9 and 23, the shadow included.
                    var (upper, lower) = paper.Picture!.Name.EndsWith("board") ? (46, 46 + shadow) : (9, 9 + shadow);
                    // With 86 above and 100 below on a board, 40 remain on either side, which
                    // passes: the two may differ by less than 1, and more than 20 must be left.
                    Assert.True(Math.Abs(above - upper - (below - lower)) < 1 && above - upper > leastRoom,
                        $"{place.Name}: {above - upper:0} above and {below - lower:0} below \"{text.Spoken}\"");
                }
        }
    }
}
