namespace Tallowen.Data.Enumerations;

/// <summary>What the player has done with a mail.</summary>
public enum MailState
{
    Unread,
    Read,
    RewardClaimed,
}
