namespace Tallowen.Engine.Splines;

/// <summary>A curve between two points with a handle at each.</summary>
public static class CubicBezier
{
    /// <summary>From p0 to p1; t0 is the handle at p0, t1 the one at p1.</summary>
    public static Vector3 Bezier(Vector3 t0, Vector3 p0, Vector3 p1, Vector3 t1, float f)
    {
        double g = 1 - (double)f, a = g * g * g, b = 3 * g * g * f, c = 3 * g * f * f, d = (double)f * f * f;
        return new(Mix(p0.X, t0.X, t1.X, p1.X), Mix(p0.Y, t0.Y, t1.Y, p1.Y), Mix(p0.Z, t0.Z, t1.Z, p1.Z));

        float Mix(float from, float first, float second, float to) => (float)((a * from) + (b * first) + (c * second) + (d * to));
    }
}
