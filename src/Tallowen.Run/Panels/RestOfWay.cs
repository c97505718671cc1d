namespace Tallowen.Run.Panels;

/// <summary>What a fallen runner had left to do: the boss before him, or the way.</summary>
public static class RestOfWay
{
    /// <summary>Share of the way from which the rest of it sounds short.</summary>
    private const float Near = 0.6f;

    public static (string Text, float Done) Now
    {
        get
        {
            var boss = BossBattleController.Instance;
            if (boss is { IsFighting: true }) return ($"{boss.BossName}还剩{MathF.Ceiling(boss.HpFillAmount * 100)}%体力", 1 - boss.HpFillAmount);
            if (MiniMapController.Instance is not { } map) return ("", 0);
            var goal = boss?.BossName ?? "末页";
            return (map.Ratio < Near ? $"跑了{PlayerController.Instance?.Distance ?? 0:#,0}米，{goal}还在等" : $"离{goal}只剩{map.DistanceRemain:#,0}米", map.Ratio);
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
