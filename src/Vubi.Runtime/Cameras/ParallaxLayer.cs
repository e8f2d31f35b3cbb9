using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Cameras;

/// <summary>Something far away that passes more slowly. At speed 0 it goes with the eye, at 1 it stands in the world.</summary>
public sealed class ParallaxLayer(SceneObject o, float speed)
{
    public SceneObject Object { get; } = o;
    public float Speed { get; set; } = speed;

    internal Vector2 Start { get; set; }
}
