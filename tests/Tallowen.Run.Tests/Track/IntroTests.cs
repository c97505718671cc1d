namespace Tallowen.Run.Tests.Track;

public sealed class IntroTests
{
    [Fact]
    public void An_episode_begins_behind_the_stage_and_leads_through_the_curtain_without_a_cut()
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load("Story01");
        game.Frames(2);
        var (runner, level) = (PlayerController.Instance!, LevelStateMachine.GetInstance()!);
        var hasStarted = false;
        level.GameStarted += () => hasStarted = true;
        game.Seconds(1);
        Assert.True(runner.Owner.WorldPosition.X < -100);
        var portal = Scene.Find<PortalController>()!;
        var distance = Vector3.Distance(Seen(), runner.Owner.WorldPosition);
        while (!hasStarted)
        {
            game.Frames(1);
            var now = Vector3.Distance(Seen(), runner.Owner.WorldPosition);
            Assert.Equal(distance, now, 0.5f);
            distance = now;
        }

        Assert.Null(Scene.Find<PortalController>());
        game.Seconds(1);
        Assert.Equal(RunScene.StartAt + runner.Distance, runner.Owner.WorldPosition.Z, 1f);

        // While he is through and the camera is not, the far one has him in its picture.
        Vector3 Seen() =>
            portal is { IsDestroyed: false, IsRunning: true, inertialFollow: true } ? portal.cameraB.Owner.WorldPosition : Camera.Main!.Owner.WorldPosition;
    }

    [Fact]
    public void The_first_run_begins_after_a_greeting_and_later_ones_at_once()
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load(nameof(ForestScene));
        game.Frames(2);
        var starts = 0;
        LevelStateMachine.GetInstance()!.GameStarted += () => starts++;
        game.Seconds(1);
        game.Press(Key.Left);
        game.Press(Key.Escape);
        Assert.True(PlayerController.Instance!.Owner.Forward.Z < -0.9f);
        Assert.False(SkillManager.Instance!.StartUpdateSkill);
        game.Seconds(3);
        Assert.True(SkillManager.Instance.StartUpdateSkill);
        Assert.Equal((1, PlayerControllerStateName.IdleState), (starts, PlayerController.Instance.Hsm.CurrentStateName));
        Assert.Equal(RunScene.StartAt + PlayerController.Instance.Distance, PlayerController.Instance.Owner.WorldPosition.Z, 0.5f);
        game.Press(Key.Left);
        game.Seconds(0.5f);
        Assert.Equal(-2.5f, PlayerController.Instance.Owner.WorldPosition.X, 2);

        game.Press(Key.Escape);
        game.Frames(1);
        Assert.True(LevelStateMachine.GetInstance()!.IsPaused);
        RunEnd.Restart();
        game.Seconds(1);
        Assert.True(GameInput.Instance!.EnableInput);
        Assert.InRange(PlayerController.Instance!.Distance, 5, 13);
    }

    [Theory]
    [InlineData("Story01", 2.6f)]
    [InlineData("Story12", 2.2f)]
    public void Any_key_cuts_an_intro_short(string scene, float seconds)
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load(scene);
        game.Frames(2);
        var hasStarted = false;
        LevelStateMachine.GetInstance()!.GameStarted += () => hasStarted = true;
        for (var i = 0; i < 2; i++)
        {
            game.Seconds(0.9f);
            game.Press(Key.Space);
        }

        game.Seconds(seconds - 1.8f);
        Assert.True(hasStarted);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_acted_intro_leads_the_camera_back_into_the_run(bool hasSecond)
    {
        using var game = HeadlessRun.On();
        var at = game.Runner.Owner.WorldPosition.Z + 10;
        var sensor = Zones.Sensor(at, out var zone);
        SceneObject first = new("First") { Position = new(0, 0, at) }, second = new("Second") { Position = new(0, 0, at + 2) };
        var intro = new SequenceAnimatorController
        {
            playOnStart = false, sensor = sensor, firstModelPoint = first, modelPoint = second, firstAnimationDuration = 1, maxDuration = 1,
            firstIntroCamera = new Camera(), introCamera = new Camera(), firstAnimator = new Animator(), secondAnimator = hasSecond ? new Animator() : null,
        };
        game.Add(new SceneObject("Intro")
        {
            Components = [intro],
            Children =
            [
                first, second,
                new("FirstEye") { Components = [intro.firstIntroCamera] },
                new("Eye") { Components = [intro.introCamera] },
                new("FirstScene") { Components = [intro.firstAnimator] },
                new("SecondScene") { Components = [.. hasSecond ? [intro.secondAnimator!] : Array.Empty<Component>()] },
            ],
        });
        game.Add(zone);
        game.UntilState(PlayerControllerStateName.IntroState);
        Assert.False(Camera.Main!.Enabled);
        Assert.NotNull(first.GetBelow<Animator>());
        game.UntilState(PlayerControllerStateName.IdleState, hasSecond ? 2.1f : 1.1f);
        game.Seconds(1.2f);
        Assert.True(Camera.Main!.Enabled && intro.IsDestroyed && GameInput.Instance!.EnableInput);
        Assert.True(game.Runner.Owner.WorldPosition.Z > at + 6);
        Assert.True(game.Runner.customization.Body.GetBelow<Renderer>()!.Enabled);
    }

    [Fact]
    public void A_boss_shows_himself_before_his_episode_and_breaks_what_he_lands_on()
    {
        using var game = new HeadlessScene(seed: 1);
        Scene.Load("Story12");
        game.Frames(2);
        var hasStarted = false;
        LevelStateMachine.GetInstance()!.GameStarted += () => hasStarted = true;
        Assert.Null(Scene.Find<LevelObstacle>());

        // He waits: a text on the road behind the boss would hold up the show for good.
        game.Seconds(0.35f);
        Assert.True(PlayerController.Instance!.Owner.WorldPosition.Z < RunScene.StartAt);
        game.Seconds(0.25f);
        Assert.NotNull(Scene.Find<LevelObstacle>());
        game.Seconds(1);
        Assert.Null(Scene.Find<LevelObstacle>());
        game.Seconds(5);
        Assert.True(hasStarted && Camera.Main!.Enabled && GameInput.Instance!.EnableInput);
        Assert.Null(Scene.Find<SequenceAnimatorController>());
        Assert.InRange(PlayerController.Instance!.Owner.WorldPosition.Z, RunScene.StartAt, RunScene.StartAt + 60);
    }
}
