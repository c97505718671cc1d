/*
 * Puts zones built by hand in front of a running hero and checks what his entering and leaving
 * sets off. Each zone is a trigger collider with a SensorController that looks for the player's
 * tag, handlers that pass on the contact, and the component under test, which is given that same
 * sensor. The object has to lie in the Zones layer, and it is placed relative to where he is after
 * 20 metres.
 */
namespace Tallowen.Run.Tests.Player;

/// <summary>What runs, slides and waits beside the hero.</summary>
public sealed class CompanionTests
{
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
        // The zone's centre lies 10 metres ahead of 20, so at 30 he is inside and at 40 behind it.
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
        // He runs about 12 metres a second: after half a second he is still short of the zone, and
        // after two more he has long entered it. The ground needs 0.5 seconds for its 5 metres at
        // speed 10, so it has come to rest.
        run.Seconds(0.5f);
        Assert.Equal(0, ground.Position.Z);
        run.Seconds(2);
        Assert.Equal(5, ground.Position.Z, 0.2f);
    }
}
