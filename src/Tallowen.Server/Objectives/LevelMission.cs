namespace Tallowen.Server.Objectives;

/// <summary>A mission that goes on from step to step, up to the target of the last one.</summary>
public sealed class LevelMission(IMissionMessage message, KPIConfig kpi, long maxTargetValue, long currentTargetValue)
    : Mission(message, kpi, maxTargetValue), ILevelObjective
{
    /// <summary>Moved on when the current step is claimed.</summary>
    public long CurrentTargetValue { get; set; } = currentTargetValue;

    public bool CurrentLevelCompleted => State == MissionState.Uncompleted && Reaches(CurrentTargetValue);

    public void OnCurrentComplete() => Complete();
}
