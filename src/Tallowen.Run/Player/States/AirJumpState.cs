using Tallowen.Core.States;

namespace Tallowen.Run.Player.States;

/// <summary>Turns a somersault in the air and gains height once more.</summary>
internal sealed class AirJumpState(PlayerController owner, HierarchicalStateMachine hsm) : RunnerState(owner, hsm)
{
    private Timer timer;
    private float lastHeight;

    public override void OnEnter()
    {
        timer = new Timer(owner.airJumpConfig.duration);
        lastHeight = 0;
        Animator.SetTrigger(Cues.Jump);
        owner.applyJumpMovement = true;
        owner.Burst(owner.jumpFx, 0);
        owner.voice?.Play(RunnerVoice.Move.Flip);
    }

    public override void Update()
    {
        timer.Update();
        var config = owner.airJumpConfig;
        owner.RiseTo(config.curve.At(timer.NormalizedTime) * config.scaleY, ref lastHeight);
        if (timer.IsEnd) owner.HandleJumpEnd();
    }

    public override void OnExit()
    {
        owner.ResetPendingMove();
        owner.ResetAnimator(resetAttack: false);
        owner.applyJumpMovement = false;
    }
}
