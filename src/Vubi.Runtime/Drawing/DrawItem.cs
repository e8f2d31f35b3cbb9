using System.Numerics;

namespace Vubi.Runtime.Drawing;

/// <summary>
/// One picture, or a piece of it, as it stands on the screen. Items are drawn in the order of the list.
/// </summary>
/// <param name="Source">The piece shown, in the picture's pixels from its upper left corner.</param>
/// <param name="View">
/// From the picture's pixels (y down) to the pixels of a full-HD view: 0,0 is the upper left corner, 1920,1080 the lower right.
/// </param>
/// <param name="Detail">How many view pixels one picture pixel needs to look sharp.</param>
public readonly record struct DrawItem(Picture Picture, Area Source, Matrix3x2 View, Color Color, float Detail);
