/*
 * Checks that preferences survive the end of a game, damaged files, a disk that refuses to write
 * and a process that is killed. Each test has its own temporary folder, which Play uses for a
 * whole game and Open for the preferences alone. Reading back through a new object shows what
 * really reached the disk. The crash test starts this test program a second time, and WriteForever
 * is what runs there.
 */
using System.Diagnostics;
using Vubi.Runtime;
using Vubi.Runtime.Storage;
using Vubi.Tests.Host;

namespace Vubi.Tests.Storage;

public sealed class PreferencesTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("vubi-data-").FullName;
    /// <summary>
    /// Gathers what the logs of all preferences made by Open have written, so a test can also see
    /// that a later opening had nothing to complain about.
    /// </summary>
    readonly List<string> lines = [];

    string FilePath => Path.Combine(folder, "preferences.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    Preferences Open()
    {
        var log = new Log();
        log.Written += lines.Add;
        return new Preferences(FilePath, log);
    }

    TestGame Play() => new(_ => { }, folder);

    [Fact]
    public void The_next_game_remembers_what_the_last_one_set()
    {
        // The first game has to be closed before the next one reads the folder, hence the braces.
        using (var game = Play())
        {
            var preferences = game.Game.Preferences;
            preferences.Set("PlayerLevel", 297);
            preferences.Set("MusicVolume", -12.3f);
            preferences.Set("Player1Name", "Íñigo \"el rápido\"");
            // Looks like a number but is far too large for an int, so it must come back as the
            // text it was.
            preferences.Set("sysString", "-8584529436236800000");
            preferences.Set("Gone", 1);
            preferences.Delete("Gone");
            Assert.Equal(297, preferences.Int("PlayerLevel"));
            game.Game.Cloud.Set("Player1Level", 12);
            game.Game.Quit();
        }
        using (var game = Play())
        {
            var preferences = game.Game.Preferences;
            Assert.Equal(297, preferences.Int("PlayerLevel", 5));
            Assert.Equal(-12.3f, preferences.Float("MusicVolume"));
            Assert.Equal("Íñigo \"el rápido\"", preferences.Text("Player1Name"));
            Assert.Equal("-8584529436236800000", preferences.Text("sysString"));
            // A deleted value is like one never set: the caller's own fallback comes back for each
            // kind.
            Assert.Equal((false, 7, 0.5f, "nadie"), (preferences.Has("Gone"), preferences.Int("Gone", 7), preferences.Float("Gone", 0.5f), preferences.Text("Gone", "nadie")));
            // A text asked for as a number gives the fallback too, here the usual 0.
            Assert.Equal(0, preferences.Int("Player1Name"));

            preferences.DeleteAll();
            game.Game.Quit();
        }
        // DeleteAll empties the preferences but leaves the cloud's values alone.
        using (var game = Play())
            Assert.Equal((0, 12), (game.Game.Preferences.Int("PlayerLevel"), game.Game.Cloud.Number("Player1Level")));
    }

    [Fact]
    public void A_change_is_on_the_disk_within_a_second_of_play()
    {
        using var game = Play();
        game.Game.Preferences.Set("PlayerLevel", 3);
        game.Play(0.9);
        // it is written on another thread, which the tests beside this one may keep waiting
        Assert.True(SpinWait.SpinUntil(() => File.Exists(FilePath) && File.ReadAllText(FilePath).Contains("PlayerLevel"), TimeSpan.FromMinutes(1)));
        Assert.Equal(3, Open().Int("PlayerLevel"));
        // waits until nobody writes there any more, since the folder goes now
        game.Game.Quit();
    }

    /// <summary>
    /// Empty, cut short, zero bytes, valid JSON that is no object, and a key given twice all count
    /// as damaged. Null means that the file is missing. Only the last case can be used as it is.
    /// </summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("{\n  \"PlayerLevel\": 2", 1)]
    [InlineData("\0\0\0\0\0\0\0\0", 1)]
    [InlineData("[2]", 1)]
    [InlineData("{\"PlayerLevel\":2,\"PlayerLevel\":3}", 1)]
    [InlineData(null, 1)]
    [InlineData("{\"PlayerLevel\":2}", 2)]
    public void A_damaged_file_is_set_aside_and_the_one_before_it_used(string? content, int level)
    {
        // Two saves are needed: the second leaves 2 in the file and the 1 of the first in the copy
        // ending in .last. The level expected afterwards tells which of the two was read.
        var before = Open();
        before.Set("PlayerLevel", 1);
        before.Save();
        before.Set("PlayerLevel", 2);
        before.Save();
        File.Delete(FilePath);
        if (content is not null)
            File.WriteAllText(FilePath, content);

        var preferences = Open();
        Assert.Equal(level, preferences.Int("PlayerLevel"));
        // A missing file also leads to the copy, but isn't reported as damaged.
        Assert.Equal(level == 1 && content is not null, lines.Exists(l => l.Contains("damaged")));

        // and it is safe again, though nothing was changed
        preferences.Save();
        // Without the copy, the value can only come from the main file, so Save must have written
        // it anew.
        File.Delete(FilePath + ".last");
        Assert.Equal(level, Open().Int("PlayerLevel"));
    }

    /// <summary>
    /// Half of a surrogate pair as a value, as a key and inside a list, and a number too large to
    /// hold. Each is well-formed enough for the rest of the file to be read.
    /// </summary>
    [Theory]
    [InlineData("\"Player1Name\":\"\\ud83d\"")]
    [InlineData("\"\\ud83d\":1")]
    [InlineData("\"Player1Level\":1e999")]
    [InlineData("\"Player1Level\":[\"\\ud83d\"]")]
    public void One_bad_value_costs_that_value_only(string bad)
    {
        File.WriteAllText(FilePath, $"{{{bad},\"Player2Name\":\"Leo\",\"Player2Level\":30}}");
        var preferences = Open();
        Assert.Equal(("", 0, "Leo", 30), (preferences.Text("Player1Name"), preferences.Int("Player1Level"), preferences.Text("Player2Name"), preferences.Int("Player2Level")));
        Assert.Contains("left out", Assert.Single(lines));

        // the file is whole again
        preferences.Save();
        Assert.Equal(30, Open().Int("Player2Level"));
        // Still the one line from the first opening: the second found nothing to leave out.
        Assert.Single(lines);
    }

    [Fact]
    public void A_disk_that_cant_be_written_is_told_once_and_tried_again()
    {
        // New content is first written under this name, so a directory in its place makes every
        // attempt fail.
        Directory.CreateDirectory(FilePath + ".new");
        using (var game = Play())
        {
            game.ExpectError("can't be written");
            game.Game.Preferences.Set("PlayerLevel", 4);
            // Five attempts fail, but only one error is expected.
            for (var i = 0; i < 5; i++)
            {
                game.Game.Preferences.Save();
                game.PlayFrame();
            }
            // With the way free again, quitting must write the value that has been waiting.
            Directory.Delete(FilePath + ".new");
            game.Game.Quit();
        }
        Assert.Equal(4, Open().Int("PlayerLevel"));
    }

    /// <summary>Sets many values to the same number, again and again, until somebody ends the process.</summary>
    internal static int WriteForever(string folder)
    {
        var preferences = new Preferences(Path.Combine(folder, "preferences.json"), new Log());
        // Goes on from the round found on the disk, so the numbers keep rising from one process to
        // the next. The loop has no end, which is why no value is ever returned.
        for (var round = preferences.Int("0") + 1; ; round++)
        {
            for (var i = 0; i < 5000; i++)
                preferences.Set($"{i}", round);
            preferences.Save();
        }
    }

    [Fact]
    public void A_crash_at_any_moment_leaves_the_old_values_or_the_new()
    {
        var lastRound = 0;
        for (var crash = 0; crash < 8; crash++)
        {
            using (var writer = Process.Start(new ProcessStartInfo("dotnet", [typeof(PreferencesTests).Assembly.Location, "write-preferences", folder]))!)
            {
                // Waits until this writer has finished a round of its own; before that, the file
                // still holds the last crash's values.
                Assert.True(SpinWait.SpinUntil(() => Open().Int("0") > lastRound, TimeSpan.FromSeconds(30)));
                // 0 to 21 milliseconds, so that the kills fall on different moments of writing.
                Thread.Sleep(crash * 3);
                writer.Kill();
                writer.WaitForExit();
            }
            var preferences = Open();
            var round = preferences.Int("0");
            Assert.InRange(round, lastRound + 1, int.MaxValue);
            // All values were set to the same number before each save, so a single one that
            // differs would show a mixture of two rounds.
            Assert.All(Enumerable.Range(0, 5000), i => Assert.Equal(round, preferences.Int($"{i}")));
            lastRound = round;
        }
        // No opening, not even one while the writer was at work, may have reported a damaged file.
        Assert.Empty(lines);
    }
}
