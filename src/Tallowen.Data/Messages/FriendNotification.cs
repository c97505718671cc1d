/*
 * Keeps a request and its state in values numbered 0 to 4 in declaration order.
 */
namespace Tallowen.Data.Messages;

/// <summary>A request for friendship.</summary>
public sealed class FriendNotification : Message<FriendNotification>, INetworkObject
{
    public int InstanceID { get; set => Set(ref field, value, 0); }
    public string? UserID { get; set => Set(ref field, value, 1); }
    public string? UserName { get; set => Set(ref field, value, 2); }
    /// <summary>
    /// Travels as DateTime.ToBinary gives it, so its Kind goes with the ticks.
    /// </summary>
    public DateTime Time { get; set => Set(ref field, value, 3); }
    public FriendNotificationState State { get; set => Set(ref field, value, 4); }
}
