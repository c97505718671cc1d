using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Track;

/// <summary>Drawn things that change the road itself.</summary>
public sealed class RoadworkTests
{
    [Fact]
    public void A_hill_is_run_over()
    {
        using var run = HeadlessRun.On("middle  ....//////////......");
        run.Until(metres: 14);
        Assert.InRange(run.Place.Y, 1.5f, 2.5f);
        run.Until(metres: 34);
        Assert.Equal((0, run.FullHp), (MathF.Round(run.Place.Y, 2), run.Hp));
    }

    [Fact]
    public void A_road_that_climbs_leaves_the_next_piece_higher()
    {
        using var run = HeadlessRun.On(new ChunkDrawing { Id = "climb", Group = "Test", Rise = 5 });
        run.Until(metres: 30);
        Assert.Equal(2.5f, run.Place.Y, 0.3f);
        run.Until(metres: 90);
        Assert.Equal((5, run.FullHp), (MathF.Round(run.Place.Y, 2), run.Hp));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_raft_carries_whoever_jumps_twice(bool jumps)
    {
        using var run = HeadlessRun.On("middle  ..............=..............");
        run.Until(metres: 20.5f);
        if (jumps) run.Press(VirtualButton.Up);
        run.Until(metres: 31);
        if (jumps) run.Press(VirtualButton.Up);
        run.Until(metres: 60);
        Assert.Equal((jumps ? run.FullHp : run.FullHp - 1, 0), (run.Hp, MathF.Round(run.Place.Y, 2)));
    }

    [Fact]
    public void Nobody_steps_through_a_wall()
    {
        using var run = HeadlessRun.On("""
            leftWall  .....##########...............
            middle    ..............................
            """);
        run.Until(metres: 18);
        run.Press(VirtualButton.Left);
        run.Seconds(0.4f);
        Assert.Equal(0, run.Lane, 0.05f);
        run.Press(VirtualButton.Right);
        run.Seconds(0.4f);
        Assert.Equal(1, run.Lane, 0.05f);
        run.Until(metres: 33);
        run.Press(VirtualButton.Left);
        run.Seconds(0.4f);
        run.Press(VirtualButton.Left);
        run.Seconds(0.4f);
        Assert.Equal(-1, run.Lane, 0.05f);
    }

    [Fact]
    public void Wind_lets_him_glide_and_change_lanes()
    {
        using var run = HeadlessRun.On("middle  .....~~~~~~~~~~~..............");
        run.Until(metres: 16);
        Assert.True(run.Runner.IsGlideState);
        run.Press(VirtualButton.Right);
        run.Seconds(0.5f);
        Assert.Equal(1, run.Lane, 0.05f);
        run.Until(metres: 36);
        Assert.Equal((false, PlayerControllerStateName.IdleState), (run.Runner.IsGlideState, run.State));
    }

    [Fact]
    public void A_rope_takes_him_to_another_lane_and_on()
    {
        using var run = HeadlessRun.On(new ChunkDrawing { Id = "rope", Group = "Test", Ways = [new() { From = 14, To = 44, Into = "left" }] });
        run.UntilState(PlayerControllerStateName.SplineMoveState);
        run.Until(metres: 29);
        Assert.InRange(run.Place.Y, 3, 4.5f);
        run.UntilState(PlayerControllerStateName.IdleState);
        run.Until(metres: 100);
        Assert.Equal((-1, 0, run.FullHp), (MathF.Round(run.Lane, 1), MathF.Round(run.Place.Y, 2), run.Hp));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_hunt_the_camera_looks_ahead_again(bool dies)
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        run.Add(Hunter.Cart(run.Runner.locomotion.CurrentSpline!));
        run.Frames(2);
        var (begin, end) = (Gate(true, 50), Gate(false, 130));
        run.Add(begin);
        run.Add(end);
        run.Until(metres: 80);
        Assert.True(LooksBack());
        if (dies)
        {
            run.Runner.Damage(new DamageArgs { damagePoint = 9, attackType = GenericAttackType.HuntingCar });
            run.UntilState(PlayerControllerStateName.WaittingReviveState);
            run.Runner.Revive();
        }

        run.Until(metres: 150);
        Assert.False(LooksBack());
    }

    [Theory]
    [InlineData(EffectType.BoostPlayerStateEffect)]
    [InlineData(EffectType.GaintPlayerStateEffect)]
    public void A_power_that_ends_in_a_hunt_leaves_the_camera_and_the_keys_turned(EffectType power)
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        run.Add(Hunter.Cart(run.Runner.locomotion.CurrentSpline!));
        run.Frames(2);
        run.Add(Gate(true, 50));
        run.Add(Gate(false, 250));
        ItemEffectManager.Instance!.AddEffect(power.ToString(), EffectDisplayType.Collected, force: false)!.ModifyDuration(5);
        while (ItemEffectManager.Instance.HasEffect(power.ToString())) run.Frames(1);
        run.Seconds(1);
        run.Press(VirtualButton.Left);
        run.Seconds(0.6f);
        Assert.Equal((true, 1), (LooksBack(), MathF.Round(run.Lane, 1)));
        run.Until(metres: 270);
        Assert.False(LooksBack());
    }

    [Fact]
    public void The_hunting_cart_gets_the_runner_after_two_mistakes_and_the_hunt_is_over()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        run.Add(Hunter.Cart(run.Runner.locomotion.CurrentSpline!));
        run.Frames(2);

        // The cart begins on the piece of road before.
        run.Add(Gate(true, 62));
        var hits = 0;
        run.Runner.attributeConfig.HurtAnimationEvent.SetEvent += () => hits++;
        while (run.Hp == run.FullHp) run.Frames(1);
        Assert.Equal(3, hits);
        run.Seconds(3);
        Assert.False(LooksBack());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_hunting_cart_throws_after_the_runner_who_can_leave_the_lane_in_time(bool leaves)
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        run.Press(GameInput.VirtualButton.Left);
        run.Seconds(0.5f);
        run.Add(Hunter.Cart(run.Runner.locomotion.CurrentSpline!));
        run.Frames(2);
        run.Add(Gate(true, 50));
        while (Scene.Find<BackAttackBullet>() is null) run.Frames(1);
        var hits = 0;
        run.Runner.attributeConfig.HurtAnimationEvent.SetEvent += () => hits++;
        run.Seconds(0.4f);
        Assert.True(Scene.Find<BackAttackBullet>()!.mark!.IsOn);

        // Who is hunted sees himself from the front.
        if (leaves) run.Press(GameInput.VirtualButton.Left);
        run.Seconds(1.8f);
        Assert.Equal(leaves ? 0 : 1, hits);
        Assert.Null(Scene.Find<BackAttackBullet>());
    }

    [Fact]
    public void Speed_lines_end_with_the_pad()
    {
        using var run = HeadlessRun.On("middle  .......B......................");
        run.Until(metres: 14);
        var lines = CameraEffectManager.GetInstance()!.GetSpeedLine()!.Owner;
        Assert.True(lines.Active);
        run.Until(metres: 45);
        Assert.False(lines.Active);
    }

    [Fact]
    public void No_scenery_follows_itself()
    {
        using var run = HeadlessRun.On();
        var looks = new List<SceneryVariants>();
        Scene.FindAll(looks);
        var models = looks.OrderBy(static look => look.Owner.WorldPosition.Z).Select(static look => look.scenery.model).ToList();
        Assert.All(models.Zip(models.Skip(1)), static pair => Assert.NotSame(pair.First, pair.Second));
    }

    private static bool LooksBack() => Vector3.Dot(CameraEffectManager.GetInstance()!.cameraPivot.Parent!.Forward, Vector3.UnitZ) < 0;

    private static SceneObject Gate(bool begins, float at) => Zones.Across(at + 60, new MessageSenderTrigger
    {
        message = begins ? ICollideMessageReceiver.Message.Hunting : ICollideMessageReceiver.Message.ExitHunting,
    });
}
