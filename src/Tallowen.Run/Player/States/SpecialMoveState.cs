/*
 * Sets accelerationZoneSpeed anew in each frame and works in two ways, told apart by
 * isBossBattleAcceleration. The run up to a boss snaps him to the centre and ends itself by timer;
 * the stretch of road has no end in here and lasts until something else changes the state.
 */
using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Is driven on by a stretch of the road, or runs up to a boss.</summary>
internal sealed class SpecialMoveState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;

    public override void SwipeAside(LaneLocomotion.SwitchDirection side, bool isFree) => owner.StepAside(side, isFree);

    public override void OnEnter()
    {
        owner.ResetAnimator(resetAttack: false);
        owner.ignoreUpdateMoveSpeed = true;
        if (!owner.isBossBattleAcceleration) return;
        owner.AutoSnapToCenter();
        // Made only for the boss run, so Update mustn't read the timer before it has checked the
        // flag.
        timer = new Timer(owner.bossBattleAccelerationTime);
    }

    public override void Update()
    {
        owner.MoveSpeed = owner.moveConfig.accelerationZoneSpeed;
        if (!owner.isBossBattleAcceleration) return;
        timer.Update();
        if (!timer.IsEnd) return;
        hsm.ChangeState(PlayerControllerStateName.IdleState);
        owner.isBossBattleAcceleration = false;
        owner.ClearInput();
    }

    public override void OnExit()
    {
        // Clearing the boss flag here too keeps a run that was broken off from turning the next
        // stretch of road into a boss run.
        owner.ignoreUpdateMoveSpeed = owner.disableEdgeAnimation = owner.isBossBattleAcceleration = false;
        ParticleSystemPlayHelper.PlayFx(owner.boostFx, false);
        owner.boostController?.EnableAccelerationZoneAttack(false, GenericAttackType.None);
        CameraEffectManager.GetInstance()?.GetSpeedLine()?.Owner.Get<AutoReleaseObject>()?.StartRelease();
    }
}
