using Tallowen.Engine.Art;
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Looks;

public sealed class AppearanceTests
{
    private static readonly Rig Bones = new("""
        hips  -     0   .5  0
        chest hips  0   .8  0
        armR  chest .2  .8  0
        """);

    [Fact]
    public void A_second_life_looks_like_the_first()
    {
        using var scene = new HeadlessScene();
        var shared = new Material("Wood");
        var crate = scene.Add(new ModelRenderer { materials = [shared] });
        crate.OwnMaterial().Color = Color.Black;
        crate.tint = Color.Clear;
        Assert.Equal(Color.White, shared.Color);
        Assert.Same(crate.OwnMaterial(), crate.OwnMaterial());
        crate.materials = [shared];
        Assert.NotSame(shared, crate.OwnMaterial());

        crate.Owner.Park();
        crate.Owner.Reuse();
        Assert.Same(shared, crate.materials[0]);
        Assert.Equal(Color.White, crate.tint);
    }

    [Fact]
    public void A_picture_that_cant_be_painted_stays_empty()
    {
        using var scene = new HeadlessScene();
        scene.Expect("Torn can't be painted");
        var torn = new Painting("Torn", 4, 2, static brush => throw new InvalidOperationException());
        Assert.Equal(new byte[32], torn.Texture.Pixels);
    }

    [Theory]
    [InlineData("armR", true)]
    [InlineData("hips/chest/armR", true)]
    [InlineData("hips/armR", false)]
    [InlineData("tail", false)]
    public void Bones_are_found_by_name_or_full_path(string bone, bool isThere)
    {
        using var scene = new HeadlessScene();
        Assert.Equal(isThere, scene.Add(new Skeleton { rig = Bones }).Find(bone) >= 0);
    }

    [Fact]
    public void A_part_with_a_bone_too_many_stays_as_it_was()
    {
        using var scene = new HeadlessScene();
        var figure = scene.Add(new Skeleton { rig = Bones });
        var part = scene.Add(new SkinnedPart { rig = new("hips - 0 .5 0\ntail hips 0 .5 -.2") });
        Assert.False(part.Attach(figure, out var missing));
        Assert.Equal("tail", missing);
        Assert.Null(part.Skeleton);
    }

    [Fact]
    public void What_hangs_on_a_bone_moves_in_the_picture_alone()
    {
        using var scene = new HeadlessScene();
        var sword = new SceneObject("Sword") { Position = new(0, 0, 0.5f) };
        var hand = new SceneObject("Hand") { Position = Bones["armR"], Components = [new BoneNode { bone = "armR" }], Children = [sword] };
        scene.Add(new SceneObject("Hero") { Position = new(0, 0, 100), Components = [new Skeleton { rig = Bones }, new Raise()], Children = [hand] });
        Assert.True(Vector3.Distance(new(0.2f, 0.8f, 100.5f), sword.WorldPosition) < 0.001f);
        Assert.True(Vector3.Distance(new(0.2f, 1.3f, 100), BoneNode.Drawn(sword).Translation) < 0.001f);
    }

    [Fact]
    public void An_effect_plays_until_its_last_particle_is_gone()
    {
        using var scene = new HeadlessScene();
        var effect = scene.Add(new ParticleEffect { duration = 0.5f, life = new(0.2f, 0.5f) });
        scene.Seconds(0.95f);
        Assert.True(effect.IsPlaying);
        scene.Seconds(0.1f);
        Assert.False(effect.IsPlaying);
        effect.Play();
        effect.Stop();
        effect.Clear();
        Assert.False(effect.IsPlaying);
    }

    [Fact]
    public void The_world_bends_only_beyond_its_pivot_and_bias()
    {
        using var scene = new HeadlessScene();
        Shading.Set(Shading.PivotPosition, new Vector4(0, 0, 100, 0));
        Shading.Set(Shading.BendSize, new Vector4(0.01f, -0.02f, 0, 0));
        Shading.Set(Shading.BendBias, new Vector4(0, 5, 0, 0));
        Assert.Equal(new(1, 2, 90), Air.Bend(new(1, 2, 90)));
        Assert.True(Vector3.Distance(new(2, 1.5f, 110), Air.Bend(new(1, 2, 110))) < 0.0001f);
    }

    /// <summary>Lifts the arm straight up.</summary>
    private sealed class Raise : Component, IPoseSource
    {
        private static readonly Clip Up = new("1 once\narmR x 0:-90");

        public void Write(Pose pose) => pose.Mix(Up, 0);
    }
}
