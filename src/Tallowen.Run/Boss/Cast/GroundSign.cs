namespace Tallowen.Run.Boss.Cast;

/// <summary>Keeps a mark flat on the road below something that flies, for as long as that is under way.</summary>
[Order(FrameOrder.Followers)]
public sealed class GroundSign : Component
{
    public required RoadMark mark;

    /// <summary>Metres that it flies above the road.</summary>
    public float height;

    protected override void OnLateUpdate(in FrameTime time)
    {
        mark.IsOn = true;
        mark.Owner.WorldPosition = Owner.WorldPosition - new Vector3(0, height - 0.06f, 0);
        mark.Owner.WorldRotation = Quaternion.Identity;
    }
}
