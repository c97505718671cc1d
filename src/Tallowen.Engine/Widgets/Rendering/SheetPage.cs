namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>One large texture that gathers letters and small pictures, so that a whole screen is drawn at once.</summary>
public sealed class SheetPage : Texture
{
    public const int Side = 1024;
    private const int Gap = 1;

    private readonly List<Shelf> shelves = [];

    // Only until the graphics card has them.
    private readonly Queue<(CellPixels Cell, int X, int Y)> fresh = [];
    private bool isWiped = true;

    internal SheetPage(int number)
        : base($"Sheet {number}", Side, Side)
    {
    }

    public bool IsEmpty => shelves.Count == 0;

    private int Bottom => shelves.Count == 0 ? 0 : shelves[^1].Y + shelves[^1].Height + Gap;

    /// <summary>Whether all of it has to be emptied first.</summary>
    public bool TakeWipe()
    {
        var wasWiped = isWiped;
        isWiped = false;
        return wasWiped;
    }

    /// <summary>The next cell that was painted since, four bytes a pixel, colour multiplied by alpha; false when there is none.</summary>
    public bool TakeChange(out int x, out int y, out int width, out int height, out ReadOnlySpan<byte> pixels)
    {
        var hasChanged = fresh.TryDequeue(out var next);
        (x, y, width, height) = (next.X, next.Y, next.Cell?.Width ?? 0, next.Cell?.Height ?? 0);
        pixels = next.Cell?.Pixels;
        return hasChanged;
    }

    internal void Write(CellPixels cell, int x, int y) => fresh.Enqueue((cell, x, y));

    internal void Clear()
    {
        shelves.Clear();
        fresh.Clear();
        isWiped = true;
    }

    /// <summary>Finds room on the shelf that fits best.</summary>
    internal bool TryPlace(int width, int height, out int x, out int y)
    {
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
        {
            var shelf = shelves[i];
            if (shelf.Height < height || shelf.Height > (height * 1.3f) + 4 || shelf.Used + width + Gap > Side) continue;
            if (best < 0 || shelf.Height < shelves[best].Height) best = i;
        }

        var bottom = Bottom;
        if (best < 0 && bottom + height <= Side && width <= Side)
        {
            best = shelves.Count;
            shelves.Add(new Shelf(bottom, height, 0));
        }

        (x, y) = (0, 0);
        if (best < 0) return false;
        (x, y) = (shelves[best].Used, shelves[best].Y);
        shelves[best] = shelves[best] with { Used = x + width + Gap };
        return true;
    }

    private readonly record struct Shelf(int Y, int Height, int Used);
}
