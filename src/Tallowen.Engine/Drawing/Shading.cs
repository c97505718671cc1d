/*
 * Keeps shader values in a table fetched from the running game at each call, so the class itself
 * holds no state.
 */
namespace Tallowen.Engine.Drawing;

/// <summary>Values that all shaders know, by their text.</summary>
public static class Shading
{
    public const string BendSize = "_G_BendSize";
    public const string BendBias = "_G_BendBias";
    public const string PivotPosition = "_G_PivotPosition";

    private static Dictionary<string, Vector4> Values => RunningGame.Get<ShadingState>().Values;

    /// <summary>
    /// A name that was not set gives a zero vector, not an error.
    /// </summary>
    public static Vector4 Get(string name) => Values.GetValueOrDefault(name);

    public static void Set(string name, Vector4 value) => Values[name] = value;

    /// <summary>
    /// Replaces all four parts: 0.5 is stored as (0.5, 0, 0, 0).
    /// </summary>
    public static void Set(string name, float value) => Values[name] = new(value, 0, 0, 0);

    private sealed class ShadingState
    {
        public Dictionary<string, Vector4> Values { get; } = [];
    }
}
