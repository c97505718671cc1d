namespace Tallowen.Engine.Widgets;

/// <summary>Places the active children in a row, a column or a grid; switched off, it leaves them where they are.</summary>
public sealed class Arranger : Component
{
    public ArrangerKind kind;
    public float spacing;

    /// <summary>The size of every child; 0 leaves it its own.</summary>
    public Vector2 cellSize;

    /// <summary>0 begins at the left or top, 1 keeps to the end.</summary>
    public float align;
    public float padding;

    /// <summary>Becomes as long as its children need.</summary>
    public bool hugs;

    /// <summary>Places the children at once; otherwise it happens at the end of the frame.</summary>
    public void Arrange()
    {
        if (Owner.Rect is not { } rect) return;
        if (kind == ArrangerKind.Grid) ArrangeGrid(rect);
        else ArrangeLine(rect, kind == ArrangerKind.Row);
    }

    protected override void OnActivate() => Arrange();

    protected override void OnLateUpdate(in FrameTime time) => Arrange();

    /// <summary>Changes one direction, 0 across and 1 upwards, and leaves the other.</summary>
    private static Place Along(in Place place, int axis, float anchor, float size, float position)
    {
        var (min, max, room, at) = (place.AnchorMin, place.AnchorMax, place.Size, place.Position);
        (min[axis], max[axis], room[axis], at[axis]) = (anchor, anchor, size, position);
        return new Place(min, max, place.Pivot, at, room);
    }

    private void ArrangeGrid(Rect rect)
    {
        var room = rect.Size.X - (2 * padding);
        var columns = Math.Max(1, (int)((room + spacing + 0.5f) / MathF.Max(1, cellSize.X + spacing)));
        var count = 0;
        var left = padding + (align * (room - (columns * (cellSize.X + spacing)) + spacing));
        foreach (var child in Owner.ChildList)
        {
            if (!child.Active || child.Rect is not { } cell) continue;
            PutCell(cell, left + (count % columns * (cellSize.X + spacing)), padding + (count / columns * (cellSize.Y + spacing)));
            count++;
        }

        var lines = (count + columns - 1) / columns;
        if (hugs) Hug(rect, isRow: false, MathF.Max(0, (lines * (cellSize.Y + spacing)) - spacing));
    }

    private void PutCell(Rect cell, float x, float y)
    {
        // Counted from the upper left corner to the cell's own pivot.
        var pivot = cell.Pivot;
        var corner = new Vector2(0, 1);
        cell.Place = new Place(corner, corner, pivot, new Vector2(x + (pivot.X * cellSize.X), -y - ((1 - pivot.Y) * cellSize.Y)), cellSize);
    }

    private void ArrangeLine(Rect rect, bool isRow)
    {
        var length = -spacing;
        foreach (var child in Owner.ChildList)
            if (child.Active && child.Rect is { } part) length += LengthOf(part, isRow) + spacing;
        length = MathF.Max(0, length);
        if (hugs) Hug(rect, isRow, length);

        var at = padding + (align * ((isRow ? rect.Size.X : rect.Size.Y) - (2 * padding) - length));
        foreach (var child in Owner.ChildList)
        {
            if (!child.Active || child.Rect is not { } part) continue;
            var size = LengthOf(part, isRow);
            var place = Across(part.Place, isRow);
            part.Place = isRow
                ? Along(place, axis: 0, anchor: 0, size, at + (place.Pivot.X * size))
                : Along(place, axis: 1, anchor: 1, size, -at - ((1 - place.Pivot.Y) * size));
            at += size + spacing;
        }
    }

    private float LengthOf(Rect part, bool isRow)
    {
        var wanted = isRow ? cellSize.X : cellSize.Y;
        return wanted > 0 ? wanted : isRow ? part.SizeDelta.X : part.SizeDelta.Y;
    }

    /// <summary>Across the line a child lies as it says itself; with a size for all cells it lies in the middle.</summary>
    private Place Across(in Place place, bool isRow)
    {
        var axis = isRow ? 1 : 0;
        var wanted = cellSize[axis];
        return wanted > 0 ? Along(place, axis, anchor: 0.5f, wanted, (place.Pivot[axis] - 0.5f) * wanted) : place;
    }

    private void Hug(Rect rect, bool isRow, float length)
    {
        length += 2 * padding;
        var size = rect.Size;
        if (isRow && size.X != length) rect.Resize(size with { X = length });
        else if (!isRow && size.Y != length) rect.Resize(size with { Y = length });
    }
}
