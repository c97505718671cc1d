/*
 * Encrypts and decrypts byte spans in place, each 8-byte block by itself. The constructor hashes
 * the key text and works out two tables of 32 round values, which both directions share and only
 * read afterwards. Encrypt walks the tables forwards and Decrypt backwards. The arithmetic relies
 * on uint overflow wrapping round.
 */
using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Tallowen.Client.Online;

/// <summary>The block cipher that the online service speaks: XTEA with 32 cycles, in place, block by block.</summary>
public sealed class XteaCipher
{
    public const int BlockSize = 8;

    private const int Cycles = 32;
    private const uint Delta = 0x9E3779B9;

    // The key's part and the running sum of each half cycle never change.
    private readonly uint[] first = new uint[Cycles];
    private readonly uint[] second = new uint[Cycles];

    public XteaCipher(string key)
    {
        var digest = SHA1.HashData(Encoding.UTF8.GetBytes(key));
        var sum = 0u;
        // The sum's bits pick one of the digest's first four words. In cycle 0 the sum is 0 and
        // picks word 0; after adding Delta, bits 11 and 12 are both set and pick word 3.
        for (var i = 0; i < Cycles; i++)
        {
            first[i] = sum + Word(digest, sum & 3);
            sum += Delta;
            second[i] = sum + Word(digest, (sum >> 11) & 3);
        }
    }

    /// <param name="data">Whole blocks.</param>
    public void Encrypt(Span<byte> data)
    {
        // The slice moves along the caller's own memory; a rest shorter than 8 bytes is left
        // unchanged.
        for (; data.Length >= BlockSize; data = data[BlockSize..])
        {
            var (a, b) = Read(data);
            for (var i = 0; i < Cycles; i++)
            {
                a += Mix(b) ^ first[i];
                b += Mix(a) ^ second[i];
            }

            Write(data, a, b);
        }
    }

    /// <param name="data">Whole blocks.</param>
    public void Decrypt(Span<byte> data)
    {
        for (; data.Length >= BlockSize; data = data[BlockSize..])
        {
            var (a, b) = Read(data);
            for (var i = Cycles - 1; i >= 0; i--)
            {
                // Undoes Encrypt's last step first: b was changed using the new a, so it must be
                // restored while a still has that value.
                b -= Mix(a) ^ second[i];
                a -= Mix(b) ^ first[i];
            }

            Write(data, a, b);
        }
    }

    /// <summary>
    /// Key words are read little-endian but data blocks big-endian; both orders must stay for the
    /// results to match.
    /// </summary>
    private static uint Word(byte[] digest, uint index) => BinaryPrimitives.ReadUInt32LittleEndian(digest.AsSpan((int)index * 4));

    private static uint Mix(uint half) => ((half << 4) ^ (half >> 5)) + half;

    private static (uint A, uint B) Read(ReadOnlySpan<byte> block) =>
        (BinaryPrimitives.ReadUInt32BigEndian(block), BinaryPrimitives.ReadUInt32BigEndian(block[4..]));

    private static void Write(Span<byte> block, uint a, uint b)
    {
        BinaryPrimitives.WriteUInt32BigEndian(block, a);
        BinaryPrimitives.WriteUInt32BigEndian(block[4..], b);
    }
}
