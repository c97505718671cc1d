namespace Tallowen.Run.Panels;

/// <summary>What a fallen runner had left to do: the boss before him, or the way.</summary>
public static class RestOfWay
{
    public static (string Text, float Done) Now
    {
        get
        {
            var boss = BossBattleController.Instance;
            if (boss is { IsFighting: true }) return ($"{boss.BossName}还剩{MathF.Ceiling(boss.HpFillAmount * 100)}%体力", 1 - boss.HpFillAmount);
            return MiniMapController.Instance is { } map ? ($"离{boss?.BossName ?? "末页"}只剩{map.DistanceRemain:#,0}米", map.Ratio) : ("", 0);
        }
    }

    /// <summary>For the screen of the results.</summary>
    public static RunEnding Ending
    {
        get
        {
            if (TaskViewModel.Instance is { HasReachedGoal: true }) return default;
            var (text, done) = Now;
            return new(Cause, text, done);
        }
    }

    private static RunEndCause Cause => BossBattleController.Instance is { IsFighting: true } ? RunEndCause.Boss : PlayerController.Instance?.deadType switch
    {
        PlayerController.DeadType.FallDownCliff => RunEndCause.Pit,
        PlayerController.DeadType.TakeDamage => RunEndCause.Extra,
        _ => RunEndCause.Obstacle,
    };
}
