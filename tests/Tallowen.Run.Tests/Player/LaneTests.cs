/*
 * Checks how LaneLocomotion moves along lanes and how SplinePathHelper joins road pieces and
 * measures across their joint. The constructor builds both pieces and connects them lane by lane,
 * so a test starts on a joined road. Mover puts a locomotion on a centre lane and adds a Driver
 * that moves it on in each update. The centre lane runs straight along x = 0 from z = 0, so a
 * distance along it can be read off as z.
 */
namespace Tallowen.Run.Tests.Player;

/// <summary>Two pieces of road, each 100 m long with three lanes, joined at z = 100.</summary>
public sealed class LaneTests : IDisposable
{
    private readonly HeadlessScene scene = new();
    private readonly Road first;
    private readonly Road next;

    public LaneTests()
    {
        (first, next) = (new Road(scene, 0), new Road(scene, 100));
        Join();
    }

    private Spline Lane => first.CenterLane.Owner.Get<Spline>()!;

    private Spline NextLane => next.CenterLane.Owner.Get<Spline>()!;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void The_way_goes_on_over_a_joint()
    {
        var mover = Mover(98, speed: 10);
        scene.Frames(1);
        // Half a second at 10 m/s makes a step of 5 m, from about 98 over the joint to 103, and
        // with the speed reversed back to 98. The tolerance leaves room for the one frame that ran
        // before.
        mover.overrideDeltaTime = 0.5f;
        mover.UpdateLocomotion();
        Assert.Same(next.CenterLane, mover.CurrentLane);
        Assert.Equal(103, mover.WorldPosition.Z, 0.2f);
        mover.Speed = -10;
        mover.UpdateLocomotion();
        Assert.Same(first.CenterLane, mover.CurrentLane);
        Assert.Equal(98, mover.WorldPosition.Z, 0.2f);
    }

    [Fact]
    public void At_the_end_of_the_road_it_stops_and_says_so_once()
    {
        // Two seconds at 60 m/s would carry it 120 m, but only 50 m of road are left, so it has to
        // rest at exactly 200 while the Driver goes on calling UpdateLocomotion.
        var mover = Mover(150, speed: 60);
        scene.Expect("Current spline is ended");
        scene.Seconds(2);
        Assert.Equal(200, mover.WorldPosition.Z);
    }

    [Fact]
    public void A_change_of_lane_blends_both_lanes()
    {
        var mover = Mover(10, speed: 10);
        var ends = 0;
        mover.SwitchEnd += () => ends++;
        scene.Frames(1);
        mover.SwitchLane(LaneLocomotion.SwitchDirection.Left);
        scene.Seconds(0.5f);
        Assert.Equal(-1.25f, mover.WorldPosition.X, 0.05f);
        // Half of the 2.5 m to the left is done here. The request to turn back must not disturb
        // the change under way: it still ends on the left lane, SwitchEnd comes once, and z has
        // grown by about 10 m meanwhile.
        mover.SwitchLane(LaneLocomotion.SwitchDirection.Right);
        scene.Seconds(0.52f);
        Assert.Equal((-2.5f, 1, 20), (mover.WorldPosition.X, ends, MathF.Round(mover.WorldPosition.Z)));
        Assert.False(mover.LeftLaneSwitchable);
        Assert.True(mover.RightLaneSwitchable);
    }

    [Fact]
    public void A_segment_closes_lanes_until_the_next_point()
    {
        // The segment sits on the point at z = 50. After 0.6 s the mover is at about 51 and finds
        // both sides closed; five seconds later it is past the point at z = 100 and both are open
        // again. The override in between opens the left side only.
        var closed = Lane.Points[1].Owner.Add(new LaneSegment());
        var mover = Mover(45, speed: 10);
        scene.Seconds(0.6f);
        Assert.Equal((false, false), (mover.LeftLaneSwitchable, mover.RightLaneSwitchable));
        PlayerController.OverrideLaneSwitch(null, closed, LaneSegment.SegmentType.OverrideLeft);
        Assert.Equal((true, false), (mover.LeftLaneSwitchable, mover.RightLaneSwitchable));
        scene.Seconds(5);
        Assert.Equal((true, true), (mover.LeftLaneSwitchable, mover.RightLaneSwitchable));
    }

    [Fact]
    public void Fifty_movers_take_no_memory()
    {
        var movers = Enumerable.Range(0, 50).Select(i => Mover(i, speed: 1)).ToArray();
        // Frames run before the measurement, so what the movers set up at their start isn't
        // counted. The lane change is asked for beforehand too, so that the measured updates have
        // to carry it out.
        scene.Frames(10);
        foreach (var mover in movers) mover.SwitchLane(LaneLocomotion.SwitchDirection.Left);
        Assert.Equal(0, Allocations.During(() =>
        {
            for (var i = 0; i < 200; i++)
                foreach (var mover in movers) mover.UpdateLocomotion();
        }));
    }

    [Fact]
    public void Pieces_are_joined_and_parted_as_often_as_the_run_is_long()
    {
        for (var i = 0; i < 1000; i++)
        {
            SplinePathHelper.DisconnectChunk(next);
            Assert.Null(SplinePathHelper.GetNextSpline(Lane));
            Join();
        }

        // After all the rounds the connection must hold just the two points that meet at the
        // joint, and the length must still be 100. Anything that DisconnectChunk left behind would
        // pile up and show here.
        Assert.Same(NextLane, SplinePathHelper.GetNextSpline(Lane));
        Assert.Equal((2, 100), (Lane.Last!.Connection!.Points.Count, Lane.Length));
    }

    [Theory]
    [InlineData(90, 20, 110)]
    [InlineData(30, -20, 10)]
    [InlineData(130, -100, 30)]
    public void Places_are_found_ahead_and_behind(float from, float way, float expected)
    {
        // The search has to start on the piece that holds the place. A negative way goes
        // backwards: 100 m back from 130 is 30, so the spline handed out must have changed to the
        // first piece.
        var lane = from < 100 ? Lane : NextLane;
        var place = SplinePathHelper.GetTargetPositionByDistance(lane, new Vector3(0, 0, from), way, out var on);
        Assert.Equal(expected, place.Z, 0.001f);
        Assert.Same(expected < 100 ? Lane : NextLane, on);
    }

    [Fact]
    public void Ways_are_measured_over_joints()
    {
        // The total is 120 because it takes in the whole first lane, 100 m, and 20 m of the
        // second. The index is 1 although NextLane is the first entry of the list.
        Assert.Same(NextLane, SplinePathHelper.GetNeanestSpline(new(0, 0, 120), Lane, [NextLane], out var index, out var total));
        Assert.Equal((1, 120f), (index, total));
        float start = 0;
        Assert.Equal(120, SplinePathHelper.CalculateLevelLength(ref start, Lane, NextLane, new(0, 0, 30), new(0, 0, 120)));
        Assert.Equal(30, start, 0.001f);
        Assert.Equal(90, SplinePathHelper.CalculateLengthPrevious(NextLane, Lane, new(0, 0, 120), new(0, 0, 30)), 0.001f);
        // Both have speed 0, so the frame leaves them where they are, and 110 less 95 gives 15
        // across the joint.
        LaneLocomotion player = Mover(95, 0), enemy = Mover(110, 0);
        scene.Frames(1);
        Assert.Equal(15, SplinePathHelper.DistanceBetweenTarget(enemy, player), 0.001f);
    }

    [Theory]
    [InlineData(20, 1, 50, 30)]
    [InlineData(60, 1, 150, 90)]
    [InlineData(120, -1, 50, -70)]
    public void The_next_safe_place_is_found_in_both_directions(float from, int direction, float expected, float way)
    {
        // This puts safe places at z = 50 and z = 150. From 60 going forward the one at 50 is
        // already behind, so 150 is found, 90 m on. From 120 going back it is 50, and the distance
        // is negative, -70.
        foreach (var point in new[] { Lane.Points[1], NextLane.Points[1] }) point.Owner.Add(new SafeSegment());
        var safe = SplinePathHelper.GetSafeSegment(from < 100 ? Lane : NextLane, new(0, 0, from), out var distance, direction, 10);
        Assert.Equal((expected, way), (safe!.Owner.WorldPosition.Z, distance));
        Assert.Equal(way, SplinePathHelper.GetDistanceByPositionOnSafePoint(new(0, 0, from), safe.ControlPoint), 0.001f);
    }

    /// <summary>
    /// Connects one lane per call, so the loop relies on the enum values from Left to Right
    /// following each other without a gap.
    /// </summary>
    private void Join()
    {
        for (var index = SplinePathHelper.ConnectChunkIndex.Left; index <= SplinePathHelper.ConnectChunkIndex.Right; index++)
            SplinePathHelper.ConnectChunk(first, next, index);
    }

    private LaneLocomotion Mover(float at, float speed)
    {
        var mover = scene.Add(new LaneLocomotion { speed = speed });
        // Init gives the lane and the place before the Driver exists, so no update reaches a
        // locomotion without a lane. A place at exactly 100 belongs to the second piece.
        mover.Init(at < 100 ? Lane : NextLane, new Vector3(0, 0, at));
        mover.Owner.Add(new Driver { mover = mover });
        return mover;
    }

    private sealed class Driver : Component
    {
        public required LaneLocomotion mover;

        protected override void OnUpdate(in FrameTime time) => mover.UpdateLocomotion();
    }

    private sealed class Road : ILaneSections
    {
        public Road(HeadlessScene scene, float start)
        {
            SceneObject[] lanes = [.. new[] { -2.5f, 0, 2.5f }.Select(x => new SceneObject("Lane")
            {
                Position = new(x, 0, start),
                Components = [new Spline()],
                Children = [.. new[] { 0, 50, 100 }.Select(static z => new SceneObject($"{z}") { Position = new(0, 0, z), Components = [new ControlPoint()] })],
            })];
            // The longer name is needed because in an expression a plain Lane would mean the
            // Spline property of the enclosing test class.
            Run.Player.Locomotion.Lane.Join(lanes);
            // The lane objects were made with a Spline only, so the Lane read here has to come
            // from Join, which must run first.
            CenterLane = lanes[1].Get<Lane>()!;
            Owner = scene.Add(new SceneObject("Road") { Children = lanes });
        }

        public SceneObject Owner { get; }

        public Lane CenterLane { get; }

        public IReadOnlyList<Lane> ExtraLanes => [];
    }
}
