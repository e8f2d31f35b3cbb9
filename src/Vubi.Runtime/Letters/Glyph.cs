using System.Numerics;
using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Letters;

/// <summary>One sign as the letters' file draws it, measured on its grid: y grows upwards from the line the letters stand on.</summary>
sealed class Glyph
{
    public required char Sign { get; init; }

    /// <summary>The room it takes in its line.</summary>
    public required float Advance { get; init; }

    /// <summary>What SVG draws, without the pen.</summary>
    public required string Strokes { get; init; }

    /// <summary>The corners of the room that the middle of the pen keeps to.</summary>
    public required Vector2 Least { get; init; }
    public required Vector2 Most { get; init; }

    /// <summary>The letter that stays when another accent takes the place of its own: ı of i.</summary>
    public Glyph? Bare { get; init; }

    public required Picture Plain { get; init; }
    public required Picture Bold { get; init; }

    /// <summary>Lies under the bold letter and shows all around it.</summary>
    public required Picture Rim { get; init; }
}
