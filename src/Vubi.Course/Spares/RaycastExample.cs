using Vubi.Course.Chapters;
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>What a wall test is set up with. It looks for nothing yet.</summary>
public sealed class RaycastExample : Component
{
    public int layerMask;
    public string targetTag = Scholar.Wall;
    public float raycastDistance = 10;

    public void PerformRaycast() { }
}
