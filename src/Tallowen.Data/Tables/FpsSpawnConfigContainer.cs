/*
 * Root of Client/FpsSpawnData, whose rows GameDataSet indexes by LevelID.
 */
namespace Tallowen.Data.Tables;

/// <summary>The bow episodes.</summary>
public sealed class FpsSpawnConfigContainer
{
    public List<FpsSpawnConfigData> ConfigData { get; init; } = [];
}
