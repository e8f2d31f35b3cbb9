/*
 * Tests the scripts that play touches, keys, typing and voice into a game at given times. Script
 * writes the text to a file in a temporary folder and loads it. The first test then runs script
 * and game frame by frame on a Stage and gathers what the input and the microphone report; the
 * second checks that mistakes are told with their line.
 */
using Vubi.Desktop;
using Vubi.Runtime.Input;
using Vubi.Tests.Runtime;

namespace Vubi.Tests.Desktop;

public sealed class InputScriptTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vubi-input-");

    public void Dispose() => folder.Delete(recursive: true);

    InputScript Script(string text)
    {
        var file = Path.Combine(folder.FullName, "input.txt");
        File.WriteAllText(file, text);
        return InputScript.Load(file);
    }

    [Fact]
    public void Hands_and_voice_act_at_their_time()
    {
        // The script names the recording without a folder, so it is put beside the script file.
        File.Copy(Path.Combine(AppContext.BaseDirectory, "content/effects/press.ogg"), Path.Combine(folder.FullName, "voice.ogg"));
        var script = Script("""
            0.5 press 960 540      # the middle
            1 drag 0 0 1920 1080 1
            2.5 key Right 0.5
            3 type Ana B
            3.5 say voice.ogg
            """);
        var (game, _) = Stage.One();
        var heard = game.Microphone.Start();
        var (touches, typed) = (new List<(double At, Touch Touch)>(), "");
        double steered = 0;
        while (game.Time.RealNow < 4.2)
        {
            // The script acts before the game advances, so that what it does is seen in the same
            // frame.
            script.Play(game, Stage.Frame);
            game.Advance(Stage.Frame);
            touches.AddRange(game.Input.Touches.Select(t => (game.Time.RealNow, t)));
            typed += game.Input.Typed;
            // Adding up direction times frame length gives the seconds steered: Right held for .5
            // seconds comes to .5.
            steered += game.Input.Horizontal.Raw * Stage.Frame;
            if (game.Time.RealNow < 3.5)
                Assert.True(heard.Data.Max() < 0.001);
        }

        var ends = touches.Where(t => t.Touch.Phase is TouchPhase.Began or TouchPhase.Ended).Select(t => (Math.Round(t.At, 1), t.Touch.Position.X, t.Touch.Position.Y));
        // A script counts pixels from the upper left corner, the game from the middle with Y
        // upwards: 0 0 becomes (-960, 540) and 960 540 becomes (0, 0). A press lasts a tenth of a
        // second, the drag the one second it asks for.
        Assert.Equal([(0.5, 0f, 0f), (0.6, 0f, 0f), (1, -960f, 540f), (2, 960f, -540f)], ends);
        Assert.True(touches.Count(t => t.Touch.Phase == TouchPhase.Moved) > 50);
        Assert.Equal("Ana B", typed);
        Assert.Equal(0.5, steered, 0.02);
        Assert.True(heard.Data.Max() > 0.1);
    }

    [Theory]
    [InlineData("soon press 1 1")]
    [InlineData("1 press 1")]
    [InlineData("1 key Home")]
    [InlineData("1 sing")]
    [InlineData("1 say nothing.wav")]
    public void A_mistake_names_its_line(string line) =>
        Assert.Contains("line 2", Assert.Throws<ArgumentException>(() => Script("0 type a\n" + line)).Message);
}
