namespace Tallowen.Engine.Art;

/// <summary>A painted rectangle of a sheet. Positions outside fall on its transparent border.</summary>
public readonly record struct Cell(Vector2 Min, Vector2 Size)
{
    public Vector2 At(float u, float v) => Min + (Size * new Vector2(Maths.Clamp01(u), Maths.Clamp01(v)));
}
