using Vubi.Runtime.Drawing;

namespace Vubi.Runtime.Interface;

/// <summary>How one letter of a text shows.</summary>
/// <param name="Rim">Of the line around it; clear draws none.</param>
/// <param name="Size">1 as its text has it. It grows from the line it stands on.</param>
public readonly record struct LetterLook(Color Color, Color Rim = default, float Size = 1);
