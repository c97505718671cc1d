namespace Tallowen.Client.Stats;

/// <summary>Says how much is missing for the first star of an episode.</summary>
public static class Shortfall
{
    private const string Number = "{0}";

    /// <summary>"还差2枚赏钱", "慢了4秒"; empty once the star is earned.</summary>
    public static string Of(LevelData level, float value)
    {
        var isTime = level.TaskType == KPIType.TimeTicks;
        var missing = (int)MathF.Ceiling(isTime ? value - level.TargetValueA : level.TargetValueA - value);
        return missing <= 0 ? "" : isTime ? $"慢了{missing}秒" : $"还差{missing}{UnitOf(level.TaskTypeDescription)}";
    }

    /// <summary>What stands behind the number of "路上捡{0}枚赏钱".</summary>
    private static string UnitOf(string task) => task.IndexOf(Number, StringComparison.Ordinal) is >= 0 and var at ? task[(at + Number.Length)..] : "";
}
