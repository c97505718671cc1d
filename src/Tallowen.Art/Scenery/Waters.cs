using Tallowen.Engine.Art;
using static Tallowen.Engine.Art.Shape;

namespace Tallowen.Art.Scenery;

/// <summary>Water beside a road. Its painting flows, so it lies over the ground of the place as a thing of its own.</summary>
public static class Waters
{
    /// <summary>Metres after which the painting repeats itself.</summary>
    private const float Tile = 6;

    private static readonly Model[] All =
    [
        Of("IceWorldArena", "#27356E", "#8EA4F0", new(-48, -4.32f, -2.3f), new(4.32f, 48, -2.3f)),
        Of("CanyonArena", "#3FA0A8", "#C8FFF4", new(-7.4f, -4.6f, -0.34f), new(4.6f, 7.4f, -0.34f)),
    ];

    /// <summary>Null where a place is dry.</summary>
    public static Model? Of(string style) => Array.Find(All, water => water.Name == $"{style}_Water");

    private static Model Of(string style, string colour, string ripples, params Bed[] beds)
    {
        Lazy<PaintedTexture> painting = new(() => Paint(ripples));
        return new Model($"{style}_Water", () => Make(beds, Rgb(colour), painting.Value));
    }

    private static ModelData Make(Bed[] beds, Vector3 colour, PaintedTexture painting)
    {
        const int rows = 20;
        List<Corner> corners = [];
        List<int> indices = [];
        foreach (var bed in beds)
        {
            var start = corners.Count;
            for (var row = 0; row <= rows; row++)
                foreach (var x in new[] { bed.Left, bed.Right })
                {
                    var z = Landscape.Length * row / rows;

                    // It shines, so that no season colours it.
                    corners.Add(new(new(x, bed.Height, z), Vector3.UnitY, colour, 1, new(x / Tile, z / Tile), 0, 0, 0));
                }

            for (var k = start; k < start + (rows * 2); k += 2) indices.AddRange([k, k + 2, k + 3, k, k + 3, k + 1]);
        }

        return new ModelData
        {
            Mesh = MeshData.Of(corners, indices), Shadow = MeshData.Of([], []), Paint = painting,
            Min = new(beds.Min(static bed => bed.Left), beds[0].Height, 0), Max = new(beds.Max(static bed => bed.Right), beds[0].Height, Landscape.Length),
        };
    }

    /// <summary>Long and short ripples, which also go on over the edges.</summary>
    private static PaintedTexture Paint(string colour) => PaintedTexture.Paint(512, 512, b =>
    {
        var random = new Random(21);
        for (var i = 0; i < 46; i++)
        {
            int x = random.Next(512), y = random.Next(512), half = 16 + random.Next(26);
            var width = 3 + (random.NextSingle() * 5);
            foreach (var (left, up) in new[] { (0, 0), (512, 0), (0, 512), (512, 512) })
                b.Line($"M{x - left} {y - up} q{half / 2} {half / 3} {half} 0 t{half} 0", $"{colour}{90 + random.Next(60):X2}", width);
        }
    }, repeats: true);

    /// <summary>Metres beside the middle of the road, and the height of the surface.</summary>
    private readonly record struct Bed(float Left, float Right, float Height);
}
