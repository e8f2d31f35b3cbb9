/*
 * Checks that OneGame.Take gives one holder per folder: a second Take of a held folder returns
 * null until the first holder is disposed, while a folder that can't be created still yields a
 * holder.
 */
using Vubi.Desktop;

namespace Vubi.Tests.Desktop;

public class OneGameTests
{
    [Fact]
    public void Of_two_games_only_one_keeps_its_memory_in_a_folder()
    {
        // The last part doesn't exist, so Take also has to cope with a missing folder.
        var folder = Path.Combine(Directory.CreateTempSubdirectory("vubi-one-").FullName, "not there yet");
        using (var first = OneGame.Take(folder))
        {
            Assert.NotNull(first);
            Assert.Null(OneGame.Take(folder));
            using var elsewhere = OneGame.Take(Path.Combine(folder, "other"));
            Assert.NotNull(elsewhere);
        }
        using (var next = OneGame.Take(folder))
            Assert.NotNull(next);
        Directory.Delete(Path.GetDirectoryName(folder)!, recursive: true);
    }

    [Fact]
    public void A_folder_that_cant_be_written_keeps_nobody_from_playing()
    {
        var file = Path.GetTempFileName();
        Assert.NotNull(OneGame.Take(Path.Combine(file, "Vubi")));
        File.Delete(file);
    }
}
