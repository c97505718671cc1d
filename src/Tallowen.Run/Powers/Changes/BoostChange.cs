namespace Tallowen.Run.Powers.Changes;

/// <summary>He runs faster and faster, through everything.</summary>
internal sealed class BoostChange : RunnerChange
{
    public override void Begin(PlayerController runner, BaseEffect effect)
    {
        runner.MoveType = PlayerController.PlayerMoveType.SpeedUp;
        runner.StartBoost(BoostController.AttackType.Boost, GenericAttackType.PlayerBoost);
    }

    public override void End(PlayerController runner)
    {
        runner.MoveType = PlayerController.PlayerMoveType.Normal;
        runner.boostController?.EndBoost(BoostController.AttackType.Boost);
    }
}
