using Tallowen.Engine.Testing;

namespace Tallowen.Engine.Tests.Collisions;

public sealed class CapsuleMoverTests : IDisposable
{
    private const float Step = 0.2f;
    private readonly HeadlessScene scene = new();

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_capsule_runs_a_kilometre_over_joints_a_step_and_a_ramp()
    {
        for (var i = 0; i < 20; i++) Block(0, i * 50 + 25, 0, 50);
        Block(0.25f, 225, 0, 50);
        Block(0, 500, 0, 30).Angles = new(-20, 0, 0);
        Block(0, 500 + (30 * MathF.Cos(20 * Maths.ToRadians)), 0, 30).Angles = new(20, 0, 0);
        var runner = Runner();
        var highest = 0f;
        for (var i = 0; i < 4990; i++)
        {
            runner.Move(new(0, -Step, Step));
            var at = runner.Owner.Position;
            Assert.True(runner.IsGrounded, $"in the air at {at}");
            if (at.Z is < 199 or > 251 and < 480 or > 550) Assert.True(MathF.Abs(at.Y) < 0.001f, $"{at}");
            if (at.Z is > 201 and < 249) Assert.Equal(0.25f, at.Y, 0.001f);
            highest = MathF.Max(highest, at.Y);
        }

        Assert.Equal(998, runner.Owner.Position.Z, 1f);
        Assert.True(highest > 4, $"{highest}");
    }

    [Fact]
    public void Walls_turn_it_aside_and_what_is_too_high_stops_it()
    {
        Block(0, 0, 0, 50);
        Block(0.4f, 10, 0, 2);
        var runner = Runner();
        for (var i = 0; i < 100; i++) runner.Move(new(0, -Step, Step));
        Assert.Equal(new Vector3(0, 0, 8.5f), runner.Owner.Position, (a, b) => Vector3.Distance(a, b) < 0.02f);
        runner.Move(new(0.1f, -Step, Step));
        Assert.Equal(0.1f, runner.Owner.Position.X, 0.001f);

        runner.Move(new(0, 1, 0));
        Assert.False(runner.IsGrounded);
        runner.Enabled = false;
        runner.Move(new(0, -3, 0));
        Assert.Equal(-2, runner.Owner.Position.Y, 0.001f);
    }

    [Fact]
    public void Its_capsule_alone_is_switched_off_with_it()
    {
        var heard = new List<string>();
        scene.Add(new SceneObject("zone") { Components = [new Collider { shape = Volume.Box(4, 4, 4), isTrigger = true }, new Witness(heard)] });
        var runner = Runner(new SceneObject("sensor") { Components = [new Collider()] });
        scene.Frames(1);
        Assert.Equal(["1 zone enter runner", "1 zone enter sensor"], heard.Order());
        runner.Enabled = false;
        scene.Frames(1);
        runner.Enabled = true;
        runner.height = 1;
        scene.Frames(2);
        Assert.Equal("3 zone enter runner", heard[^1]);
        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void It_leaves_what_was_moved_into_it()
    {
        Block(0, 0, 0, 50);
        var runner = Runner();
        runner.Owner.Position = new(0, -0.3f, 0);
        runner.Move(new(0, -Step, 0));
        Assert.Equal(0, runner.Owner.Position.Y, 0.005f);
    }

    private CapsuleMover Runner(params SceneObject[] children)
    {
        var mover = new CapsuleMover();
        scene.Add(new SceneObject("runner") { Layer = Layers.Player, Components = [mover], Children = children });
        return mover;
    }

    /// <summary>A piece of road whose surface lies at a height.</summary>
    private SceneObject Block(float top, float z, float x, float length) =>
        scene.Add(new SceneObject("road")
        {
            Layer = Layers.Ground, Position = new(x, top - 1, z), Components = [new Collider { shape = Volume.Box(8, 2, length) }],
        });
}
