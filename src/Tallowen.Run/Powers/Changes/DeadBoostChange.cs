namespace Tallowen.Run.Powers.Changes;

/// <summary>He runs on after his death, and dies at its end.</summary>
internal sealed class DeadBoostChange : RunnerChange
{
    public override bool LocksSkill => false;

    public override void End(PlayerController runner)
    {
        if (!runner.IsBeyondWishes) runner.Die(PlayerControllerStateName.DeadState);
    }
}
