namespace Tallowen.Core;

/// <summary>The helpers of <see cref="Maths"/>, <see cref="Utility"/> and <see cref="Rng"/> under the names that the rules use.</summary>
public static class MathUtility
{
    public static bool Approximately(float a, float b, float epsilon) => Maths.Approximately(a, b, epsilon);

    public static float Remap(float value, float low1, float high1, float low2, float high2) => Maths.Remap(value, low1, high1, low2, high2);

    /// <summary>Below both bounds the lower wins, even when they are swapped.</summary>
    public static long ClampLong(long value, long min, long max) => value < min ? min : value > max ? max : value;

    public static bool CheckPointInTriangle(Vector2 point, Vector2 a, Vector2 b, Vector2 c) => Maths.IsInTriangle(point, a, b, c);

    public static void Swap<T>(ref T lhs, ref T rhs) => Utility.Swap(ref lhs, ref rhs);

    public static void Shuffle<T>(IList<T> list) => Rng.Run.Shuffle(list);
}
