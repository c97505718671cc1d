namespace Tallowen.Run.Powers.Changes;

/// <summary>He hops along on a spring.</summary>
internal sealed class SpringChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect) => runner.Hsm.ChangeState(PlayerControllerStateName.SpringRunState);

    public override void End(PlayerController runner)
    {
        runner.saddle.Leave();
        runner.WishToStandOrFall();
    }
}
