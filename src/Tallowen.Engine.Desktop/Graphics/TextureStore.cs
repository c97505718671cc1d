using System.Collections.Concurrent;
using System.Diagnostics;
using Raylib_cs;
using Tallowen.Engine.Art;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>All pictures on the graphics card. What is still being painted shows as nothing.</summary>
internal sealed unsafe class TextureStore
{
    private const long Minute = 60_000;
    private const long LongestGap = 1000;
    private static readonly TimeSpan Longest = TimeSpan.FromMilliseconds(8);
    private static readonly Lazy<PictureLevels?> Taken = new((PictureLevels?)null);

    private readonly Dictionary<PaintedTexture, uint> uploaded = [];

    // What models show that are in the scene, and when they last did.
    private readonly Dictionary<PaintedTexture, long> shown = [];
    private readonly HashSet<PaintedTexture> soon = [];
    private readonly ConcurrentDictionary<PaintedTexture, Lazy<PictureLevels?>> levels = [];
    private readonly ConcurrentDictionary<PaintedTexture, Task> packing = [];
    private readonly Dictionary<Painting, Shown<uint>> painted = [];
    private readonly List<Texture2D> large = [];
    private readonly Dictionary<Painting, Task<PictureLevels>> painting = [];
    private readonly Dictionary<SheetPage, uint> sheets = [];
    private readonly Dictionary<RenderTexture, Shown<Picture>> drawn = [];

    private Quality quality;
    private long now;
    private int scene;
    private long begun;
    private long begunBefore;
    private long lastTick;

    public TextureStore()
    {
        None = Upload(new(1, 1, [0, 0, 0, 0]));
        White = Upload(new(1, 1, [255, 255, 255, 255]));
        Dot = Upload(PaintedTexture.Paint(64, 64, b => b.Glow(32, 32, 32, "#FFFFFF", 0.35f)));
    }

    /// <summary>High keeps the road sharp far away; without a graphics card that would take many times as long.</summary>
    public void UseQuality(Quality next)
    {
        var isOtherSize = (quality <= Quality.Low) != (next <= Quality.Low);
        quality = next;
        foreach (var texture in large) Filter(texture);
        if (!isOtherSize) return;
        foreach (var texture in shown.Keys)
        {
            // The old one is shown until a worker has made the other ready.
            if (!HasSizes(texture) || !uploaded.ContainsKey(texture)) continue;
            levels.TryRemove(texture, out _);
            BeginSoon(texture);
        }
    }

    /// <summary>Leaves the clay as it is.</summary>
    public uint None { get; }

    public uint White { get; }

    /// <summary>A soft round spot, for particles without a picture of their own.</summary>
    public uint Dot { get; }

    /// <summary>Pictures that are still being painted.</summary>
    public int Waiting => painting.Count + soon.Count;

    /// <summary>Waits until the pixels of all that the graphics card has take little memory.</summary>
    public void FinishPacking()
    {
        foreach (var work in packing.Values) work.Wait();
        packing.Clear();
    }

    /// <summary>From now on what is shown belongs to another scene.</summary>
    public void BeginScene()
    {
        scene++;
        (begunBefore, begun) = (begun, ++now);
    }

    /// <summary>Lets go of what neither this scene nor the one before has shown.</summary>
    public void ForgetOldScenes()
    {
        foreach (var (texture, last) in shown)
            if (last < begunBefore) Forget(texture);
        foreach (var (page, id) in sheets)
        {
            if (!page.IsEmpty) continue;
            sheets.Remove(page);
            Rlgl.UnloadTexture(id);
        }

        foreach (var (source, picture) in painted)
        {
            if (picture.Scene >= scene - 1) continue;
            painted.Remove(source);
            Unload(picture.What);
        }

        foreach (var (target, picture) in drawn)
        {
            if (picture.Scene >= scene - 1) continue;
            drawn.Remove(target);
            picture.What.Dispose();
        }
    }

    /// <summary>Called by workers for what may not be seen for long.</summary>
    public void KeepSmall(PaintedTexture? texture)
    {
        if (texture is not null) packing.GetOrAdd(texture, static picture => Task.Run(picture.Pack));
    }

    /// <summary>Called by workers, so that bringing it over takes the window no longer than it must.</summary>
    public void MakeReady(PaintedTexture? texture)
    {
        if (texture is not null) _ = LevelsOf(texture).Value;
    }

    public uint Find(PaintedTexture? texture)
    {
        if (texture is null) return None;
        if (uploaded.TryGetValue(texture, out var id)) return id;
        using (var ready = LevelsOf(texture).Value!) id = Upload(ready, isHalf: quality <= Quality.Low && HasSizes(texture) && shown.ContainsKey(texture));
        levels[texture] = Taken;
        return uploaded[texture] = id;
    }

    /// <summary>For models: nothing until a worker has made it ready, and let go when none has shown it for a minute of pictures.</summary>
    public uint FindSoon(PaintedTexture? texture)
    {
        if (texture is null) return None;
        shown[texture] = now;
        if (uploaded.TryGetValue(texture, out var id)) return id;
        BeginSoon(texture);
        return None;
    }

    public uint Find(Texture? texture, uint otherwise)
    {
        if (texture is SheetPage page) return Find(page);
        if (texture is RenderTexture target) return Target(target).Texture;
        if (texture?.Painting is not { } source) return otherwise;
        if (painted.TryGetValue(source, out var picture))
        {
            picture.Scene = scene;
            return picture.What;
        }

        if (!painting.ContainsKey(source)) Begin(source);
        return None;
    }

    /// <summary>Brings to the graphics card what workers have painted since: as much as a picture can wait for, and at least one.</summary>
    public void Collect()
    {
        var tick = Environment.TickCount64;

        // While no picture is drawn, nothing could be shown.
        now += Math.Min(tick - lastTick, LongestGap);
        lastTick = tick;
        var start = Stopwatch.GetTimestamp();
        if (soon.Count > 0) CollectShown(start);
        foreach (var (texture, last) in shown)
            if (now - last > Minute) Forget(texture);
        if (painting.Count == 0) return;
        foreach (var (source, task) in painting)
        {
            if (!task.IsCompleted) continue;
            if (IsLong(start)) break;
            painting.Remove(source);
            using var ready = task.Result;
            painted[source] = new(Upload(ready, isHalf: false), scene);
        }
    }

    private uint Upload(PictureLevels ready, bool isHalf)
    {
        var all = ready.Whole;
        var format = all.IsGrey ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8;
        var made = isHalf
            ? Upload(all, all.Width / 2, all.Height / 2, ready.Pixels + (all.Width * all.Height * 4), ready.Count - 1, format)
            : Upload(all, all.Width, all.Height, ready.Pixels, ready.Count, format);
        if (made.Mipmaps > 1)
        {
            Filter(made);
            large.Add(made);
        }

        return made.Id;
    }

    private static bool IsLong(long start) => Stopwatch.GetElapsedTime(start) > Longest;

    private void CollectShown(long start)
    {
        foreach (var texture in soon)
        {
            if (!LevelsOf(texture).IsValueCreated) continue;
            if (IsLong(start)) break;
            soon.Remove(texture);
            if (uploaded.Remove(texture, out var old)) Unload(old);
            Find(texture);
        }
    }

    private void Forget(PaintedTexture texture)
    {
        if (!uploaded.Remove(texture, out var id)) return;
        shown.Remove(texture);
        levels.TryRemove(texture, out _);
        Unload(id);
    }

    private void Unload(uint id)
    {
        large.RemoveAll(other => other.Id == id);
        Rlgl.UnloadTexture(id);
    }

    /// <summary>
    /// What a picture of low quality shows of models is never as large as they were painted: it does without the largest size,
    /// which takes most of the memory.
    /// </summary>
    private static bool HasSizes(PaintedTexture texture) => texture is { IsGrey: false, Width: > PictureLevels.LargestAlone };

    private void BeginSoon(PaintedTexture texture)
    {
        if (soon.Add(texture)) Task.Run(() => MakeReady(texture));
    }

    private void Begin(Painting source)
    {
        var pictures = PictureSheets.Instance;
        painting[source] = Task.Run(() => PictureLevels.Of(pictures.Pixels(source)));
    }

    /// <summary>A sheet of letters and small pictures, with what was painted on it since.</summary>
    private uint Find(SheetPage page)
    {
        if (!sheets.TryGetValue(page, out var id))
        {
            sheets[page] = id = TextureMemory.Make(null, SheetPage.Side, SheetPage.Side, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        }

        if (page.TakeWipe())
        {
            const int rows = 64;
            fixed (byte* nothing = new byte[SheetPage.Side * rows * 4])
                for (var row = 0; row < SheetPage.Side; row += rows)
                    Rlgl.UpdateTexture(id, 0, row, SheetPage.Side, rows, PixelFormat.UncompressedR8G8B8A8, nothing);
        }

        while (page.TakeChange(out var x, out var y, out var width, out var height, out var pixels))
            fixed (byte* first = pixels) Rlgl.UpdateTexture(id, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, first);
        return id;
    }

    /// <summary>What a camera draws into.</summary>
    public Picture Target(RenderTexture texture)
    {
        if (!drawn.TryGetValue(texture, out var known)) drawn[texture] = known = new(new Picture(texture.Width, texture.Height), scene);
        known.Scene = scene;
        return known.What;
    }

    public static uint Upload(PaintedTexture texture)
    {
        fixed (byte* pixels = texture.Pixels) return Upload(texture, texture.Width, texture.Height, pixels, 1, PixelFormat.UncompressedR8G8B8A8).Id;
    }

    private static Texture2D Upload(PaintedTexture texture, int width, int height, byte* pixels, int levels, PixelFormat format)
    {
        var made = new Texture2D
        {
            Id = TextureMemory.Make(pixels, width, height, format, levels), Width = width, Height = height, Mipmaps = levels, Format = format,
        };
        Raylib.SetTextureFilter(made, TextureFilter.Bilinear);
        Raylib.SetTextureWrap(made, texture.Repeats ? TextureWrap.Repeat : TextureWrap.Clamp);
        return made;
    }

    private Lazy<PictureLevels?> LevelsOf(PaintedTexture texture) => levels.GetOrAdd(texture, picture => new(() =>
    {
        var made = PictureLevels.Of(picture);
        KeepSmall(picture);
        return made;
    }));

    private void Filter(Texture2D texture)
    {
        Raylib.SetTextureFilter(texture, quality > Quality.Low ? TextureFilter.Trilinear : TextureFilter.Bilinear);
        Rlgl.TextureParameters(texture.Id, Rlgl.TEXTURE_FILTER_ANISOTROPIC, quality == Quality.High && !Driver.IsSoftware ? 4 : 1);
    }

    public static void Bind(int unit, uint texture)
    {
        Rlgl.ActiveTextureSlot(unit);
        Rlgl.EnableTexture(texture);
    }

    private sealed class Shown<T>(T what, int scene)
    {
        public T What => what;

        /// <summary>The last one that has shown it.</summary>
        public int Scene { get; set; } = scene;
    }
}
