namespace Tallowen.Engine.Art;

/// <summary>What one curve of a clip changes: an angle in degrees, an offset in metres, or the stretch along y that keeps the volume.</summary>
public enum Channel
{
    X,
    Y,
    Z,
    ShiftX,
    ShiftY,
    ShiftZ,
    Stretch,
}
