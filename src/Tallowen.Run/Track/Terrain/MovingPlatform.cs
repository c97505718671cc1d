namespace Tallowen.Run.Track.Terrain;

/// <summary>Drifts on while it is there; each time its piece of track is laid it begins at its place.</summary>
public sealed class MovingPlatform : Component
{
    /// <summary>Metres a second.</summary>
    public Vector3 velocity;

    protected override void OnUpdate(in FrameTime time) => Owner.WorldPosition += velocity * time.Delta;
}
