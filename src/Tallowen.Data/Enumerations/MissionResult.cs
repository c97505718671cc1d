namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of claiming a mission, star treasure or VIP reward.</summary>
public enum MissionResult
{
    Success,
    InvalidMissionID,
    UncompletedMission,
    AlreadyClaimed,
    NeedOnline,
}
