/*
 * Checks how a child's level and profile entries are kept on the device and in the cloud. The
 * tests open a course scene, change values through a game component or a sign-in, and read the
 * stored keys back. Keys count players from 1 while the code counts them from 0, so selected
 * player 2 owns the Player3 keys. A sign-in works over several frames, which is why time is played
 * after LogginStart before anything is compared.
 */
using Vubi.Course.Profiles;
using Vubi.Course.Shell;
using Vubi.Tests.Host;

namespace Vubi.Tests.Profiles;

public class ProgressTests
{
    static CloudServiceGame Store(TestGame game) => game.See("Manager").Get<CloudServiceGame>();

    [Theory]
    [InlineData(9, 9, 9)]
    [InlineData(9, 6, 9)]
    [InlineData(9, 12, 12)]
    [InlineData(0, 3, 3)]
    public void Progress_never_goes_down(int before, int written, int after)
    {
        // The higher of the stored and the written level ends up in both keys: 9 and 6 give 9, 9
        // and 12 give 12. Player1Level must stay 0, which shows that only the selected child is
        // written.
        using var game = CourseGame.Open("L1D1R1", ("PlayerSelected", 2), ("PlayerLevel", before), ("Player3Level", before));
        game.See("LevelManager").Get<LevelManager>().ASetLevel(written);
        Assert.Equal((after, after, 0), (game.Game.Preferences.Int("PlayerLevel"), game.Game.Preferences.Int("Player3Level"), game.Game.Preferences.Int("Player1Level")));
    }

    /// <summary>What device and cloud know of the first child before a grown-up signs in, and what they know afterwards.</summary>
    [Theory]
    [InlineData("Level", 30, 27, 30, 30)]
    [InlineData("Level", 27, 60, 60, 60)]
    [InlineData("Level", 12, null, 12, 12)]
    [InlineData("LevelStat", 3, 5, 5, 5)]
    [InlineData("Edad", 6, 5, 5, 5)]
    [InlineData("Edad", 6, null, 6, null)]
    [InlineData("Sexo", 1, 0, 0, 0)]
    [InlineData("Sexo", 1, null, 1, null)]
    [InlineData("Image", 3, 0, 3, 0)]
    [InlineData("Image", 3, 4, 4, 4)]
    [InlineData("Name", "Ana", "Eva", "Eva", "Eva")]
    [InlineData("Name", "Ana", null, "Ana", null)]
    public void Signing_in_brings_device_and_cloud_together(string what, object device, object? cloud, object deviceAfter, object? cloudAfter)
    {
        var key = "Player1" + what;
        using var game = CourseGame.Open("HomeScreen", (key, device));
        // With null the key stays unset, which differs from 0: an unset Sexo leaves the device's 1
        // alone, a cloud 0 replaces it. Image is the exception, there a cloud 0 doesn't displace
        // the device's 3.
        if (cloud is string text)
            game.Game.Cloud.Set(key, text);
        else if (cloud is int number)
            game.Game.Cloud.Set(key, number);

        game.Game.Instance<SocialScript>()!.LogginStart();
        game.Play(1.5);

        var (kept, there) = (game.Game.Preferences, game.Game.Cloud);
        Assert.Equal(deviceAfter, device is string ? kept.Text(key) : kept.Int(key));
        // Asking Has first keeps a missing key apart from a stored 0.
        Assert.Equal(cloudAfter, !there.Has(key) ? null : device is string ? there.Text(key) : (int)there.Number(key));
    }

    [Fact]
    public void What_the_cloud_brought_isnt_overwritten_by_the_next_lesson()
    {
        using var game = CourseGame.Open("HomeScreen", 27, 3);
        game.Game.Cloud.Set("Player1Level", 60);
        game.Game.Instance<SocialScript>()!.LogginStart();
        game.Play(1.5);
        game.Open("L4D1R3");
        game.Play(0.1);
        var table = game.See("LevelManager").Get<LevelManager>();
        // 30 is below the 60 that came from the cloud, so neither side may change; only 63 passes
        // it and reaches both.
        table.ASetLevel(30);
        Assert.Equal((60, 60), (game.Game.Preferences.Int("Player1Level"), game.Game.Cloud.Number("Player1Level")));
        table.ASetLevel(63);
        Assert.Equal((63, 63), (game.Game.Preferences.Int("Player1Level"), game.Game.Cloud.Number("Player1Level")));
    }

    [Fact]
    public void While_trying_things_out_the_cloud_hears_no_progress()
    {
        using var game = CourseGame.Open("HomeScreen", 12, 1);
        Store(game).debug = true;
        game.Game.Instance<SocialScript>()!.LogginStart();
        game.Play(1.5);
        // With debug on the level is held back from the cloud, but the name still goes there;
        // index 0 becomes Player1Name.
        Store(game).SaveLevel(15);
        Store(game).SaveName(0, "Ana");
        Assert.Equal((false, "Ana"), (game.Game.Cloud.Has("Player1Level"), game.Game.Cloud.Text("Player1Name")));
    }
}
