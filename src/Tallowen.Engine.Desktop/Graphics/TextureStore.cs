using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Raylib_cs;
using Tallowen.Engine.Art;
using Tallowen.Engine.Widgets.Rendering;

namespace Tallowen.Engine.Desktop.Graphics;

/// <summary>All pictures on the graphics card. What is still being painted shows as nothing.</summary>
internal sealed unsafe class TextureStore
{
    private const long Minute = 60_000;
    private static readonly Lazy<PictureLevels?> Taken = new((PictureLevels?)null);

    private readonly Dictionary<PaintedTexture, uint> uploaded = [];

    // What models show that are in the scene, and when they last did.
    private readonly Dictionary<PaintedTexture, long> shown = [];
    private readonly HashSet<PaintedTexture> soon = [];
    private readonly ConcurrentDictionary<PaintedTexture, Lazy<PictureLevels?>> levels = [];
    private readonly ConcurrentDictionary<PaintedTexture, Task> packing = [];
    private readonly Dictionary<Painting, uint> painted = [];
    private readonly List<Texture2D> large = [];
    private readonly Dictionary<Painting, Task<PaintedTexture>> painting = [];
    private readonly Dictionary<SheetPage, uint> sheets = [];
    private readonly ConditionalWeakTable<RenderTexture, Picture> drawn = [];

    private Quality quality;
    private long now;

    public TextureStore()
    {
        None = Upload(new(1, 1, [0, 0, 0, 0]));
        White = Upload(new(1, 1, [255, 255, 255, 255]));
        Dot = Upload(PaintedTexture.Paint(64, 64, b => b.Glow(32, 32, 32, "#FFFFFF", 0.35f)));
    }

    /// <summary>High keeps the road sharp far away; without a graphics card that would double the time of a picture.</summary>
    public void UseQuality(Quality next)
    {
        quality = next;
        foreach (var texture in large) Filter(texture);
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

    /// <summary>Called by workers for what may not be seen for long.</summary>
    public void KeepSmall(PaintedTexture? texture)
    {
        // Figures ask how dark it is where they stand: shades stay as they are.
        if (texture is { IsGrey: false }) packing.GetOrAdd(texture, static picture => Task.Run(picture.Pack));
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
        Texture2D made;
        using (var ready = LevelsOf(texture).Value!)
            made = Upload(texture, ready.Pixels, ready.Count, texture.IsGrey ? PixelFormat.UncompressedGrayscale : PixelFormat.UncompressedR8G8B8A8);
        levels[texture] = Taken;
        if (made.Mipmaps > 1)
        {
            Filter(made);
            large.Add(made);
        }

        return uploaded[texture] = made.Id;
    }

    /// <summary>For models: nothing until a worker has made it ready, and let go when none has shown it for a minute.</summary>
    public uint FindSoon(PaintedTexture? texture)
    {
        if (texture is null) return None;
        shown[texture] = now;
        if (uploaded.TryGetValue(texture, out var id)) return id;
        if (soon.Add(texture)) Task.Run(() => MakeReady(texture));
        return None;
    }

    public uint Find(Texture? texture, uint otherwise)
    {
        if (texture is SheetPage page) return Find(page);
        if (texture is RenderTexture target) return Target(target).Texture;
        if (texture?.Painting is not { } source) return otherwise;
        if (painted.TryGetValue(source, out var id)) return id;
        if (!painting.ContainsKey(source)) Begin(source);
        return None;
    }

    /// <summary>Brings to the graphics card what workers have painted since.</summary>
    public void Collect()
    {
        now = Environment.TickCount64;
        if (soon.Count > 0) CollectShown();
        foreach (var (texture, last) in shown)
            if (now - last > Minute) Forget(texture);
        if (painting.Count == 0) return;
        foreach (var (source, task) in painting)
            if (task.IsCompleted) painted[source] = Find(task.Result);
        foreach (var source in painted.Keys) painting.Remove(source);
    }

    private void CollectShown()
    {
        foreach (var texture in soon)
        {
            if (!LevelsOf(texture).IsValueCreated) continue;
            soon.Remove(texture);
            Find(texture);
        }
    }

    private void Forget(PaintedTexture texture)
    {
        if (!uploaded.Remove(texture, out var id)) return;
        shown.Remove(texture);
        levels.TryRemove(texture, out _);
        large.RemoveAll(other => other.Id == id);
        Rlgl.UnloadTexture(id);
    }

    private void Begin(Painting source) => painting[source] = Task.Run(() =>
    {
        MakeReady(source.Texture);
        return source.Texture;
    });

    /// <summary>A sheet of letters and small pictures, with what was painted on it since.</summary>
    private uint Find(SheetPage page)
    {
        if (!sheets.TryGetValue(page, out var id))
        {
            sheets[page] = id = Rlgl.LoadTexture(null, SheetPage.Side, SheetPage.Side, PixelFormat.UncompressedR8G8B8A8, 1);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
            Rlgl.TextureParameters(id, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        }

        if (page.TakeWipe())
        {
            const int rows = 64;
            fixed (byte* nothing = new byte[SheetPage.Side * rows * 4])
                for (var row = 0; row < SheetPage.Side; row += rows) Rlgl.UpdateTexture(id, 0, row, SheetPage.Side, rows, PixelFormat.UncompressedR8G8B8A8, nothing);
        }

        while (page.TakeChange(out var x, out var y, out var width, out var height, out var pixels))
            fixed (byte* first = pixels) Rlgl.UpdateTexture(id, x, y, width, height, PixelFormat.UncompressedR8G8B8A8, first);
        return id;
    }

    /// <summary>What a camera draws into.</summary>
    public Picture Target(RenderTexture texture) => drawn.GetValue(texture, static t => new Picture(t.Width, t.Height));

    public static uint Upload(PaintedTexture texture)
    {
        fixed (byte* pixels = texture.Pixels) return Upload(texture, pixels, 1, PixelFormat.UncompressedR8G8B8A8).Id;
    }

    private static Texture2D Upload(PaintedTexture texture, byte* pixels, int levels, PixelFormat format)
    {
        var made = new Texture2D
        {
            Id = Rlgl.LoadTexture(pixels, texture.Width, texture.Height, format, levels), Width = texture.Width, Height = texture.Height, Mipmaps = levels, Format = format,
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
        Rlgl.TextureParameters(texture.Id, Rlgl.TEXTURE_FILTER_ANISOTROPIC, quality == Quality.High ? 4 : 1);
    }

    public static void Bind(int unit, uint texture)
    {
        Rlgl.ActiveTextureSlot(unit);
        Rlgl.EnableTexture(texture);
    }
}
