using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Strikes in the air and falls from the height of the target.</summary>
internal sealed class AirAttackFallState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private float lastHeight;

    public override void SwipeUp() => owner.LeapAtTarget(PlayerControllerStateName.PreAirComboState);

    public override void SwipeDown() => owner.Accept(PlayerControllerStateName.SlideState);

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree)
    {
        if (!owner.LeapAside(side)) owner.StrayInAir(side, isFree);
    }

    public override void OnEnter()
    {
        timer = new Timer(owner.airAttackConfig.fallDuration);
        owner.jumpConfig.jumpStartHeight = lastHeight = owner.Owner.WorldPosition.Y;
        owner.jumpConfig.jumpMovement = 0;
        owner.FeelForGround();
        Animator.SetTrigger(Cues.AirAttack);
        ParticleSystemPlayHelper.PlayFx(owner.airAttackFx, true);
        if (owner.availableTargets is { CurrentLockedIndicator: { } target } targets)
            targets.OnDamageTarget(target.slicableTarget.CurrentPosition, InputDirectionType.Jump);
        owner.MoveSpeed = owner.moveSpeedBackup;
        owner.SetMoveAnimationSpeed(0);
        owner.applyJumpMovement = true;
        owner.switchCount = 0;
    }

    public override void Update()
    {
        timer.Update();
        var config = owner.airAttackConfig;
        owner.RiseTo((config.curve.At(timer.NormalizedTime) * config.scaleY) + config.maxHeight, ref lastHeight);
        if (!timer.IsEnd) return;
        owner.verticalSpeed = owner.jumpConfig.curve.Keys[^1].In * config.scaleY;
        owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        ParticleSystemPlayHelper.PlayFx(owner.airAttackFx, false);
        Animator.Play(Poses.Null, Poses.Arms);
        owner.applyJumpMovement = false;
        owner.ShowLanding();
    }
}
