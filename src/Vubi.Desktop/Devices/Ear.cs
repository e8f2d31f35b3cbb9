using Vubi.Runtime;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>Opens the microphone while the game listens, and passes on what it hears.</summary>
public sealed class Ear
{
    /// <summary>An open device that delivers nothing for so many seconds has been unplugged.</summary>
    const double LongestSilence = 5;

    readonly Game game;
    readonly short[] heard = new short[Microphone.Frequency];
    readonly float[] samples = new float[Microphone.Frequency];
    nint open;
    double sinceHeard;
    bool missed;

    public Ear(Game game)
    {
        this.game = game;
        game.Microphone.Sought += Look;
        Look();
    }

    /// <summary>A microphone can be plugged in at any time.</summary>
    void Look()
    {
        game.Microphone.Devices = OpenAl.Microphones();
        if (!game.Microphone.Available && !missed)
            game.Log.Write("No microphone was found: the game goes on without hearing the child");
        missed = !game.Microphone.Available;
    }

    /// <param name="seconds">Real time since the last call.</param>
    public void Listen(double seconds)
    {
        if (game.Microphone is { Listening: true, Available: true } != (open != 0))
            Switch();
        if (open == 0)
            return;
        var count = OpenAl.Hear(open, heard);
        sinceHeard = count > 0 ? 0 : sinceHeard + seconds;
        if (count < 0 || sinceHeard > LongestSilence)
        {
            Lose();
            return;
        }
        for (var i = 0; i < count; i++)
            samples[i] = heard[i] / 32768f;
        game.Microphone.Hear(samples.AsSpan(0, count));
    }

    void Switch()
    {
        if (open != 0)
        {
            OpenAl.Close(open);
            open = 0;
            return;
        }
        open = OpenAl.Open(game.Microphone.Device ?? game.Microphone.Devices[0], Microphone.Frequency, heard.Length);
        sinceHeard = 0;
        if (open == 0)
            Lose();
    }

    void Lose()
    {
        if (open != 0)
            OpenAl.Close(open);
        open = 0;
        game.Microphone.Devices = [];
        game.Log.Write("The microphone is gone: the game goes on without hearing the child");
    }
}
