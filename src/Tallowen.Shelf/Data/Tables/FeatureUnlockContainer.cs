namespace Tallowen.Data.Tables;

/// <summary>The missions that open features of the game.</summary>
public sealed class FeatureUnlockContainer
{
    public List<FeatureUnlockMissionData> UnlockMissions { get; init; } = [];
}
