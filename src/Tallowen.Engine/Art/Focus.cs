namespace Tallowen.Engine.Art;

/// <summary>
/// What of a picture stays in view where it covers its place. In a narrow one the picture shrinks, and the ground below is stretched;
/// in a wide one it is cut off at its lower edge only.
/// </summary>
/// <param name="Width">A share of the picture's, around the middle.</param>
/// <param name="Height">A share of the picture's, from its upper edge down.</param>
public readonly record struct Focus(float Width, float Height)
{
    /// <summary>Where it begins at the left, as a share of the picture's width.</summary>
    public float Left => (1 - Width) / 2;

    /// <summary>How high it lies in a place that is too narrow for it otherwise; null where the picture just covers the place.</summary>
    public float? HeightIn(Vector2 place, Vector2 picture)
    {
        var height = place.X * Height * picture.Y / (Width * picture.X);
        return height < place.Y * Height ? height : null;
    }
}
