using Tallowen.Engine.Art;

namespace Tallowen.Run.Skills.Looks;

/// <summary>A flat picture on the road that bends with it.</summary>
public static class RoadCircle
{
    /// <summary>Enough corners for the bend of the road.</summary>
    private const int Rows = 12;

    private static readonly MeshData Flat = BuildFlat();

    /// <param name="picture">Its sprite.</param>
    /// <param name="at">The middle, seen from what it hangs on.</param>
    /// <param name="radius">Metres.</param>
    /// <param name="color">With transparency as #RRGGBBAA.</param>
    /// <param name="order">Later ones lie on top; equal ones would cut each other.</param>
    public static SceneObject Build(string picture, Vector3 at, float radius, string color, int order) => new("Circle")
    {
        Position = at + new Vector3(0, 0.05f + (0.012f * order), 0),
        Scale = new(radius * 2, 1, radius * 2),
        Components =
        [
            new MeshRenderer
            {
                Mesh = Flat, surface = Surface.Effect, sorting = order - 50,
                materials =
                [
                    new Material($"{picture}{color}")
                    {
                        Texture = Sprite.Find(picture).Texture, Color = Color.Hex(color) is var c ? c with { A = MathF.Min(c.A, 0.98f) } : default,
                    },
                ],
            },
        ],
    };

    /// <summary>A square metre around its middle.</summary>
    private static MeshData BuildFlat()
    {
        List<Corner> corners = [];
        List<int> indices = [];
        for (var i = 0; i <= Rows; i++)
        {
            var share = (float)i / Rows;
            foreach (var side in new[] { 0f, 1 })
                corners.Add(new(new(side - 0.5f, 0, share - 0.5f), Vector3.UnitY, Vector3.One, 0, new(side, 1 - share), 0, 0, 0));
        }

        for (var k = 0; k < Rows * 2; k += 2) indices.AddRange([k, k + 2, k + 3, k, k + 3, k + 1]);
        return MeshData.Of(corners, indices);
    }
}
