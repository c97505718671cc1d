namespace Tallowen.Art.Books;

/// <summary>The road that winds over the two open pages of a story book, with the episodes on it.</summary>
public static class StoryRoad
{
    /// <summary>Pixels of the finished picture.</summary>
    public const int Width = 1920, Height = 1080;

    /// <summary>A page's width, and its depth away from the reader.</summary>
    internal const float Half = 10.4f, Deep = 11.8f;

    // Points on the pages; the road goes on through those that carry no episode.
    private static readonly (float X, float Z, bool IsEpisode)[] Points =
    [
        (-9.6f, 2.9f, false), (-8.3f, 2.5f, true), (-5.2f, 1.75f, true), (-1.9f, 2.35f, true), (1.5f, 1.8f, true), (4.9f, 2.2f, true),
        (8.0f, 3.4f, true), (8.0f, 5.0f, false), (5.5f, 5.75f, true), (2.1f, 5.2f, true), (-1.5f, 5.8f, true), (-5.0f, 5.3f, true),
        (-8.0f, 6.6f, false), (-7.9f, 8.4f, false), (-5.2f, 8.9f, true), (-1.2f, 8.5f, false), (2.2f, 8.9f, true), (3.4f, 9.0f, false),
    ];

    internal static Matrix4x4 View { get; } = Matrix4x4.CreateLookAtLeftHanded(new(0, 20.6f, -16.2f), new(0, 0, 5.65f), Vector3.UnitY);

    internal static Matrix4x4 Lens { get; } = Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(25 * Maths.ToRadians, (float)Width / Height, 0.3f, 200);

    /// <summary>Where the episodes lie on the pages that are painted.</summary>
    internal static Vector2[] Stops { get; } = [.. Points.Where(static point => point.IsEpisode).Select(static point => new Vector2(point.X, point.Z))];

    /// <summary>The places that the pictures keep free.</summary>
    internal static Vector2[] Places { get; } = [.. Stops.Select(static stop => OnPicture(OnPage(stop.X, stop.Y)))];

    /// <summary>Where the episodes of a volume lie, as shares of the picture from its upper left; other numbers than the painted one spread evenly.</summary>
    public static Vector2[] Nodes(int episodes) => episodes == Places.Length ? Places : Spread(episodes);

    /// <summary>A point on the paper, which rises from the fold to both sides.</summary>
    internal static Vector3 OnPage(float x, float z) => new(x, (0.5f * (1 - MathF.Exp(-MathF.Abs(x) / 0.8f))) - (0.012f * MathF.Abs(x)), z);

    internal static Vector2 OnPicture(Vector3 point)
    {
        var seen = Vector4.Transform(new Vector4(point, 1), View * Lens);
        return new((seen.X / seen.W * 0.5f) + 0.5f, 0.5f - (seen.Y / seen.W * 0.5f));
    }

    /// <summary>The middle of the road, from its beginning at 0 to its end at 1.</summary>
    internal static Vector2 At(float share)
    {
        var last = Points.Length - 1;
        var along = Math.Clamp(share, 0, 0.99999f) * last;
        var index = (int)along;
        var t = along - index;
        Vector2 a = Point(index - 1), b = Point(index), c = Point(index + 1), d = Point(index + 2);
        return 0.5f * ((2 * b) + ((c - a) * t) + (((2 * a) - (5 * b) + (4 * c) - d) * t * t) + (((3 * b) - a - (3 * c) + d) * t * t * t));

        Vector2 Point(int number)
        {
            var (x, z, _) = Points[Math.Clamp(number, 0, last)];
            return new(x, z);
        }
    }

    private static Vector2[] Spread(int episodes)
    {
        const int Steps = 400;
        var margin = 1f / (Points.Length - 1);
        var points = Enumerable.Range(0, Steps + 1).Select(i => At(margin + ((1 - (2 * margin)) * i / Steps)));
        var way = points.Select(static point => OnPicture(OnPage(point.X, point.Y))).ToArray();
        var size = new Vector2(Width, Height);
        var lengths = new float[way.Length];
        for (var i = 1; i < way.Length; i++) lengths[i] = lengths[i - 1] + Vector2.Distance(way[i] * size, way[i - 1] * size);
        return [.. Enumerable.Range(0, episodes).Select(episode => way[Array.FindIndex(lengths, length => length >= lengths[^1] * Share(episode))])];

        float Share(int episode) => episode / MathF.Max(1, episodes - 1);
    }

    /// <summary>The distance from a point to the middle of the road.</summary>
    internal static float DistanceTo(Vector2 point) => Enumerable.Range(0, 121).Min(i => Vector2.Distance(At(i / 120f), point));
}
