using System.Numerics;
using Vubi.Runtime.Drawing;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Interface;

/// <summary>The room that an object takes, in its own units: pixels on a canvas.</summary>
public sealed class Rect : Component
{
    public Vector2 Size { get; set; }

    /// <summary>Which point of it stands at the object's place: 0,0 is the lower left corner, 1,1 the upper right.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Where the corners stand: lower left, upper left, upper right, lower right.</summary>
    public Vector2[] Corners
    {
        get
        {
            var (a, b) = (-Size * Pivot, Size * (Vector2.One - Pivot));
            return [Object.ToWorld(a), Object.ToWorld(new(a.X, b.Y)), Object.ToWorld(b), Object.ToWorld(new(b.X, a.Y))];
        }
    }

    /// <summary>From a place on the screen, such as a touch's, to one seen from this rectangle's pivot.</summary>
    public Vector2 FromScreen(Vector2 point) =>
        Object.ToLocal(Object.StandsOnCanvas ? point : Game.View + point / DrawList.PixelsPerUnit);

    public Vector2 ToScreen(Vector2 local) =>
        Object.StandsOnCanvas ? Object.ToWorld(local) : (Object.ToWorld(local) - Game.View) * DrawList.PixelsPerUnit;

    public bool HasOnScreen(Vector2 point)
    {
        var p = FromScreen(point) + Size * Pivot;
        return p.X >= 0 && p.Y >= 0 && p.X <= Size.X && p.Y <= Size.Y;
    }
}
