/*
 * Compares the book's height at each physics step with its height at the step before.
 */
using Vubi.Runtime.Interface;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Knows whether the book is being moved up or down.</summary>
public sealed class RotateBook : Component
{
    float lastPos;

    public Rect book = null!;

    public bool rotateIzq { get; private set; }
    public bool rotateDer { get; private set; }

    public void awake() => lastPos = book.Object.Position.Y;

    protected override void OnPhysicsStep()
    {
        var currentPos = book.Object.Position.Y;
        rotateIzq = lastPos < currentPos;
        // A book at rest counts as this one: from 5 to 5, 5 < 5 is false.
        rotateDer = !rotateIzq;
        lastPos = currentPos;
    }
}
