/*
 * Changes only the direction of the base's scrolling, so tileSizeX here measures a height.
 */
using System.Numerics;

namespace Vubi.Course.Spares;

/// <summary>The same upwards.</summary>
public sealed class Done_BGScroller_Y : Done_BGScroller
{
    protected override Vector2 Direction => Vector2.UnitY;
}
