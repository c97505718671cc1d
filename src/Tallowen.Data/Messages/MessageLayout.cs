/*
 * Writes the marks of a message and then its marked values, and reads them back by the same rule.
 * The table of values is built once for each message class by reflection and shared by all its
 * objects. Both sides must declare the same properties in the same order, because neither names
 * nor types are sent.
 */
using System.Reflection;

namespace Tallowen.Data.Messages;

/// <summary>The values of one class of messages in their order on the wire.</summary>
internal static class MessageLayout<TMessage>
    where TMessage : class
{
    private static readonly MessageValue<TMessage>[] Values = [.. Properties().Select(MessageValue<TMessage>.Of)];

    public static void Write(TMessage message, int marks, BitBuffer buffer)
    {
        WriteMarks(marks, buffer);
        for (var i = 0; i < Values.Length; i++)
        {
            // Marks of 5, binary 101, send values 0 and 2. An int has room for 32 values.
            if ((marks & (1 << i)) != 0) Values[i].Write(message, buffer);
        }
    }

    public static void Read(TMessage message, BitBuffer buffer)
    {
        var marks = ReadMarks(buffer);
        for (var i = 0; i < Values.Length; i++)
        {
            if ((marks & (1 << i)) != 0) Values[i].Read(message, buffer);
        }
    }

    private static void WriteMarks(int marks, BitBuffer buffer)
    {
        // The narrowing drops or keeps bits beyond the last value without harm, since both loops
        // stop at Values.Length.
        if (Values.Length > 16) buffer.Write(marks);
        else if (Values.Length > 8) buffer.Write((short)marks);
        else if (Values.Length > 0) buffer.Write((byte)marks);
    }

    private static int ReadMarks(BitBuffer buffer) => Values.Length switch
    {
        > 16 => buffer.ReadInt32(),
        > 8 => buffer.ReadInt16(),
        > 0 => buffer.ReadByte(),
        _ => 0,
    };

    // The token of a member grows in the order of declaration.
    private static IEnumerable<PropertyInfo> Properties() =>
        from property in typeof(TMessage).GetProperties(BindingFlags.Instance | BindingFlags.Public)
        where property.CanWrite && MessageValue<TMessage>.Supports(property.PropertyType)
        orderby property.MetadataToken
        select property;
}
