namespace Tallowen.Core;

/// <summary>How long a day is for the daily rules of this running game.</summary>
internal sealed class DaySlot
{
    public TimeSpan Length { get; set; } = TimeSpan.FromDays(1);
}
