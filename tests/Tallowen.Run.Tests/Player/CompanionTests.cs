using System.Numerics;
using Tallowen.Engine;
using Tallowen.Engine.Collisions;
using Tallowen.Engine.Drawing;
using Tallowen.Engine.Splines;

namespace Tallowen.Run.Tests.Player;

/// <summary>What runs, slides and waits beside the hero.</summary>
public sealed class CompanionTests
{
    [Fact]
    public void A_pet_keeps_its_place_and_comes_back_when_it_is_left_behind()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var place = new Vector3(1.2f, 0, -0.5f);
        var legs = new CapsuleMover { center = new(0, 0.3f, 0), height = 0.6f, radius = 0.2f };
        var pet = new SceneObject("Pet") { Position = place, Components = [legs, new PetMoveController { characterController = legs }] };
        pet.SetParent(run.Runner.Owner, keepWorldPose: false);
        run.Seconds(1);
        Assert.Equal(0, Vector3.Distance(run.Runner.Owner.ToWorld(place), pet.WorldPosition), 0.3f);

        run.Runner.MoveType = PlayerController.PlayerMoveType.SpeedUp;
        var farthest = 0f;
        for (var i = 0; i < 180; i++)
        {
            run.Frames(1);
            farthest = MathF.Max(farthest, run.Runner.Owner.WorldPosition.Z - pet.WorldPosition.Z);
        }

        Assert.InRange(farthest, 3, 10);
    }

    [Fact]
    public void A_closed_stretch_keeps_him_in_his_lane_until_he_leaves_it()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var sensor = new SensorController { targetTags = [Tags.Player] };
        Scene.Add(new SceneObject("Closed")
        {
            Layer = Layers.Zones,
            Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 10),
            Components =
            [
                new Collider { shape = Volume.Box(9, 4, 6), isTrigger = true }, sensor, new SensorEnterHandler(), new SensorExitHandler(),
                new LaneSwitchTrigger { overrideType = LaneSegment.SegmentType.OverrideRight, lockSwitchSensor = sensor },
            ],
        });
        run.Until(metres: 30);
        Assert.Equal((true, false), (run.Runner.locomotion.LeftLaneSwitchable, run.Runner.locomotion.RightLaneSwitchable));
        run.Until(metres: 40);
        Assert.True(run.Runner.locomotion.RightLaneSwitchable);
    }

    [Fact]
    public void Sliding_ground_starts_when_he_comes_and_stops_at_its_end()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        SceneObject start = new("Start"), end = new("End") { Position = new(0, 0, 5) }, ground = new("Ground");
        var sensor = new SensorController { targetTags = [Tags.Player] };
        Scene.Add(new SceneObject("Terrain")
        {
            Layer = Layers.Zones,
            Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 12),
            Components =
            [
                new Collider { shape = Volume.Box(9, 4, 1), isTrigger = true }, sensor, new SensorEnterHandler(),
                new MoveTerrain { startPoint = start, endPoint = end, movePivot = ground, sensor = sensor, moveSpeed = 10 },
            ],
            Children = [start, end, ground],
        });
        run.Seconds(0.5f);
        Assert.Equal(0, ground.Position.Z);
        run.Seconds(2);
        Assert.Equal(5, ground.Position.Z, 0.2f);
    }

    [Fact]
    public void A_backdrop_has_no_end()
    {
        using var scene = new HeadlessScene();
        scene.Add(new SceneObject("Camera") { Tag = Camera.MainTag, Position = new(0, 0, -10), Components = [new Camera()] });
        var pieces = Enumerable.Range(0, 5).Select(static i => new SceneObject($"Piece{i}")
        {
            Position = new((i - 2) * 10, 0, 0),
            Children = [new SceneObject("Picture") { Components = [new SpriteRenderer { size = new(10, 6) }] }],
        }).ToArray();
        var layer = new BackgroundLayer { segments = pieces };
        scene.Add(new SceneObject("Backdrop") { Components = [layer, new BackgroundScroll { layers = [new(layer, -20)] }], Children = [.. pieces] });
        scene.Seconds(10);
        float[] places = [.. pieces.Select(static piece => piece.WorldPosition.X).Order()];
        Assert.InRange(places[0], -30, -5);
        for (var i = 1; i < places.Length; i++) Assert.Equal(10, places[i] - places[i - 1], 0.01f);
    }
}
