namespace Tallowen.Run.Player.Following;

/// <summary>Keeps its object at a fixed distance from the first thing with a tag.</summary>
[Order(FrameOrder.Followers)]
public sealed class FollowTarget : Component
{
    public string targetTag = Tags.Player;
    public Vector3 offset;
    public bool needUpdateRotation;

    /// <summary>Stays in the middle of the road.</summary>
    public bool onlyZAxis;

    private static readonly Log Log = new(typeof(FollowTarget));
    private SceneObject? target;

    public void UpdatePosition()
    {
        if (target is not { IsDestroyed: false }) return;
        var place = target.WorldPosition;
        Owner.WorldPosition = (onlyZAxis ? new Vector3(0, 0, place.Z) : place) + offset;
        if (needUpdateRotation && !onlyZAxis) Owner.WorldRotation = target.WorldRotation;
    }

    protected override void OnStart()
    {
        target = Scene.WithTag(targetTag);
        if (target is null) Log.Error($"Target is null: nothing is tagged {targetTag}");
        UpdatePosition();
    }

    protected override void OnLateUpdate(in FrameTime time) => UpdatePosition();
}
