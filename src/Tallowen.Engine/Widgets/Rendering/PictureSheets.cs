using SkiaSharp;
using Tallowen.Engine.Art;
using Tallowen.Engine.Widgets.Texts;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Keeps what canvases are painted with. Only what is drawn gets here; headless it stays empty.</summary>
public sealed class PictureSheets : IDisposable
{
    // Larger pictures keep a texture of their own.
    private const int LargestSide = 700;
    private const int MostHalvings = 3;

    private readonly List<SheetPage> pages = [];
    private readonly Dictionary<(Texture Texture, int Halvings), SheetCell> placed = [];
    private readonly Dictionary<Painting, Task<PaintedTexture>> painting = [];
    private readonly Dictionary<Plate, SheetCell> plates = [];
    private readonly LetterPainter letters;
    private float scale;
    private SheetCell white;
    private int finished;

    public PictureSheets() => letters = new LetterPainter(this);

    public static PictureSheets Instance => RunningGame.Get<PictureSheets>();

    /// <summary>Changes when everything has to be painted anew, for a new size of the window.</summary>
    internal int Version { get; private set; }

    /// <summary>Grows when a picture that somebody waits for is ready.</summary>
    internal int Arrivals { get; private set; }

    /// <summary>A white spot, for plain surfaces.</summary>
    internal SheetCell White
    {
        get
        {
            if (white.Texture is null)
            {
                var cell = Paint(8, 8, static canvas => canvas.Clear(SKColors.White));
                white = new SheetCell(cell.Texture, cell.At(new Vector2(0.5f)), Vector2.Zero);
            }

            return white;
        }
    }

    /// <summary>Paints letters before they are needed, while a scene loads.</summary>
    public void Prepare(string text, float size, Ink ink)
    {
        foreach (var rune in text.EnumerateRunes())
        {
            Letter(rune, size, 0);
            if (ink.Width > 0) Letter(rune, size, ink.Width);
        }
    }

    public void Dispose()
    {
        letters.Dispose();
        foreach (var page in pages) page.Dispose();
    }

    internal LetterCell Letter(System.Text.Rune rune, float size, float outline) => letters.Find(rune, size * Display.Scale, outline);

    internal SheetCell Find(in Plate plate)
    {
        if (plates.TryGetValue(plate, out var cell)) return cell;
        var (size, painted) = (plate.Size * Display.Scale, plate);
        return plates[plate] = Paint((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y), canvas =>
        {
            canvas.Scale(MathF.Ceiling(size.X) / painted.Size.X, MathF.Ceiling(size.Y) / painted.Size.Y);
            painted.Paint(canvas);
        });
    }

    /// <summary>Where a texture lies; false while it is being painted.</summary>
    /// <param name="texture">The texture to draw.</param>
    /// <param name="shown">Its size in canvas units: a picture shown much smaller is kept smaller, or it would flicker.</param>
    /// <param name="isStretched">Has edges that keep their size.</param>
    /// <param name="cell">Its place.</param>
    internal bool TryFind(Texture texture, Vector2 shown, bool isStretched, out SheetCell cell)
    {
        cell = new SheetCell(texture, Vector2.Zero, Vector2.One);
        if (texture.Painting is not { } source || Math.Max(texture.Width, texture.Height) > LargestSide) return true;

        var halvings = isStretched ? 0 : Halvings(texture, shown * Display.Scale);
        if (placed.TryGetValue((texture, halvings), out var known))
        {
            cell = known;
            return true;
        }

        if (!isStretched && !IsPainted(source)) return false;
        placed[(texture, halvings)] = cell = Place(source.Texture, halvings);
        return true;
    }

    /// <summary>Takes in what workers have painted; once before each drawing.</summary>
    internal void Collect()
    {
        if (scale != Display.Scale) Clear();
        var done = 0;
        foreach (var (_, task) in painting)
            if (task.IsCompleted) done++;
        if (done == finished) return;
        finished = done;
        Arrivals++;
    }

    /// <summary>Paints a cell of this size right away.</summary>
    internal SheetCell Paint(int width, int height, Action<SKCanvas> draw)
    {
        var page = Room(width, height, out var x, out var y);
        page.Canvas.Save();
        page.Canvas.ClipRect(new SKRect(x, y, x + width, y + height));
        page.Canvas.Translate(x, y);
        draw(page.Canvas);
        page.Canvas.Restore();
        return new SheetCell(page, new Vector2(x, y) / SheetPage.Side, new Vector2(width, height) / SheetPage.Side);
    }

    private static int Halvings(Texture texture, Vector2 pixels)
    {
        var halvings = 0;
        while (halvings < MostHalvings && pixels.X > 0 && texture.Width >> (halvings + 1) >= pixels.X * 0.95f && texture.Height >> (halvings + 1) >= pixels.Y * 0.95f) halvings++;
        return halvings;
    }

    private bool IsPainted(Painting source)
    {
        if (!painting.TryGetValue(source, out var task)) painting[source] = task = Task.Run(() => source.Texture);
        return task.IsCompletedSuccessfully;
    }

    private SheetCell Place(PaintedTexture source, int halvings)
    {
        using var image = SKImage.FromPixelCopy(new SKImageInfo(source.Width, source.Height, SKColorType.Rgba8888, SKAlphaType.Premul), source.Pixels);
        int width = Math.Max(1, source.Width >> halvings), height = Math.Max(1, source.Height >> halvings);
        return Paint(width, height, canvas =>
            canvas.DrawImage(image, new SKRect(0, 0, width, height), new SKSamplingOptions(SKFilterMode.Linear, halvings > 0 ? SKMipmapMode.Linear : SKMipmapMode.None)));
    }

    private SheetPage Room(int width, int height, out int x, out int y)
    {
        foreach (var page in pages)
            if (page.TryPlace(width, height, out x, out y)) return page;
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
        placed.Clear();
        plates.Clear();
        foreach (var page in pages) page.Clear();
        white = default;
        Version++;
    }
}
