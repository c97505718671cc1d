namespace Tallowen.Engine.Widgets.Rendering;

/// <summary>Cuts a sprite with a border into nine parts; where there is too little room for both edges they shrink together.</summary>
public readonly ref struct Slices
{
    private readonly Vector4 columns;
    private readonly Vector4 rows;
    private readonly Vector4 shareColumns;
    private readonly Vector4 shareRows;

    public Slices(Sprite sprite, Area area)
    {
        var border = sprite.Border;
        var (left, right) = Fit(border.X, border.Z, area.Width);
        var (bottom, top) = Fit(border.Y, border.W, area.Height);
        columns = new Vector4(area.X, area.X + left, area.Max.X - right, area.Max.X);
        rows = new Vector4(area.Y, area.Y + bottom, area.Max.Y - top, area.Max.Y);
        shareColumns = new Vector4(0, border.X / sprite.Size.X, 1 - (border.Z / sprite.Size.X), 1);
        shareRows = new Vector4(0, border.Y / sprite.Size.Y, 1 - (border.W / sprite.Size.Y), 1);
    }

    /// <summary>Column and row from 0 to 2, from the lower left.</summary>
    public Area Area(int column, int row) => Widgets.Area.Between(new Vector2(columns[column], rows[row]), new Vector2(columns[column + 1], rows[row + 1]));

    /// <summary>The same part of the sprite, in shares from its lower left.</summary>
    public (Vector2 From, Vector2 To) Shares(int column, int row) =>
        (new Vector2(shareColumns[column], shareRows[row]), new Vector2(shareColumns[column + 1], shareRows[row + 1]));

    private static (float Low, float High) Fit(float low, float high, float room)
    {
        var sum = low + high;
        return sum > room && sum > 0 ? (low * room / sum, high * room / sum) : (low, high);
    }
}
