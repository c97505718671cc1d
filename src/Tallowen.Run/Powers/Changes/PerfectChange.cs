namespace Tallowen.Run.Powers.Changes;

/// <summary>Each of his blows is a perfect one.</summary>
internal sealed class PerfectChange : RunnerChange
{
    public override bool LocksSkill => false;

    public override void Begin(PlayerController runner, BaseEffect effect) => Set(runner, true);

    public override void End(PlayerController runner) => Set(runner, false);

    private static void Set(PlayerController runner, bool mustPerfect)
    {
        if (runner.perfectAttackController is { } attacks) attacks.mustPerfect = mustPerfect;
    }
}
