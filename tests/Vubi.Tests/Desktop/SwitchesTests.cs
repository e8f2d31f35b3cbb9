/*
 * Checks how the command line is read: a senseless switch makes Run return 2, and Switches.Read
 * pairs the times of --at with the file of --shot, whichever switch comes first.
 */
using Vubi.Desktop;
using Vubi.Runtime.Scenes;

namespace Vubi.Tests.Desktop;

public class SwitchesTests
{
    [Theory]
    [InlineData("--scene Nowhere")]
    [InlineData("--secne Home")]
    [InlineData("Home")]
    [InlineData("--shot")]
    [InlineData("--at soon")]
    [InlineData("--at 4,-1")]
    [InlineData("--fast 0.1")]
    [InlineData("--fast 1e9")]
    [InlineData("--input missing.txt")]
    public void A_switch_that_makes_no_sense_ends_the_program_with_code_2(string line) =>
        Assert.Equal(2, new GameProgram { FirstScene = "Home", Scenes = new Dictionary<string, Action<Scene>> { ["Home"] = _ => { } } }.Run(line.Split(' ')));

    [Fact]
    public void Shots_are_taken_in_the_order_of_their_time()
    {
        // Three times share one file name, so each goes into its own: map.png at 0.5 becomes
        // map-0.5.png. The single time below leaves the name as given.
        var switches = Switches.Read(["--shot", "out/map.png", "--at", "12,4,0.5"]);
        Assert.Equal([(0.5, "out/map-0.5.png"), (4, "out/map-4.png"), (12, "out/map-12.png")],
            switches.Shots.Select(s => (s.At, s.File.Replace('\\', '/'))));
        Assert.Equal([(3, "map.png")], Switches.Read(["--at", "3", "--shot", "map.png"]).Shots);
    }
}
