using Vubi.Runtime.Objects;

namespace Vubi.Course.LessonServices;

/// <summary>Turns its object on and on.</summary>
public sealed class Rotate : Component
{
    /// <summary>Degrees a second, to the left. A picture has no other axis to turn about.</summary>
    public float z;

    protected override void OnFrame() => Object.Turn(z * Time.Delta);
}
