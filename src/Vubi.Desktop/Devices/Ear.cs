using Microsoft.Xna.Framework.Audio;
using Vubi.Runtime;
using Device = Microsoft.Xna.Framework.Audio.Microphone;

namespace Vubi.Desktop.Devices;

/// <summary>Opens the microphone while the game listens, and passes on what it hears.</summary>
public sealed class Ear
{
    /// <summary>An open device that delivers nothing for so many seconds has been unplugged.</summary>
    const double LongestSilence = 5;

    readonly Game game;
    readonly byte[] buffer = new byte[Runtime.Sound.Microphone.Frequency * 2];
    readonly float[] samples = new float[Runtime.Sound.Microphone.Frequency];
    Device? open;
    double sinceHeard;

    public Ear(Game game)
    {
        this.game = game;
        try
        {
            game.Microphone.Devices = [.. Device.All.OrderBy(d => d != Device.Default).Select(d => d.Name)];
        }
        catch (NoAudioHardwareException)
        {
            // no sound at all: no microphone either
        }
        if (!game.Microphone.Available)
            game.Log.Write("No microphone was found: the game goes on without hearing the child");
    }

    /// <param name="seconds">Real time since the last call.</param>
    public void Listen(double seconds)
    {
        try
        {
            if (game.Microphone is { Listening: true, Available: true } != open is not null)
                Switch();
            if (open is null)
                return;
            var count = Read(open);
            game.Microphone.Hear(samples.AsSpan(0, count));
            sinceHeard = count > 0 ? 0 : sinceHeard + seconds;
            if (sinceHeard > LongestSilence)
                throw new NoMicrophoneConnectedException("it delivers nothing");
        }
        catch (NoMicrophoneConnectedException e)
        {
            open = null;
            game.Microphone.Devices = [];
            game.Log.Write($"The microphone is gone ({e.Message}): the game goes on without hearing the child");
        }
    }

    void Switch()
    {
        if (open is not null)
        {
            open.Stop();
            open = null;
            return;
        }
        var name = game.Microphone.Device ?? game.Microphone.Devices[0];
        open = Device.All.FirstOrDefault(d => d.Name == name) ?? Device.All[0];
        open.Start();
        sinceHeard = 0;
    }

    int Read(Device device)
    {
        // The device delivers only to those who wait for its event. But while somebody does, the framework asks it too,
        // and an unplugged one would end the game there.
        device.BufferReady += Nothing;
        try
        {
            var count = device.GetData(buffer) / 2;
            for (var i = 0; i < count; i++)
                samples[i] = BitConverter.ToInt16(buffer, i * 2) / 32768f;
            return count;
        }
        finally
        {
            device.BufferReady -= Nothing;
        }
    }

    static void Nothing(object? sender, EventArgs e) { }
}
