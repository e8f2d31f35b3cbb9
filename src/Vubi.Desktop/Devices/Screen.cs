using System.Runtime.InteropServices;

namespace Vubi.Desktop.Devices;

/// <summary>What the framework's own window library knows beyond what the framework tells.</summary>
static class Screen
{
    const string Library = "SDL2";
    const uint Minimized = 0x40;

    static Screen() => NativeLibrary.SetDllImportResolver(typeof(Screen).Assembly, static (name, assembly, path) => name != Library ? 0 : NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0", assembly, path));

    [DllImport(Library)] static extern uint SDL_GetWindowFlags(nint window);
    [DllImport(Library)] static extern nint SDL_GetCurrentVideoDriver();
    [DllImport(Library)] static extern void SDL_AddEventWatch(nint watcher, nint data);

    /// <summary>Nobody sees the window: it is only a name in the task bar.</summary>
    public static bool IsMinimized(nint window) => (SDL_GetWindowFlags(window) & Minimized) != 0;

    /// <summary>Where no screen can be reached, the library goes on with a window that nobody sees.</summary>
    public static bool IsThere => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) is not (null or "offscreen" or "dummy");

    /// <summary>Has the library call a function with all that happens to the window, before the framework sees it.</summary>
    public static void Watch(nint function) => SDL_AddEventWatch(function, 0);
}
