/*
 * Checks how the camera follows: in a real run it must stay low and close while the runner jumps,
 * and in a bare scene it must stand still for a waiting target and take over its tilt only for a
 * while. The second test replaces the player by a Target whose state it sets itself.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class CameraTests
{
    [Fact]
    public void It_follows_softly_and_does_not_hop_along()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 30);
        var camera = RunnerCamera.Instance!.Owner;
        run.Press(VirtualButton.Up);
        for (var highest = 0f; run.State == PlayerControllerStateName.JumpState; run.Frames(1))
        {
            highest = MathF.Max(highest, camera.WorldPosition.Y);
            Assert.True(highest < 0.5f, $"the camera rises by {highest}");
            Assert.InRange(run.Runner.Owner.WorldPosition.Z - camera.WorldPosition.Z, 0.5f, 2);
        }
    }

    [Fact]
    public void It_stays_where_the_runner_waits_and_takes_over_a_tilt_for_a_while()
    {
        using var scene = new HeadlessScene();
        var target = new Target { state = PlayerControllerStateName.WaittingReviveState };
        scene.Add(new SceneObject("Target") { Position = new(0, 0, 5), Angles = new(0, 0, 40), Components = [target] });
        // Automatic targeting and snapping are off, so that only the calls below set the target
        // and take over its tilt.
        var camera = new RunnerCamera { autoTargetPlayer = false, autoSnap = false, turnSpeed = 60, rollSpeed = 3 };
        scene.Add(new SceneObject("Rig") { Components = [camera], Children = [new SceneObject("Camera") { Components = [new Camera()] }] });
        var updates = 0;
        camera.OnCameraUpdated += () => updates++;
        camera.SetTarget(target.Owner);
        scene.Seconds(1);
        // The camera has not moved, yet its event was raised in each of the 60 frames.
        Assert.Equal((Vector3.Zero, 60), (camera.Owner.WorldPosition, updates));

        // Snapping takes the tilt of 40 at once, even while the target waits; when its state
        // changes, the tilt fades to 2 or less.
        camera.SnapToTarget();
        Assert.Equal(40, camera.Owner.Angles.Z, 0.1f);
        target.state = "";
        scene.Seconds(2);
        Assert.InRange(camera.Owner.Angles.Z, 0, 2);
    }

    private sealed class Target : Component, ICameraTarget
    {
        public string state = "";

        public Vector3 TargetPosition => Owner.WorldPosition;

        public Vector3 TargetForward => Vector3.UnitZ;

        public string TargetState => state;
    }
}
