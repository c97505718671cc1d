namespace Tallowen.Run.Powers.Changes;

/// <summary>He tramples down what stands in his way.</summary>
internal sealed class GiantChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect) => runner.giant.Begin(effect as PlayerStateEffect);

    public override void End(PlayerController runner) => runner.giant.End();
}
