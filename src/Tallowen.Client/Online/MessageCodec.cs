using System.Buffers.Binary;
using K4os.Compression.LZ4;

namespace Tallowen.Client.Online;

/// <summary>
/// Turns messages into frames and back: compressed where that is shorter, encrypted, then the length in bits and the flags.
/// It serves one direction; its buffers are used again for each message.
/// </summary>
public sealed class MessageCodec(string key)
{
    private const int DataBufferSize = 4096;
    private const int LengthSize = sizeof(ushort);
    private const int BitLengthSize = sizeof(uint);

    private XteaCipher encryption = new(key);
    private byte[] compressedBuffer = new byte[DataBufferSize];
    private byte[] decompressedBuffer = new byte[DataBufferSize];
    private byte[] frame = new byte[DataBufferSize];

    /// <summary>Off, each message is sent at its full length.</summary>
    public bool EnableCompression { get; set; } = true;

    /// <summary>Off, messages are sent in the clear: only for a service on this machine.</summary>
    public bool EnableEncryption { get; set; } = true;

    /// <summary>What was done to the last message that was read.</summary>
    public ControlFlag DecodedFlag { get; private set; }

    /// <summary>What was done to the last message that was written.</summary>
    public ControlFlag EncodedFlag { get; private set; }

    /// <summary>For the messages from now on; the other side must have the same.</summary>
    public void SetEncryptionKey(string newKey) => encryption = new(newKey);

    /// <summary>The frame to send, valid until the next call.</summary>
    public ReadOnlySpan<byte> EncodeMessage(BitBuffer message)
    {
        var content = message.Content;
        var bits = message.BitLength;
        EncodedFlag = ControlFlag.None;
        if (EnableCompression && CompressMessage(content) is { IsEmpty: false } shorter)
        {
            content = shorter;
            bits = shorter.Length * 8;
            EncodedFlag = ControlFlag.Compression;
        }

        if (EnableEncryption) EncodedFlag |= ControlFlag.Encryption;
        var length = EnableEncryption ? EncryptMessage(content, bits) : Copy(content);
        frame[length] = (byte)EncodedFlag;
        return frame.AsSpan(0, length + 1);
    }

    /// <summary>Reads a frame from outside; one that breaks the rules is refused as invalid data.</summary>
    public BitBuffer DecodeMessage(ReadOnlySpan<byte> received)
    {
        DecodedFlag = ControlFlag.None;
        if (received.IsEmpty) throw new InvalidDataException("The frame is empty");
        DecodedFlag = (ControlFlag)received[^1];
        var content = received[..^1];
        var bits = content.Length * 8;
        if (DecodedFlag.HasFlag(ControlFlag.Encryption)) content = DecryptMessage(content, out bits);
        return DecodedFlag.HasFlag(ControlFlag.Compression) ? DecompressMessage(content[..((bits + 7) / 8)]) : new BitBuffer(content, bits);
    }

    /// <summary>The length of the message and its short form; empty when that saves nothing, or the length can't say it.</summary>
    private ReadOnlySpan<byte> CompressMessage(ReadOnlySpan<byte> content)
    {
        if (content.Length > ushort.MaxValue) return default;
        EnsureBufferSize(ref compressedBuffer, content.Length + LengthSize);
        var length = LZ4Codec.Encode(content, compressedBuffer.AsSpan(LengthSize, content.Length));
        if (length <= 0 || length + LengthSize >= content.Length) return default;
        BinaryPrimitives.WriteUInt16LittleEndian(compressedBuffer, (ushort)content.Length);
        return compressedBuffer.AsSpan(0, length + LengthSize);
    }

    private int Copy(ReadOnlySpan<byte> content)
    {
        EnsureBufferSize(ref frame, content.Length + 1);
        content.CopyTo(frame);
        return content.Length;
    }

    /// <summary>Whole blocks, then how many bits of them count.</summary>
    private int EncryptMessage(ReadOnlySpan<byte> content, int bits)
    {
        var blocks = (content.Length + XteaCipher.BlockSize - 1) / XteaCipher.BlockSize * XteaCipher.BlockSize;
        EnsureBufferSize(ref frame, blocks + BitLengthSize + 1);
        content.CopyTo(frame);
        frame.AsSpan(content.Length, blocks - content.Length).Clear();
        encryption.Encrypt(frame.AsSpan(0, blocks));
        BinaryPrimitives.WriteUInt32LittleEndian(frame.AsSpan(blocks), (uint)bits);
        return blocks + BitLengthSize;
    }

    private ReadOnlySpan<byte> DecryptMessage(ReadOnlySpan<byte> content, out int bits)
    {
        var blocks = content.Length - BitLengthSize;
        if (blocks < 0 || blocks % XteaCipher.BlockSize != 0) throw new InvalidDataException($"{content.Length} bytes are no whole blocks");
        var stated = BinaryPrimitives.ReadUInt32LittleEndian(content[blocks..]);
        if (stated > blocks * 8L) throw new InvalidDataException($"{stated} bits don't fit into {blocks} bytes");

        EnsureBufferSize(ref frame, blocks);
        var plain = frame.AsSpan(0, blocks);
        content[..blocks].CopyTo(plain);
        encryption.Decrypt(plain);
        bits = (int)stated;
        return plain;
    }

    private BitBuffer DecompressMessage(ReadOnlySpan<byte> content)
    {
        if (content.Length < LengthSize) throw new InvalidDataException("The length is missing");
        var length = BinaryPrimitives.ReadUInt16LittleEndian(content);
        EnsureBufferSize(ref decompressedBuffer, length);
        var target = decompressedBuffer.AsSpan(0, length);
        if (LZ4Codec.Decode(content[LengthSize..], target) != length) throw new InvalidDataException("Decompression failed");
        return new BitBuffer(target, length * 8);
    }

    private static void EnsureBufferSize(ref byte[] buffer, int size)
    {
        if (buffer.Length < size) Array.Resize(ref buffer, size);
    }
}
