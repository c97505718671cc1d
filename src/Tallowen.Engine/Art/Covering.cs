namespace Tallowen.Engine.Art;

/// <summary>Which part of a picture covers a place: the same in widgets and on the loading curtain, which follow each other.</summary>
/// <param name="Start">Its upper left corner in shares of the picture, from the upper left.</param>
/// <param name="End">Its lower right corner.</param>
/// <param name="Height">How much of the place it fills, from above; what is below it in the picture is stretched over the rest.</param>
public readonly record struct Covering(Vector2 Start, Vector2 End, float Height)
{
    public static Covering Of(Vector2 picture, Vector2 place, Focus? focus)
    {
        if (focus is { } part)
        {
            var height = place.X * part.Height * picture.Y / (part.Width * picture.X);
            if (height < place.Y * part.Height) return new(new((1 - part.Width) / 2, 0), new((1 + part.Width) / 2, part.Height), height);
        }

        var stretch = place / picture;
        var size = stretch / MathF.Max(stretch.X, stretch.Y);
        var start = (Vector2.One - size) / 2;

        // What must be seen begins at the upper edge.
        if (focus is not null) start.Y = 0;
        return new(start, start + size, place.Y);
    }
}
