namespace Tallowen.Engine.Widgets;

/// <summary>An upright rectangle in canvas units; y points up.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public static readonly Area Everywhere = new(-1E6f, -1E6f, 2E6f, 2E6f);

    public Vector2 Min => new(X, Y);

    public Vector2 Max => new(X + Width, Y + Height);

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => new(X + (Width / 2), Y + (Height / 2));

    public static Area Between(Vector2 min, Vector2 max) => new(min.X, min.Y, MathF.Max(0, max.X - min.X), MathF.Max(0, max.Y - min.Y));

    /// <summary>Larger by this much on each side.</summary>
    public Area Grow(float margin) => new(X - margin, Y - margin, Width + (2 * margin), Height + (2 * margin));

    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;

    public bool Overlaps(Area other) => X < other.X + other.Width && other.X < X + Width && Y < other.Y + other.Height && other.Y < Y + Height;

    /// <summary>What both have in common; empty when they don't meet.</summary>
    public Area Cut(Area other) => Between(Vector2.Max(Min, other.Min), Vector2.Min(Max, other.Max));
}
