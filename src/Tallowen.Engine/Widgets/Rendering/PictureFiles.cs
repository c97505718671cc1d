using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO.Compression;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Keeps pictures that take long to paint, such as photographs of models, from one start of the game to the next.</summary>
internal sealed class PictureFiles(string cacheFolder)
{
    // What is painted sooner isn't worth a file.
    private static readonly TimeSpan Long = TimeSpan.FromMilliseconds(25);

    // The parts of the game are built apart.
    private readonly ConcurrentDictionary<string, BuildCache> caches = new();

    // One picture is often shown in several sizes at about the same time.
    private readonly ConcurrentDictionary<Painting, WeakReference<PaintedTexture>> unpacked = new();

    /// <summary>Called by workers.</summary>
    public PaintedTexture Find(Painting picture)
    {
        if (unpacked.TryGetValue(picture, out var recent) && recent.TryGetTarget(out var again)) return again;
        if (picture.IsKept) return Lend(picture, picture.Texture);
        var (cache, build) = PlaceOf(picture);
        if (cache.Read(build, picture.Name, file => Read(file, picture)) is { } known)
            return Lend(picture, known);
        var start = Stopwatch.GetTimestamp();
        var painted = picture.Texture;
        if (Stopwatch.GetElapsedTime(start) > Long) cache.Write(build, picture.Name, file => Write(file, painted));
        return Lend(picture, painted);
    }

    /// <summary>What takes long to paint is painted now, so that it can be had soon. Called by workers.</summary>
    public void Prepare(Painting picture)
    {
        if (picture.IsKept) return;
        var (cache, build) = PlaceOf(picture);
        if (cache.Lacks(build, picture.Name)) Find(picture);
    }

    private (BuildCache Cache, string Build) PlaceOf(Painting picture)
    {
        var (owner, build) = picture.Origin;
        return (caches.GetOrAdd(owner, name => new(Path.Combine(cacheFolder, "pictures", name))), build);
    }

    private PaintedTexture Lend(Painting picture, PaintedTexture ready)
    {
        picture.Forget();
        unpacked[picture] = new(ready);
        return ready;
    }

    private static PaintedTexture? Read(BinaryReader file, Painting picture)
    {
        var pixels = new byte[picture.Width * picture.Height * 4];
        using var packed = new DeflateStream(file.BaseStream, CompressionMode.Decompress);
        packed.ReadExactly(pixels);
        return new(picture.Width, picture.Height, pixels);
    }

    private static void Write(BinaryWriter file, PaintedTexture picture)
    {
        using var packed = new DeflateStream(file.BaseStream, CompressionLevel.Fastest, leaveOpen: true);
        packed.Write(picture.Pixels);
    }
}
