using Vubi.Runtime.Objects;

namespace Vubi.Course.Flight.Things;

/// <summary>A rock that breaks when it is hit.</summary>
public sealed class Dissolve : Component
{
    /// <summary>Ends the whole rock with all its parts.</summary>
    public new void Destroy() => Object.Destroy();
}
