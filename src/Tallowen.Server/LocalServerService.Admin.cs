/*
 * Lets a developer change the player, the items and the day, and call the game's requests by name.
 * Values come in an ObjectWrapper and pass through Convert, which turns them by way of JSON into
 * the type that the property or parameter has. Property changes go through SetProperty and are
 * saved only if it succeeds. Both calls by name end in Call, which logs a failure instead of
 * throwing it on to the caller.
 */
using System.Reflection;
using Tallowen.Core.Binding;
using Tallowen.Core.Json;
using Tallowen.Server.Testing;

namespace Tallowen.Server;

// For developers.
public sealed partial class LocalServerService : IServerAdmin
{
    void IServerAdmin.AdminSetPlayerProperty(string propertyName, ObjectWrapper wrapper)
    {
        if (!SetProperty(player, propertyName, wrapper.obj, "Set player property failed: {0}")) return;
        SavePlayer();
        Logger.Debug("Set Player property {0} to {1}", propertyName, wrapper.obj);
    }

    void IServerAdmin.AdminSetItemProperty(string itemID, string propertyName, ObjectWrapper wrapper)
    {
        // Accessories are searched second, so an ordinary item wins if both have the same ID.
        if ((inventory.GetItem(itemID) ?? inventory.GetAccessoryItem(itemID)) is not { } item)
        {
            Logger.Warn("Failed to find item: {0}", itemID);
            return;
        }

        if (!SetProperty(item, propertyName, wrapper.obj, "Set inventory property failed: {0}")) return;
        SaveInventory();
        Logger.Debug("Set item {0} property {1} to {2}", itemID, propertyName, wrapper.obj);
    }

    void IServerAdmin.AdminAddItem(ItemType itemType, string itemID)
    {
        Logger.Debug("AdminAddItem ItemType: {0} ItemID: {1}", itemType, itemID);
        AddItem(itemType, itemID, 1);
        SavePlayer();
        SaveInventory();
    }

    void IServerAdmin.AdminDailyReset() => DailyReset();

    void IServerAdmin.AdminRPC(string methodName, ObjectWrapper wrapper) => Call(methodName, wrapper.obj);

    void IServerAdmin.AdminRPC2(string methodName, ObjectWrapper valueA, ObjectWrapper valueB) => Call(methodName, valueA.obj, valueB.obj);

    private void Call(string methodName, params object?[] values)
    {
        // Looks in the interface, which keeps the private methods of this class out of reach. The
        // number of values must match too: BuyShopItem fits one value and Login two, while BuyItem
        // with its three is refused.
        if (typeof(IServerService).GetMethod(methodName) is not { } method || method.GetParameters().Length != values.Length)
        {
            Logger.Warn("Call method {0} failed", methodName);
            return;
        }

        try
        {
            var arguments = method.GetParameters().Zip(values, (parameter, value) => Convert(value, parameter.ParameterType)).ToArray();
            // Runs at once on this object, not in the wrapper's queue. Without DoNotWrapExceptions
            // the log would show the message of the reflection wrapper instead of the real cause.
            method.Invoke(this, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        catch (Exception exception)
        {
            Logger.Warn("Call method {0} failed: {1}", methodName, exception.Message);
        }
    }

    /// <summary>The value may be written as a text: it becomes what the property holds.</summary>
    private static bool SetProperty(object owner, string name, object? value, string failure)
    {
        try
        {
            // An unknown name throws here so that it ends in the same warning as a value that does
            // not convert.
            var property = PropertyAccess.Find(owner.GetType(), name) ?? throw new ArgumentException($"There is no {name}");
            property.Set(owner, Convert(value, property.Type));
            return true;
        }
        catch (Exception exception) when (exception is ArgumentException or Newtonsoft.Json.JsonException)
        {
            Logger.Warn(failure, exception.Message);
            return false;
        }
    }

    /// <summary>
    /// The text "5" becomes the number 5 for an int property.
    /// </summary>
    private static object? Convert(object? value, Type type) => JsonExtension.FromJson(JsonExtension.ToJson(value), type);
}
