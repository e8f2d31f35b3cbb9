using Microsoft.Xna.Framework;
using Vubi.Runtime.Drawing;

namespace Vubi.Desktop.Pictures;

/// <summary>Where a piece of a picture lies in a texture.</summary>
/// <param name="Texels">Its rectangle there.</param>
/// <param name="Area">The same rectangle in the picture's own pixels.</param>
public sealed record Piece(PicturePage Page, Rectangle Texels, Area Area);
