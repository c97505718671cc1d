namespace Tallowen.Run.Player.Cameras;

/// <summary>Follows the runner softly; camera effects move what hangs below.</summary>
[Order(FrameOrder.FollowCamera)]
public sealed class RunnerCamera : Component
{
    public bool autoTargetPlayer = true;
    public bool autoSnap = true;

    /// <summary>Share of the way to the target that is made up in a second.</summary>
    public float horizontalMoveSpeed = 1;
    public float verticalMoveSpeed = 1;
    public float turnSpeed = 1;

    /// <summary>A target that falls fast keeps no more than this far below, so that it stays in the picture.</summary>
    public float mostAbove = 1.3f;

    /// <summary>How fast a tilt taken over from the target fades; 0 keeps the camera upright.</summary>
    public float rollSpeed = 0.2f;
    public float smoothTurnTime = 0.2f;

    /// <summary>The object that is followed.</summary>
    public SceneObject? target;

    private ICameraTarget? targetComponent;
    private float currentTurnAmount = 1;
    private float turnSpeedVelocityChange;
    private Vector3 rollUp = Vector3.UnitY;
    private float inertiaFollowSpeed;
    private bool enableIntertialFollow;

    /// <summary>After each step, also one that changed nothing.</summary>
    public event Action? OnCameraUpdated;

    public static RunnerCamera? Instance => Scene.Find<RunnerCamera>();

    /// <summary>Carries the camera itself.</summary>
    public SceneObject CameraNode { get; private set; } = null!;

    public SceneObject? PivotNode => CameraNode.Parent;

    public void SetTarget(SceneObject newTarget)
    {
        target = newTarget;
        targetComponent = newTarget.Get<ICameraTarget>();
    }

    public void FindAndTargetPlayer()
    {
        if (Scene.WithTag(Tags.Player) is { } player) SetTarget(player);
    }

    /// <summary>Goes to the target at once and takes over its tilt.</summary>
    public void SnapToTarget()
    {
        if (target is null) return;
        (currentTurnAmount, turnSpeedVelocityChange) = (1, 0);
        rollUp = rollSpeed > 0 ? target.Up : Vector3.UnitY;
        Owner.WorldPosition = target.WorldPosition;
        Owner.WorldRotation = Maths.LookRotation(target.Forward, rollUp);
    }

    /// <summary>Flies on by itself, whatever the target does.</summary>
    public void EnableInertialFollow(float speed) => (inertiaFollowSpeed, enableIntertialFollow) = (speed, true);

    public void DisableInertialFollow(Vector3 position)
    {
        Owner.WorldPosition = position;
        enableIntertialFollow = false;
    }

    public override IEnumerable<string> Problems()
    {
        if (Owner.GetBelow<Camera>() is null) yield return "There is no camera below";
    }

    protected override void OnCreate()
    {
        CameraNode = Owner.GetBelow<Camera>()!.Owner;
        if (target is not null) SetTarget(target);
    }

    protected override void OnStart()
    {
        if (autoTargetPlayer) FindAndTargetPlayer();
        if (autoSnap) SnapToTarget();
    }

    protected override void OnLateUpdate(in FrameTime time)
    {
        if (enableIntertialFollow) InertialFollowTarget(time.Delta);
        else if (target is { IsDestroyed: false }
            && targetComponent is { TargetState: not (PlayerControllerStateName.CounterDeadState or PlayerControllerStateName.WaittingReviveState) } seen)
            FollowTarget(seen, time.Delta);
        OnCameraUpdated?.Invoke();
    }

    private void InertialFollowTarget(float delta) => Owner.WorldPosition += Owner.Forward * (inertiaFollowSpeed * delta);

    private void FollowTarget(ICameraTarget seen, float delta)
    {
        currentTurnAmount = Maths.SmoothDamp(currentTurnAmount, 1, ref turnSpeedVelocityChange, smoothTurnTime, delta);
        Vector3 from = Owner.WorldPosition, goal = seen.TargetPosition;
        var aside = Maths.Lerp(from, goal, delta * horizontalMoveSpeed);
        Owner.WorldPosition = aside with { Y = MathF.Min(Maths.Lerp(from.Y, goal.Y, delta * verticalMoveSpeed), goal.Y + mostAbove) };

        var forward = seen.TargetForward with { Y = 0 };
        if (forward.LengthSquared() < 1E-12f) forward = Owner.Forward;
        var look = Maths.LookRotation(forward, rollUp);
        rollUp = rollSpeed > 0 ? Maths.Slerp(rollUp, Vector3.UnitY, rollSpeed * delta) : Vector3.UnitY;
        Owner.WorldRotation = Quaternion.Lerp(Owner.WorldRotation, look, Maths.Clamp01(turnSpeed * currentTurnAmount * delta));
    }
}
