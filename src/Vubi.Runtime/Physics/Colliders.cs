/*
 * Builds the physics shapes of boxes, circles and capsules. PhysicsWorld calls Shape whenever it
 * makes a fixture, and Parts splits the given matrix into centre, scale and angle, which are
 * worked into the shape itself because a physics body has no scale. Sizes are read at that moment,
 * so a changed one shows in the next fixture made.
 */
using System.Numerics;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Vector2 = System.Numerics.Vector2;

namespace Vubi.Runtime.Physics;

/// <summary>A box, its corners rounded if wished so that a flyer slides past them.</summary>
public sealed class BoxCollider : Collider
{
    public Vector2 Size { get; set; } = Vector2.One;
    public float Rounding { get; set; }

    internal override Shape Shape(Matrix3x2 place)
    {
        var (center, scale, angle) = Parts(place, Offset);
        var size = Vector2.Max(Size * scale, new(.01f));
        // Kept below half the shorter side so that the roundings leave some edge between them: a
        // box of 2 by 1 with a rounding of .6 gets .49.
        var radius = Math.Min(Rounding * scale.X, Math.Min(size.X, size.Y) * .49f);
        // The rounded rectangle takes whole sides, the plain one half sides.
        var corners = radius > 0
            ? PolygonTools.CreateRoundedRectangle(size.X, size.Y, radius, radius, 1)
            : PolygonTools.CreateRectangle(size.X / 2, size.Y / 2);
        // Turned before it is moved, since the rotation goes around the origin and would swing the
        // centre away.
        corners.Rotate(angle);
        corners.Translate(center.ToPhysics());
        return new PolygonShape(corners, 1);
    }
}

public sealed class CircleCollider : Collider
{
    public float Radius { get; set; } = .5f;

    internal override Shape Shape(Matrix3x2 place)
    {
        var (center, scale, _) = Parts(place, Offset);
        // A circle can't be stretched, so the larger scale counts: a radius of .5 under a scale of
        // 2 by 3 becomes 1.5.
        return new CircleShape(Math.Max(.01f, Radius * Math.Max(scale.X, scale.Y)), 1) { Position = center.ToPhysics() };
    }
}

/// <summary>A box with round ends, upright or lying, whichever side is longer.</summary>
public sealed class CapsuleCollider : Collider
{
    public Vector2 Size { get; set; } = new(.5f, 1);

    internal override Shape Shape(Matrix3x2 place)
    {
        var (center, scale, angle) = Parts(place, Offset);
        var size = Vector2.Max(Size * scale, new(.01f));
        var (length, width) = (Math.Max(size.X, size.Y), Math.Min(size.X, size.Y));
        // With sides nearly equal, the two round ends would fall together, so a circle does.
        if (length - width < .01f)
            return new CircleShape(width / 2, 1) { Position = center.ToPhysics() };
        // three edges a round end: eight corners are what one polygon may have
        var radius = width / 2;
        var corners = new Vertices();
        for (var end = 0; end < 2; end++)
            for (var i = 0; i < 4; i++)
            {
                // The first end runs from 0 to 180 degrees in steps of 60 and is shifted up, the
                // second from 180 to 360 and is shifted down, which keeps the corners in
                // counterclockwise order.
                var (sin, cos) = MathF.SinCos(MathF.PI * (end + i / 3f));
                corners.Add(new(cos * radius, sin * radius + (end == 0 ? 1 : -1) * (length / 2 - radius)));
            }
        // The corners stand upright, so a capsule that is wider than high gets a quarter turn
        // more.
        corners.Rotate(angle + (size.X > size.Y ? MathF.PI / 2 : 0));
        corners.Translate(center.ToPhysics());
        return new PolygonShape(corners, 1);
    }
}
