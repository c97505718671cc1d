using System.Diagnostics;
using Raylib_cs;
using SkiaSharp;
using Tallowen.Engine.Art;
using Tallowen.Engine.Desktop.Graphics;

namespace Tallowen.Engine.Desktop;

/// <summary>What the player looks at while a scene is made: the title picture, and somebody who rides on a bar.</summary>
/// <param name="cover">The picture's file; without it the curtain is plain.</param>
/// <param name="focus">What of it is never cut off at the sides.</param>
/// <param name="rider">A painting's name.</param>
internal sealed class Curtain(string cover, Focus? focus, string rider)
{
    // Without a graphics card its pictures cost the workers time that the scene needs.
    private const double LeastTime = 0.016, MostTime = 0.02;
    private const double TimesDrawing = 4;

    private const int BarWidth = 760, BarHeight = 44, RiderSide = 126, RiderHeight = 48;

    // A share a second, so that the bar moves while nobody knows how long it will take.
    private const float Creep = 0.08f;

    private readonly Task<PaintedTexture?[]> painting = Task.Run(() => Paint(cover));
    private readonly Stopwatch watch = new();
    private Texture2D? picture, kept;
    private Task<PaintedTexture?>? paintingRider;
    private Texture2D empty, full, mount;
    private float share;
    private double time;

    public bool IsShown => watch.IsRunning;

    /// <summary>Draws it and listens to the system, when it is time for the next picture.</summary>
    /// <param name="done">The part of the work that is done, 0 to 1.</param>
    /// <param name="atOnce">What comes next takes long.</param>
    public void Show(float done, bool atOnce = false)
    {
        if (!atOnce && watch.IsRunning && watch.Elapsed.TotalSeconds < time) return;
        if (full.Id == 0) Open();
        if (mount.Id == 0 && paintingRider is { IsCompletedSuccessfully: true, Result: { } painted }) mount = Upload(painted);
        var passed = watch.IsRunning ? (float)watch.Elapsed.TotalSeconds : 0;
        watch.Restart();
        share = Maths.Clamp01(MathF.Max(share + (Creep * passed * (1 - share)), float.Lerp(share, done, MathF.Min(1, passed * 8))));

        Raylib.BeginDrawing();
        Raylib.ClearBackground(new Raylib_cs.Color(38, 34, 84, 255));
        int width = Raylib.GetScreenWidth(), height = Raylib.GetScreenHeight();
        if ((kept ?? picture) is { } whole) Cover(whole, kept is null ? focus : null, new(width, height));

        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        var size = MathF.Min(width / 1920f, height / 1080f);
        var middle = new Vector2(width / 2f, height - (62 * size));
        Draw(empty, 1, middle, size);
        Draw(full, share, middle, size);
        var way = (share - 0.5f) * BarWidth * size;
        if (mount.Id > 0) Draw(mount, 1, middle + new Vector2(way, -RiderHeight * size), RiderSide * size / mount.Width);
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Raylib.EndDrawing();
        time = Math.Clamp(TimesDrawing * watch.Elapsed.TotalSeconds, LeastTime, MostTime);
    }

    /// <summary>The bar goes on from that of the scene that ends.</summary>
    public void Begin(float done) => share = done;

    /// <summary>What the window shows now stays in view.</summary>
    public void KeepView()
    {
        Forget();
        var screen = Raylib.LoadImageFromScreen();
        kept = Raylib.LoadTextureFromImage(screen);
        Raylib.UnloadImage(screen);
    }

    /// <summary>The next one begins at the left.</summary>
    public void Close()
    {
        Forget();
        share = 0;
        watch.Reset();

        // Not before the first scene: that comes sooner without him.
        paintingRider ??= Task.Run(() => Painting.Named(rider)?.Texture);
    }

    private static PaintedTexture? Read(string file)
    {
        using var codec = File.Exists(file) ? SKCodec.Create(file) : null;
        using var bitmap = codec is null ? null : SKBitmap.Decode(codec, codec.Info.WithColorType(SKColorType.Rgba8888));
        return bitmap is null ? null : PaintedTexture.Of(bitmap);
    }

    private void Forget()
    {
        if (kept is { } old) Raylib.UnloadTexture(old);
        kept = null;
    }

    private static Texture2D Upload(PaintedTexture texture) =>
        new() { Id = TextureStore.Upload(texture), Width = texture.Width, Height = texture.Height, Mipmaps = 1 };

    private static void Cover(Texture2D texture, Focus? focus, Vector2 window)
    {
        var size = new Vector2(texture.Width, texture.Height);
        var (start, end, height) = Covering.Of(size, window, focus);
        Show(start, end, 0, height);
        if (height < window.Y) Show(start with { Y = end.Y }, end with { Y = 1 }, height, window.Y - height);

        void Show(Vector2 from, Vector2 to, float top, float high)
        {
            Vector2 corner = from * size, part = (to - from) * size;
            Raylib.DrawTexturePro(
                texture, new(corner.X, corner.Y, part.X, part.Y), new(0, top, window.X, high), default, 0, Raylib_cs.Color.White);
        }
    }

    /// <summary>The left part of a texture around a place in the window.</summary>
    private static void Draw(Texture2D texture, float part, Vector2 middle, float scale)
    {
        var size = new Vector2(texture.Width, texture.Height) * scale;
        Raylib.DrawTexturePro(
            texture, new(0, 0, texture.Width * part, texture.Height),
            new(middle.X, middle.Y, size.X * part, size.Y), size / 2, 0, Raylib_cs.Color.White);
    }

    /// <summary>Its pictures were painted while the window opened.</summary>
    private void Open()
    {
        var made = painting.Result;
        (empty, full) = (Upload(made[0]!), Upload(made[1]!));
        picture = made[2] is { } painted ? Upload(painted) : null;

        // The graphics card has them.
        Array.Clear(made);
    }

    private static PaintedTexture?[] Paint(string cover) =>
    [
        PaintedTexture.Paint(BarWidth, BarHeight, b => b.Box(0, 0, BarWidth, BarHeight, BarHeight / 2, "#2A1A4AD0")
            .Box(4, 4, BarWidth - 8, BarHeight - 8, (BarHeight / 2) - 4, "#FFFFFF30")),
        PaintedTexture.Paint(BarWidth, BarHeight, b => b.Box(6, 6, BarWidth - 12, BarHeight - 12, (BarHeight / 2) - 6, "#FFE27A", "#FF9A2E")
            .Box(20, 11, BarWidth - 40, 8, 4, "#FFFFFF90")),
        Read(cover),
    ];
}
