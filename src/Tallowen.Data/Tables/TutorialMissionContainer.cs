namespace Tallowen.Data.Tables;

/// <summary>What the menu guide waits for.</summary>
public sealed class TutorialMissionContainer
{
    public List<TutorialMissionData> MissionItems { get; init; } = [];
}
