namespace Tallowen.Engine.Art;

/// <summary>A picture of the ground from above, light where the sun doesn't reach it. Its first row lies at the far end.</summary>
/// <param name="Picture">Also tells how dark a figure gets that stands there.</param>
/// <param name="Min">The corner at the lowest x and z that the picture covers, in the model's space.</param>
/// <param name="Size">Metres along x and z.</param>
public sealed record GroundShade(PaintedTexture Picture, Vector2 Min, Vector2 Size)
{
    // Whoever walks there needs it less sharp than whoever looks: a sixteenth of the memory, for all the pieces that lie ready.
    private const int Step = 4;

    private readonly byte[] rough = Reduce(Picture);
    private readonly int columns = Picture.Width / Step;
    private readonly int rows = Picture.Height / Step;

    /// <summary>0 in the sun, 1 in the shade.</summary>
    public float At(float x, float z)
    {
        int column = (int)((x - Min.X) / Size.X * columns), row = (int)((1 - ((z - Min.Y) / Size.Y)) * rows);
        if (column < 0 || row < 0 || column >= columns || row >= rows) return 0;
        return rough[(row * columns) + column] / 255f;
    }

    private static byte[] Reduce(PaintedTexture picture)
    {
        var all = picture.Pixels;
        var made = new byte[picture.Width / Step * (picture.Height / Step)];
        for (int row = 0, at = 0; row < picture.Height / Step; row++)
            for (var column = 0; column < picture.Width / Step; column++, at++)
            {
                var sum = 0;
                for (var y = 0; y < Step; y++)
                    for (var x = 0; x < Step; x++) sum += all[(((row * Step) + y) * picture.Width) + (column * Step) + x];
                made[at] = (byte)(sum / (Step * Step));
            }

        return made;
    }
}
