using System.Runtime.InteropServices;
using Vubi.Runtime.Sound;

namespace Vubi.Desktop.Devices;

/// <summary>What the framework's own sound library can do beyond what the framework offers: devices that come and go.</summary>
static class OpenAl
{
    const string Library = "openal";
    const int Connected = 0x313, CaptureDevices = 0x310, DefaultCaptureDevice = 0x311, CaptureSamples = 0x312, Mono16 = 0x1101;

    [DllImport(Library)] static extern nint alcOpenDevice(nint name);
    [DllImport(Library)] static extern byte alcCloseDevice(nint device);
    [DllImport(Library)] static extern nint alcGetCurrentContext();
    [DllImport(Library)] static extern nint alcGetContextsDevice(nint context);
    [DllImport(Library)] static extern void alcGetIntegerv(nint device, int what, int count, out int value);
    [DllImport(Library)] static extern nint alcGetString(nint device, int what);
    [DllImport(Library)] static extern nint alcGetProcAddress(nint device, [MarshalAs(UnmanagedType.LPStr)] string name);
    [DllImport(Library)] static extern nint alcCaptureOpenDevice([MarshalAs(UnmanagedType.LPUTF8Str)] string? name, int frequency, int format, int samples);
    [DllImport(Library)] static extern void alcCaptureStart(nint device);
    [DllImport(Library)] static extern void alcCaptureSamples(nint device, short[] samples, int count);
    [DllImport(Library)] static extern byte alcCaptureCloseDevice(nint device);

    [DllImport("libc")] static extern void _exit(int code);

    delegate nint Opening(nint name);
    delegate nint OpeningMicrophone(nint name, int frequency, int format, int samples);
    delegate byte Closing(nint device);
    delegate byte Reopening(nint device, nint name, nint attributes);

    static readonly Lock loading = new();
    static bool loaded;

    /// <summary>
    /// False as long as there is neither a loudspeaker nor a microphone, and nothing else may be asked until there is one. On
    /// Linux the library meets the system's sound server when it is loaded, or never: it is let go of, and loaded afresh the
    /// next time.
    /// </summary>
    static bool Load()
    {
        lock (loading)
        {
            if (loaded)
                return true;
            var library = NativeLibrary.Load(Library, typeof(OpenAl).Assembly, null);
            T Function<T>(string name) => Marshal.GetDelegateForFunctionPointer<T>(NativeLibrary.GetExport(library, name));
            var loudspeaker = Function<Opening>("alcOpenDevice")(0);
            if (loudspeaker != 0)
                loaded = Function<Closing>("alcCloseDevice")(loudspeaker) != 0;
            else if (Function<OpeningMicrophone>("alcCaptureOpenDevice")(0, Microphone.Frequency, Mono16, Microphone.Frequency) is not 0 and var microphone)
                loaded = Function<Closing>("alcCaptureCloseDevice")(microphone) != 0;
            else if (OperatingSystem.IsLinux())
                NativeLibrary.Free(library);
            return loaded;
        }
    }

    /// <summary>
    /// Does what may take longer than a frame, or for ever: some calls never return when the sound server ends. So each has a
    /// thread to itself.
    /// </summary>
    public static Task<T> Aside<T>(Func<T> call) => Task.Factory.StartNew(call, TaskCreationOptions.LongRunning);

    /// <summary>
    /// Ends the process at once, with all calls that still wait for the sound server. The libraries' own end would wait with
    /// them, or take from them what they use.
    /// </summary>
    public static void EndProcess()
    {
        if (!OperatingSystem.IsWindows())
            _exit(0);
    }

    static nint Loudspeaker => alcGetContextsDevice(alcGetCurrentContext());

    static int Ask(nint device, int what)
    {
        alcGetIntegerv(device, what, 1, out var value);
        return value;
    }

    // ---- the loudspeaker

    /// <summary>False once the system's sound server has ended, or the device is unplugged.</summary>
    public static bool HasLoudspeaker => Ask(Loudspeaker, Connected) != 0;

    /// <summary>There is one that the framework can find.</summary>
    public static bool CanSound() => Load() && alcOpenDevice(0) is not 0 and var loudspeaker && alcCloseDevice(loudspeaker) != 0;

    /// <summary>The framework has found a loudspeaker once.</summary>
    public static bool HadLoudspeaker => loaded && alcGetCurrentContext() != 0;

    /// <summary>Goes on with the loudspeaker that is there now, with all that was loaded for the lost one.</summary>
    public static bool FindLoudspeaker() =>
        alcGetProcAddress(Loudspeaker, "alcReopenDeviceSOFT") is not 0 and var reopen
        && Marshal.GetDelegateForFunctionPointer<Reopening>(reopen)(Loudspeaker, 0, 0) != 0;

    // ---- microphones

    /// <summary>The names of those that are there now, the system's own choice first.</summary>
    public static string[] Microphones()
    {
        if (!Load())
            return [];
        var found = new List<string>();
        // one name after the other, and an empty one at the end
        for (var at = alcGetString(0, CaptureDevices); at != 0 && Marshal.ReadByte(at) != 0; at++)
        {
            found.Add(Marshal.PtrToStringUTF8(at)!);
            while (Marshal.ReadByte(at) != 0)
                at++;
        }
        var preferred = Marshal.PtrToStringUTF8(alcGetString(0, DefaultCaptureDevice));
        return [.. found.OrderBy(name => name != preferred)];
    }

    /// <summary>Opens a microphone and begins to listen, or the system's own choice where that one is gone; 0 if there is none.</summary>
    /// <param name="samples">How many it keeps until they are fetched.</param>
    public static nint Open(string microphone, int frequency, int samples)
    {
        var device = alcCaptureOpenDevice(microphone, frequency, Mono16, samples);
        if (device == 0)
            device = alcCaptureOpenDevice(null, frequency, Mono16, samples);
        if (device != 0)
            alcCaptureStart(device);
        return device;
    }

    /// <summary>Fetches what was heard since the last time, and says how many samples that is; -1 once the microphone is gone.</summary>
    public static int Hear(nint microphone, short[] samples)
    {
        if (Ask(microphone, Connected) == 0)
            return -1;
        var count = Math.Min(samples.Length, Ask(microphone, CaptureSamples));
        if (count > 0)
            alcCaptureSamples(microphone, samples, count);
        return count;
    }

    public static void Close(nint microphone) => alcCaptureCloseDevice(microphone);
}
