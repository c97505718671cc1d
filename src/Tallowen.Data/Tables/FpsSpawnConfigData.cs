namespace Tallowen.Data.Tables;

/// <summary>One bow episode: arrows, marks and waves.</summary>
public sealed class FpsSpawnConfigData
{
    [RefersTo<LevelData>]
    public int LevelID { get; init; }

    public int ArrowCount { get; init; }

    /// <summary>One for each star.</summary>
    public List<Reward> Rewards { get; init; } = [];

    /// <summary>Hits that earn the three stars.</summary>
    public List<int> TargetValues { get; init; } = [];

    public List<SpawnConfigItem> ConfigItems { get; init; } = [];
}
