/*
 * Checks what zones on the track do to a run: a pit picks a safe point, triggers take the steering
 * and end effects, a choice of road clears the others, and a sensor sets an item moving. Except
 * for the pit, which is asked directly, each test starts a headless run, adds its zones and lets
 * time pass until the runner has met them. Distances are counted from where the runner stands at
 * that moment.
 */
using Tallowen.Run.Tests.Track;

namespace Tallowen.Shelf.Tests.Run;

public sealed class ZoneTests
{
    /// <summary>
    /// Direction 1 looks ahead and 0 looks back. A point exactly at the place counts, as 50 does
    /// for 50, and beyond the last point there is none: null.
    /// </summary>
    [Theory]
    [InlineData(1, 50, 50)]
    [InlineData(1, 95, null)]
    [InlineData(0, 60, 50)]
    [InlineData(0, 5, null)]
    public void A_pit_names_the_next_safe_place_in_its_direction(int direction, float at, int? expected)
    {
        var pit = new KillZoneWithSafePoints { direction = direction, referrenceSpline = new Spline() };
        // Added out of order, so that the search depends on SortSegments having run first.
        foreach (var place in new[] { 90, 10, 50 }) pit.segments.Add(new(new SafeSegment()) { distanceToRefSpline = place });
        pit.SortSegments();
        Assert.Equal(expected, (int?)pit.FindSafePoint(at)?.distanceToRefSpline);
    }

    [Fact]
    public void The_steering_can_be_taken_and_given_back()
    {
        using var run = HeadlessRun.On();
        var at = run.Runner.Owner.WorldPosition.Z;
        run.Add(Zones.Across(at + 15, new InputControlTrigger { autoSnapPlayer = true }));
        // This zone gives the steering back. It lies 25 further on than the first, so the waits
        // are chosen to put the second press between the two and the third behind both.
        run.Add(Zones.Across(at + 40, new InputControlTrigger { flag = true }));
        run.Press(GameInput.VirtualButton.Left);
        run.Seconds(2);
        run.Press(GameInput.VirtualButton.Right);
        run.Seconds(0.5f);
        Assert.Equal(0, run.Lane, 2);
        run.Seconds(1.5f);
        run.Press(GameInput.VirtualButton.Right);
        run.Seconds(0.5f);
        Assert.Equal(1, run.Lane, 2);
    }

    [Fact]
    public void Whoever_takes_one_road_loses_what_stands_on_the_others()
    {
        using var run = HeadlessRun.On($"left  ..........W\nright  ..........W");
        run.Seconds(1);
        // Without a current chunk this stays null, and the test stops where the roads are placed.
        var chunk = ChunkManager.Instance!.TryGetCurrentChunk() is { lastChunk: { } here } ? here : null;
        var owner = new MultipleRoadController();
        MutipleRoadItem Road(float x) => new()
        {
            owner = owner, chunk = chunk!, clusterDevideScope = new Collider { shape = Volume.Box(2, 4, 200), isTrigger = true, center = new(x, 0, 0) },
        };
        MutipleRoadItem left = Road(-2.5f), right = Road(2.5f);
        owner.multipleRoadItems = [left, right];
        foreach (var road in owner.multipleRoadItems)
            run.Add(new SceneObject("Road") { Position = new(0, 0, chunk!.Owner.WorldPosition.Z), Components = [road, road.clusterDevideScope] });
        // Divides only after both roads are in the scene; each scope is centred on its own side,
        // 2.5 from the middle, and so gets one wall.
        foreach (var road in owner.multipleRoadItems) road.ClusterDevide();
        var walls = new List<Obstacle>();
        Scene.FindAll(walls);
        Assert.Equal(2, walls.Count);
        owner.OnRoadItemSelected(right);
        walls.Clear();
        Scene.FindAll(walls);
        // The wall of the left road is no longer found because its object has been made inactive.
        Assert.Equal(2.5f, Assert.Single(walls).Owner.WorldPosition.X);
        Assert.Equal((false, true), (left.points[0].Owner.Active, right.points[0].Owner.Active));
    }

    [Fact]
    public void An_item_that_sets_off_bobs_around_its_height()
    {
        using var run = HeadlessRun.On();
        var sensor = Zones.Sensor(run.Runner.Owner.WorldPosition.Z + 3, out var zone);
        run.Add(zone);
        var item = run.Add(new SceneObject("Item") { Position = new(0, 3, 900), Components = [new MoveItem { sensor = sensor, moveSpeed = new(0, 2, 5) }] });
        // The sensor is still ahead of the runner, so the item must not have moved yet.
        run.Frames(1);
        Assert.Equal(900, item.WorldPosition.Z);
        var heights = new List<float>();
        for (var i = 0; i < 300; i++)
        {
            run.Frames(1);
            heights.Add(item.WorldPosition.Y);
        }

        // At a speed of 5 this is four to five seconds of travel; the height swings 0.1 to 0.4 to
        // either side of 3.
        Assert.InRange(item.WorldPosition.Z, 920, 925);
        Assert.InRange(heights.Min(), 2.6f, 2.9f);
        Assert.InRange(heights.Max(), 3.1f, 3.4f);
    }

    [Fact]
    public void A_place_ends_the_effects_that_a_death_would_end()
    {
        using var run = HeadlessRun.On();
        run.Add(Zones.Across(run.Runner.Owner.WorldPosition.Z + 10, new EffectRemover()));
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.MagnetEffect), EffectDisplayType.Collected, force: false);
        run.Seconds(0.5f);
        Assert.True(ItemEffectManager.Instance.HasEffect(nameof(EffectType.MagnetEffect)));
        run.Seconds(1.5f);
        Assert.False(ItemEffectManager.Instance.HasEffect(nameof(EffectType.MagnetEffect)));
    }
}
