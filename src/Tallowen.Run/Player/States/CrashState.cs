using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Has run into something for the last time.</summary>
internal sealed class CrashState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    public override void OnEnter()
    {
        ItemEffectManager.Instance?.DeadRemove();
        owner.attributeConfig.HP = 0;
        LieFor(owner.crashConfig.canColliderDuration);
        owner.deadOverridePosition = owner.Owner.WorldPosition;
        Animator.SetTrigger(Cues.CollideCan);
        owner.customization.PlayDizzyFx(true);
        ShowFace(owner.crashConfig.collideCanArgs);
        RunnerCamera.Instance?.SnapToTarget();
        owner.MoveSpeed = 0;
        owner.applyOverridePosition = owner.disableLocomotion = true;
        owner.Burst(owner.collideFx, 0.8f);
        ParticleSystemPlayHelper.PlayFx(owner.runFx, false);
    }

    public override void Update()
    {
        Sink(owner.moveConfig.fallSpeed);
        owner.deadOverridePosition = owner.Owner.WorldPosition;
        if (HasBeenSeen()) owner.Dead();
    }

    public override void OnExit()
    {
        owner.disableLocomotion = owner.applyOverridePosition = false;
        owner.Owner.Rotation = owner.locomotion.LocalRotation;
        if (owner.locomotion.CurrentSpline is { } spline) owner.locomotion.SetPosition(spline, owner.Owner.WorldPosition);
    }
}
