namespace Tallowen.Engine.Art;

/// <summary>A picture of the ground from above, light where the sun doesn't reach it. Its first row lies at the far end.</summary>
/// <param name="Picture">Also tells how dark a figure gets that stands there.</param>
/// <param name="Min">The corner at the lowest x and z that the picture covers, in the model's space.</param>
/// <param name="Size">Metres along x and z.</param>
public sealed record GroundShade(PaintedTexture Picture, Vector2 Min, Vector2 Size)
{
    /// <summary>0 in the sun, 1 in the shade.</summary>
    public float At(float x, float z)
    {
        int column = (int)((x - Min.X) / Size.X * Picture.Width), row = (int)((1 - ((z - Min.Y) / Size.Y)) * Picture.Height);
        if (column < 0 || row < 0 || column >= Picture.Width || row >= Picture.Height) return 0;
        return Picture.Pixels[(row * Picture.Width) + column] / 255f;
    }
}
