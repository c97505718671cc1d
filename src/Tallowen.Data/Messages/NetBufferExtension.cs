/*
 * Extends the bit buffer with the forms that messages and their parts use. Sizes and counts go
 * ahead of the contents as 16-bit numbers, and each reader must take items in the order its writer
 * put them. Dictionary deltas build on the simpler forms: DictionaryShadow works out the changes,
 * and keys, new messages and changed messages follow one another.
 */
using Tallowen.Core.Binding;
using Tallowen.Core.Json;

namespace Tallowen.Data.Messages;

/// <summary>The forms in which dates, records, collections and message dictionaries travel in a bit buffer.</summary>
public static class NetBufferExtension
{
    /// <summary>
    /// The largest length or count that fits the 16-bit prefix.
    /// </summary>
    private const int Max = ushort.MaxValue;

    /// <summary>
    /// ToBinary packs the Kind with the ticks; a local time is adjusted to the reader's time zone.
    /// </summary>
    public static void Write(this BitBuffer buffer, DateTime date) => buffer.Write(date.ToBinary());

    public static DateTime ReadDateTime(this BitBuffer buffer) => DateTime.FromBinary(buffer.ReadInt64());

    public static void Write(this BitBuffer buffer, TimeSpan duration) => buffer.Write(duration.Ticks);

    public static TimeSpan ReadTimeSpan(this BitBuffer buffer) => new(buffer.ReadInt64());

    /// <summary>A plain record with its length; null has none.</summary>
    public static void WriteObject(this BitBuffer buffer, object? record)
    {
        var bytes = record is null ? [] : JsonExtension.ToBson(record);
        // Without this check the cast below would wrap: 65,536 bytes would be announced as 0 and
        // read back as null.
        if (bytes.Length > Max) throw new ArgumentException("Object exceed max size");
        buffer.Write((ushort)bytes.Length);
        buffer.Write(bytes);
    }

    public static object? ReadObject(this BitBuffer buffer, Type type)
    {
        var length = buffer.ReadUInt16();
        // Zero length is the sign for null, as WriteObject leaves it.
        return length == 0 ? null : JsonExtension.FromBson(buffer.ReadBytes(length), type);
    }

    public static T? ReadObject<T>(this BitBuffer buffer) => (T?)buffer.ReadObject(typeof(T));

    /// <summary>A value of any type, which travels with the type's name.</summary>
    public static void Write(this BitBuffer buffer, ObjectWrapper wrapper)
    {
        // A wrapper must hold a value, since its runtime type is what gets written.
        var type = wrapper.obj!.GetType();
        // The assembly goes by its simple name, without version or culture.
        buffer.Write($"{type.FullName}, {type.Assembly.GetName().Name}");
        buffer.Write(JsonExtension.ToJson(wrapper.obj));
    }

    public static ObjectWrapper ReadObjectWrapper(this BitBuffer buffer)
    {
        // The name has to be read first: it gives the type into which the JSON text after it is
        // parsed.
        var type = WrappedTypes.Find(buffer.ReadString());
        return new ObjectWrapper { obj = JsonExtension.FromJson(buffer.ReadString(), type) };
    }

    /// <summary>Whether a value of this type can be written by its type alone and read back.</summary>
    public static bool IsSerializableType(Type type) => !type.IsEnum && BoxedValues.CanWrite(type) && BoxedValues.CanRead(type);

    public static void WriteBoxedObject(this BitBuffer buffer, object value) => BoxedValues.Write(buffer, value);

    public static object ReadBoxedObject(this BitBuffer buffer, Type type) => BoxedValues.Read(buffer, type);

    public static T ReadBoxedObject<T>(this BitBuffer buffer)
    {
        var value = buffer.ReadBoxedObject(typeof(T));
        // An enumeration is rebuilt from its number; any other value type must come boxed as
        // exactly T, because the cast unboxes and does not convert.
        return typeof(T).IsEnum ? (T)Enum.ToObject(typeof(T), value) : (T)value;
    }

    /// <summary>Plain records; a missing collection travels as an empty one.</summary>
    public static void WriteCollection<T>(this BitBuffer buffer, IReadOnlyCollection<T>? records)
    {
        buffer.WriteCount(records?.Count ?? 0);
        // A null record inside the collection keeps its place as a zero length.
        foreach (var record in records ?? []) buffer.WriteObject(record);
    }

    public static void ReadCollection<T>(this BitBuffer buffer, ICollection<T> records)
    {
        // The target is emptied first, so what it held does not mix with what arrives.
        records.Clear();
        for (var left = buffer.ReadUInt16(); left > 0; left--) records.Add(buffer.ReadObject<T>()!);
    }

    public static List<T> ReadCollection<T>(this BitBuffer buffer)
    {
        var records = new List<T>();
        buffer.ReadCollection(records);
        return records;
    }

    public static void WritePrimitiveCollection<T>(this BitBuffer buffer, IReadOnlyCollection<T> values)
        where T : notnull
    {
        buffer.WriteCount(values.Count);
        foreach (var value in values) buffer.WriteBoxedObject(value);
    }

    public static void ReadPrimitiveCollection<T>(this BitBuffer buffer, ICollection<T> values)
    {
        values.Clear();
        for (var left = buffer.ReadUInt16(); left > 0; left--) values.Add(buffer.ReadBoxedObject<T>());
    }

    public static List<T> ReadPrimitiveCollection<T>(this BitBuffer buffer)
    {
        var values = new List<T>();
        buffer.ReadPrimitiveCollection(values);
        return values;
    }

    public static void WriteMessage(this BitBuffer buffer, IMessage message) => message.Serialize(buffer);

    public static void ReadMessage(this BitBuffer buffer, IMessage message) => message.Deserialize(buffer);

    /// <summary>
    /// Each key is followed directly by its message, which has no length of its own. A Message
    /// writes just its marked values and clears the marks, so whoever wants whole entries must set
    /// all marks beforehand.
    /// </summary>
    public static void WriteMessageDictionary<TKey, TValue>(this BitBuffer buffer, IReadOnlyCollection<KeyValuePair<TKey, TValue>> entries)
        where TKey : notnull
        where TValue : IMessage
    {
        buffer.WriteCount(entries.Count);
        foreach (var (key, message) in entries)
        {
            buffer.WriteBoxedObject(key);
            message.Serialize(buffer);
        }
    }

    public static void ReadMessageDictionary<TKey, TValue>(this BitBuffer buffer, IDictionary<TKey, TValue> entries)
        where TValue : IMessage, new()
    {
        entries.Clear();
        for (var left = buffer.ReadUInt16(); left > 0; left--)
        {
            var key = buffer.ReadBoxedObject<TKey>();
            var message = new TValue();
            // The message is filled before it is added, so the dictionary receives it complete. A
            // repeated key makes Add throw.
            message.Deserialize(buffer);
            entries.Add(key, message);
        }
    }

    /// <summary>Reads changes into the messages that are there already.</summary>
    public static void PopulateMessageDictionary<TKey, TValue>(this BitBuffer buffer, IDictionary<TKey, TValue> entries)
        where TValue : IMessage
    {
        for (var left = buffer.ReadUInt16(); left > 0; left--)
        {
            var key = buffer.ReadBoxedObject<TKey>();
            // An unknown key cannot be skipped: without a length, only the message itself can tell
            // where its bytes end.
            if (!entries.TryGetValue(key, out var message)) throw new KeyNotFoundException($"Invalid key {key}");
            message.Deserialize(buffer);
        }
    }

    /// <summary>Removed keys, then new entries, then changed ones, each by rising key.</summary>
    public static void WriteMessageDictionaryDelta<TKey, TValue>(
        this BitBuffer buffer, IDictionary<TKey, TValue> entries, DictionaryShadow<TKey, TValue> shadow)
        where TKey : notnull
        where TValue : class, IMessage, IMarkable
    {
        // This must come first, as it fills the three lists and marks new entries entirely. If a
        // and b were sent and now a has changed, b is gone and c is new, then b, c and a travel in
        // that order.
        shadow.SyncMessageDictionary(entries);
        buffer.WritePrimitiveCollection(shadow.Removed);
        buffer.WriteMessageDictionary(shadow.Added);
        buffer.WriteMessageDictionary(shadow.Updated);
    }

    public static void ReadMessageDictionaryDelta<TKey, TValue>(this BitBuffer buffer, IDictionary<TKey, TValue> entries)
        where TKey : notnull
        where TValue : IMessage, new()
    {
        // Removals go first to free the keys of replaced entries. The key is read outside the
        // guarded call, so only the removal and its listeners are covered by it.
        for (var left = buffer.ReadUInt16(); left > 0; left--) Listeners.Tell(static (all, key) => all.Remove(key), entries, buffer.ReadBoxedObject<TKey>());
        // New entries are gathered apart, so that all of them are read before the first one
        // reaches a listener.
        var added = new Dictionary<TKey, TValue>();
        buffer.ReadMessageDictionary(added);
        // Tell would log the exception of a failing Add and go on, so a key clash has to be found
        // here, before anything is added.
        if (added.Keys.Any(entries.ContainsKey)) throw new ArgumentException("An item with the same key has already been added.");
        foreach (var entry in added) Listeners.Tell(static (all, one) => all.Add(one.Key, one.Value), entries, entry);
        // Changed entries come last and are read into the objects already in the dictionary, which
        // keeps references to them valid.
        buffer.PopulateMessageDictionary(entries);
    }

    private static void WriteCount(this BitBuffer buffer, int count)
    {
        // Throws before the count is written; 65,535 is still allowed, and one more would wrap to
        // 0.
        if (count > Max) throw new ArgumentException("Count exceed max value");
        buffer.Write((ushort)count);
    }
}
