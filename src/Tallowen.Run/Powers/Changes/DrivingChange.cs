namespace Tallowen.Run.Powers.Changes;

/// <summary>He drives a car.</summary>
internal sealed class DrivingChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect)
    {
        runner.Hsm.ForceChangeState(PlayerControllerStateName.PrepareDriveState);
        runner.HintViewModel.AnimationEvent.SetTrigger();
        runner.HintViewModel.EnableCarHint = true;
    }

    public override void End(PlayerController runner)
    {
        runner.saddle.Leave();
        runner.Wish(PlayerControllerStateName.IdleState);
    }
}
