namespace Tallowen.Data.Messages;

/// <summary>Hands on what a message brings: a listener that fails must not keep the rest from arriving.</summary>
internal static class Listeners
{
    private static readonly Log Log = new(typeof(Listeners));

    /// <param name="change">Stores the value; all that can fail in it is a listener.</param>
    /// <param name="owner">The message, or the dictionary of messages.</param>
    /// <param name="value">What was read.</param>
    public static void Tell<TOwner, TValue>(Action<TOwner, TValue> change, TOwner owner, TValue value)
    {
        try
        {
            change(owner, value);
        }
        catch (Exception fault)
        {
            Log.Error($"A listener to {typeof(TOwner).Name} failed", fault);
        }
    }
}
