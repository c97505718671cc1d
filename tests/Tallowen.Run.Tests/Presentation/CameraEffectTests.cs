namespace Tallowen.Run.Tests.Presentation;

public sealed class CameraEffectTests : IDisposable
{
    private static readonly Vector3 Home = new(0, 3.7f, -4.9f);

    private readonly HeadlessScene scene = new();
    private readonly CameraEffectManager effects;

    public CameraEffectTests()
    {
        effects = scene.Add(CameraRig.Build(Home, 16, fieldOfView: 60)).Get<CameraEffectManager>()!;
        Assert.Empty(effects.Problems());
        scene.Frames(1);
    }

    public void Dispose() => scene.Dispose();

    [Fact]
    public void A_pulse_of_the_view_ends_where_the_scene_wants_it()
    {
        effects.mainCamera.fieldOfView = 75;
        Start(CameraEffectManager.FovEffect, new CameraFovEffect.FovEffectArgs
        {
            targetFov = 90, fadeInDuration = 0.2f, duration = 0.5f, fadeOutDuration = 0.3f,
        });
        scene.Seconds(0.1f);
        Assert.Equal(82.5f, effects.mainCamera.fieldOfView, 0.1f);
        scene.Seconds(0.4f);
        Assert.Equal(90, effects.mainCamera.fieldOfView, 1.5f);
        scene.Seconds(0.5f);
        Assert.Equal((60f, true), (effects.mainCamera.fieldOfView, effects.CheckEffectEnd(CameraEffectManager.FovEffect)));
    }

    [Theory]
    [InlineData(false, 330)]
    [InlineData(true, 30)]
    public void The_camera_goes_round_one_way_and_back_the_other(bool revert, float angle)
    {
        Start(CameraEffectManager.RotateAround, new CameraRotateAroundEffect.RotateAroundArgs { duration = 0.5f, totalAngle = 30, revert = revert });
        scene.Seconds(0.6f);
        Assert.Equal(angle, effects.cameraPivot.Parent!.Angles.Y, 0.1f);
    }

    [Theory]
    [InlineData(3, 1.5f)]
    [InlineData(-2, -1.5f)]
    [InlineData(1, 1)]
    public void A_turned_camera_follows_the_runner_a_little_to_the_sides(float runner, float x)
    {
        scene.Add(new RunnerStub()).Owner.Position = new Vector3(runner, 0, 0);
        Start(CameraEffectManager.RotateEffect, new CameraRotateEffect.RotateCameraArgs
        {
            targetPosition = new(0, 2, -4), horizontalOffset = 1.5f, duration = 0.3f, enableAutoResume = true,
        });
        scene.Frames(18);
        Assert.Equal(x, effects.cameraPivot.Position.X, 0.01f);

        // Then it comes home by itself.
        scene.Seconds(0.6f);
        Assert.Equal(0, Vector3.Distance(Home, effects.cameraPivot.Position), 0.001f);
    }

    [Fact]
    public void Shakes_upon_shakes_and_an_immediate_return_leave_the_camera_at_home()
    {
        for (var i = 0; i < 10; i++)
        {
            effects.StartEffect(CameraEffectManager.ShakeEffect);
            scene.Frames(5);
        }

        scene.Seconds(0.5f);
        Assert.Equal(0, Vector3.Distance(Home, effects.cameraPivot.Position), 0.0001f);

        Start(CameraEffectManager.RotateEffect, new CameraRotateEffect.RotateCameraArgs
        {
            targetPosition = new(2, 2, -4), duration = 1, enableAutoResume = true,
        });
        Start(CameraEffectManager.ShakeEffect, null);
        scene.Seconds(0.2f);
        effects.ResumeCameraImmediately();
        for (var i = 0; i < 3; i++)
        {
            Assert.Equal(0, Vector3.Distance(Home, effects.cameraPivot.Position), 0.0001f);
            scene.Frames(1);
        }
    }

    [Fact]
    public void Effects_wait_for_the_end_of_the_pause_unless_the_scene_says_otherwise()
    {
        var level = scene.Add(new LevelStub { IsPaused = true });
        Clock.SetFactor("Pause", 0);
        var args = new MoveToTargetEffect.MoveToTargetTargetArgs { targetPosition = new(0, 9, 0), duration = 0.5f };
        Start(CameraEffectManager.MoveToTargetEffect, args);
        scene.Seconds(1);
        Assert.Equal(Home, effects.cameraPivot.Position);
        effects.checkPause = false;
        scene.Seconds(0.6f);
        Assert.Equal(new Vector3(0, 9, 0), effects.cameraPivot.WorldPosition);
        Assert.True(level.IsPaused);
    }

    [Fact]
    public void A_longer_hold_reaches_a_running_pulse()
    {
        var args = new CameraFovEffect.FovEffectArgs { targetFov = 90, fadeInDuration = 0.2f, duration = 0.2f, fadeOutDuration = 0.2f };
        Start(CameraEffectManager.FovEffect, args);
        scene.Seconds(0.3f);
        args.duration = 2;
        effects.ReApplyEffectArgs(CameraEffectManager.FovEffect, args);
        scene.Seconds(1);
        Assert.Equal(90, effects.mainCamera.fieldOfView, 3f);
    }

    [Fact]
    public void Screen_effects_come_and_go_and_unknown_names_stop_nothing()
    {
        scene.Expect("There is no camera effect Hail");
        scene.Expect("There is no camera effect Waltz");
        effects.StartScreenEffect(CameraEffectManager.SpeedLine, true);
        Assert.True(effects.GetSpeedLine()!.IsPlaying);
        effects.StartScreenEffect(CameraEffectManager.SpeedLine, false);
        Assert.False(effects.GetSpeedLine()!.Owner.Active);
        effects.StartScreenEffect("Hail", true);
        effects.StartEffect("Waltz");
        effects.StartEffect(CameraEffectManager.ShakeEffect, new CameraFovEffect.FovEffectArgs { disabled = true });
        Assert.True(effects.CheckEffectEnd(CameraEffectManager.ShakeEffect));
    }

    [Fact]
    public void Camera_effects_take_no_memory()
    {
        Assert.NotNull(Camera.Main);
        Shake();
        Assert.Equal(0, Allocations.During(Shake));

        void Shake()
        {
            effects.StartEffect(CameraEffectManager.ShakeEffect);
            effects.StartResumeCamera();
            scene.Seconds(1);
        }
    }

    private void Start(string name, CameraEffectArgs? args) => effects.StartEffect(name, args);

    private sealed class RunnerStub : Component, IRunner;

    private sealed class LevelStub : Component, ILevelFlow
    {
        public bool IsPaused { get; init; }
    }
}
