namespace Tallowen.Run.Presentation.Visuals;

/// <summary>Turns its object about its own axes.</summary>
public sealed class Rotator : Component
{
    /// <summary>Degrees a second about x, y and z.</summary>
    public Vector3 rotateSpeed;

    protected override void OnUpdate(in FrameTime time) =>
        Owner.Rotation = Quaternion.Normalize(Owner.Rotation * Maths.Rotation(rotateSpeed * time.Delta));
}
