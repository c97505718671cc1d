namespace Tallowen.Engine.Widgets;

/// <summary>
/// Where a widget lies in its parent. Anchors are shares of the parent, 0, 0 at its lower left; where they are apart, the widget grows with it.
/// Position is the way from the anchors to the widget's pivot, Size what it has beyond the room between the anchors.
/// </summary>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 Size)
{
    private static readonly Vector2 Middle = new(0.5f);

    /// <summary>All of the parent but for the margins.</summary>
    public static Place Fill(float left = 0, float bottom = 0, float right = 0, float top = 0) =>
        new(Vector2.Zero, Vector2.One, Middle, new Vector2(left - right, bottom - top) / 2, new Vector2(-left - right, -bottom - top));

    /// <summary>A fixed size whose corner, edge or middle is held to the same point of the parent: 0, 1 is the upper left.</summary>
    public static Place At(float anchorX, float anchorY, float x = 0, float y = 0, float width = 100, float height = 100)
    {
        var anchor = new Vector2(anchorX, anchorY);
        return new Place(anchor, anchor, anchor, new Vector2(x, y), new Vector2(width, height));
    }

    /// <summary>Counted from the parent's upper left corner, with y downwards.</summary>
    public static Place UpperLeft(float x, float y, float width, float height) => At(0, 1, x, -y, width, height);

    public static Place Center(float width, float height, float x = 0, float y = 0) => At(0.5f, 0.5f, x, y, width, height);

    /// <summary>A strip along the upper edge.</summary>
    public static Place Top(float height, float y = 0) => new(new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1), new Vector2(0, -y), new Vector2(0, height));

    public static Place Bottom(float height, float y = 0) =>
        new(Vector2.Zero, new Vector2(1, 0), new Vector2(0.5f, 0), new Vector2(0, y), new Vector2(0, height));

    public static Place Left(float width, float x = 0) => new(Vector2.Zero, new Vector2(0, 1), new Vector2(0, 0.5f), new Vector2(x, 0), new Vector2(width, 0));

    public static Place Right(float width, float x = 0) => new(new Vector2(1, 0), Vector2.One, new Vector2(1, 0.5f), new Vector2(-x, 0), new Vector2(width, 0));

    /// <summary>The same rectangle, held, turned and scaled around another point of itself.</summary>
    public Place Around(float pivotX, float pivotY)
    {
        var pivot = new Vector2(pivotX, pivotY);
        return this with { Pivot = pivot, Position = Position + ((pivot - Pivot) * Size) };
    }
}
