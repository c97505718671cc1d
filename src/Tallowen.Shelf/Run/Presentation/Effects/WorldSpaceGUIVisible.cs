namespace Tallowen.Run.Presentation.Effects;

/// <summary>Shows a sign that floats in the world while the runner is near, and turns it to the camera.</summary>
[Order(FrameOrder.Followers)]
public sealed class WorldSpaceGUIVisible : Component
{
    /// <summary>Metres in a straight line.</summary>
    public float visibleDistance = 30;
    public bool billBoard;

    /// <summary>Shows the camera its back, as texts need it.</summary>
    public bool flip;
    public SceneObject? renderRoot;
    public float checkInterval = 1;

    private RepeatedCheck check;

    protected override void OnActivate()
    {
        check.Restart();
        if (renderRoot is not null) renderRoot.Active = false;
    }

    protected override void OnUpdate(in FrameTime time)
    {
        if (renderRoot is null || !check.IsDue(time.Delta, checkInterval) || IRunner.Instance is not { } runner) return;
        var isNear = Vector3.Distance(runner.Owner.WorldPosition, Owner.WorldPosition) <= visibleDistance;
        if (isNear == renderRoot.ActiveInScene) return;
        if (renderRoot.Get<ParticleEffect>() is { } fx) ParticleSystemPlayHelper.PlayFx(fx, isNear);
        else renderRoot.Active = isNear;
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (!billBoard || Camera.Main is not { } camera) return;
        var toCamera = camera.Owner.WorldPosition - Owner.WorldPosition;
        Owner.Forward = flip ? -toCamera : toCamera;
    }
}
