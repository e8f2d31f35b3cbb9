using System.Runtime.InteropServices;
using Vubi.Runtime.Input;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Desktop.Devices;

/// <summary>
/// Each finger on a touch screen, and the mouse, as the window library tells of them. The framework passes on one mouse only,
/// which all fingers move together.
/// </summary>
static class Pointers
{
    enum Kind : uint { MouseMoved = 0x400, MouseDown, MouseUp, FingerDown = 0x700, FingerUp, FingerMoved }

    /// <summary>What has happened to the mouse, or to a finger: they share the same bytes.</summary>
    [StructLayout(LayoutKind.Explicit)]
    struct Happening
    {
        [FieldOffset(0)] public Kind Kind;

        [FieldOffset(12)] public uint Mouse;
        [FieldOffset(16)] public byte Button;
        [FieldOffset(20)] public int X;
        [FieldOffset(24)] public int Y;

        [FieldOffset(8)] public long TouchScreen;
        [FieldOffset(16)] public long Finger;
        [FieldOffset(24)] public Vector2 PartOfWindow;
    }

    delegate int Watcher(nint data, ref Happening happening);

    const byte LeftButton = 1;

    /// <summary>The library has a finger move the mouse as well, and the mouse press like a finger; so it marks either.</summary>
    const uint MouseLedByFinger = uint.MaxValue;
    const long FingerLedByMouse = -1;

    /// <summary>The library calls it as long as there is a window.</summary>
    static Watcher? watcher;

    /// <param name="box">Where the picture lies in the window now.</param>
    /// <param name="tell">Gets which pointer it is, what it does, and where on the canvas.</param>
    public static void Watch(Func<Letterbox> box, Action<(long TouchScreen, long Finger), TouchPhase, Vector2> tell)
    {
        watcher = (nint _, ref Happening now) =>
        {
            var phase = now.Kind switch
            {
                Kind.MouseDown or Kind.FingerDown => TouchPhase.Began,
                Kind.MouseUp or Kind.FingerUp => TouchPhase.Ended,
                _ => TouchPhase.Moved,
            };
            if (now.Kind is Kind.FingerDown or Kind.FingerUp or Kind.FingerMoved && now.TouchScreen != FingerLedByMouse)
                tell((now.TouchScreen, now.Finger), phase, box().ToCanvas(now.PartOfWindow.X * box().Window.X, now.PartOfWindow.Y * box().Window.Y));
            else if ((now.Kind == Kind.MouseMoved || now.Kind is Kind.MouseDown or Kind.MouseUp && now.Button == LeftButton) && now.Mouse != MouseLedByFinger)
                tell((FingerLedByMouse, 0), phase, box().ToCanvas(now.X, now.Y));
            return 0;
        };
        Screen.Watch(Marshal.GetFunctionPointerForDelegate(watcher));
    }
}
