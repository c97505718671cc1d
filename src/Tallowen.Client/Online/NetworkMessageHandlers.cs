/*
 * Maps message ids to the delegates that read them, one per id. Registering, removing and looking
 * up work on one dictionary, and AddHandlers copies the entries of another table into it.
 */
namespace Tallowen.Client.Online;

/// <summary>Knows for each message id who reads it.</summary>
public sealed class NetworkMessageHandlers
{
    private static readonly ClassLogger Logger = new(typeof(NetworkMessageHandlers));

    private readonly Dictionary<ushort, NetworkMessageDelegate> handlers = [];

    public int Count => handlers.Count;

    /// <summary>Takes the place of an earlier handler of that id.</summary>
    public void RegisterHandler(ushort msgType, NetworkMessageDelegate? handler)
    {
        if (handler is null)
        {
            Logger.Error("Handler is null");
            return;
        }

        // A second registration only warns: the indexer below then overwrites the entry, where Add
        // would throw.
        if (handlers.ContainsKey(msgType)) Logger.Warn("Replace replace {0}", msgType);
        Logger.Trace("RegisterHandler msgType: {0} handler {1}", msgType, handler.Method.Name);
        handlers[msgType] = handler;
    }

    public void UnregisterHandler(ushort msgType)
    {
        if (handlers.Remove(msgType)) Logger.Trace("UnregisterHandler msgType: {0}", msgType);
        else Logger.Warn("Unregistered msgType {0}", msgType);
    }

    /// <summary>No id may be in both tables.</summary>
    public void AddHandlers(NetworkMessageHandlers newHandlers)
    {
        // Add throws on an id that is already here; the entries copied before it stay in.
        foreach (var (msgType, handler) in newHandlers.handlers) handlers.Add(msgType, handler);
    }

    /// <summary>
    /// Null for an id that nobody registered, so the caller must check.
    /// </summary>
    public NetworkMessageDelegate? GetHandler(ushort msgType) => handlers.GetValueOrDefault(msgType);
}
