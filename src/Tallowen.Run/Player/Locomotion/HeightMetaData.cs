namespace Tallowen.Run.Player.Locomotion;

/// <summary>The speed along a spline from its control point on, in metres a second; it blends into that of the next point.</summary>
public sealed class HeightMetaData : Component
{
    public float FloatValue { get; set; }

    /// <summary>The speed at a place of a spline.</summary>
    public static float At(Spline spline, float tf) => spline.Blend<HeightMetaData>(tf, static data => data.FloatValue);
}
