using Vubi.Runtime.Objects;

namespace Vubi.Course.Spares;

/// <summary>Turns three things, each at its own speed in degrees a second.</summary>
public sealed class RotateObjects : Component
{
    public SceneObject object1 = null!, object2 = null!, object3 = null!;
    public float zRotationSpeedObject1, zRotationSpeedObject2, zRotationSpeedObject3;

    protected override void OnPhysicsStep()
    {
        object1.Turn(zRotationSpeedObject1 * Time.Delta);
        object2.Turn(zRotationSpeedObject2 * Time.Delta);
        object3.Turn(zRotationSpeedObject3 * Time.Delta);
    }
}
