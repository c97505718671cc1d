/*
 * Wraps steps, rewards and missions together, since a step names the other two by id.
 */
namespace Tallowen.Data.Tables;

/// <summary>The ladder.</summary>
public sealed class LadderTournamentContainer
{
    public List<LadderGroupData> Groups { get; init; } = [];

    public List<LadderRewardData> Rewards { get; init; } = [];

    public List<LadderMissionData> Missions { get; init; } = [];
}
