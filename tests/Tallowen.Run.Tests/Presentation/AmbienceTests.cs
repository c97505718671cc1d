namespace Tallowen.Run.Tests.Presentation;

public sealed class AmbienceTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Fog_fades_to_the_next_place_while_sky_and_weather_change_at_once()
    {
        var effects = scene.Add(CameraRig.Build(default, 0)).Get<CameraEffectManager>()!;
        var manager = Add();
        manager.ChangeAmbientSetting("Forest");
        Assert.True(effects.cameraPivot.Find("Camera/FallingLeaves")!.Active);
        Assert.Equal("Forest", manager.CurrentStyle);

        scene.Seconds(1);
        Assert.Equal(0.5f, Air.Now.Fog.R, 0.02f);
        var memory = Allocations.During(() => scene.Frames(10));
        scene.Seconds(1);
        Assert.Equal((1, 0L), (Air.Now.Fog.R, memory));

        manager.ChangeAmbientSetting("Moon");
        Assert.Equal("Forest", manager.CurrentStyle);
    }

    [Fact]
    public void A_place_looks_different_when_the_run_comes_back_to_it()
    {
        var track = new ChunkManager { currentActiveStyle = ["IceWorld", "Forest"] };
        scene.Add(new SceneObject { Components = [track] });
        scene.Add(CameraRig.Build(default, 0));
        var manager = Add(new AmbientSettingItem { style = "IceWorld", air = new() { Fog = Color.White }, sceneEffectName = "Snowfall" });
        Assert.Equal(Color.Black, Air.Now.Fog);

        track.bossLevel = 2;
        manager.ChangeAmbientSetting("IceWorld");
        scene.Seconds(3);
        Assert.Equal(Color.White, Air.Now.Fog);
    }

    [Fact]
    public void Pieces_laid_before_the_change_bring_their_light_with_it()
    {
        var manager = Add();
        Texture old = new("Old", 1, 1), first = new("First", 1, 1), second = new("Second", 1, 1);
        Piece(old).InitTemplateLightmapData();
        Assert.Equal([old], SceneLightmaps.Instance.Textures);

        manager.LightMapDataLocked = true;
        TemplateLightmapData[] pieces = [Piece(first), Piece(second), Piece(second, first)];
        foreach (var piece in pieces) piece.InitTemplateLightmapData();
        Assert.Equal([old], SceneLightmaps.Instance.Textures);

        manager.ChangeAmbientSetting("Forest");
        Assert.Equal([first, second], SceneLightmaps.Instance.Textures);
        Assert.Equal([1, 0, TemplateLightmapData.NoLightmap], pieces[2].rendererInfos.Select(info => info.SceneIndex));
        Assert.False(manager.LightMapDataLocked);
        Assert.Same(first, pieces[2].rendererInfos[0].renderer.lightmap);
    }

    [Fact]
    public void A_setting_covers_sky_fog_and_light_of_the_place_until_it_is_taken_back()
    {
        Add();
        var place = Air.Now;
        Color top = Color.Hex("#8000FF"), low = Color.Hex("#FF8000"), silhouette = Color.Hex("#400000");
        var setting = scene.Add(new AmbientSetting { gradientColorTop = top, gradientColorBottom = low, fogSilhouetteColor = silhouette });
        setting.ApplySetting();
        setting.ApplySetting();
        Assert.Equal((silhouette, top, silhouette), (Air.Now.SkyAt(0), Air.Now.SkyAt(1), Air.Now.Fog));
        Assert.Equal((30, 150), (Air.Now.FogNear, Air.Now.FogFar));
        Assert.Equal((place.Light.Sky.Z, 0), (Air.Now.Light.Sky.Z, Air.Now.Light.Sky.Y));

        setting.ResetSetting();
        Assert.Same(place, Air.Now);
    }

    [Fact]
    public void The_bend_that_the_rules_reckon_with_is_the_one_that_is_drawn()
    {
        var pivot = new SceneObject { Position = new(0, 0, 10) };
        var bend = new BendController { bendSize = new(2, -1), bendBias = new(-3, 6), pivotPoint = pivot };
        scene.Add(new SceneObject { Children = [pivot], Components = [bend, new RenderController { bendController = bend }] });
        scene.Frames(1);
        var point = new Vector3(1, 0, 50);
        Assert.Equal(0, Vector3.Distance(Air.Bend(point), bend.TransformPoint(point)), 0.0001f);
        Assert.NotEqual(point, Air.Bend(point));
        Assert.Equal(new Vector3(1, 0, 9), bend.TransformPoint(new Vector3(1, 0, 9)));

        bend.Owner.Active = false;
        Assert.Equal(point, Air.Bend(point));
    }

    [Fact]
    public void The_road_swings_to_the_side_that_is_asked_for_and_back()
    {
        var bend = scene.Add(RoadBend.Build(scene.Add(new SceneObject()))).Get<BendController>()!;
        scene.Add(new SceneObject { Components = [new Body(), new Collider()] });
        foreach (var (direction, side) in new[]
        {
            (RenderController.BendDirection.Left, -2.6f), (RenderController.BendDirection.Up, 0),
            (RenderController.BendDirection.Right, 2.6f), (RenderController.BendDirection.Center, 0),
        })
        {
            // Somebody stands where the next gate appears.
            scene.Add(new SceneObject { Components = [new BendTrigger { bendDirection = direction }, new Collider { isTrigger = true }] });
            scene.Seconds(2);
            Assert.Equal((side, -1.1f), (MathF.Round(bend.bendSize.X, 3), bend.bendSize.Y));
        }
    }

    private static TemplateLightmapData Piece(params Texture[] lightmaps)
    {
        var renderer = new ModelRenderer();
        var data = new TemplateLightmapData
        {
            localLightmaps = [.. lightmaps],
            rendererInfos =
            [
                .. lightmaps.Select((_, i) => new TemplateLightmapData.RendererInfo { renderer = renderer, lightmapIndex = i }),
                new() { renderer = renderer, lightmapIndex = TemplateLightmapData.NoLightmap },
            ],
        };
        Scene.Add(new SceneObject { Components = [renderer, data] });
        return data;
    }

    private AmbientManager Add(params AmbientSettingItem[] more)
    {
        var manager = scene.Add(new AmbientManager
        {
            defaultStyle = "IceWorld",
            ambientSetting =
            [
                new() { style = "IceWorld", air = new() { Fog = Color.Black }, sceneEffectName = "Snowfall" },
                new() { style = "Forest", air = new() { Fog = Color.White }, sceneEffectName = "FallingLeaves" },
                .. more,
            ],
        });
        scene.Frames(1);
        return manager;
    }
}
