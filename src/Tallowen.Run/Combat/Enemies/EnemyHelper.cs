namespace Tallowen.Run.Combat.Enemies;

/// <summary>What enemies and bosses share: how they move along their lane, and what their end pays.</summary>
public static class EnemyHelper
{
    /// <summary>Takes a boss one step along his lane.</summary>
    public static void EnemyUpdateTransform(LaneLocomotion locomotion, bool disabled, CapsuleMover mover, float fallSpeed)
    {
        if (disabled) return;
        if (mover.Owner.ActiveInScene)
        {
            locomotion.UpdateLocomotion();
            mover.Move((locomotion.WorldPosition - mover.Owner.WorldPosition) with { Y = fallSpeed * Clock.Delta });
        }

        mover.Owner.Rotation = locomotion.LocalRotation;
    }

    /// <summary>Pays for the end of a boss.</summary>
    public static void EnemyStatistic(IEnemy enemy, IReadOnlyList<KPIType> tasks)
    {
        if (GameData.Instance is { DataSource: var sheet } run)
        {
            run.Score += GameData.CalculateFloatScore(enemy.Score);
            run.Exp += enemy.Exp;
            PayCoins(run, sheet.GetFloatParameter(ModifyDataType.KillEnemyExtraCoin));
            CutCoolDown(sheet);
        }

        if (FeverTimeViewModel.Instance is { } fever) fever.CurrentValue += enemy.FeverEnergy;
        Count(tasks);
    }

    /// <summary>Adds one to each.</summary>
    internal static void Count(IReadOnlyList<KPIType> tasks)
    {
        if (TaskViewModel.Instance is not { } counters) return;
        for (var i = 0; i < tasks.Count; i++) counters.AddData(1, tasks[i]);
    }

    /// <summary>Begins a change to the lane on that side; false if there is none.</summary>
    internal static bool SwitchLane(LaneLocomotion way, EenemySwitchDirection side)
    {
        var isLeft = side == EenemySwitchDirection.Left;
        if ((isLeft ? way.CurrentLane?.leftSpline : way.CurrentLane?.rightSpline) is null) return false;
        way.SwitchLane(isLeft ? LaneLocomotion.SwitchDirection.Left : LaneLocomotion.SwitchDirection.Right);
        return true;
    }

    internal static void PayCoins(GameData run, float coins)
    {
        run.GoldNumber += coins;
        ScoreAddController.Instance?.AddCoinItem((int)coins);
    }

    /// <summary>Each enemy seen off brings the hero's skill nearer.</summary>
    internal static void CutCoolDown(GameDataSourceModel sheet)
    {
        if (PlayerController.Instance is not null)
            SkillManager.Instance?.CharacterSkill?.ApplyCoolDownTime(sheet.GetFloatParameter(ModifyDataType.KillEnemySkillCoolDown));
    }
}
