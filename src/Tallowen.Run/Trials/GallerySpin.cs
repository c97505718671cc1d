namespace Tallowen.Run.Trials;

/// <summary>Turns its object around like a turntable.</summary>
public sealed class GallerySpin : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed = 40;

    protected override void OnUpdate(in FrameTime time) => Owner.Angles = new Vector3(0, (float)(time.RealTime * speed % 360), 0);
}
