/*
 * Holds a box as corner and extent; its edges count as inside, so a point on the border of two
 * touching boxes lies in both.
 */
using System.Numerics;

namespace Vubi.Runtime.Drawing;

/// <summary>A rectangle by its least corner and its size.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public Area(Vector2 corner, Vector2 size) : this(corner.X, corner.Y, size.X, size.Y) { }

    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 p) => p.X >= X && p.Y >= Y && p.X <= X + Width && p.Y <= Y + Height;
}
