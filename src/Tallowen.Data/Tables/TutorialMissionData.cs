namespace Tallowen.Data.Tables;

/// <summary>Something the menu guide waits for.</summary>
public sealed class TutorialMissionData
{
    public int MissionID { get; init; }

    [RefersTo<KPIConfig>]
    public KPIType Type { get; init; }

    public int TargetValue { get; init; }

    public int InitialValue { get; init; }
}
