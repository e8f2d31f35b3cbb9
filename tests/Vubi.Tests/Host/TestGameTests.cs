/*
 * Checks the test host itself: speech must arrive in the microphone's recording in step with game
 * time, and a logged error must fail the test at the latest in Dispose.
 */
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Host;

public class TestGameTests
{
    [Fact]
    public void The_microphone_hears_the_child_and_then_silence()
    {
        using var game = new TestGame(_ => { });
        var heard = game.Game.Microphone.Start();

        game.Say(0.3);
        game.Play(0.3);

        // The sine dips below 0.01 around each zero crossing, so slightly under 0.3 s counts as
        // loud.
        var loud = heard.Data.Count(sample => Math.Abs(sample) > 0.01f);
        Assert.InRange(loud, 0.28 * Microphone.Frequency, 0.3 * Microphone.Frequency);
        Assert.InRange(game.Game.Microphone.Position, 0.6 * Microphone.Frequency, 0.65 * Microphone.Frequency);
    }

    [Fact]
    public void An_error_in_the_log_fails_the_test()
    {
        var game = new TestGame(_ => { });
        game.Game.Scenes.Load("Nowhere");
        Assert.Contains("Nowhere", Assert.ThrowsAny<Exception>(game.Dispose).Message);
    }
}
