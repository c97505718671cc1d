using Tallowen.Core.Binding;

namespace Tallowen.Server.Testing;

/// <summary>What developers may do to a player's documents. Only tools and tests reach it: it never stands behind a request.</summary>
public interface IServerAdmin
{
    void AdminSetPlayerProperty(string propertyName, ObjectWrapper wrapper);

    void AdminSetItemProperty(string itemID, string propertyName, ObjectWrapper wrapper);

    void AdminAddItem(ItemType itemType, string itemID);

    void AdminDailyReset();

    /// <summary>Calls a request by its name.</summary>
    void AdminRPC(string methodName, ObjectWrapper wrapper);

    void AdminRPC2(string methodName, ObjectWrapper valueA, ObjectWrapper valueB);
}
