/*
 * Interpolates by walking to the first point right of x and dividing by that segment's width, so
 * the points must ascend in X.
 */
namespace Vubi.Voices;

/// <summary>Straight lines between points, level beyond the ends.</summary>
sealed class Curve(params (double X, double Y)[] points)
{
    public double At(double x)
    {
        if (x <= points[0].X)
            return points[0].Y;
        for (var i = 1; i < points.Length; i++)
            if (x < points[i].X)
                return points[i - 1].Y + (points[i].Y - points[i - 1].Y) * (x - points[i - 1].X) / (points[i].X - points[i - 1].X);
        return points[^1].Y;
    }
}
