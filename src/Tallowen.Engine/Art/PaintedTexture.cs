using System.IO.Compression;
using SkiaSharp;

namespace Tallowen.Engine.Art;

/// <summary>Finished pixels, four bytes each (red, green, blue, alpha), colour multiplied by alpha, top row first.</summary>
public sealed class PaintedTexture(int width, int height, byte[] pixels)
{
    // Less isn't worth the work.
    private const int LeastPacked = 1 << 18;

    private readonly Lock gate = new();
    private readonly int size = pixels.Length;
    private volatile byte[]? pixels = pixels;
    private byte[]? packed;
    private WeakReference<byte[]>? lent;

    public int Width => width;

    public int Height => height;

    /// <summary>Keep the array while you read: a packed picture may be unpacked for each call.</summary>
    public byte[] Pixels => pixels ?? Unpack();

    /// <summary>Ground and water go on endlessly; all else ends at its edge.</summary>
    public bool Repeats { get; init; }

    /// <summary>One byte a pixel: only a shade.</summary>
    public bool IsGrey { get; init; }

    public static PaintedTexture Of(SKBitmap bitmap, bool repeats = false) =>
        new(bitmap.Width, bitmap.Height, bitmap.GetPixelSpan().ToArray()) { Repeats = repeats };

    /// <summary>Reads a picture below the content folder; null when it isn't there or has another size.</summary>
    public static PaintedTexture? Load(string path, int width, int height)
    {
        if (Resources.Load<TextAsset>(path) is not { } file) return null;
        using var bitmap = SKBitmap.Decode(file.Bytes.Span, new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return bitmap is null ? null : Of(bitmap);
    }

    /// <summary>As a file for photographs; what is empty becomes black.</summary>
    public byte[] ToJpeg(int quality)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), Pixels);
        using var data = image.Encode(SKEncodedImageFormat.Jpeg, quality);
        return data.ToArray();
    }

    /// <summary>Paints a picture of its own.</summary>
    public static PaintedTexture Paint(int width, int height, Action<Brush> draw, bool repeats = false)
    {
        using var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using (var canvas = new SKCanvas(bitmap)) draw(new Brush(canvas));
        return Of(bitmap, repeats);
    }

    /// <summary>Its red alone.</summary>
    public PaintedTexture ToGrey()
    {
        var all = Pixels;
        var red = new byte[width * height];
        for (var i = 0; i < red.Length; i++) red[i] = all[i * 4];
        return new(width, height, red) { Repeats = Repeats, IsGrey = true };
    }

    /// <summary>From now on it takes little memory, and a moment when somebody still asks for its pixels. Call it on a worker.</summary>
    public void Pack()
    {
        if (size < LeastPacked || pixels is not { } all) return;
        using var stream = new MemoryStream();
        using (var deflate = new DeflateStream(stream, CompressionLevel.Fastest)) deflate.Write(all);
        lock (gate)
        {
            packed = stream.ToArray();
            pixels = null;
        }
    }

    /// <summary>For who needs the pixels once: no second array is made for them.</summary>
    public void CopyTo(Span<byte> target)
    {
        if (pixels is { } all)
        {
            all.CopyTo(target);
            return;
        }

        using var deflate = new DeflateStream(new MemoryStream(packed!), CompressionMode.Decompress);
        deflate.ReadExactly(target[..size]);
    }

    private byte[] Unpack()
    {
        lock (gate)
        {
            if (lent is not null && lent.TryGetTarget(out var known)) return known;
            var all = GC.AllocateUninitializedArray<byte>(size);
            using (var deflate = new DeflateStream(new MemoryStream(packed!), CompressionMode.Decompress)) deflate.ReadExactly(all);
            lent = new(all);
            return all;
        }
    }
}
