namespace Tallowen.Data.Messages;

/// <summary>The progress of any kind of mission, as the rules read and write it.</summary>
public interface IMissionMessage
{
    int MissionID { get; set; }

    int CurrentValue { get; set; }

    MissionState State { get; set; }
}
