using Vubi.Runtime.Objects;

namespace Vubi.Course.Shell;

/// <summary>Turns on and on. In a flat picture only the turn around z shows.</summary>
public sealed class Rotate : Component
{
    /// <summary>Degrees a second.</summary>
    public float z;

    protected override void OnFrame() => Object.Turn(z * Time.Delta);
}
