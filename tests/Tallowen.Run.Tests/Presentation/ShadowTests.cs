namespace Tallowen.Run.Tests.Presentation;

public sealed class ShadowTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_shadow_lies_below_its_owner_and_fades_with_his_height()
    {
        scene.Add(new SceneObject("Ground")
        {
            Layer = Layers.Ground, Position = new(0, -0.5f, 0), Components = [new Collider { shape = Volume.Box(10, 1, 10) }],
        });
        var spot = new SpriteRenderer();
        var owner = scene.Add(new SceneObject("Hero")
        {
            Position = new(1, 5, 0), Children = [new SceneObject("Spot") { Components = [spot] }],
            Components = [new SpriteShadow { shadow = spot, offset = default, colorNear = Color.Black, colorFar = Color.Black with { A = 0 } }],
        });
        scene.Frames(2);
        Assert.Equal(0, Vector3.Distance(new(1, 0, 0), spot.Owner.WorldPosition), 0.001f);
        Assert.Equal(0.5f, spot.tint.A);
        Assert.Equal(0, Allocations.During(() => scene.Frames(5)));

        owner.Position = new Vector3(1, 12, 0);
        scene.Frames(1);
        Assert.False(spot.Owner.Active);
        owner.Position = new Vector3(1, 1, 0);
        scene.Frames(1);
        Assert.True(spot.Owner.Active);
    }

    [Fact]
    public void Shadows_wear_the_look_of_their_place_or_none()
    {
        Material round = new("Round"), square = new("Square");
        scene.Add(new ShadowMaterialManager { shadowConfigs = [new() { style = "Forest", circleMaterial = round, rectangleMaterial = square }] });
        var shadow = new SpriteRenderer();
        var modifier = new ShadowMaterialModifier { isCircle = false };
        scene.Add(new SceneObject { Components = [modifier], Children = [new SceneObject { Components = [shadow] }] });
        modifier.ModifyMaterial("Forest");
        Assert.Equal([square], shadow.materials);
        modifier.ModifyMaterial("Moon");
        Assert.False(shadow.Owner.Active);
        modifier.ModifyMaterial("Forest");
        Assert.True(shadow.Owner.Active);
    }

    [Fact]
    public void A_panel_keeps_its_parts_in_order()
    {
        var model = new ModelRenderer();
        SceneObject front = new("Front") { Components = [new SortingGroupModifier { value = 2 }, model] };
        SceneObject back = new("Back") { Components = [new SortingGroupModifier { modifyType = SortingGroupModifier.ModifyType.Override, value = 5 }] };
        SceneObject own = new("Own") { Components = [new SortingGroupModifier { value = 3 }, new Canvas { inWorld = true }] };
        var group = new SortingGroup();
        scene.Add(new SceneObject("Canvas")
        {
            Components = [new Canvas()], Children = [new SceneObject("Panel") { Components = [group], Children = [front, back, own] }],
        });
        group.ApplySortingOrder(10);
        group.ApplySortingOrder(30);
        Assert.Equal((32, 32, 5, 33f), (model.sorting, SumOf(front), SumOf(back), own.Get<Canvas>()!.depth));

        static int SumOf(SceneObject part) => part.Sorting + part.Parent!.Sorting;
    }
}
