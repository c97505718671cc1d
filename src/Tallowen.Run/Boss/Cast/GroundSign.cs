namespace Tallowen.Run.Boss.Cast;

/// <summary>Keeps a mark flat on the road below something that flies, for as long as that is under way; two that come close together share one.</summary>
[Order(FrameOrder.Followers)]
public sealed class GroundSign : Component
{
    /// <summary>Metres between two that share a mark.</summary>
    private const float Together = 4;

    private const float OnRoad = 0.06f, BelowRoad = -0.5f;

    public required RoadMark mark;

    /// <summary>Metres that it flies above the road.</summary>
    public float height;

    private readonly List<GroundSign> signs = new(8);
    private long since;

    protected override void OnActivate() => since = Clock.Frame;

    protected override void OnLateUpdate(in FrameTime time)
    {
        signs.Clear();
        Scene.FindAll(signs);
        var (at, lies) = (Owner.WorldPosition, OnRoad);
        var last = at.Z;
        foreach (var other in signs)
        {
            var there = other.Owner.WorldPosition;
            if (other == this || MathF.Abs(there.X - at.X) > 0.1f || MathF.Abs(there.Z - at.Z) > Together) continue;

            // The mark of the older one stays until the last has come. The other waits out of sight, to be there at once if that one is gone.
            if (other.since < since) lies = BelowRoad;
            last = MathF.Max(last, there.Z);
        }

        mark.IsOn = true;
        mark.Owner.WorldPosition = new(at.X, at.Y - height + lies, last);
        mark.Owner.WorldRotation = Quaternion.Identity;
    }
}
