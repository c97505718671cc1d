using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Flies up to a target and arrives just in time for the blow.</summary>
internal abstract class AirLeap(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private float lastHeight;

    protected float Start => owner.jumpConfig.jumpStartHeight;

    public override void SwipeUp()
    {
    }

    public override void OnEnter()
    {
        var config = owner.airAttackConfig;
        timer = new Timer(config.prepareDuration);
        owner.jumpConfig.jumpStartHeight = lastHeight = owner.Owner.WorldPosition.Y;
        owner.jumpConfig.jumpMovement = 0;
        Animator.SetTrigger(Cues.PreAirAttack);
        owner.Burst(owner.jumpFx, 0);
        owner.voice?.Play(RunnerVoice.Move.Jump);
        config.currentTarget = owner.availableTargets?.CurrentLockedIndicator;
        config.maxHeight = config.currentTarget?.slicableTarget.CurrentPosition.Y ?? lastHeight;
        Approach();
        owner.footSensor.SetEnable(false);
        owner.applyJumpMovement = true;
        owner.ignoreUpdateMoveSpeed = true;
        Animator.SetFloat(Cues.PreAttackSpeed, AvailableTargets.InitAirPreAttackAnimationSpeed(timer.Duration));
    }

    public override void Update()
    {
        timer.Update();
        var config = owner.airAttackConfig;
        if (config.currentTarget is { obj.ActiveInScene: true } target) config.maxHeight = target.slicableTarget.CurrentPosition.Y;
        owner.RiseTo(HeightAt(timer.NormalizedTime, config.maxHeight), ref lastHeight);
        if (timer.IsEnd) hsm.ChangeState(PlayerControllerStateName.AirAttackFallState);
    }

    public override void OnExit()
    {
        owner.applyJumpMovement = false;
        owner.ignoreUpdateMoveSpeed = false;

        // At somebody too close he leaps backwards, and would run on so when the leap is cut short.
        if (owner.MoveSpeed < 0) owner.MoveSpeed = owner.moveSpeedBackup;
    }

    /// <summary>His height over the share of the way.</summary>
    protected abstract float HeightAt(float t, float top);

    /// <summary>Never faster than he runs: rather he arrives later.</summary>
    private void Approach()
    {
        var config = owner.airAttackConfig;
        if (config.currentTarget?.slicableTarget.Locomotion is not { } target) return;
        var way = SplinePathHelper.DistanceBetweenTarget(target, owner.locomotion) - config.forwardOffset;
        owner.MoveSpeed = way / config.prepareDuration;
        if (owner.MoveSpeed <= owner.moveSpeedBackup) return;
        owner.MoveSpeed = owner.moveSpeedBackup;
        timer.Duration = way / owner.MoveSpeed;
    }
}
