namespace Tallowen.Run.Powers.Changes;

/// <summary>Nothing hurts him.</summary>
internal sealed class InvincibleChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect) => runner.invincibleType = PlayerController.InvincibleType.Effect;

    public override void End(PlayerController runner) => runner.EndInvincibleEffect();
}
