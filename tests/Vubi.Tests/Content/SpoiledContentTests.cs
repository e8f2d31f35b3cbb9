/*
 * Spoils one content file at a time and checks that the game either goes on without it or says
 * what is wrong and lets the child go home. Open builds a copy of the content in a temporary
 * folder, made of links except for the chosen file, which is left out or written anew in spoiled
 * form, and then starts the scene on it. Missing pictures, sounds and letters are only logged;
 * mistakes in texts and levels appear in the sign named Reason.
 */
using System.Text;
using Vubi.Course;
using Vubi.Runtime.Interface;
using Vubi.Tests.Host;

namespace Vubi.Tests.Content;

/// <summary>Teachers and illustrators are invited to edit the content: a slip of theirs must not leave a child without a way on.</summary>
public sealed class SpoiledContentTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("vubi-spoiled-").FullName;

    /// <summary>
    /// The folder is full of symbolic links; deleting it removes the links and leaves what they
    /// point to.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>The course with one file gone, or cut off in its middle.</summary>
    TestGame Open(string scene, string file, bool cut) => Open(scene, file, cut ? bytes => bytes[..(bytes.Length / 2)] : null);

    /// <summary>
    /// With no spoil given the file is simply absent. Otherwise spoil gets the bytes of the real
    /// file, and what it returns is written to the temporary folder.
    /// </summary>
    TestGame Open(string scene, string file, Func<byte[], byte[]>? spoil)
    {
        var source = Path.Combine(AppContext.BaseDirectory, "content");
        Link(source, folder, file.Split('/'));
        if (spoil is not null)
            File.WriteAllBytes(Path.Combine(folder, file), spoil(File.ReadAllBytes(Path.Combine(source, file))));
        var game = new TestGame(SceneList.All, content: folder);
        game.Game.Show();
        game.Game.Preferences.Set("PanelIntro", 1);
        game.Open(scene);
        game.Play(.5);
        return game;
    }

    /// <summary>
    /// Follows the way to the one file and links whatever lies beside it. For art/kit/panel.svg,
    /// art and kit become real folders, their other entries are links, and panel.svg is skipped.
    /// The folders on the way must be real: through a linked one, the spoiled file would be written
    /// into the true content.
    /// </summary>
    static void Link(string from, string to, string[] way)
    {
        foreach (var entry in Directory.EnumerateFileSystemEntries(from))
        {
            var name = Path.GetFileName(entry);
            if (name != way[0])
                File.CreateSymbolicLink(Path.Combine(to, name), entry);
            else if (way.Length > 1)
                Link(entry, Directory.CreateDirectory(Path.Combine(to, name)).FullName, way[1..]);
        }
    }

    [Theory]
    [InlineData("art/shell/intro.svg", false, "StartUp", null, "HomeScreen")]
    [InlineData("music/home.ogg", false, "HomeScreen", "Play", "HomeScreen")]
    [InlineData("art/kit/panel.svg", true, "HomeScreen", "Play", "HomeScreen")]
    [InlineData("art/landscapes/shore/map.svg", false, "L1_Map", "Lesson1", "L1D1R1")]
    [InlineData("art/vubi/front.svg", true, "L1_Map", "Lesson1", "L1D1R1")]
    [InlineData("letters/letters.txt", false, "L1_Map", "Lesson1", "L1D1R1")]
    public void A_picture_or_sound_that_cant_be_had_keeps_nobody_from_going_on(string file, bool cut, string scene, string? press, string next)
    {
        using var game = Open(scene, file, cut);
        // Going on is not enough: the log must name the file, or nobody would learn that it is
        // missing.
        Assert.Contains(game.Game.Log.Errors, e => e.Contains(Path.GetFileNameWithoutExtension(file)));
        // Without a button the scene is expected to move on by itself.
        if (press is not null)
            game.Press(press);
        game.Arrive(next);
        Assert.False(game.Sees("Trouble"));
    }

    [Fact]
    public void A_sign_without_a_name_is_told_with_its_line()
    {
        // With its line in the list of names taken out, the k in the drawings means nothing. The
        // text must match the level file exactly, or nothing is spoiled.
        using var game = Open("L35", "levels/L35.txt", bytes => Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(bytes).Replace("k rock\n", "")));
        Assert.Matches("^L35.txt, line [0-9]+: \"k\" has no name", game.See("Reason").Get<Text>().Value);
    }

    [Theory]
    [InlineData("L34", 13)]
    [InlineData("L34", 17)]
    [InlineData("L35", 40)]
    [InlineData("L36", 38)]
    public void An_empty_line_within_a_drawing_is_told(string chapter, int before)
    {
        using var game = Open(chapter, $"levels/{chapter}.txt", bytes =>
        {
            var lines = Encoding.UTF8.GetString(bytes).Split('\n').ToList();
            lines.Insert(before - 1, "");
            return Encoding.UTF8.GetBytes(string.Join('\n', lines));
        });
        Assert.StartsWith($"{chapter}.txt, line {before - 1}: a drawing ends here", game.See("Reason").Get<Text>().Value);
    }

    /// <summary>
    /// The whole message is compared, line number included, so adding or removing lines above these
    /// places in the text files means changing the numbers here.
    /// </summary>
    [Theory]
    [InlineData("L36", "chapters", "    Riri: ¡Bum, bum! ¡Yo les doy luz!\n", "chapters.txt, line 74: a line belongs under this")]
    [InlineData("L1D2R2", "book", "    ¡Ahora tú!\n", "book.txt, line 14: a line belongs under this")]
    public void A_line_that_is_missing_is_told(string scene, string file, string line, string told)
    {
        using var game = Open(scene, $"lines/{file}.txt", bytes => Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(bytes).Replace(line, "")));
        Assert.Equal(told, game.See("Reason").Get<Text>().Value);
    }

    [Theory]
    [InlineData("course/timing/L05.txt", "L05.txt, line ")]
    [InlineData("lines/letter-presentation.txt", "letter-presentation.txt")]
    public void A_mistake_in_a_text_is_shown_and_the_child_goes_home(string file, string told)
    {
        using var game = Open("L1D1R1", file, cut: true);
        Assert.Contains(told, game.See("Reason").Get<Text>().Value);
        game.Press("Home");
        game.Arrive("HomeScreen");
        // Pressing Play shows that home is of use after the mistake and not another dead end.
        game.Press("Play");
    }
}
