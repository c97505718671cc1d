/*
 * Lets code that knows a value only as object use the typed methods of BitBuffer. Write picks the
 * entry by the value's run-time type, Read by the type the caller names, and both treat
 * enumerations as 32-bit numbers before consulting the tables. CanWrite and CanRead report only
 * what the tables hold.
 */
using Tallowen.Core.Binding;

namespace Tallowen.Data.Messages;

/// <summary>Writes and reads single values by their type at run time.</summary>
internal static class BoxedValues
{
    /// <summary>
    /// The cast in each entry selects the Write overload at compile time. Keys match exactly, so a
    /// derived type is not found.
    /// </summary>
    private static readonly Dictionary<Type, Action<BitBuffer, object>> Writers = new()
    {
        [typeof(bool)] = (b, v) => b.Write((bool)v),
        [typeof(byte)] = (b, v) => b.Write((byte)v),
        [typeof(short)] = (b, v) => b.Write((short)v),
        [typeof(ushort)] = (b, v) => b.Write((ushort)v),
        [typeof(int)] = (b, v) => b.Write((int)v),
        [typeof(uint)] = (b, v) => b.Write((uint)v),
        [typeof(long)] = (b, v) => b.Write((long)v),
        [typeof(float)] = (b, v) => b.Write((float)v),
        [typeof(string)] = (b, v) => b.Write((string)v),
        [typeof(byte[])] = (b, v) => b.Write((byte[])v),
        [typeof(DateTime)] = (b, v) => b.Write((DateTime)v),
        [typeof(TimeSpan)] = (b, v) => b.Write((TimeSpan)v),
        [typeof(ObjectWrapper)] = (b, v) => b.Write((ObjectWrapper)v),
    };

    /// <summary>
    /// The types differ from those of Writers: ulong is only here and byte[] only there, so ask
    /// CanWrite and CanRead separately.
    /// </summary>
    private static readonly Dictionary<Type, Func<BitBuffer, object>> Readers = new()
    {
        [typeof(bool)] = b => b.ReadBoolean(),
        [typeof(byte)] = b => b.ReadByte(),
        [typeof(short)] = b => b.ReadInt16(),
        [typeof(ushort)] = b => b.ReadUInt16(),
        [typeof(int)] = b => b.ReadInt32(),
        [typeof(uint)] = b => b.ReadUInt32(),
        [typeof(long)] = b => b.ReadInt64(),
        [typeof(ulong)] = b => b.ReadUInt64(),
        [typeof(float)] = b => b.ReadSingle(),
        [typeof(string)] = b => b.ReadString(),
        [typeof(DateTime)] = b => b.ReadDateTime(),
        [typeof(TimeSpan)] = b => b.ReadTimeSpan(),
        [typeof(ObjectWrapper)] = b => b.ReadObjectWrapper(),
    };

    /// <summary>
    /// Gives false for enumeration types, which Write accepts without a table entry.
    /// </summary>
    public static bool CanWrite(Type type) => Writers.ContainsKey(type);

    public static bool CanRead(Type type) => Readers.ContainsKey(type);

    public static void Write(BitBuffer buffer, object value)
    {
        var type = value.GetType();
        // LevelResult.LockedLevel is written as 4 in 32 bits; a number outside the range of int
        // makes the conversion throw.
        if (type.IsEnum) buffer.Write(Convert.ToInt32(value));
        else if (Writers.TryGetValue(type, out var write)) write(buffer, value);
        else throw new ArgumentException($"Failed to find write method for type {type.Name}");
    }

    /// <summary>An enumeration comes back as its number.</summary>
    public static object Read(BitBuffer buffer, Type type)
    {
        // The result is a boxed int, so the caller has to turn it into the enumeration.
        if (type.IsEnum) return buffer.ReadInt32();
        if (Readers.TryGetValue(type, out var read)) return read(buffer);
        throw new ArgumentException($"Failed to find read method for type {type.Name}");
    }
}
