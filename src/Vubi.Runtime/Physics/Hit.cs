using System.Numerics;

namespace Vubi.Runtime.Physics;

/// <summary>What a ray or a moved box meets first.</summary>
public readonly record struct Hit(Collider Collider, Vector2 Point, float Distance);
