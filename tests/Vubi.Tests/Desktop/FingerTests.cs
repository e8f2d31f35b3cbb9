/*
 * Tests two fingers at once on the desktop window. The test starts this same assembly as another
 * process with the scene Fingers, which Build fills with two buttons and a Hand. The Hand pushes
 * made-up SDL events into the queue, the buttons write what befalls them to the log, and the test
 * reads that log from the process's output. The order of the log lines is the result.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;
using Vubi.Runtime.Routines;
using Vubi.Runtime.Scenes;

namespace Vubi.Tests.Desktop;

/// <summary>A touch screen in the real window. There is none where tests run, so what it tells is put into the window library's own queue.</summary>
public sealed class FingerTests
{
    [Fact]
    public void One_finger_holds_a_button_while_another_taps()
    {
        using var shot = WindowTests.Photograph(out var said, typeof(FingerTests).Assembly.Location, "window", "--scene", "Fingers", "--at", "1");
        // Other lines of the output are dropped; Trim takes off the carriage return that some
        // systems add.
        var seen = said.Split('\n').Where(line => line.StartsWith("left") || line.StartsWith("right")).Select(line => line.Trim());
        // The left button stays pressed through the whole tap on the right. It is released at the
        // end without a click, because the window loses the focus and no finger was lifted. Had
        // the mouse events counted, the right button would appear twice.
        Assert.Equal("left pressed, right pressed, right released, right clicked, left released", string.Join(", ", seen));
    }

    /// <summary>The other process: two buttons, and a hand that touches them.</summary>
    internal static void Build(Scene scene) => scene.AddCanvas("Canvas", canvas =>
    {
        // Canvas positions count from the middle of a width of 1920, finger positions from 0 to 1
        // across the window: .25 is -480 and .75 is 480.
        foreach (var (name, x) in (ReadOnlySpan<(string, float)>)[("left", -480), ("right", 480)])
        {
            var button = canvas.AddRoom(name, new(x, 0), new(200)).Add<Button>();
            button.Pressed += _ => button.Game.Log.Write($"{name} pressed");
            button.Released += _ => button.Game.Log.Write($"{name} released");
            button.Clicked += () => button.Game.Log.Write($"{name} clicked");
        }
        canvas.Add<Hand>();
    });

    sealed class Hand : Component
    {
        /// <summary>
        /// Event types and window events as SDL2 numbers them; they must agree with the library
        /// that is loaded.
        /// </summary>
        const int WindowChanges = 0x200, FocusGained = 12, FocusLost = 13, MouseDown = 0x401, MouseUp = 0x402, FingerDown = 0x700, FingerUp = 0x701;

        delegate int Pushing(byte[] happening);
        Pushing push = null!;

        protected override void OnStart()
        {
            // The library is looked up among the modules already loaded, since the events must
            // reach the queue that the window reads. Another copy would have a queue of its own.
            var library = Process.GetCurrentProcess().Modules.Cast<ProcessModule>().First(m => m.ModuleName.Contains("SDL2")).FileName;
            push = Marshal.GetDelegateForFunctionPointer<Pushing>(NativeLibrary.GetExport(NativeLibrary.Load(library), "SDL_PushEvent"));
            Run(Touch());
        }

        /// <summary>
        /// The focus comes first and the waits give the game frames in which to see each step. The
        /// mouse press at the right button falls while finger 1 holds the left one, before finger 2
        /// comes down.
        /// </summary>
        Steps Touch()
        {
            Focus(FocusGained);
            Finger(FingerDown, 1, .25f);
            yield return Wait.Seconds(.1);
            // the library lets a finger move the mouse as well
            MouseLedByFinger(MouseDown, 960);
            yield return Wait.Seconds(.1);
            MouseLedByFinger(MouseUp, 960);
            Finger(FingerDown, 2, .75f);
            yield return Wait.Seconds(.1);
            Finger(FingerUp, 2, .75f);
            yield return Wait.Seconds(.1);
            Focus(FocusLost);
        }

        /// <summary>
        /// Offsets follow SDL's touch event: the finger's number at 16, then x and y as floats at
        /// 24 and 28. The floats are passed on as their bits, because Push writes integers.
        /// </summary>
        void Finger(int what, int finger, float x) =>
            Push(what, (16, finger), (24, BitConverter.SingleToInt32Bits(x)), (28, BitConverter.SingleToInt32Bits(.5f)));

        /// <summary>
        /// The -1 at 12 is the mouse number that SDL gives to events made from touches, and it is
        /// how the game can tell them from a real mouse.
        /// </summary>
        void MouseLedByFinger(int what, int x) => Push(what, (12, -1), (16, 1), (20, x), (24, 360));

        void Focus(int change)
        {
            // the window's own number isn't known here, but it is one of the first
            for (var window = 1; window < 4; window++)
                Push(WindowChanges, (8, window), (12, change));
        }

        /// <summary>
        /// Writes the type at 0 and the parts at their offsets, and leaves the rest zero. SDL
        /// copies a whole event whatever its type, so the array must be no shorter than its
        /// largest, 56 bytes.
        /// </summary>
        void Push(int what, params ReadOnlySpan<(int At, int Value)> parts)
        {
            var happening = new byte[64];
            BitConverter.TryWriteBytes(happening, what);
            foreach (var (at, value) in parts)
                BitConverter.TryWriteBytes(happening.AsSpan(at), value);
            push(happening);
        }
    }
}
