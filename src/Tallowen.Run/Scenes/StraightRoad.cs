namespace Tallowen.Run.Scenes;

/// <summary>Three lanes on flat ground, as long as somebody needs.</summary>
public static class StraightRoad
{
    /// <param name="length">Metres.</param>
    /// <param name="place">What stands beside it, or nothing.</param>
    public static SceneObject Build(float length, Landscape? place = null)
    {
        SceneObject[] lanes = [.. new[] { -1, 0, 1 }.Select(side => new SceneObject("Lane")
        {
            Position = new(side * Landscape.Lane, 0, 0),
            Components = [new Spline()],
            Children = [new("Start") { Components = [new ControlPoint()] }, new("End") { Position = new(0, 0, length), Components = [new ControlPoint()] }],
        })];
        Lane.Join(lanes);
        return new SceneObject("Road")
        {
            Tag = Tags.Ground,
            Layer = Layers.Ground,
            Components = [new Collider { shape = Volume.Box(12, 1, length), center = new(0, -0.5f, length / 2) }],
            Children = [.. lanes, .. place is null ? [] : Street(place, length)],
        };
    }

    /// <summary>The lane on which a run begins.</summary>
    public static Spline MiddleOf(SceneObject road) => road.Children[1].Get<Spline>()!;

    /// <summary>What is seen of a piece of street; the variants of the place take turns.</summary>
    internal static ModelRenderer[] Sight(Landscape place, int number) =>
    [
        new() { model = place.Scenery[number % place.Scenery.Length], surface = Surface.Scenery },
        new() { model = place.Ground[number % place.Ground.Length], surface = Surface.Ground },
    ];

    private static IEnumerable<SceneObject> Street(Landscape place, float length) => Enumerable.Range(0, (int)(length / Landscape.Length))
        .Select(i => new SceneObject("Piece")
        {
            Position = new(0, 0, i * Landscape.Length),
            Components = [.. Sight(place, i)],
        });
}
