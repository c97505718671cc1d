using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>
/// A picture as the graphics card takes it: the whole, then all sizes down to one pixel for when it is seen from far away, each half the last.
/// Made on a worker, for a driver without a real card would hold up the window with it.
/// </summary>
internal sealed unsafe class PictureLevels : IDisposable
{
    /// <summary>Wider pictures have all sizes.</summary>
    public const int LargestAlone = 256;

    // From the system and not from the runtime: that comes in large pages, and is given back as soon as the card has it.
    private byte* pixels;

    private PictureLevels(PaintedTexture whole, int size, int count)
    {
        pixels = (byte*)NativeMemory.Alloc((nuint)size);
        (Whole, Count) = (whole, count);
    }

    public PaintedTexture Whole { get; }

    public byte* Pixels => pixels;

    /// <summary>1 for a picture that is seen at about its own size.</summary>
    public int Count { get; }

    public static PictureLevels Of(PaintedTexture texture) =>
        Make(texture, texture.Width, texture.Height, texture.IsGrey ? 1 : 4, isSeenFar: texture.IsGrey || texture.Width > LargestAlone);

    public void Dispose()
    {
        NativeMemory.Free(pixels);
        pixels = null;
    }

    private static PictureLevels Make(PaintedTexture whole, int width, int height, int channels, bool isSeenFar)
    {
        int count = 1, size = width * height;
        for (int w = width, h = height; isSeenFar && (w > 1 || h > 1); count++) size += (w = Math.Max(1, w / 2)) * (h = Math.Max(1, h / 2));
        var made = new PictureLevels(whole, size * channels, count);
        var rest = new Span<byte>(made.pixels, size * channels);
        whole.CopyTo(rest);
        for (var level = 1; level < count; level++)
        {
            var next = rest[(width * height * channels)..];
            Halve(rest, next, width, height, channels);
            rest = next;
            (width, height) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        }

        return made;
    }

    // Millions of steps in its first call
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Halve(ReadOnlySpan<byte> from, Span<byte> to, int width, int height, int channels)
    {
        int right = width > 1 ? channels : 0, below = height > 1 ? width * channels : 0, at = 0;
        for (var y = 0; y < Math.Max(1, height / 2); y++)
        {
            var start = y * 2 * below;
            if (channels == 4 && right > 0)
            {
                ReadOnlySpan<ulong> upper = MemoryMarshal.Cast<byte, ulong>(from.Slice(start, width / 2 * 8));
                ReadOnlySpan<ulong> lower = MemoryMarshal.Cast<byte, ulong>(from.Slice(start + below, width / 2 * 8));
                var row = MemoryMarshal.Cast<byte, uint>(to.Slice(at, width / 2 * 4));
                for (var x = 0; x < row.Length; x++) row[x] = Mix(upper[x], lower[x]);
                at += row.Length * 4;
                continue;
            }

            for (var x = 0; x < Math.Max(1, width / 2); x++, start += right * 2)
                for (var i = start; i < start + channels; i++)
                    to[at++] = (byte)((from[i] + from[i + right] + from[i + below] + from[i + right + below] + 2) / 4);
        }
    }

    /// <summary>Two pixels above two others become one; every second byte is added up at once.</summary>
    private static uint Mix(ulong upper, ulong lower)
    {
        const ulong every = 0x00FF00FF00FF00FF;
        ulong even = (upper & every) + (lower & every), odd = ((upper >> 8) & every) + ((lower >> 8) & every);
        even = ((even + (even >> 32) + 0x00020002) >> 2) & 0x00FF00FF;
        odd = ((odd + (odd >> 32) + 0x00020002) >> 2) & 0x00FF00FF;
        return (uint)(even | (odd << 8));
    }
}
