namespace Tallowen.Data.Enumerations;

/// <summary>What became of a friend request.</summary>
public enum FriendNotificationState
{
    None,
    Received,
    Accepted,
    Rejected,
    Deleted,
}
