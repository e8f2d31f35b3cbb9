using System.Numerics;

namespace Vubi.Runtime.Drawing;

/// <summary>
/// A drawing, or one part of a drawn figure. It is known here by its measures alone; whoever draws asks for its SVG.
/// </summary>
public sealed class Picture(string name, Vector2 size, Vector2 pivot, Func<string> svg)
{
    /// <summary>"kit/tile", or "vubi/front#arm-left" for a figure's part.</summary>
    public string Name { get; } = name;

    /// <summary>Pixels of a full-HD screen. A part is as large as its whole figure, and mostly transparent.</summary>
    public Vector2 Size { get; } = size;

    /// <summary>The point that stands at the object's position and around which it turns.</summary>
    public Vector2 Pivot { get; } = pivot;

    /// <summary>The group shown, where the picture is one part of its SVG.</summary>
    public string? Part { get; init; }

    /// <summary>The part that it follows, such as the head for the eyes.</summary>
    public string? HangsOn { get; init; }

    /// <summary>Not shown until an animation shows it: a closed eye, another mouth.</summary>
    public bool StartsHidden { get; init; }

    /// <summary>The width of the corners that keep their shape when a panel is stretched; 0 stretches everything.</summary>
    public int Slice { get; init; }

    /// <summary>The rounded box that others bump into, where the picture gives one.</summary>
    public Area? Collider { get; init; }

    /// <summary>Stands in for a picture that can't be had.</summary>
    public static Picture Plain(string name) => new(name, new(200), new(100), () => PlainSvg) { Slice = 60, Collider = new(0, 0, 200, 200), IsPlain = true };

    public bool IsPlain { get; private init; }

    const string PlainSvg = """
        <svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200"><rect x="6" y="6" width="188" height="188" rx="50" fill="#D9D3E8" stroke="#3B2A5C" stroke-width="8"/></svg>
        """;

    /// <summary>The text of the whole SVG.</summary>
    public string Svg => svg();

    public override string ToString() => Name;
}
