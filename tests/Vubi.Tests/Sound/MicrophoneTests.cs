/*
 * Checks that the microphone records into a ring of one second, and only between Start and End.
 */
using Vubi.Runtime.Sound;

namespace Vubi.Tests.Sound;

public class MicrophoneTests
{
    [Fact]
    public void It_writes_a_second_over_and_over_while_somebody_listens()
    {
        var microphone = new Microphone();
        microphone.Hear([1f]);
        var heard = microphone.Start();
        Assert.Equal((44100, 1, 44100, 0), (heard.Samples, heard.Channels, heard.Frequency, microphone.Position));

        // Two samples more than the ring holds: the last two overwrite places 0 and 1, while place
        // 2 keeps its first value.
        microphone.Hear([.. Enumerable.Range(0, 44102).Select(i => i / 50000f)]);
        Assert.Equal(2, microphone.Position);
        Assert.Equal([44100 / 50000f, 44101 / 50000f, 2 / 50000f], heard.Data[..3]);

        microphone.End();
        microphone.Hear([1f]);
        Assert.Equal(2, microphone.Position);
        Assert.Equal(0, microphone.Start().Data.Max());
    }
}
