namespace Tallowen.Run.Tests.Presentation;

public sealed class VisualTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Theory]
    [InlineData(1, new[] { 0f, 0.1f, 0.9f, 1 })]
    [InlineData(0.15f, new[] { 0f, 0.075f, 0.075f, 0.15f })]
    [InlineData(0, new[] { 0f, 0, 0, 0 })]
    public void A_bar_keeps_its_ends_as_long_as_they_fit(float fill, float[] across)
    {
        var bar = scene.Add(new SlicedMesh { FillAmount = 0.5f });
        var shown = bar.Owner.Get<MeshRenderer>()!;
        bar.FillAmount = fill;
        Assert.Equal(across, shown.Mesh!.Positions[..4].Select(point => MathF.Round(point.X, 4)));

        var version = shown.Version;
        Assert.Equal(0, Allocations.During(() => bar.FillAmount = fill));
        Assert.Equal(version, shown.Version);
    }

    [Fact]
    public void The_picture_in_a_mirror_ends_at_its_edges()
    {
        scene.Add(new SceneObject("Eye") { Tag = Camera.MainTag, Position = new(0.7f, 1.5f, -3), Components = [new Camera()] });

        // A mirror on a wall, looking back at the eye.
        var mirror = scene.Add(new SceneObject("Mirror")
        {
            Position = new(0, 1, 2), Angles = new(-90, 0, 0), Components = [new ModelRenderer(), new MirrorReflection { size = new(2, 1) }],
        });
        scene.Frames(1);
        var behind = Scene.Named("Mirror Refl Camera")!.Get<Camera>()!;
        Assert.Equal(0, Vector3.Distance(new(0.7f, 1.5f, 7), behind.Owner.WorldPosition), 0.001f);
        foreach (var (x, z) in new[] { (1f, 0.5f), (-1f, -0.5f), (0f, 0f) })
        {
            var seen = Vector4.Transform(new Vector4(mirror.ToWorld(new(x, 0, z)), 1), behind.View * behind.Lens);
            Assert.Equal((MathF.Abs(x), MathF.Abs(z * 2)), (MathF.Round(MathF.Abs(seen.X / seen.W), 3), MathF.Round(MathF.Abs(seen.Y / seen.W), 3)));
        }

        mirror.Active = false;
        Assert.Null(Scene.Named("Mirror Refl Camera"));
    }
}
