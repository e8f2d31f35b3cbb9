namespace Vubi.Runtime.Drawing;

/// <summary>Red, green, blue and alpha from 0 to 1. Values outside are kept, and clamped only when drawn.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Clear = new(1, 1, 1, 0);

    public static Color Bytes(int r, int g, int b) => new(r / 255f, g / 255f, b / 255f);

    /// <summary>A colour as the pictures write it: "#3B2A5C".</summary>
    public static Color Hex(string text)
    {
        var rgb = Convert.ToInt32(text.TrimStart('#'), 16);
        return Bytes(rgb >> 16, rgb >> 8 & 255, rgb & 255);
    }

    public Color WithAlpha(float a) => this with { A = a };

    public static Color Lerp(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
