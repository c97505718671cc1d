namespace Tallowen.Data.Enumerations;

/// <summary>How far a treasure box is on its way to being opened.</summary>
public enum GachaboxOpenState
{
    Pending,
    Countdown,
    Complete,
}
