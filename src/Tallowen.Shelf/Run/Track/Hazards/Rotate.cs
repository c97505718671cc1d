/*
 * Keeps its own copy of the starting angles, advances only Y and writes all three back each frame.
 */
namespace Tallowen.Run.Track.Hazards;

/// <summary>Turns a thing about the vertical without end.</summary>
public sealed class Rotate : Component
{
    private const float DegreesPerSecond = 100;

    private Vector3 angle;

    protected override void OnStart() => angle = Owner.WorldAngles;

    protected override void OnUpdate(in FrameTime time)
    {
        // Wrapping keeps the number small, so float precision doesn't fade over time: 359 + 2
        // becomes 1.
        angle.Y = (angle.Y + (DegreesPerSecond * time.Delta)) % 360;
        Owner.WorldAngles = angle;
    }
}
