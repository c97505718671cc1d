/*
 * Binds a property's accessors to the buffer calls for its type. MessageLayout first asks
 * Supports, then has Of build one carrier per property; Write and Read later run through
 * delegates, without reflection on each call.
 */
using System.Reflection;

namespace Tallowen.Data.Messages;

/// <summary>Carries one value of a message into a buffer and back through its property.</summary>
internal abstract class MessageValue<TMessage>
    where TMessage : class
{
    public static bool Supports(Type type) =>
        type.IsEnum || type == typeof(int) || type == typeof(long) || type == typeof(float)
        || type == typeof(bool) || type == typeof(string) || type == typeof(DateTime);

    /// <summary>
    /// Expects a type that Supports accepts: whatever matches no case is treated as an int, and
    /// binding its accessors would fail if they did not fit.
    /// </summary>
    public static MessageValue<TMessage> Of(PropertyInfo property)
    {
        var type = property.PropertyType;
        if (type == typeof(long)) return new Typed<long>(property, (b, v) => b.Write(v), b => b.ReadInt64());
        if (type == typeof(float)) return new Typed<float>(property, (b, v) => b.Write(v), b => b.ReadSingle());
        if (type == typeof(bool)) return new Typed<bool>(property, (b, v) => b.Write(v), b => b.ReadBoolean());
        if (type == typeof(string)) return new Typed<string?>(property, (b, v) => b.Write(v), b => b.ReadString());
        if (type == typeof(DateTime)) return new Typed<DateTime>(property, (b, v) => b.Write(v), b => b.ReadDateTime());

        // Accessors of enumerations fit delegates of their number.
        return new Typed<int>(property, (b, v) => b.Write(v), b => b.ReadInt32());
    }

    public abstract void Write(TMessage message, BitBuffer buffer);

    public abstract void Read(TMessage message, BitBuffer buffer);

    private sealed class Typed<T>(PropertyInfo property, Action<BitBuffer, T> write, Func<BitBuffer, T> read) : MessageValue<TMessage>
    {
        /// <summary>
        /// The delegates are bound to no object; they take the message as first argument, so one
        /// carrier serves all messages of the class.
        /// </summary>
        private readonly Func<TMessage, T> get = property.GetMethod!.CreateDelegate<Func<TMessage, T>>();
        private readonly Action<TMessage, T> set = property.SetMethod!.CreateDelegate<Action<TMessage, T>>();

        public override void Write(TMessage message, BitBuffer buffer) => write(buffer, get(message));

        /// <summary>
        /// The value is read before Tell is entered, so a fault in the buffer reaches the caller,
        /// while a failing listener is logged and the next value is still read.
        /// </summary>
        public override void Read(TMessage message, BitBuffer buffer) => Listeners.Tell(set, message, read(buffer));
    }
}
