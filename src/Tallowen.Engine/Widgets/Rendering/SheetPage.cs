namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>One large texture that gathers letters and small pictures, so that a whole screen is drawn at once.</summary>
public sealed class SheetPage : Texture
{
    public const int Side = 2048;
    private const int Gap = 1;

    private readonly byte[] pixels = new byte[Side * Side * 4];
    private readonly List<Shelf> shelves = [];
    private int changedFrom = Side;
    private int changedTo;

    internal SheetPage(int number)
        : base($"Sheet {number}", Side, Side)
    {
    }

    internal bool IsNearlyFull => Bottom > Side * 3 / 4;

    private int Bottom => shelves.Count == 0 ? 0 : shelves[^1].Y + shelves[^1].Height + Gap;

    /// <summary>The rows painted since the last call, four bytes a pixel, colour multiplied by alpha; false when there are none.</summary>
    public bool TakeChange(out int firstRow, out int rows, out ReadOnlySpan<byte> changed)
    {
        (firstRow, rows) = (changedFrom, changedTo - changedFrom);
        changed = default;
        if (rows <= 0) return false;
        changed = pixels.AsSpan(firstRow * Side * 4, rows * Side * 4);
        (changedFrom, changedTo) = (Side, 0);
        return true;
    }

    internal void Write(CellPixels cell, int x, int y)
    {
        var row = cell.Width * 4;
        for (var i = 0; i < cell.Height; i++) cell.Pixels.AsSpan(i * row, row).CopyTo(pixels.AsSpan((((y + i) * Side) + x) * 4));
    }

    internal void Clear()
    {
        shelves.Clear();
        Array.Clear(pixels);
        (changedFrom, changedTo) = (0, Side);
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
        changedFrom = Math.Min(changedFrom, y);
        changedTo = Math.Max(changedTo, y + height);
        return true;
    }

    private readonly record struct Shelf(int Y, int Height, int Used);
}
