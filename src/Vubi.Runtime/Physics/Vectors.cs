/*
 * Carries two-component vectors between System.Numerics and the physics library, component by
 * component, unscaled.
 */
using System.Numerics;

namespace Vubi.Runtime.Physics;

static class Vectors
{
    public static nkast.Aether.Physics2D.Common.Vector2 ToPhysics(this Vector2 v) => new(v.X, v.Y);

    public static Vector2 ToNumerics(this nkast.Aether.Physics2D.Common.Vector2 v) => new(v.X, v.Y);
}
