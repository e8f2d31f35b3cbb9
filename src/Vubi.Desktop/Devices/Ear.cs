using Vubi.Runtime;

namespace Vubi.Desktop.Devices;

/// <summary>Opens the microphone while the game listens, and passes on what it hears.</summary>
public sealed class Ear
{
    /// <summary>An open device that delivers nothing for so many seconds has been unplugged.</summary>
    const double LongestSilence = 5;

    /// <summary>A sound server that hangs doesn't tell which there are.</summary>
    static readonly TimeSpan LongestLook = TimeSpan.FromSeconds(1);

    readonly Game game;
    OpenMicrophone? open, last;
    double sinceHeard;
    bool missed;

    public Ear(Game game)
    {
        this.game = game;
        game.Microphone.Sought += Look;
    }

    /// <summary>A microphone can be plugged in at any time.</summary>
    void Look()
    {
        var look = OpenAl.Aside(OpenAl.Microphones);
        game.Microphone.Devices = look.Wait(LongestLook) ? look.Result : [];
        if (!game.Microphone.Available && !missed)
            game.Log.Write("No microphone was found: the game goes on without hearing the child");
        missed = !game.Microphone.Available;
    }

    /// <param name="seconds">Real time since the last call.</param>
    public void Listen(double seconds)
    {
        if (game.Microphone is { Listening: true, Available: true } != (open is not null))
            Switch();
        if (open is null)
            return;
        sinceHeard += seconds;
        if (open.Hear() is { } heard)
        {
            game.Microphone.Hear(heard);
            sinceHeard = 0;
        }
        if (open.IsGone || sinceHeard > LongestSilence)
            Lose(open);
    }

    void Switch()
    {
        if (open is null)
            open = new OpenMicrophone(game.Microphone.Devices.FirstOrDefault(name => name == game.Microphone.Device) ?? game.Microphone.Devices[0], last);
        else
        {
            open.Close();
            (open, last) = (null, open);
        }
        sinceHeard = 0;
    }

    /// <summary>The next one takes its place, if there is one.</summary>
    void Lose(OpenMicrophone microphone)
    {
        Switch();
        game.Microphone.Devices = [.. game.Microphone.Devices.Where(name => name != microphone.Name)];
        game.Log.Write(game.Microphone.Available ? "The microphone is gone: the next one is tried" : "The microphone is gone: the game goes on without hearing the child");
    }
}
