namespace Tallowen.Data.Enumerations;

/// <summary>Outcome of a friend request.</summary>
public enum FriendResult
{
    Success,
    Failed,
    InvalidFriendID,
    InvalidNotificationID,
    InvalidNotificationState,
    AlreadyBeenFriends,
}
