using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Interface;

/// <summary>How a button looks at rest, pressed and disabled.</summary>
public sealed record ButtonLook(Picture Up, Picture Down, Picture Off)
{
    /// <summary>A drawing with the parts "up", "down" and "off".</summary>
    public static ButtonLook Of(PictureBook book, string drawing) =>
        new(book[drawing + "#up"], book[drawing + "#down"], book[drawing + "#off"]);
}
