namespace Tallowen.Data.Enumerations;

/// <summary>Whether a mission is open, done or paid.</summary>
public enum MissionState
{
    Uncompleted,
    Completed,
    Claimed,
}
