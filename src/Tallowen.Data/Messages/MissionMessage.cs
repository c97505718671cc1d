/*
 * Tracks one mission without tiers; lacking Level, it numbers CurrentValue 1 where
 * LevelMissionMessage has 2.
 */
namespace Tallowen.Data.Messages;

/// <summary>Progress of one mission.</summary>
public sealed class MissionMessage : Message<MissionMessage>, IMissionMessage
{
    public int MissionID { get; set => Set(ref field, value, 0); }
    public int CurrentValue { get; set => Set(ref field, value, 1); }
    public MissionState State { get; set => Set(ref field, value, 2); }
}
