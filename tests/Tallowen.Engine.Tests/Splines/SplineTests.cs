/*
 * Tests splines built from control points and the cursors that travel along them. A cursor's Move
 * reports the points it passes to an ISplineTraveller, whose OnPoint may shorten the way or follow
 * a joined point onto another spline. Places are given as Tf, which runs from 0 to 1 over the
 * spline, and DistanceAt and TfAt convert to and from metres. Build makes the splines, Traveller
 * logs its arrivals, and Quiet only counts them so that memory can be measured.
 */
using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Splines;

public sealed class SplineTests : IDisposable
{
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    /// <summary>
    /// From 98 on a spline of 100, a move of 5 uses 2 to the end and 3 on the next. Going back 70
    /// from there uses 3 to reach the start of b and 67 on a, which ends at 33 after passing the
    /// point at 40. An end is reported twice, first as a point and then as an end, and the point
    /// where the cursor enters is not reported. Joining the same pair again adds nothing.
    /// </summary>
    [Fact]
    public void A_move_goes_on_along_the_joined_spline()
    {
        var (first, second) = (Straight("a", 0, 40, 100), Straight("b", 0, 50));
        var traveller = new Traveller();
        traveller.cursor = new(first, first.TfAt(98));
        first.Last!.Join(second.First!);
        first.Last.Join(second.First!);
        Assert.Equal(2, first.Last.Connection!.Points.Count);

        traveller.cursor.Move(5, traveller);
        Assert.Same(second, traveller.cursor.On);
        Assert.Equal(3, second.DistanceAt(traveller.cursor.Tf), 0.0001f);
        Assert.Equal(["a2", "a2 end"], traveller.Heard);

        traveller.cursor.Direction = -1;
        traveller.cursor.Move(70, traveller);
        Assert.Equal((first, -1), (traveller.cursor.On, traveller.cursor.Direction));
        Assert.Equal(33, first.DistanceAt(traveller.cursor.Tf), 0.0001f);
        Assert.Equal(["b0", "b0 end", "a1"], traveller.Heard[2..]);
    }

    /// <summary>
    /// With nowhere to go on, the cursor stops at Tf 1 and the 3 metres left over are lost. After
    /// the join, the next move of 2 therefore ends at 2 on b.
    /// </summary>
    [Fact]
    public void An_open_end_stops_the_way_until_it_is_joined()
    {
        var (first, second) = (Straight("a", 0, 100), Straight("b", 0, 50));
        var traveller = new Traveller { cursor = new(first, first.TfAt(98)) };
        traveller.cursor.Move(5, traveller);
        Assert.Equal(1, traveller.cursor.Tf);
        first.Last!.Join(second.First!);
        traveller.cursor.Move(2, traveller);
        Assert.Equal(2, second.DistanceAt(traveller.cursor.Tf), 0.0001f);
    }

    /// <summary>
    /// Setting Remaining to 0 at the point at 20 ends a move of 25 there. In the second half the
    /// callback puts a new cursor in place while Move is still running, and Move must not write its
    /// old place over it.
    /// </summary>
    [Fact]
    public void A_traveller_can_shorten_its_way_or_go_elsewhere()
    {
        var spline = Straight("a", 0, 10, 20, 30);
        var traveller = new Traveller { cursor = new(spline, 0) };
        traveller.On = (ref SplineArrival at) => at.Remaining = at.Point.Index == 2 ? 0 : at.Remaining;
        traveller.cursor.Move(25, traveller);
        Assert.Equal(20, spline.DistanceAt(traveller.cursor.Tf), 0.0001f);

        traveller.On = (ref SplineArrival at) => traveller.cursor = new(spline, 0.5f);
        traveller.cursor.Move(25, traveller);
        Assert.Equal(new SplineCursor(spline, 0.5f), traveller.cursor);
    }

    /// <summary>
    /// A thousand rounds may take less than 1000 bytes together, under one byte a round, so joints
    /// cannot be allocated anew each time. Once c and b have left, a is alone and has no
    /// connection.
    /// </summary>
    [Fact]
    public void Joints_can_be_made_and_parted_for_ever()
    {
        var (a, b, c) = (Straight("a", 0, 10).Last!, Straight("b", 0, 10).First!, Straight("c", 0, 10).Last!);
        var bytes = Allocations.During(() =>
        {
            for (var i = 0; i < 1000; i++)
            {
                a.Join(b);
                c.Join(b);
                c.Leave();
                b.Leave();
            }
        });
        Assert.True(bytes < 1000, $"{bytes} bytes");
        Assert.Null(a.Connection);

        a.Join(b);
        c.Join(b);
        // Three joined points form a ring, a to b to c and back to a. Next passes over the
        // destroyed b at once, while Points is checked after a frame.
        Assert.Equal((b, a), (a.Connection!.Next(a), a.Connection.Next(c)));
        b.Owner.Destroy();
        Assert.Same(c, a.Connection.Next(a));
        scene.Frames(1);
        Assert.Equal([a, c], a.Connection.Points);
    }

    /// <summary>
    /// Points beyond an end give exactly 0 or 1. PointBefore includes a point at its own place, 0.4
    /// here, but at Tf 1 it gives the start of the last stretch.
    /// </summary>
    [Fact]
    public void Places_follow_the_points_and_the_nearest_place_is_exact_at_the_ends()
    {
        var spline = Straight("a", 0, 40, 100);
        Assert.Equal(100, spline.Length);
        Assert.Equal(new Vector3(0, 0, 70), spline.PositionAt(0.7f), Near);
        Assert.Equal((0f, 0.25f, 1f), (spline.NearestTf(new(3, 0, -1)), spline.NearestTf(new(5, 1, 25)), spline.NearestTf(new(0, 0, 100))));
        Assert.Equal((0, 1, 1), (spline.PointBefore(0.39f)!.Index, spline.PointBefore(0.4f)!.Index, spline.PointBefore(1)!.Index));

        // The last stretch now goes 60 up from (0, 0, 40), so the length is still 100 and Tf 0.7
        // lies 30 up. The point added next makes it 10 longer. Both changes show without a call to
        // rebuild.
        spline.Last!.Owner.Position = new(0, 60, 40);
        Assert.Equal(new Vector3(0, 30, 40), spline.PositionAt(0.7f), Near);
        Assert.Equal(Vector3.UnitY, spline.DirectionAt(0.7f), Near);
        new SceneObject { Position = new(0, 60, 50), Components = [new ControlPoint()] }.SetParent(spline.Owner, keepWorldPose: false);
        Assert.Equal(110, spline.Length, 0.001f);
    }

    /// <summary>
    /// The sharp corner measures 20 + 20 = 40, and rounding makes it slightly longer. Equal steps
    /// of 0.25 metres must lie nearly that far apart in space, even in the bend, and NearestTf must
    /// lead from each place back to its distance.
    /// </summary>
    [Fact]
    public void A_smooth_point_rounds_the_way_and_metres_stay_metres()
    {
        var spline = Build("round", new(0, 0, 0), new(0, 0, 20), new(20, 0, 20));
        Assert.Equal(40, spline.Length);
        var round = Build("round", [new(0, 0, 0), new(0, 0, 20), new(20, 0, 20)], smooth: true);
        Assert.InRange(round.Length, 40, 46);
        Assert.Equal(Vector3.Normalize(new(1, 0, 1)), round.DirectionAt(0.5f), Near);
        var before = round.PositionAt(0);
        for (var metres = 0.25f; metres <= round.Length; metres += 0.25f)
        {
            var at = round.PositionAt(round.TfAt(metres));
            Assert.InRange(Vector3.Distance(before, at), 0.24f, 0.255f);
            Assert.Equal(metres, round.DistanceAt(round.NearestTf(at)), 0.01f);
            before = at;
        }
    }

    /// <summary>
    /// Tf 0.25 is 5 metres along, halfway between the figures 10 and 20, hence 15. Tf 0.9 lies
    /// before a point without a Height, so the last figure, 20, holds. With no such component at
    /// all the result is 0.
    /// </summary>
    [Fact]
    public void Figures_beside_the_points_are_mixed()
    {
        var spline = Straight("a", 0, 10, 20);
        spline.Points[0].Owner.Add(new Height { metres = 10 });
        spline.Points[1].Owner.Add(new Height { metres = 20 });
        Assert.Equal(
            (15f, 20f, 0f),
            (spline.Blend<Height>(0.25f, h => h.metres), spline.Blend<Height>(0.9f, h => h.metres), spline.Blend<Collider>(0.5f, _ => 1)));
    }

    /// <summary>
    /// The three lanes are joined end to start in a ring, so no mover meets an open end. Run(100)
    /// warms up first, and the count of passed points shows that the movers really travelled.
    /// </summary>
    [Fact]
    public void Fifty_movers_take_no_memory()
    {
        var lanes = Enumerable.Range(0, 3).Select(i => Straight($"{i}", 0, 10, 20, 30, 40, 60)).ToArray();
        for (var i = 0; i < 3; i++) lanes[i].Last!.Join(lanes[(i + 1) % 3].First!);
        var movers = Enumerable.Range(0, 50).Select(i => new Quiet { cursor = new(lanes[0], i * 0.02f) }).ToArray();
        Run(100);
        Assert.Equal(0, Allocations.During(() => Run(10_000)));
        Assert.All(movers, mover => Assert.True(mover.Passed > 100));

        void Run(int steps)
        {
            for (var step = 0; step < steps; step++)
                foreach (var mover in movers) mover.cursor.Move(0.2f, mover);
        }
    }

    private static bool Near(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.001f;

    private Spline Straight(string name, params float[] places) => Build(name, [.. places.Select(z => new Vector3(0, 0, z))]);

    private Spline Build(string name, params Vector3[] points) => Build(name, points, smooth: false);

    /// <summary>
    /// The root is inactive, so the spline and its points are created but not activated. The tests
    /// get their answers from it all the same.
    /// </summary>
    private Spline Build(string name, Vector3[] points, bool smooth)
    {
        var spline = new Spline();
        scene.Add(new SceneObject(name)
        {
            Active = false,
            Components = [spline],
            Children = [.. points.Select(point => new SceneObject { Position = point, Components = [new ControlPoint { smooth = smooth }] })],
        });
        return spline;
    }

    /// <summary>
    /// A delegate of its own, as Action cannot pass its argument by ref, and handlers must be able
    /// to change Remaining.
    /// </summary>
    private delegate void Arrival(ref SplineArrival at);

    private sealed class Height : Component
    {
        public float metres;
    }

    private sealed class Traveller : ISplineTraveller
    {
        public SplineCursor cursor;

        public List<string> Heard { get; } = [];

        public Arrival? On { get; set; }

        /// <summary>
        /// Logs first, then lets the test's handler act, and only then follows the joint. At an
        /// open end there is no next point, and the move stops.
        /// </summary>
        public void OnPoint(ref SplineArrival at)
        {
            Heard.Add($"{at.Point.Spline!.Owner.Name}{at.Point.Index}{(at.IsEnd ? " end" : "")}");
            On?.Invoke(ref at);
            if (at.IsEnd && at.Point.Connection?.Next(at.Point) is { } next) at.Follow(next);
        }
    }

    /// <summary>
    /// Keeps no log, since building strings would spoil the memory count. It needs every end it
    /// reaches to be joined, or it throws on the null connection.
    /// </summary>
    private sealed class Quiet : ISplineTraveller
    {
        public SplineCursor cursor;

        public int Passed { get; private set; }

        public void OnPoint(ref SplineArrival at)
        {
            Passed++;
            if (at.IsEnd) at.Follow(at.Point.Connection!.Next(at.Point)!);
        }
    }
}
