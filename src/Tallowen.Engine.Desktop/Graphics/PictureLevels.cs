using System.Runtime.CompilerServices;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>
/// A picture as the graphics card takes it: the whole, then all sizes down to one pixel for when it is seen from far away, each half the last.
/// Made on a worker, for a driver without a real card would hold up the window with it.
/// </summary>
/// <param name="Count">1 for a picture that is seen at about its own size.</param>
internal sealed record PictureLevels(byte[] Pixels, int Count)
{
    public static PictureLevels Of(PaintedTexture texture) => texture.Width <= 256 ? new(texture.Pixels, 1) : Halve(texture.Pixels, texture.Width, texture.Height, 4);

    /// <summary>Its red alone, one byte a pixel.</summary>
    public static PictureLevels Red(PaintedTexture texture)
    {
        var red = new byte[texture.Width * texture.Height];
        for (var i = 0; i < red.Length; i++) red[i] = texture.Pixels[i * 4];
        return Halve(red, texture.Width, texture.Height, 1);
    }

    private static PictureLevels Halve(byte[] whole, int width, int height, int channels)
    {
        int count = 1, size = width * height;
        for (int w = width, h = height; w > 1 || h > 1; count++) size += (w = Math.Max(1, w / 2)) * (h = Math.Max(1, h / 2));
        var all = GC.AllocateUninitializedArray<byte>(size * channels);
        whole.AsSpan(0, width * height * channels).CopyTo(all);
        var from = 0;
        for (var level = 1; level < count; level++)
        {
            var next = from + (width * height * channels);
            Halve(all.AsSpan(from), all.AsSpan(next), width, height, channels);
            (from, width, height) = (next, Math.Max(1, width / 2), Math.Max(1, height / 2));
        }

        return new(all, count);
    }

    // Millions of steps in its first call
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Halve(ReadOnlySpan<byte> from, Span<byte> to, int width, int height, int channels)
    {
        int right = width > 1 ? channels : 0, below = height > 1 ? width * channels : 0, at = 0;
        for (var y = 0; y < Math.Max(1, height / 2); y++)
            for (var x = 0; x < Math.Max(1, width / 2); x++)
            {
                var start = ((y * 2 * width) + (x * 2)) * channels;
                for (var i = start; i < start + channels; i++) to[at++] = (byte)((from[i] + from[i + right] + from[i + below] + from[i + right + below] + 2) / 4);
            }
    }
}
