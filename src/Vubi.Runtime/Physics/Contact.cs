using System.Numerics;
using Vubi.Runtime.Objects;

namespace Vubi.Runtime.Physics;

/// <summary>Two solid things that touch, as one of them sees it.</summary>
/// <param name="Other">The object that owns the other's body.</param>
/// <param name="Point">The first point of contact.</param>
public readonly record struct Contact(SceneObject Other, Collider Collider, Vector2 Point);
