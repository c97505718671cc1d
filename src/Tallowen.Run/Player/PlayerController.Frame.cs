namespace Tallowen.Run.Player;

/// <content>What he does in each frame: pace, place, camera, and what his sensors tell him.</content>
public sealed partial class PlayerController
{
    internal float baseMoveSpeed;
    internal float moveSpeedBackup;

    /// <summary>The speed of a fall that a jump has begun; 0 is the usual one.</summary>
    internal float verticalSpeed;

    /// <summary>His height follows <see cref="JumpConfig.jumpMovement"/>.</summary>
    internal bool applyJumpMovement;
    internal JumpArc jump = null!;

    /// <summary>He dived into this slide out of a jump.</summary>
    internal bool previousIsJumping;

    /// <summary>A state holds or places him itself.</summary>
    internal bool disableLocomotion;
    internal bool ignoreUpdateMoveSpeed;
    internal bool ignoreUpdateAnimationSpeed;
    internal bool touchGround;

    private float currentTimeScale;
    private bool groundedFlag;
    private bool pendingAutoSwitch;
    private float horizontalFocusOffset;
    private float groundHeight = float.PositiveInfinity;
    private bool isOverGround;

    public Vector3 TargetPosition
    {
        get
        {
            if (applyOverridePosition) return deadOverridePosition;
            if (Hsm.In(PlayerControllerStateName.RelayViewState)) return relayReviveConfig.targetPosition;
            var focus = Owner.ToWorld(focusOffset + new Vector3(horizontalFocusOffset, 0, 0));

            // The camera doesn't hop along, and stays below gates and lanterns.
            if (isOverGround && Hsm.In(PlayerControllerStateName.JumpState) && Owner.WorldPosition.Y - groundHeight > jumpConfig.heightDelta)
                focus.Y = jumpConfig.jumpStartHeight;
            return focus with { Y = MathF.Min(focus.Y, groundHeight + (IsThrown ? moveConfig.mostLeapFocusHeight : moveConfig.mostFocusHeight)) };
        }
    }

    /// <summary>Something has thrown him high over the road, or he jumps with the spring.</summary>
    public bool IsThrown =>
        Hsm.CurrentState is SplineJumpState || (Hsm.CurrentState is SpringRunState { CurrentState.Name: PlayerControllerStateName.SpringJumpState });

    /// <summary>Where the way through the air ends that he was thrown on; null on the ground.</summary>
    public Vector3? Landing =>
        Hsm.CurrentState is SplineJumpState && splineMovedata is { splineData: { } way } ? way.WorldAt(1) with { X = locomotion.WorldPosition.X } : null;

    public Vector3 TargetForward => Vector3.UnitZ;

    /// <summary>The game grows faster with the way; his own pace stays.</summary>
    public void SpeedUpByDistance(float speedUp)
    {
        currentTimeScale += speedUp;
        Clock.SetFactor(SpeedTimeScale, Math.Clamp(1 + currentTimeScale, 0, moveConfig.maxSpeedScale));
    }

    /// <summary>Lets the camera look towards the middle of the road.</summary>
    public void OnSwitchEnd()
    {
        horizontalFocusOffset = 0;
        if (giant.inGaint || locomotion.CurrentLane is not { } lane) return;
        if (lane.leftSpline is null) horizontalFocusOffset = laneFocusX;
        else if (lane.rightSpline is null) horizontalFocusOffset = -laneFocusX;
    }

    /// <summary>Brings him to the middle lane, now or after the step that he is making.</summary>
    public void AutoSnapToCenter()
    {
        pendingAutoSwitch = locomotion.IsSwitching;
        if (pendingAutoSwitch || locomotion.CurrentLane is not { } lane) return;
        if (lane.leftSpline is null) locomotion.SwitchLane(LaneLocomotion.SwitchDirection.Right);
        else if (lane.rightSpline is null) locomotion.SwitchLane(LaneLocomotion.SwitchDirection.Left);
    }

    public Spline? GetCenterSpline() => locomotion.CurrentLane is { } lane ? SplinePathHelper.GetCenterSpline(lane) : locomotion.CurrentSpline;

    /// <summary>Frees one side that a trigger, or else a segment, has closed.</summary>
    public static void OverrideLaneSwitch(LaneSwitchTrigger? trigger, LaneSegment? laneSegment, LaneSegment.SegmentType type)
    {
        if (trigger is not null) trigger.overrideType = Without(trigger.overrideType);
        else if (laneSegment is not null) laneSegment.type = Without(laneSegment.type);

        LaneSegment.SegmentType Without(LaneSegment.SegmentType closed) => (closed, type) switch
        {
            _ when closed == type => LaneSegment.SegmentType.None,
            (LaneSegment.SegmentType.OverrideBoth, LaneSegment.SegmentType.OverrideLeft) => LaneSegment.SegmentType.OverrideRight,
            (LaneSegment.SegmentType.OverrideBoth, LaneSegment.SegmentType.OverrideRight) => LaneSegment.SegmentType.OverrideLeft,
            _ => closed,
        };
    }

    /// <summary>Metres above the ground; far below everything where there is none.</summary>
    public float GetProjectedHeight() =>
        Physics.RayCast(Owner.WorldPosition, -Vector3.UnitY, 10_000, groundLayerMask, out var ground) ? ground.Distance : float.MinValue;

    public void ForceChangeState(string stateName) => Hsm.ForceChangeState(stateName);

    public void ForceChangeToIdle() => Hsm.ForceChangeState(PlayerControllerStateName.IdleState);

    public void HandleMessage(ICollideMessageReceiver.Message message, SceneObject sender)
    {
        if (message == ICollideMessageReceiver.Message.Hunting) hunt.Begin(sender);
        else if (message == ICollideMessageReceiver.Message.ExitHunting) hunt.End();
    }

    protected override void OnUpdate(in FrameTime time)
    {
        InputExtention.Update();
        if (!IsDeadState) reviveController.Update();
        HintViewModel.TickHintTimer();
        UpdateMoveSpeed();
        pendingInput.Update();
        if (!tutorialMode && !fpsModeEnabled) DispatchInput();
        Hsm.Update();
        UpdateTransform();
        SenseGround();
        UpdateInvincibleTimer();
        UpdateRunAnimationSpeed(force: false);
        flickerController.OnUpdate();
        groundedFlag = characterController.IsGrounded;
        OnPositionUpdate?.Invoke();
        if (pendingAutoSwitch && !locomotion.IsSwitching) AutoSnapToCenter();
    }

    /// <summary>Takes him one step along his lane, through the capsule mover so that he stays on the ground.</summary>
    internal void UpdateTransform()
    {
        if (disableLocomotion) return;
        locomotion.UpdateLocomotion();
        State.Follow(locomotion.WorldPosition);
        var way = locomotion.AbsSpeed * Clock.Delta;
        calculatedDistance += way;
        Distance += way;
    }

    /// <summary>On his feet, or as high as his jump carries him.</summary>
    internal void Walk(Vector3 lane, float fallSpeed)
    {
        var step = lane - Owner.WorldPosition + (Owner.Right * wallRunConfig.horizontalOffset);
        characterController.Move(step with { Y = applyJumpMovement ? jumpConfig.jumpMovement : fallSpeed * Clock.Delta });
        Owner.Rotation = locomotion.LocalRotation;
    }

    /// <summary>Over a hole the last height counts.</summary>
    private void SenseGround()
    {
        isOverGround = false;
        var at = Owner.WorldPosition;
        if (IsGrounded && Hsm.CurrentState is not (FlyingState or PrepareFlyState)) groundHeight = at.Y;
        else if (Physics.RayCast(at, -Vector3.UnitY, jumpConfig.maxGroundDetect, groundLayerMask, out var ground))
            (isOverGround, groundHeight) = (true, at.Y - ground.Distance);
    }

    private void UpdateMoveSpeed()
    {
        if (ignoreUpdateMoveSpeed || giant.inGaint) return;
        var gain = moveConfig.forwardAcceleration * Clock.Delta;
        if (MoveType == PlayerMoveType.SpeedUp)
        {
            MoveSpeed = MathF.Min(MoveSpeed + gain, moveConfig.boostMoveSpeed);
            if (MoveSpeed >= moveConfig.boostMoveSpeed) MoveType = PlayerMoveType.Boost;
        }
        else if (MoveType == PlayerMoveType.Normal && MoveSpeed != moveSpeedBackup)
        {
            locomotion.speed = moveConfig.moveSpeed = Maths.MoveTowards(MoveSpeed, moveSpeedBackup, gain);
        }
    }

    private void FootTriggerEnter(Collider ground)
    {
        if (touchGround || Hsm.CurrentState is not SplineJumpState) return;
        touchGround = true;
        ResetAnimator(resetAttack: false);
    }

    private void FootObstacleTriggerEnter(Collider obstacle)
    {
        if (IsJumping && obstacle.Entity.Get<IJumpOverElement>() is { CanJumpOver: true }) TaskViewModel.Instance?.AddData(1, KPIType.JumpOverObstacle);
    }

    private void EnemyTriggerEnter(Collider other)
    {
        if (other.Owner.Get<ISlicableTarget>() is not { } target) return;
        availableTargets?.UpdateRollTarget(target);
        if (target.Locomotion is { CurrentSpline: { } spline } && spline != locomotion.CurrentSpline
            && spline != SplinePathHelper.GetNextSpline(locomotion.CurrentSpline))
            return;
        if (other.Owner.Get<IEnemy>() is { IsRollTarget: true } enemy && !rollingConfig.currentTartgets.Contains(enemy))
            rollingConfig.currentTartgets.Add(enemy);
    }

    private void EnemyTriggerExit(Collider other)
    {
        if (other.Owner.Get<IEnemy>() is { } enemy) rollingConfig.currentTartgets.Remove(enemy);
    }
}
