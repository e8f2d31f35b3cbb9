namespace Vubi.Runtime.Physics;

public enum BodyKind
{
    /// <summary>Moved by forces and pushed by what it bumps into.</summary>
    Dynamic,

    /// <summary>Moved by its velocity alone.</summary>
    Kinematic,

    Static,
}
