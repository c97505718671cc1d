using SkiaSharp;
using Tallowen.Engine.Art;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Keeps what canvases are painted with. Only what is drawn gets here; headless it stays empty.</summary>
public sealed class PictureSheets
{
    // Larger pictures keep a texture of their own.
    private const int LargestSide = 700;
    private const int MostHalvings = 3;

    // Letters and plates that a frame can paint itself without being late.
    private const int TurnsOfAFrame = 12;

    // What one scene fills; many menus fill far more.
    private const int Enough = 3;

    private readonly List<SheetPage> pages = [];
    private readonly CellStore<LetterKey> letters;
    private readonly CellStore<Plate> plates;
    private readonly CellStore<(Painting Picture, int Halvings, bool IsShape)> pictures;
    private PictureFiles? files;
    private float scale;
    private SheetCell white;
    private int turns;
    private long frame = -1;
    private int finished;
    private int taken;

    public PictureSheets()
    {
        letters = new(this, LetterPainter.Paint);
        plates = new(this, static plate => plate.Paint(Display.Scale));
        pictures = new(this, key =>
        {
            var painted = Halve(Pixels(key.Picture), key.Halvings);
            return key.IsShape ? painted.Shape() : painted;
        });
    }

    public static PictureSheets Instance => RunningGame.Get<PictureSheets>();

    /// <summary>Changes when everything has to be painted anew, for a new size of the window.</summary>
    internal int Version { get; private set; }

    /// <summary>Grows when something that somebody waits for is ready.</summary>
    internal int Arrivals { get; private set; }

    /// <summary>A white spot, for plain surfaces.</summary>
    internal SheetCell White
    {
        get
        {
            if (white.Texture is null)
            {
                var cell = Place(CellPixels.Paint(8, 8, default, static canvas => canvas.Clear(SKColors.White))).Cell;
                white = new SheetCell(cell.Texture, cell.At(new Vector2(0.5f)), Vector2.Zero);
            }

            return white;
        }
    }

    /// <summary>A new scene needs little of what many screens have left.</summary>
    public void BeginScene()
    {
        if (pages.Count(page => !page.IsEmpty) > Enough) Clear();
    }

    /// <summary>Keeps what takes long to paint for the next start.</summary>
    public void KeepFiles(string cacheFolder) => files = new(cacheFolder);

    /// <summary>What is painted, or was at an earlier start. Called by workers.</summary>
    public PaintedTexture Pixels(Painting picture) => files?.Find(picture) ?? picture.Texture;

    /// <summary>Has a picture painted that may be shown later. Called by workers.</summary>
    public void Prepare(Painting picture) => files?.Prepare(picture);

    /// <summary>False while it is being painted.</summary>
    internal bool TryFind(System.Text.Rune rune, float size, float outline, out PaintedCell letter) =>
        letters.TryFind(LetterPainter.KeyOf(rune, size * Display.Scale, outline), isSlow: false, out letter);

    internal bool TryFind(in Plate plate, out SheetCell cell)
    {
        var isReady = plates.TryFind(plate, isSlow: false, out var painted);
        cell = painted.Cell;
        return isReady;
    }

    /// <summary>Where a texture lies; false while it is being painted.</summary>
    /// <param name="texture">The texture to draw.</param>
    /// <param name="shown">Its size in canvas units: a picture shown much smaller is kept smaller, or it would flicker.</param>
    /// <param name="isStretched">Has edges that keep their size.</param>
    /// <param name="isShape">Only what it covers, in white.</param>
    /// <param name="cell">Its place.</param>
    internal bool TryFind(Texture texture, Vector2 shown, bool isStretched, bool isShape, out SheetCell cell)
    {
        cell = new SheetCell(texture, Vector2.Zero, Vector2.One);
        if (texture.Painting is not { } source || Math.Max(texture.Width, texture.Height) > LargestSide) return true;
        var isReady = pictures.TryFind((source, isStretched ? 0 : Halvings(texture, shown * Display.Scale), isShape), isSlow: !isStretched, out var painted);
        cell = painted.Cell;
        return isReady;
    }

    /// <summary>Hears what workers have painted; once before each drawing.</summary>
    internal void Collect()
    {
        if (scale != Display.Scale) Clear();
        if (frame != Clock.Frame) (frame, turns) = (Clock.Frame, TurnsOfAFrame);
        var now = Volatile.Read(ref finished);
        if (taken == now) return;
        taken = now;
        Arrivals++;
    }

    /// <summary>Whether this frame has time to paint one more cell itself.</summary>
    internal bool TakeTurn() => --turns >= 0;

    /// <summary>Whoever waits is told once this is over.</summary>
    internal void Expect(Task work) =>
        work.ContinueWith(
            _ => Interlocked.Increment(ref finished), CancellationToken.None, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);

    internal PaintedCell Place(CellPixels painted)
    {
        if (painted.Width == 0) return default;
        var page = Room(painted.Width, painted.Height, out var x, out var y);
        page.Write(painted, x, y);
        var size = new Vector2(painted.Width, painted.Height);
        return new(new SheetCell(page, new Vector2(x, y) / SheetPage.Side, size / SheetPage.Side), painted.Corner / Display.Scale, size / Display.Scale);
    }

    private static int Halvings(Texture texture, Vector2 pixels)
    {
        var halvings = 0;
        while (halvings < MostHalvings && pixels.X > 0 && texture.Width >> (halvings + 1) >= pixels.X * 0.95f
            && texture.Height >> (halvings + 1) >= pixels.Y * 0.95f)
            halvings++;
        return halvings;
    }

    private static CellPixels Halve(PaintedTexture source, int halvings)
    {
        if (halvings == 0) return new(source.Width, source.Height, source.Pixels);
        using var image = SKImage.FromPixelCopy(new SKImageInfo(source.Width, source.Height, SKColorType.Rgba8888, SKAlphaType.Premul), source.Pixels);
        int width = Math.Max(1, source.Width >> halvings), height = Math.Max(1, source.Height >> halvings);
        return CellPixels.Paint(
            width, height, default,
            canvas => canvas.DrawImage(image, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
    }

    private SheetPage Room(int width, int height, out int x, out int y)
    {
        foreach (var page in pages)
            if (page.TryPlace(width, height, out x, out y))
                return page;

        var added = new SheetPage(pages.Count + 1);
        pages.Add(added);
        if (!added.TryPlace(width, height, out x, out y)) throw new ArgumentException($"{width} x {height} is too large for a sheet");
        return added;
    }

    /// <summary>A new scale needs new letters.</summary>
    private void Clear()
    {
        scale = Display.Scale;
        letters.Clear();
        pictures.Clear();
        plates.Clear();
        foreach (var page in pages) page.Clear();
        white = default;
        Version++;
    }
}
