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

        // At once, or the end of this boost would take away the one that comes next.
        if (runner is { IsDriving: true, IsDead: false }) runner.Hsm.ForceChangeState(PlayerControllerStateName.IdleState);
        else runner.Wish(PlayerControllerStateName.IdleState);
        runner.BeginMercy();
    }
}
