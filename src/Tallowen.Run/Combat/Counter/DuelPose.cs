namespace Tallowen.Run.Combat.Counter;

/// <summary>Lets the runner and the one whom he answers stand across the road, so that both are seen from the side; the rules don't notice.</summary>
[Order(FrameOrder.Followers)]
public sealed class DuelPose : Component
{
    /// <summary>From the runner's place on the road to where each is shown, in metres and degrees.</summary>
    public Vector3 runnerOffset = new(-0.85f, 0, 0);
    public float runnerYaw = 62;
    public Vector3 offset = new(0.85f, 0, 0.5f);
    public float yaw = 66;

    /// <summary>Real seconds of the turn.</summary>
    public float duration = 0.3f;
    public required SceneObject figure;

    /// <summary>How fast the view comes to them, which matters when he was in the air or between two lanes as the world stopped.</summary>
    private const float ViewSpeed = 7;

    private ISupportCounter self = null!;
    private float share;

    protected override void OnCreate() => self = Owner.Get<ISupportCounter>()!;

    protected override void OnActivate() => share = 0;

    protected override void OnDeactivate()
    {
        if (share > 0) PlayerController.Instance?.customization.SetBodyUpright();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (PlayerController.Instance is not { } runner) return;
        var isFacing = runner.Hsm.In(PlayerControllerStateName.CounterState) && runner.counterController?.target == self;
        if (!isFacing && share <= 0) return;
        share = Maths.Clamp01(share + ((isFacing ? time.RealDelta : -time.RealDelta) / duration));
        var eased = share * share * (3 - (2 * share));
        var place = runner.Owner.WorldPosition with { Y = Owner.WorldPosition.Y };
        if (isFacing && RunnerCamera.Instance is { } view)
            view.Owner.WorldPosition = Maths.Lerp(
                view.Owner.WorldPosition, place with { Z = view.Owner.WorldPosition.Z }, Maths.Clamp01(time.RealDelta * ViewSpeed));
        (figure.Position, figure.Angles) = (Owner.ToLocal(place + offset) * eased, new(0, yaw * eased, 0));
        (runner.customization.Body.Position, runner.customization.Body.Rotation) = (runner.Owner.ToLocal(place + runnerOffset) * eased, Maths.Rotation(
            0, runnerYaw * eased, 0));
    }
}
