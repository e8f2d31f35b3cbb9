/*
 * Sets the y of one assigned object to 0 and keeps its x.
 */
using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

public sealed class CameraSetup : Component
{
    public SceneObject CameraScene = null!;

    /// <summary>Back to height 0.</summary>
    public void CameraPositiony() => CameraScene.Position = CameraScene.Position with { Y = 0 };
}
