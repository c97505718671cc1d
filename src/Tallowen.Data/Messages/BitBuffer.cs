/*
 * Stores values in a growing byte array without padding between them. Every typed Write ends in
 * WriteBits, which appends at bitLength, and every typed Read ends in ReadBits, which takes from
 * position; neither moves the other's cursor. No types are stored, so a reader must ask for the
 * same types in the same order as they were written.
 */
using System.Buffers.Binary;
using System.Text;

namespace Tallowen.Data.Messages;

/// <summary>Values packed bit after bit, lowest first: written at the end, read from the front.</summary>
public sealed class BitBuffer
{
    // Eight bytes are written at once and may begin within the last used one.
    private const int Slack = 16;

    private byte[] data;
    private int bitLength;
    private int position;

    public BitBuffer(int capacity = 256) => data = new byte[capacity + Slack];

    /// <summary>For reading what has arrived; the bytes are copied.</summary>
    public BitBuffer(ReadOnlySpan<byte> content, int bitLength)
        : this(content.Length)
    {
        // The product is a long, so a large content cannot overflow it.
        ArgumentOutOfRangeException.ThrowIfGreaterThan((long)bitLength, content.Length * 8L);
        ArgumentOutOfRangeException.ThrowIfNegative(bitLength);
        content.CopyTo(data);
        this.bitLength = bitLength;
    }

    public int BitLength => bitLength;

    /// <summary>Where the next value is read, in bits.</summary>
    public int Position
    {
        get => position;
        set
        {
            // Position may equal bitLength, which means that everything has been read.
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            ArgumentOutOfRangeException.ThrowIfGreaterThan(value, bitLength);
            position = value;
        }
    }

    /// <summary>All that was written; the last byte is filled up with zeros.</summary>
    public ReadOnlySpan<byte> Content => data.AsSpan(0, (bitLength + 7) / 8);

    public void Write(bool value) => WriteBits(value ? 1UL : 0, 1);

    public void Write(byte value) => WriteBits(value, 8);

    /// <summary>
    /// The cast to ushort stops sign extension: -1 becomes 0xFFFF, not 64 set bits, which would
    /// spill into the bits after this value.
    /// </summary>
    public void Write(short value) => WriteBits((ushort)value, 16);

    public void Write(ushort value) => WriteBits(value, 16);

    public void Write(int value) => WriteBits((uint)value, 32);

    public void Write(uint value) => WriteBits(value, 32);

    public void Write(long value) => WriteBits((ulong)value, 64);

    public void Write(ulong value) => WriteBits(value, 64);

    public void Write(float value) => WriteBits(BitConverter.SingleToUInt32Bits(value), 32);

    /// <summary>The bytes alone, without their count.</summary>
    public void Write(ReadOnlySpan<byte> bytes)
    {
        // Makes room once for the whole run, so the loop does not grow the array step by step.
        Reserve(bytes.Length * 8L);
        foreach (var value in bytes) WriteBits(value, 8);
    }

    public void Write(byte[] bytes) => Write(bytes.AsSpan());

    /// <summary>The count of its bytes, seven bits at a time, then the bytes; null reads back as empty.</summary>
    public void Write(string? text)
    {
        var bytes = Encoding.UTF8.GetBytes(text ?? "");
        var count = (uint)bytes.Length;
        // The high bit says that another byte follows. A count of 300 is written as 0xAC, then
        // 0x02.
        for (; count >= 0x80; count >>= 7) Write((byte)(count | 0x80));
        Write((byte)count);
        Write(bytes);
    }

    public bool ReadBoolean() => ReadBits(1) != 0;

    public byte ReadByte() => (byte)ReadBits(8);

    public short ReadInt16() => (short)ReadBits(16);

    public ushort ReadUInt16() => (ushort)ReadBits(16);

    public int ReadInt32() => (int)ReadBits(32);

    public uint ReadUInt32() => (uint)ReadBits(32);

    public long ReadInt64() => (long)ReadBits(64);

    public ulong ReadUInt64() => ReadBits(64);

    public float ReadSingle() => BitConverter.UInt32BitsToSingle((uint)ReadBits(32));

    public byte[] ReadBytes(int count)
    {
        // Checked before allocating, so a count beyond the content fails without creating the
        // array.
        Require(count * 8L);
        var bytes = new byte[count];
        for (var i = 0; i < count; i++) bytes[i] = ReadByte();
        return bytes;
    }

    public string ReadString()
    {
        var count = 0UL;
        for (var shift = 0; ; shift += 7)
        {
            var part = ReadByte();
            count |= (ulong)(part & 0x7F) << shift;
            if (part < 0x80) break;
            // Five bytes, at shifts 0 to 28, are the limit; a fifth that still announces another
            // is rejected.
            if (shift == 28) throw new InvalidDataException("The length of a text is malformed");
        }

        // The count can have 35 bits here; passing this check also proves that it fits the int
        // cast below.
        Require((long)count * 8);
        return Encoding.UTF8.GetString(ReadBytes((int)count));
    }

    private void WriteBits(ulong value, int count)
    {
        // Must come before the span is taken, because growing replaces the array.
        Reserve(count);
        var at = data.AsSpan(bitLength >> 3);
        var shift = bitLength & 7;
        // Keeps the bits already used in the first byte and overwrites the seven bytes after it,
        // which hold nothing yet.
        BinaryPrimitives.WriteUInt64LittleEndian(at, at[0] | (value << shift));
        // A 64-bit value at shift 5 needs 69 bits, so its top 5 go into a ninth byte.
        if (shift + count > 64) at[8] = (byte)(value >> (64 - shift));
        bitLength += count;
    }

    private ulong ReadBits(int count)
    {
        Require(count);
        var at = data.AsSpan(position >> 3);
        var shift = position & 7;
        var value = BinaryPrimitives.ReadUInt64LittleEndian(at) >> shift;
        if (shift + count > 64) value |= (ulong)at[8] << (64 - shift);
        position += count;
        // Masks off the bits of later values. 64 is handled apart because C# takes shift counts
        // modulo 64, which would make the mask 0.
        return count == 64 ? value : value & ((1UL << count) - 1);
    }

    private void Reserve(long bits)
    {
        var needed = (int)((bitLength + bits) / 8) + Slack;
        // At least doubling keeps the copying rare when many small values are written.
        if (needed > data.Length) Array.Resize(ref data, Math.Max(needed, data.Length * 2));
    }

    private void Require(long bits)
    {
        // Thrown before ReadBits moves position, so that failed read consumes nothing.
        if (position + bits > bitLength) throw new InvalidDataException("The message ends too early");
    }
}
