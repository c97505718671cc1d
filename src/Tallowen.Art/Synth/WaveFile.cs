/*
 * Turns samples into the bytes of a WAV file and back. BytesOf writes a fixed header of 44 bytes
 * and then the raw samples; Read relies on that same layout, so the offsets in both must change
 * together.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using Tallowen.Engine.Sound;

namespace Tallowen.Art.Synth;

/// <summary>Sounds as WAV files with 16 bits a sample.</summary>
public static class WaveFile
{
    private const int HeaderSize = 44;

    public static byte[] BytesOf(AudioSamples samples)
    {
        var sound = MemoryMarshal.AsBytes(samples.Data.AsSpan());
        var bytes = new byte[HeaderSize + sound.Length];
        var header = bytes.AsSpan();
        "RIFF"u8.CopyTo(header);
        // RIFF counts what follows this field, so the first 8 bytes are left out.
        BinaryPrimitives.WriteInt32LittleEndian(header[4..], bytes.Length - 8);
        "WAVEfmt "u8.CopyTo(header[8..]);
        // The format block is 16 bytes long, and the 1 after it means plain PCM.
        BinaryPrimitives.WriteInt32LittleEndian(header[16..], 16);
        BinaryPrimitives.WriteInt16LittleEndian(header[20..], 1);
        BinaryPrimitives.WriteInt16LittleEndian(header[22..], (short)samples.Channels);
        BinaryPrimitives.WriteInt32LittleEndian(header[24..], AudioSamples.Rate);
        BinaryPrimitives.WriteInt32LittleEndian(header[28..], AudioSamples.Rate * samples.Channels * 2);
        BinaryPrimitives.WriteInt16LittleEndian(header[32..], (short)(samples.Channels * 2));
        BinaryPrimitives.WriteInt16LittleEndian(header[34..], 16);
        "data"u8.CopyTo(header[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(header[40..], sound.Length);
        sound.CopyTo(header[HeaderSize..]);
        return bytes;
    }

    /// <summary>Reads what <see cref="BytesOf"/> wrote.</summary>
    public static AudioSamples Read(byte[] bytes)
    {
        // The length is tested first, so that reading at 40 can't run past the end; a file cut
        // short fails the second test.
        if (bytes.Length < HeaderSize || BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(40)) != bytes.Length - HeaderSize)
            throw new InvalidDataException("not a whole file");
        var channels = BinaryPrimitives.ReadInt16LittleEndian(bytes.AsSpan(22));
        if (channels is not (1 or 2)) throw new InvalidDataException($"{channels} channels");
        // ToArray copies, so the result doesn't share memory with the bytes.
        return new AudioSamples(MemoryMarshal.Cast<byte, short>(bytes.AsSpan(HeaderSize)).ToArray(), channels);
    }
}
