using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Goes back to the middle of his lane, if he died between two.</summary>
internal sealed class RevivingPositionSnapState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private Vector3 startPosition;
    private Vector3 targetPosition;
    private LaneLocomotion.SwitchDirection switchDirection;

    public override void OnEnter()
    {
        var lane = owner.locomotion;
        timer = new Timer(lane.switchDuration);
        switchDirection = lane.CurrentSwitchDirection;
        if (lane.CurrentSpline is { } spline) lane.InitWithoutRotationReset(spline, owner.Owner.WorldPosition);
        lane.UpdateLocomotion();
        startPosition = owner.Owner.WorldPosition;
        targetPosition = lane.WorldPosition;
        CameraEffectManager.GetInstance()?.StartResumeCamera();
        owner.disableLocomotion = true;
        if (switchDirection == LaneLocomotion.SwitchDirection.Right) Animator.Play(Poses.MoveLeft, Poses.Side);
        else if (switchDirection == LaneLocomotion.SwitchDirection.Left) Animator.Play(Poses.MoveRight, Poses.Side);
    }

    public override void Update()
    {
        timer.Update();
        owner.MoveSpeed = 0;
        owner.Owner.WorldPosition = Vector3.Lerp(startPosition, targetPosition, timer.NormalizedTime);
        if (timer.IsEnd || switchDirection == LaneLocomotion.SwitchDirection.None) owner.RunOn();
    }

    public override void OnExit()
    {
        owner.isDead = false;
        owner.ReturnToRun();
        owner.disableLocomotion = false;
    }
}
