using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Sails through a gliding stretch; no swipe moves him.</summary>
internal sealed class GlideState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    public override void OnEnter()
    {
        Animator.Play(Poses.Glide, Poses.Legs);
        owner.ResetAnimator(resetAttack: false);
        Show(true);
    }

    public override void OnExit()
    {
        Animator.Play(Poses.Run, Poses.Legs);
        Show(false);
    }

    private void Show(bool flag)
    {
        CameraEffectManager.GetInstance()?.StartScreenEffect(CameraEffectManager.SpeedLine, flag);
        ParticleSystemPlayHelper.PlayFx(owner.normalGlideFx, flag);
    }
}
