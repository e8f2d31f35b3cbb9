/*
 * Checks the letter tile, alone and under the sound manager that presents the vowels. Begin puts
 * one tile with three letters into a canvas; its letter, colour and animated child are then read
 * directly. The last test links two tiles to a manager and samples their colours at chosen moments
 * of a timed sequence.
 */
using Vubi.Course.LessonServices;
using Vubi.Course.Spares;
using Vubi.Course.Stages;
using Vubi.Runtime.Animation;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Sound;
using Vubi.Tests.Host;

namespace Vubi.Tests.LessonServices;

public class LetterTileTests
{
    ManagerLetras tile = null!;

    TestGame Begin(bool inView = true) =>
        new(scene => scene.AddCanvas("Canvas", canvas => tile = canvas.AddTile("Tile", default, ["a", "e", "i"], inView)));

    [Fact]
    public void A_letter_keeps_its_colour_when_it_changes_and_stays_where_there_is_no_other()
    {
        using var game = Begin();
        tile.SetMiddleColor();
        tile.ChangeLetter(2);
        // Letters are counted from 0, so 2 is "i"; the colour set before is entry 2 of the tile's
        // colours and survives the change.
        Assert.Equal(("i", tile.color[2]), (tile.letterValue.Value, tile.letterValue.Color));
        tile.ChangeLetter();
        Assert.Equal("e", tile.letterValue.Value);
        // Three letters end at index 2, so 3 is out of range and must leave the tile as it was.
        tile.ChangeLetter(3);
        Assert.Equal("e", tile.letterValue.Value);
    }

    [Theory]
    [InlineData("In", "Out")]
    [InlineData("LetraIn", "LetraOut")]
    [InlineData("VocalIn", "VocalOut")]
    public void It_comes_and_goes_by_any_of_its_triggers(string enter, string leave)
    {
        using var game = Begin(inView: false);
        var animator = tile.Object.Get<Animator>();
        // The triggers show in the opacity of this child, not of the tile itself.
        var moving = tile.Object.Child("Moving")!;
        game.Play(1);
        Assert.Equal(0, moving.Opacity);
        animator.Fire(enter);
        game.Play(1);
        Assert.Equal(1, moving.Opacity);
        // The tile is already in view, so this second call has nothing to bring in. It must not
        // stay pending and fetch the tile back after it has left.
        animator.Fire(enter);
        animator.Fire(leave);
        game.Play(1);
        Assert.Equal(0, moving.Opacity);
    }

    [Fact]
    public void The_vowels_are_presented_one_by_one()
    {
        SoundManager manager = null!;
        ManagerLetras other = null!;
        using var game = new TestGame(scene => scene.AddCanvas("Canvas", canvas =>
        {
            other = canvas.AddTile("Other", default, ["m"]);
            tile = canvas.AddTile("Vowels", default, ["a", "e", "i", "o", "u"], inView: false);
            // Two of the manager's fields point to the same vowel tile, while the third has the
            // other tile, so that both can be watched in turn.
            manager = canvas.Add("Manager").Add(new SoundManager
            {
                ManagerMacros = other.Object,
                Managerletras = tile.Object,
                LettersManager = tile.Object,
                efxSource = canvas.Add("Voice").Add<SoundSource>(),
                timeLapseVoice = 1,
                lettersparte1 = [.. Enumerable.Range(0, 7).Select(_ => new Clip("", 5 * 44100))],
            });
        }));
        manager.LettersParte1();
        game.Play(12.5);
        // At 12.5 s the vowel tile shows "a" in colour 1 while the other rests in colour 2, the
        // one SetMiddleColor gives.
        Assert.Equal(("a", tile.color[1], other.color[2]), (tile.letterValue.Value, tile.letterValue.Color, other.letterValue.Color));
        game.Play(1);
        // A second later the vowel tile is back in colour 2; at 17.5 s it is the other tile's turn
        // for colour 1.
        Assert.Equal(tile.color[2], tile.letterValue.Color);
        game.Play(4);
        Assert.Equal(other.color[1], other.letterValue.Color);
        game.Play(25);
        // At 42.5 s the sequence has reached the last vowel and both tiles are at rest again.
        Assert.Equal(("u", tile.color[2], other.color[2]), (tile.letterValue.Value, tile.letterValue.Color, other.letterValue.Color));
    }
}
