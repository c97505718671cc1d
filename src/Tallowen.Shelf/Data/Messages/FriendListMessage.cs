namespace Tallowen.Data.Messages;

/// <summary>Players whom the online service recommends as friends.</summary>
public sealed class FriendListMessage
{
    public List<Friend> list = [];
}
