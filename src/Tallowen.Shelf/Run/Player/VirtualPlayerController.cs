namespace Tallowen.Run.Player;

/// <summary>Goes its way without a lane or a hero: a moving mark for the scene's author.</summary>
public sealed class VirtualPlayerController : Component
{
    /// <summary>Metres a second.</summary>
    public Vector3 moveSpeed;

    protected override void OnUpdate(in FrameTime time) => Owner.WorldPosition += moveSpeed * time.Delta;
}
