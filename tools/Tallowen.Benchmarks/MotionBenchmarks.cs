/*
 * Measures triggers, a capsule, a ray, a spline and an animator on one track, 200 long. Begin
 * builds it once and all benchmarks share it, so those that move something forward set it back
 * before it runs off the end.
 */
using BenchmarkDotNet.Attributes;
using Tallowen.Engine.Art;

namespace Tallowen.Benchmarks;

/// <summary>What moves and meets on a full track: 50 movers among 400 volumes are to take at most 0.06 ms a frame, and no memory.</summary>
[MemoryDiagnoser]
public class MotionBenchmarks
{
    private readonly InputFrame input = new();
    private readonly SceneObject[] movers = new SceneObject[50];
    private readonly CapsuleMover runner = new();
    private readonly Animator animator = new() { controller = new(new AnimatorLayer("Body", new AnimatorState("Run", new Clip("0.5 loop\n! .5 Step left")))) };
    private SplineCursor cursor;

    [GlobalSetup]
    public void Begin()
    {
        RunningGame.Start();
        // Every fourth volume is a piece of road, 2 long and 2 after the last, so 100 of them form
        // a floor without gaps, its top at height 0. The other 300 are triggers spread over three
        // lanes.
        for (var i = 0; i < 400; i++)
        {
            var isRoad = i % 4 == 0;
            Scene.Add(new SceneObject("Volume")
            {
                Layer = isRoad ? Layers.Ground : Layers.Items,
                Position = new(isRoad ? 0 : (i % 3 * 2.5f) - 2.5f, isRoad ? -0.5f : 0.5f, i * 0.5f),
                Components = [new Collider { shape = isRoad ? Volume.Box(8, 1, 2) : Volume.Box(1, 1, 1), isTrigger = !isRoad }],
            });
        }

        for (var i = 0; i < movers.Length; i++)
        {
            movers[i] = Scene.Add(new SceneObject("Mover")
            {
                Position = new((i % 3 * 2.5f) - 2.5f, 0.5f, i * 4),
                Components = [new Body(), new Collider { shape = Volume.Sphere(0.4f) }, new Listener()],
            });
        }

        var spline = new Spline();
        // Thirteen control points, 5 apart, make a lane of 60.
        Scene.Add(new SceneObject("Lane")
        {
            Components = [spline],
            Children = [.. Enumerable.Range(0, 13).Select(i => new SceneObject { Position = new(0, 0, i * 5), Components = [new ControlPoint()] })],
        });
        cursor = new(spline, 0);
        Scene.Add(new SceneObject("Runner") { Components = [runner, animator] });
        // One frame runs here, so that the first measured one doesn't pay for taking in all the
        // new objects.
        GameLoop.RunFrame(input);
    }

    [Benchmark]
    public void FrameOfFiftyMovers()
    {
        // The remainder brings a mover from 200 back to the start, where it meets the same volumes
        // again.
        foreach (var mover in movers) mover.Position = mover.Position with { Z = (mover.Position.Z + 0.2f) % 200 };
        GameLoop.RunFrame(input);
    }

    [Benchmark]
    public void MoveCapsule()
    {
        // Goes back before the road ends; the downward part of the move keeps pressing the capsule
        // onto the floor.
        if (runner.Owner.Position.Z > 190) runner.Owner.Position = default;
        runner.Move(new(0, -0.2f, 0.2f));
    }

    /// <summary>
    /// Starts 5 above the road and reaches 10 down, so it hits the floor halfway.
    /// </summary>
    [Benchmark]
    public bool CastRay() => Physics.RayCast(new(0, 5, 50), -Vector3.UnitY, 10, Layers.Mask(Layers.Ground), out _);

    [Benchmark]
    public Vector3 MoveAlongLane()
    {
        if (cursor.Tf >= 1) cursor.Tf = 0;
        cursor.Move(0.2f);
        return cursor.On.PositionAt(cursor.Tf);
    }

    [Benchmark]
    public void StepAnimator() => animator.Step(Clock.FrameSeconds);

    /// <summary>
    /// Gives each mover a receiver, so that the delivery of trigger events is measured too.
    /// </summary>
    private sealed class Listener : Component
    {
        private int count;

        protected override void OnTriggerEnter(Collider other) => count++;
    }
}
