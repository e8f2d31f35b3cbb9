namespace Vubi.Runtime.Sound;

/// <summary>The child's voice, as a second of samples that is written over and over. The host says which devices there are and what they hear.</summary>
public sealed class Microphone
{
    /// <summary>Samples a second, whatever the device delivers.</summary>
    public const int Frequency = 44100;

    readonly Clip heard = new("microphone", Frequency);

    /// <summary>Names of the devices, the preferred one first. Empty where there is none, or no longer one.</summary>
    public IReadOnlyList<string> Devices { get; set; } = [];

    /// <summary>A device is there, and the child may be asked to speak.</summary>
    public bool Available => Devices.Count > 0;

    /// <summary>The host's part: to say which devices there are now.</summary>
    public event Action? Sought;

    /// <summary>Has the host look for devices. The child's turn begins: somebody may have plugged one in since the last.</summary>
    public void Seek() => Sought?.Invoke();

    /// <summary>Somebody listens, so that the host must open the device.</summary>
    public bool Listening { get; private set; }

    /// <summary>The device asked for; null is the preferred one.</summary>
    public string? Device { get; private set; }

    /// <summary>Where the next sample will be written.</summary>
    public int Position { get; private set; }

    /// <summary>Begins to listen. The clip stays silent where nothing can be heard.</summary>
    public Clip Start(string? device = null)
    {
        Array.Clear(heard.Data);
        (Listening, Device, Position) = (true, device, 0);
        return heard;
    }

    public void End() => Listening = false;

    /// <summary>The host's part: what the device heard since the last time.</summary>
    public void Hear(ReadOnlySpan<float> samples)
    {
        if (!Listening)
            return;
        foreach (var sample in samples)
        {
            heard.Data[Position] = sample;
            Position = (Position + 1) % Frequency;
        }
    }
}
