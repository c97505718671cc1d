using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Collisions;

public sealed class CastTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Casts_find_the_nearest_thing_as_it_stands_now()
    {
        Wall("far", 10, Layers.Ground);
        var wall = Wall("near", 3, Layers.Environment);
        wall.Position = new(0, 0, 5);
        var forward = Vector3.UnitZ * 2;

        Assert.True(Physics.RayCast(default, forward, 20, Layers.Everything, out var hit));
        Assert.Equal(("near", 4.5f), (hit.Collider.Owner.Name, hit.Distance));
        Near(new(0, 0, 4.5f), hit.Point);
        Near(-Vector3.UnitZ, hit.Normal);
        Assert.True(Physics.RayCast(default, forward, 20, Layers.Mask(Layers.Ground), out hit));
        Assert.Equal(9.5f, hit.Distance, 0.001f);
        Assert.False(Physics.RayCast(default, forward, 4.4f, Layers.Everything, out _));

        Assert.True(Physics.SphereCast(default, 0.5f, forward, 20, Layers.Everything, out hit));
        Assert.Equal(4, hit.Distance, 0.001f);
        Near(-Vector3.UnitZ, hit.Normal);
        Assert.True(Physics.CapsuleCast(new(0, 1.4f, 0), 2, 0.5f, forward, 20, Layers.Everything, out hit));
        Assert.Equal(4, hit.Distance, 0.001f);

        wall.Angles = new(0, 45, 0);
        Assert.True(Physics.RayCast(new(0.2f, 0, 0), forward, 20, Layers.Everything, out hit));
        Near(new(0.2f, 0, 4.8f - (0.5f * MathF.Sqrt(2))), hit.Point);
        Near(Vector3.Normalize(new(-1, 0, -1)), hit.Normal);

        wall.Active = false;
        Assert.True(Physics.RayCast(default, forward, 20, Layers.Everything, out hit));
        Assert.Equal("far", hit.Collider.Owner.Name);
    }

    [Fact]
    public void A_cast_passes_over_what_it_starts_in_and_overlap_counts_it()
    {
        Wall("around", 0, Layers.Zones);
        Wall("ahead", 3, Layers.Zones);
        Assert.True(Physics.RayCast(default, Vector3.UnitZ, 20, Layers.Everything, out var hit));
        Assert.Equal("ahead", hit.Collider.Owner.Name);
        Assert.True(Physics.SphereCast(default, 0.2f, Vector3.UnitZ, 20, Layers.Everything, out hit));
        Assert.Equal("ahead", hit.Collider.Owner.Name);

        var found = new List<Collider>();
        Assert.Equal(1, Physics.Overlap(default, 1, Layers.Everything, found));
        Assert.Equal("around", found[0].Owner.Name);
        Assert.Equal(2, Physics.Overlap(default, 3, Layers.Everything, new Collider[8]));
        Assert.Equal(0, Physics.Overlap(default, 3, Layers.Mask(Layers.Player), new Collider[8]));
    }

    private static void Near(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.002f, $"{found}");

    private SceneObject Wall(string name, float z, int layer) =>
        scene.Add(new SceneObject(name)
        {
            Position = new(0, 0, z), Layer = layer, Components = [new Collider { shape = Volume.Box(2, 2, 1), isTrigger = layer == Layers.Zones }],
        });
}
