namespace Tallowen.Engine.Widgets;

/// <summary>The corners of a widget in canvas units, from the lower left clockwise.</summary>
public readonly record struct Corners(Vector3 LowerLeft, Vector3 UpperLeft, Vector3 UpperRight, Vector3 LowerRight)
{
    public Vector3 this[int index] => index switch
    {
        0 => LowerLeft,
        1 => UpperLeft,
        2 => UpperRight,
        3 => LowerRight,
        _ => throw new ArgumentOutOfRangeException(nameof(index)),
    };
}
