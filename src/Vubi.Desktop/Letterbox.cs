using Microsoft.Xna.Framework;
using Vubi.Runtime.Drawing;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Desktop;

/// <summary>Where the 16:9 picture lies in a window of any shape.</summary>
public readonly record struct Letterbox(Point Window)
{
    /// <summary>Window pixels for one pixel of the view.</summary>
    public float Scale => Math.Max(1, Math.Min(Window.X, Window.Y * 16 / 9f)) / DrawList.ViewSize.X;

    public int Width => Math.Max(1, (int)MathF.Round(DrawList.ViewSize.X * Scale));
    public int Height => Math.Max(1, (int)MathF.Round(DrawList.ViewSize.Y * Scale));
    public int Left => (Window.X - Width) / 2;
    public int Top => (Window.Y - Height) / 2;

    /// <summary>From a place in the window to the game's canvas.</summary>
    public Vector2 ToCanvas(float x, float y) => ToCanvas(new Vector2(x - Left, y - Top) / Scale);

    /// <summary>From the view, counted from its upper left, to the canvas, counted upwards from its middle.</summary>
    public static Vector2 ToCanvas(Vector2 view) => new(view.X - DrawList.ViewSize.X / 2, DrawList.ViewSize.Y / 2 - view.Y);
}
