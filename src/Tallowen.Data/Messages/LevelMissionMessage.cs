namespace Tallowen.Data.Messages;

/// <summary>Progress of one mission that goes on from tier to tier.</summary>
public sealed class LevelMissionMessage : Message<LevelMissionMessage>, IMissionMessage
{
    public int MissionID { get; set => Set(ref field, value, 0); }
    public int Level { get; set => Set(ref field, value, 1); }
    public int CurrentValue { get; set => Set(ref field, value, 2); }
    public MissionState State { get; set => Set(ref field, value, 3); }
}
