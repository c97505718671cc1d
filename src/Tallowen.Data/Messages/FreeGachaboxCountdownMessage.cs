namespace Tallowen.Data.Messages;

/// <summary>How long it is until the next free draw.</summary>
public sealed class FreeGachaboxCountdownMessage
{
    public GachaboxType FreeType;
    public bool HasCountdown;
    public TimeSpan Countdown;
}
