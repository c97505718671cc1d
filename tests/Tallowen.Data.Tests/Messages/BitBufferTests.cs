/*
 * Checks that BitBuffer gives back what was written, at whatever bit a value begins, and that it
 * refuses input which can't be genuine. Reading follows the order of writing, because the caller
 * names the type each time. Writing and reading keep separate positions, so several tests use one
 * buffer for both.
 */
using Tallowen.Core.Binding;
using Tallowen.Data.Enumerations;
using Tallowen.Data.Messages;

namespace Tallowen.Data.Tests.Messages;

public class BitBufferTests
{
    /// <summary>
    /// Holds the extremes of the number types, an empty string, a character of several bytes and a
    /// text of 300 characters, whose length no longer fits into one byte.
    /// </summary>
    public static TheoryData<object> Values =>
    [
        true, (byte)200, short.MinValue, ushort.MaxValue, int.MinValue, uint.MaxValue, long.MinValue, -1.5f, "", "跑", new string('x', 300),
        new DateTime(2026, 2, 3), new DateTime(2026, 2, 3, 4, 5, 6, DateTimeKind.Local), TimeSpan.FromMinutes(-3),
    ];

    [Theory]
    [MemberData(nameof(Values))]
    public void Values_come_back_from_any_bit(object value)
    {
        // A capacity of 0 forces the buffer to grow from the very first write.
        var buffer = new BitBuffer(capacity: 0);
        for (var i = 0; i < 9; i++)
        {
            // The single bit shifts everything after it. A value that fills whole bytes thus
            // begins at bit 1, 2 and so on up to 7, then 0 and 1 again.
            buffer.Write(true);
            buffer.WriteBoxedObject(value);
        }

        // Reads from a new buffer, so the content and its length in bits have to be enough.
        buffer = new BitBuffer(buffer.Content, buffer.BitLength);
        for (var i = 0; i < 9; i++)
        {
            Assert.True(buffer.ReadBoolean());
            Assert.Equal(value, buffer.ReadBoxedObject(value.GetType()));
        }
    }

    [Fact]
    public void A_cut_or_forged_message_is_refused()
    {
        // The first text promises five bytes and brings one; the last has not even a length. Both
        // must end in InvalidDataException and not in an error of the array access.
        byte[][] broken = [[5, (byte)'a'], [0xFF, 0xFF, 0xFF, 0xFF, 0x07], [0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0x01], []];
        foreach (var bytes in broken) Assert.Throws<InvalidDataException>(() => Read(bytes));

        static string Read(byte[] bytes) => new BitBuffer(bytes, bytes.Length * 8).ReadString();
    }

    [Fact]
    public void Plain_records_travel_whole()
    {
        var buffer = new BitBuffer();
        buffer.WriteObject(null);
        buffer.WriteObject(new StoryLevelEndMessage { isClearLevel = true, valueDictionary = { [KPIType.Coin] = 12 } });
        buffer.WriteCollection<PlatformInfo>(null);

        Assert.Null(buffer.ReadObject<StoryLevelEndMessage>());
        var end = buffer.ReadObject<StoryLevelEndMessage>()!;
        Assert.True(end.isClearLevel);
        Assert.Equal(12, end.valueDictionary[KPIType.Coin]);
        // A missing collection comes back empty, whereas a missing object comes back as null.
        Assert.Empty(buffer.ReadCollection<PlatformInfo>());
    }

    [Fact]
    public void A_wrapped_value_may_not_name_any_class()
    {
        var buffer = new BitBuffer();
        buffer.Write(new ObjectWrapper { obj = ItemType.Weapon });
        buffer.Write(new ObjectWrapper { obj = 5L });
        // Writing this system enumeration succeeds; it is the reader that refuses the type. Its
        // value doesn't matter.
        buffer.Write(new ObjectWrapper { obj = new FileInfo("x").Attributes });

        Assert.Equal(ItemType.Weapon, buffer.ReadObjectWrapper().obj);
        Assert.Equal(5L, buffer.ReadObjectWrapper().obj);
        Assert.Throws<InvalidDataException>(() => buffer.ReadObjectWrapper());
    }

    [Fact]
    public void A_collection_holds_at_most_65535_entries()
    {
        var buffer = new BitBuffer();
        buffer.WritePrimitiveCollection(new bool[65535]);
        Assert.Equal(65535, buffer.ReadPrimitiveCollection<bool>().Count);
        // One entry more doesn't fit into a 16-bit count, where 65536 would turn into 0, so the
        // writer throws instead.
        Assert.Throws<ArgumentException>(() => buffer.WritePrimitiveCollection(new bool[65536]));
    }
}
