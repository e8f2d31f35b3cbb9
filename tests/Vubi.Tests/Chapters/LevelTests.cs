/*
 * Checks the level drawings that ship with the course and the reader that turns such drawings into
 * stretches of things. Some tests read the real files L34 to L36 or play them in a CourseGame. The
 * others write a few lines to a temporary file, pass it to Level.Read and compare the things, or
 * the message of the ContentException, with what the drawing should give. No state is shared
 * between tests.
 */
using Vubi.Course.Chapters;
using Vubi.Runtime;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Physics;
using Vubi.Tests.Host;

namespace Vubi.Tests.Chapters;

public class LevelTests
{
    static string PathOf(string level) => Path.Combine(AppContext.BaseDirectory, "content", "levels", level);

    /// <summary>Whoever draws a level must leave room to speak, and a leaf for each place in the display.</summary>
    [Theory]
    [InlineData("L34.txt")]
    [InlineData("L35.txt")]
    [InlineData("L36.txt")]
    public void Each_stretch_has_four_leaves_and_time_for_its_remark(string file)
    {
        var stretches = Level.Read(PathOf(file)).Stretches;
        Assert.Equal(4, stretches.Count);
        // The last stretch is only counted, so it may lack leaves and markers.
        foreach (var stretch in stretches.SkipLast(1))
        {
            Assert.Equal(4, stretch.Things.Count(thing => thing.Sign is 'o' or 'g'));
            var markers = stretch.Things.Where(thing => "vESP".Contains(thing.Sign)).ToList();
            // The signs are joined in the order in which the reader lists them, so this demands v,
            // E, S and P once each and in that order. A missing, doubled or swapped marker changes
            // the string.
            Assert.Equal("vESP", string.Concat(markers.Select(thing => thing.Sign)));
            // This is the room to speak: at least 15 units of way between v and E.
            Assert.True(markers[1].Place.X - markers[0].Place.X >= 15);
        }
    }

    [Theory]
    [InlineData(34)]
    [InlineData(35)]
    [InlineData(36)]
    public void No_button_hides_him_or_whom_he_meets_at_the_beginning(int chapter)
    {
        using var game = CourseGame.Open($"L{chapter}", 300, 36);
        game.PlayUntil(() => game.Sees("Joystick"));
        var met = game.Game.Objects.FindAll<Greeting>().Where(greeting => greeting.Object.Name != "Water").Select(greeting => greeting.Object);
        // Controls.At is asked in pixels relative to the view, so the world position is first
        // taken relative to the view and then scaled. Null means that no control lies over that
        // point.
        Assert.All(met.Append(game.See("Vavoruv")), o => Assert.Null(game.Game.Controls.At((o.Position - game.Game.View) * DrawList.PixelsPerUnit)));
    }

    /// <summary>Where the stretches of the mountain meet there is no crack in it.</summary>
    [Fact]
    public void Flat_ground_is_one_piece()
    {
        using var game = CourseGame.Open("L35", 298, 34);
        // A collider's position is taken as its middle, so half its size is added or taken off to
        // get its edges.
        var tops = game.See("Ground").Children.Select(piece => (At: piece.Position, piece.Get<BoxCollider>().Size))
            .Select(piece => (Top: piece.At.Y + piece.Size.Y / 2, Left: piece.At.X - piece.Size.X / 2, Right: piece.At.X + piece.Size.X / 2)).ToList();
        Assert.Equal(2, tops.Count);
        // The comparison is exact: two pieces of the same height, one beginning where the other
        // ends, would be ground that should have been a single collider.
        Assert.DoesNotContain(tops, piece => tops.Exists(next => next.Top == piece.Top && next.Left == piece.Right));
    }

    [Fact]
    public void A_drawing_is_read_as_rocks_and_things()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, "t tree\n\n| t  |\n| ## |\n|### |\n\n|o|\n");
        var stretches = Level.Read(file).Stretches;
        // Rows count upwards from the bottom, columns from the left. The t is in the top row of
        // three, hence (1, 2). The rocks below merge into a block of 2 by 2 at (1, 0), and the one
        // left over is a block of its own at (0, 0). Sorting by upper edge, then from the right,
        // makes the order independent of the reader's.
        Assert.Equal([("tree", 1f, 2f, 1f, 1f), (null, 1f, 0f, 2f, 2f), (null, 0f, 0f, 1f, 1f)],
            stretches[0].Things.OrderByDescending(t => t.Place.Y + t.Place.Height).ThenByDescending(t => t.Place.X).Select(t => (t.Name, t.Place.X, t.Place.Y, t.Place.Width, t.Place.Height)));
        // Stretches share one measure of X: the first drawing is 4 wide, so column 0 of the second
        // is at 4.
        Assert.Equal(4, stretches[1].Things.Single().Place.X);

        File.Delete(file);
    }

    [Theory]
    [InlineData("t tree\nt flowers\n\n|t|", 2, "\"t\" has a name already")]
    [InlineData("|#  |\n|#\t|", 2, "a drawing has blanks, and no tabs")]
    public void A_slip_in_a_drawing_is_told(string drawn, int line, string mistake)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, drawn);
        Assert.Equal($"{Path.GetFileName(file)}, line {line}: {mistake}", Assert.Throws<ContentException>(() => Level.Read(file)).Message);
        File.Delete(file);
    }

    [Theory]
    [InlineData("|###|\n|##|\n", 2, 1)]
    [InlineData("|##|\n|###|\n", 2, 1)]
    [InlineData("t tree\n\n|#|\n\n|  |\n|##|\n| ##|", 7, 2)]
    public void A_line_that_is_too_long_or_too_short_is_told(string drawn, int line, int drawing)
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, drawn);
        Assert.StartsWith($"{Path.GetFileName(file)}, line {line}: the lines of drawing {drawing} ", Assert.Throws<ContentException>(() => Level.Read(file)).Message);
        File.Delete(file);
    }
}
