namespace Tallowen.Run.Player.Following;

/// <summary>Keeps its object beside another, turned like it or as it was built.</summary>
[Order(FrameOrder.Followers)]
public sealed class FollowPlayer : Component
{
    public SceneObject? target;
    public Vector3 offset;

    /// <summary>Keeps its own rotation; attackers switch this.</summary>
    public bool ignoreOwnerRotation;
    public bool onlyFollowPosition;

    private Quaternion rotation;

    protected override void OnStart() => rotation = Owner.WorldRotation;

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (target is not { IsDestroyed: false }) return;
        Owner.WorldPosition = target.WorldPosition + offset;
        if (!onlyFollowPosition) Owner.WorldRotation = ignoreOwnerRotation ? rotation : target.WorldRotation;
    }
}
