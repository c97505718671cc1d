using System.Buffers.Binary;
using Newtonsoft.Json;

namespace Tallowen.Core.Json;

/// <summary>
/// Compares the lengths inside a BSON record with the bytes at hand: a reader takes as much memory as they say,
/// before it notices that the bytes are missing.
/// </summary>
internal ref struct BsonLengths
{
    private const int DeepestRecord = 64;

    private ReadOnlySpan<byte> rest;

    private BsonLengths(ReadOnlySpan<byte> data) => rest = data;

    /// <summary>Throws a <see cref="JsonReaderException"/> at the first length that can't be true.</summary>
    public static void Check(ReadOnlySpan<byte> data) => new BsonLengths(data).CheckRecord(depth: 0);

    private void CheckRecord(int depth)
    {
        if (depth > DeepestRecord) throw Wrong("records lie too deep in each other");
        var before = rest.Length;
        var length = ReadLength();
        if (length < 5 || length > before) throw Wrong($"a record of {length} bytes in {before}");
        while (Take(1)[0] is var kind and not 0)
        {
            SkipName();
            SkipValue(kind, depth);
        }

        if (before - rest.Length != length) throw Wrong($"a record says {length} bytes and has {before - rest.Length}");
    }

    private void SkipValue(byte kind, int depth)
    {
        switch (kind)
        {
            case 0x06 or 0x0A or 0x7F or 0xFF: break;
            case 0x08: Take(1); break;
            case 0x10: Take(4); break;
            case 0x01 or 0x09 or 0x11 or 0x12: Take(8); break;
            case 0x07: Take(12); break;
            case 0x02 or 0x0D or 0x0E: Take(ReadLength()); break;
            case 0x05: Take(ReadLength() + 1L); break;
            case 0x03 or 0x04: CheckRecord(depth + 1); break;
            case 0x0B:
                SkipName();
                SkipName();
                break;
            default: throw Wrong($"there is no value of kind {kind}");
        }
    }

    private void SkipName()
    {
        var end = rest.IndexOf((byte)0);
        if (end < 0) throw Wrong("a name doesn't end");
        rest = rest[(end + 1)..];
    }

    private int ReadLength() => BinaryPrimitives.ReadInt32LittleEndian(Take(4));

    private ReadOnlySpan<byte> Take(long count)
    {
        if (count < 0 || count > rest.Length) throw Wrong($"{count} bytes of {rest.Length}");
        var taken = rest[..(int)count];
        rest = rest[(int)count..];
        return taken;
    }

    private static JsonReaderException Wrong(string fault) => new($"This is no BSON: {fault}");
}
