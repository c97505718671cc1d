/*
 * Describes one story mission: the KPI it is measured by, its target and starting values, the page
 * it names and its rewards.
 */
namespace Tallowen.Data.Tables;

/// <summary>A mission that follows the story.</summary>
public sealed class StorylineMissionData
{
    public int MissionID { get; init; }

    /// <summary>
    /// The enum value itself is the key of the KPIConfig row that must exist.
    /// </summary>
    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public int InitialValue { get; init; }

    public string Description { get; init; } = "";

    public string PanelName { get; init; } = "";

    public OpenPageType PageName { get; init; }

    public int ExperienceValue { get; init; }

    public List<Reward> Rewards { get; init; } = [];
}
