namespace Tallowen.Data.Tables;

/// <summary>What opens a feature of the game.</summary>
public sealed class FeatureUnlockMissionData
{
    public int MissionID { get; init; }

    public FeatureUnlockFlag Feature { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }
}
