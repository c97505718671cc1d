namespace Tallowen.Run.Powers.Changes;

/// <summary>He flies on a rocket, and is still protected for a moment when he has come down.</summary>
internal sealed class FlyingChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect)
    {
        runner.Hsm.ForceChangeState(PlayerControllerStateName.PrepareFlyState);
        runner.HintViewModel.AnimationEvent.SetTrigger();
        runner.HintViewModel.EnableFlyHint = true;
    }

    public override void End(PlayerController runner)
    {
        runner.saddle.Leave();
        runner.Wish(PlayerControllerStateName.FallState);
        runner.saddle.EndFlight();
        runner.Protect(PlayerController.InvincibleType.Revive);
    }
}
