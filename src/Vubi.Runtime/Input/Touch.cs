using System.Numerics;

namespace Vubi.Runtime.Input;

/// <summary>A finger on the screen, or the mouse while its button is down.</summary>
/// <param name="Position">On the canvas: full-HD pixels from the middle, y up.</param>
/// <param name="Movement">Since the frame before.</param>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Movement);
