namespace Vubi.Runtime.Letters;

public enum Across { Left, Center, Right }

public enum Down
{
    Top,
    Middle,
    Bottom,
    /// <summary>In the middle as one sees it: "mamá" has no tail, and stands lower than "papá".</summary>
    Balanced,
}

/// <param name="Size">
/// From the top of a tall letter to the end of a tail, in pixels. A small letter is half as high; a capital's accent
/// rises a fifth above it.
/// </param>
/// <param name="LineHeight">From line to line, in sizes.</param>
/// <param name="Apart">How much further apart letters stand than in ordinary writing, in sizes.</param>
public readonly record struct TextStyle(
    float Size, Across Across = Across.Center, Down Down = Down.Middle, bool Bold = false, float LineHeight = 1.25f, float Apart = 0);
