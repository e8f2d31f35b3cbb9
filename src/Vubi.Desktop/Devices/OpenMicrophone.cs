using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>
/// A microphone that listens until it is closed. A thread of its own attends to it: once the system's sound server has ended,
/// any question to the device may stay without an answer for ever.
/// </summary>
sealed class OpenMicrophone
{
    static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(5), LongestClosing = TimeSpan.FromSeconds(1);

    readonly Task attending;
    volatile float[]? heard;
    volatile bool closed;

    /// <param name="last">Some devices can be open only once: this one is closed first.</param>
    public OpenMicrophone(string name, OpenMicrophone? last)
    {
        Name = name;
        attending = Task.Factory.StartNew(() => Attend(last), TaskCreationOptions.LongRunning);
    }

    public string Name { get; }

    /// <summary>The device can't be had, or no longer.</summary>
    public bool IsGone => attending.IsCompleted;

    /// <summary>What it heard since the last time, if there is something new.</summary>
    public float[]? Hear() => Interlocked.Exchange(ref heard, null);

    public void Close() => closed = true;

    void Attend(OpenMicrophone? last)
    {
        last?.attending.Wait(LongestClosing);
        var samples = new short[Microphone.Frequency];
        var device = OpenAl.Open(Name, Microphone.Frequency, samples.Length);
        if (device == 0)
            return;
        for (; !closed; Thread.Sleep(Pause))
        {
            // the device keeps the next second until this one is fetched
            if (heard is not null)
                continue;
            var count = OpenAl.Hear(device, samples);
            if (count < 0)
                break;
            if (count > 0)
                heard = Array.ConvertAll(samples[..count], static sample => sample / 32768f);
        }
        OpenAl.Close(device);
    }
}
