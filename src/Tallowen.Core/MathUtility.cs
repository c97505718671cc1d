namespace Tallowen.Core;

/// <summary>Comparing, mapping and shuffling, with the exact bounds that the rules count on.</summary>
public static class MathUtility
{
    public static bool Approximately(float a, float b, float epsilon) => MathF.Abs(a - b) < epsilon;

    /// <summary>Maps one range onto another, also beyond its ends.</summary>
    public static float Remap(float value, float low1, float high1, float low2, float high2) =>
        low2 + ((value - low1) * (high2 - low2) / (high1 - low1));

    /// <summary>Below both bounds the lower wins, even when they are swapped.</summary>
    public static long ClampLong(long value, long min, long max) => value < min ? min : value > max ? max : value;

    public static bool CheckPointInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        Vector2 e = c - a, f = b - a, p = point - a;
        float ee = Vector2.Dot(e, e), ef = Vector2.Dot(e, f), ep = Vector2.Dot(e, p);
        float ff = Vector2.Dot(f, f), fp = Vector2.Dot(f, p);
        var k = 1 / ((ee * ff) - (ef * ef));
        var u = ((ff * ep) - (ef * fp)) * k;
        var v = ((ee * fp) - (ef * ep)) * k;
        return u is >= 0 and <= 1 && v is >= 0 and <= 1 && u + v <= 1;
    }

    public static void Swap<T>(ref T lhs, ref T rhs) => Utility.Swap(ref lhs, ref rhs);

    public static void Shuffle<T>(IList<T> list) => Rng.Run.Shuffle(list);
}
