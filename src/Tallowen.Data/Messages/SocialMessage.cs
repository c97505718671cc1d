/*
 * Holds two observable dictionaries that are created with the message and changed in place; Visit
 * hands both to MessageParts, Friends before FriendNotifications.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>Friends and requests for friendship, by their id.</summary>
public sealed class SocialMessage : CompositeMessage<SocialMessage>
{
    public ObservableDictionary<int, Friend> Friends { get; } = [];
    public ObservableDictionary<int, FriendNotification> FriendNotifications { get; } = [];

    protected override void Visit(MessageParts parts)
    {
        parts.Dictionary(Friends);
        parts.Dictionary(FriendNotifications);
    }
}
