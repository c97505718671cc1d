namespace Tallowen.Engine.Art;

/// <summary>
/// What one curve of a clip changes: an angle in degrees, an offset in metres, the stretch along y that keeps the volume, and for
/// scene objects a share of their size and of their opacity.
/// </summary>
public enum Channel
{
    X,
    Y,
    Z,
    ShiftX,
    ShiftY,
    ShiftZ,
    Stretch,
    Size,
    Fade,
}
