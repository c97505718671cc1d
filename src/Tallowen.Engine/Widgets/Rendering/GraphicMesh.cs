using System.Runtime.InteropServices;

namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>The quads of one graphic, in the widget's own units around its pivot.</summary>
public sealed class GraphicMesh
{
    private readonly List<CanvasVertex> vertices = [];
    private readonly List<Run> runs = [];
    private bool isSharp;
    private bool isShape;

    internal ReadOnlySpan<CanvasVertex> Vertices => CollectionsMarshal.AsSpan(vertices);

    internal ReadOnlySpan<Run> Runs => CollectionsMarshal.AsSpan(runs);

    /// <summary>A picture is still being painted.</summary>
    internal bool IsWaiting { get; private set; }

    internal PictureSheets Sheets { get; private set; } = null!;

    internal Color Color { get; private set; }

    /// <summary>A sprite over the whole area, its border kept in size.</summary>
    public void AddSprite(Sprite? sprite, Area area)
    {
        if (sprite is null || sprite.Border == default)
        {
            AddPart(sprite, area, Vector2.Zero, Vector2.One);
            return;
        }

        if (!TryFind(sprite, area.Size, out var cell)) return;
        var slices = new Slices(sprite, area);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var part = slices.Area(column, row);
                if (part.Width <= 0 || part.Height <= 0) continue;
                var (low, high) = slices.Shares(column, row);
                Add(cell, part, Turn(low, high), Color, Color);
            }
    }

    /// <summary>The bright line around what a sprite shows: its shape a little aside in every direction, to be drawn over with the sprite itself.</summary>
    internal void AddRim(Sprite sprite, Area area)
    {
        var color = Color;
        isShape = true;
        AddShapes(Plate.RimWidth, Skin.Rim.Edge);
        AddShapes(Plate.RimWidth - Plate.RimEdge, Skin.Rim.Low);

        // Beside thin parts there would be a gap.
        AddShapes((Plate.RimWidth - Plate.RimEdge) / 2, Skin.Rim.Low);
        (isShape, Color) = (false, color);

        void AddShapes(float away, string ink)
        {
            const int Ways = 16;
            Color = Color.Hex(ink);
            for (var way = 0; way < Ways; way++)
            {
                var (sin, cos) = MathF.SinCos(way * MathF.Tau / Ways);
                AddSprite(sprite, area with { X = area.X + (cos * away), Y = area.Y + (sin * away) });
            }
        }
    }

    /// <summary>A part of a sprite, in shares from its lower left.</summary>
    public void AddPart(Sprite? sprite, Area area, Vector2 from, Vector2 to)
    {
        if (sprite is null) Add(Sheets.White, area, default, Color, Color);
        else if (TryFind(sprite, area.Size / Vector2.Max(Vector2.Abs(to - from), new Vector2(0.01f)), out var cell))
            Add(cell, area, Turn(from, to), Color, Color);
    }

    /// <summary>The share of a sprite that a bar shows; the rest is cut off, borders keep their size.</summary>
    public void AddFilled(Sprite? sprite, Area area, ImageFill side, float amount)
    {
        var shown = ShareOf(area, side, amount);
        if (sprite is not null && sprite.Border != default)
        {
            AddSprite(sprite, shown);
            return;
        }

        AddPart(sprite, shown, (shown.Min - area.Min) / area.Size, (shown.Max - area.Min) / area.Size);
    }

    /// <summary>What a share of a rectangle covers, growing from a side.</summary>
    internal static Area ShareOf(Area area, ImageFill side, float amount) => side switch
    {
        ImageFill.Left => area with { Width = area.Width * amount },
        ImageFill.Right => area with { X = area.X + (area.Width * (1 - amount)), Width = area.Width * amount },
        ImageFill.Bottom => area with { Height = area.Height * amount },
        ImageFill.Top => area with { Y = area.Y + (area.Height * (1 - amount)), Height = area.Height * amount },
        _ => area,
    };

    /// <summary>A sprite uncovered clockwise from the top.</summary>
    public void AddRound(Sprite? sprite, Area area, float amount)
    {
        var cell = Sheets.White;
        if (sprite is not null && !TryFind(sprite, area.Size, out cell)) return;
        const int Steps = 8;
        for (var i = 0; i < Steps; i++)
        {
            float from = i / (float)Steps, to = MathF.Min(amount, (i + 1) / (float)Steps);
            if (to <= from) return;
            Vector2 a = Edge(from), b = Edge(to), middle = new(0.5f);
            AddTriangle(cell, area, middle, a, b);
        }

        // Where a ray from the middle leaves the unit square.
        static Vector2 Edge(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(0.5f) + (new Vector2(sin, cos) * 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)));
        }
    }

    /// <summary>A texture as it is; u and v count from its upper left.</summary>
    public void AddTexture(Texture texture, Area area, Vector2 uvMin, Vector2 uvMax)
    {
        if (!Sheets.TryFind(texture, area.Size, isStretched: false, isShape: false, out var cell))
        {
            IsWaiting = true;
            return;
        }

        Add(cell, area, new Area(uvMin.X, uvMin.Y, uvMax.X - uvMin.X, uvMax.Y - uvMin.Y), Color, Color);
    }

    /// <summary>An icon in the middle of its place, untouched by colours.</summary>
    internal void AddIcon(Sprite icon, Area place)
    {
        var color = Color;
        Color = Color.White with { A = color.A };
        AddPart(icon, Area.Between(place.Center - new Vector2(place.Width / 2), place.Center + new Vector2(place.Width / 2)), Vector2.Zero, Vector2.One);
        Color = color;
    }

    /// <summary>False while it is being painted; the graphic is built again then.</summary>
    internal bool TryFind(in Plate plate, out SheetCell cell)
    {
        var isReady = Sheets.TryFind(plate, out cell);
        IsWaiting |= !isReady;
        return isReady;
    }

    internal bool TryFind(System.Text.Rune rune, float size, float outline, out PaintedCell letter)
    {
        var isReady = Sheets.TryFind(rune, size, outline, out letter);
        IsWaiting |= !isReady;
        return isReady && !letter.IsEmpty;
    }

    /// <summary>A letter, painted for the very pixels that it will cover.</summary>
    internal void AddLetter(in SheetCell cell, Area area, Color top, Color low)
    {
        isSharp = true;
        Add(cell, area, new Area(0, 0, 1, 1), top, low);
        isSharp = false;
    }

    internal void Begin(PictureSheets sheets, Color tint)
    {
        (Sheets, Color, IsWaiting) = (sheets, tint, false);
        vertices.Clear();
        runs.Clear();
    }

    /// <summary>A cell with its own colours above and below; the part is in shares from the cell's upper left.</summary>
    internal void Add(in SheetCell cell, Area area, Area part, Color top, Color low)
    {
        Begin(cell.Texture);
        uint above = top.ToPixel(), below = low.ToPixel();
        vertices.Add(new CanvasVertex(area.Min, cell.At(new Vector2(part.X, part.Max.Y)), below));
        vertices.Add(new CanvasVertex(new Vector2(area.X, area.Max.Y), cell.At(part.Min), above));
        vertices.Add(new CanvasVertex(area.Max, cell.At(new Vector2(part.Max.X, part.Y)), above));
        vertices.Add(new CanvasVertex(new Vector2(area.Max.X, area.Y), cell.At(part.Max), below));
    }

    private static Area Turn(Vector2 from, Vector2 to) => new(from.X, 1 - to.Y, to.X - from.X, to.Y - from.Y);

    private void AddTriangle(in SheetCell cell, Area area, Vector2 a, Vector2 b, Vector2 c)
    {
        Begin(cell.Texture);
        var pixel = Color.ToPixel();
        foreach (var share in (ReadOnlySpan<Vector2>)[a, b, c, c])
            vertices.Add(new CanvasVertex(area.Min + (area.Size * share), cell.At(share with { Y = 1 - share.Y }), pixel));
    }

    private bool TryFind(Sprite sprite, Vector2 shown, out SheetCell cell)
    {
        var part = sprite.Part;
        var found = Sheets.TryFind(sprite.Texture, shown / new Vector2(part.Z, part.W), sprite.Border != default, isShape, out cell);
        IsWaiting |= !found;
        if (part != new Vector4(0, 0, 1, 1)) cell = new SheetCell(cell.Texture, cell.At(new Vector2(part.X, part.Y)), cell.Size * new Vector2(part.Z, part.W));
        return found;
    }

    private void Begin(Texture texture)
    {
        var quad = vertices.Count / 4;
        if (runs.Count > 0 && runs[^1].Texture == texture && runs[^1].IsSharp == isSharp) runs[^1] = runs[^1] with { Count = runs[^1].Count + 1 };
        else runs.Add(new Run(texture, quad, 1, isSharp));
    }

    /// <summary>Quads in a row with one texture; sharp ones are to lie on whole pixels.</summary>
    internal readonly record struct Run(Texture Texture, int Start, int Count, bool IsSharp);
}
