using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Sinks down, lifts a hand to the audience and lies there.</summary>
internal sealed class DeadState(PlayerController owner, HierarchicalStateMachine hsm) : DyingState(owner, hsm)
{
    public override void OnEnter()
    {
        ItemEffectManager.Instance?.DeadRemove();
        owner.attributeConfig.HP = 0;
        owner.disableLocomotion = owner.applyOverridePosition = true;
        owner.deadOverridePosition = owner.Owner.WorldPosition;
        Animator.SetTrigger(Cues.Crash);
        LieFor(owner.deadDuration);
        if (owner.deadType != PlayerController.DeadType.FallDownCliff) owner.customization.PlayDizzyFx(true);
        owner.MoveSpeed = 0;
        CameraEffectManager.GetInstance()?.ResumeCameraImmediately();
        ShowFace(owner.deadCameraArgs);

        owner.characterController.center = owner.gaintCenter;
        RunnerCamera.Instance?.SnapToTarget();
        ParticleSystemPlayHelper.PlayFx(owner.runFx, false);
        ParticleSystemPlayHelper.PlayFx(owner.rollingConfig.slideFx, false);
    }

    public override void Update()
    {
        if (HasBeenSeen())
        {
            owner.disableLocomotion = false;
            owner.Dead();
        }

        Sink(owner.moveConfig.fallSpeed);
        if (owner.deadType != PlayerController.DeadType.FallDownCliff) owner.deadOverridePosition = owner.Owner.WorldPosition;
    }

    public override void OnExit()
    {
        owner.characterController.center = owner.rollingConfig.srcCenter;
        owner.applyOverridePosition = false;
    }
}
