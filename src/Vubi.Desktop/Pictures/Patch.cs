using Vubi.Runtime.Drawing;

namespace Vubi.Desktop.Pictures;

/// <summary>A rectangle of a picture as pixels, ready for a texture.</summary>
/// <param name="Area">What it shows, in the picture's own pixels.</param>
/// <param name="Levels">Premultiplied colours with margins around them: as drawn, half as large, a quarter as large.</param>
public sealed record Patch(Area Area, int Width, int Height, int PaddedWidth, int PaddedHeight, byte[][] Levels);
