using Tallowen.Data.Enumerations;
using Tallowen.Engine;
using Tallowen.Engine.Collisions;
using Tallowen.Engine.Splines;

namespace Tallowen.Run.Tests.Track;

public sealed class ZoneTests
{
    [Theory]
    [InlineData(1, 50, 50)]
    [InlineData(1, 95, null)]
    [InlineData(0, 60, 50)]
    [InlineData(0, 5, null)]
    public void A_pit_names_the_next_safe_place_in_its_direction(int direction, float at, int? expected)
    {
        var pit = new KillZoneWithSafePoints { direction = direction, referrenceSpline = new Spline() };
        foreach (var place in new[] { 90, 10, 50 }) pit.segments.Add(new(new SafeSegment()) { distanceToRefSpline = place });
        pit.SortSegments();
        Assert.Equal(expected, (int?)pit.FindSafePoint(at)?.distanceToRefSpline);
    }

    [Theory]
    [InlineData(null, null, true)]
    [InlineData(Tags.Enemy, null, false)]
    [InlineData(Tags.Player, null, true)]
    [InlineData(Tags.Player, Tags.Player, false)]
    public void A_deadly_place_chooses_by_tag(string? target, string? ignored, bool isDeadly)
    {
        using var run = HeadlessRun.On();
        run.Add(Zones.Across(run.Runner.Owner.WorldPosition.Z + 3, new KillZone { targetTag = target is null ? [] : [target], ignoreTag = ignored is null ? [] : [ignored] }));
        run.Seconds(0.5f);
        Assert.Equal(isDeadly, run.Hp < run.FullHp);
    }

    [Fact]
    public void The_steering_can_be_taken_and_given_back()
    {
        using var run = HeadlessRun.On();
        var at = run.Runner.Owner.WorldPosition.Z;
        run.Add(Zones.Across(at + 15, new InputControlTrigger { autoSnapPlayer = true }));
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
    public void A_slope_pays_by_the_second_for_twenty_seconds_in_all()
    {
        using var run = HeadlessRun.On();
        var data = GameData.Instance!;
        data.DataSource.SetFloatParameter(5, ModifyDataType.SlopeScore);
        var enter = Zones.Sensor(900, out var first);
        var exit = Zones.Sensor(900, out var last);
        run.Add(first);
        run.Add(last);
        var slope = run.Add(new SlopeScoreController { enterSensor = enter, exitSensor = exit });
        run.Frames(1);
        var touch = run.Runner.Owner.Get<Collider>()!;
        slope.OnEnterSlope(touch);
        run.Seconds(12.5f);
        slope.OnExitSlope(touch);
        run.Seconds(3);
        Assert.Equal(60, data.Score);
        slope.OnEnterSlope(touch);
        run.Seconds(15);
        Assert.Equal(95, data.Score);
        Assert.False(slope.IsOnSlope);
    }

    [Fact]
    public void Whoever_takes_one_road_loses_what_stands_on_the_others()
    {
        using var run = HeadlessRun.On($"left  ..........W\nright  ..........W");
        run.Seconds(1);
        var chunk = ChunkManager.Instance!.TryGetCurrentChunk() is { lastChunk: { } here } ? here : null;
        var owner = new MultipleRoadController();
        MutipleRoadItem Road(float x) => new()
        {
            owner = owner, chunk = chunk!, clusterDevideScope = new Collider { shape = Volume.Box(2, 4, 200), isTrigger = true, center = new(x, 0, 0) },
        };
        MutipleRoadItem left = Road(-2.5f), right = Road(2.5f);
        owner.multipleRoadItems = [left, right];
        foreach (var road in owner.multipleRoadItems) run.Add(new SceneObject("Road") { Position = new(0, 0, chunk!.Owner.WorldPosition.Z), Components = [road, road.clusterDevideScope] });
        foreach (var road in owner.multipleRoadItems) road.ClusterDevide();
        var walls = new List<Obstacle>();
        Scene.FindAll(walls);
        Assert.Equal(2, walls.Count);
        owner.OnRoadItemSelected(right);
        walls.Clear();
        Scene.FindAll(walls);
        Assert.Equal(2.5f, Assert.Single(walls).Owner.WorldPosition.X);
        Assert.Equal((false, true), (left.points[0].Owner.Active, right.points[0].Owner.Active));
    }

    [Fact]
    public void What_the_runner_reaches_while_a_boss_holds_the_road_never_comes()
    {
        using var run = HeadlessRun.On($"middle  {new string('.', 70)}W");
        GameElementController.Instance!.disableSpawn = true;
        run.Until(metres: 60);
        GameElementController.Instance!.disableSpawn = false;
        run.Seconds(1);
        Assert.Null(Scene.Find<Obstacle>());
    }
}
