using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Moves on by the same bit in each frame, in the object's own directions.</summary>
public sealed class Translate : Component
{
    public float speed;
    public bool izquierda, derecha, arriba, abajo;

    protected override void OnFrame()
    {
        var way = new Vector2((derecha ? speed : 0) - (izquierda ? speed : 0), (arriba ? speed : 0) - (abajo ? speed : 0));
        Object.Position += Object.Right * way.X + Object.Up * way.Y;
    }
}
