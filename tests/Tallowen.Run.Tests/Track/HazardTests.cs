using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Track;

public sealed class HazardTests
{
    [Fact]
    public void A_blast_hits_everything_around_once_and_enemies_for_good()
    {
        using var run = HeadlessRun.On();
        Target enemy = new(), wall = new();
        foreach (var (target, tag, x) in new[] { (enemy, Tags.Enemy, -1), (wall, Tags.Block, 1) })
        {
            run.Add(new SceneObject("Target")
            {
                Tag = tag,
                Position = new(x, 0, 900),
                Components = [target, new Collider { shape = Volume.Sphere(0.5f) }, new Collider { shape = Volume.Sphere(1) }],
            });
        }

        var bomb = GameElementController.Instance!.GetFreeObject(TrackElements.BombCrate.Of("IceWorld"))!;
        bomb.WorldPosition = new(0, 0, 900);
        run.Frames(1);
        Assert.True(bomb.Get<IDamageable>()!.Damage(new DamageArgs { damagePoint = 1 }));
        Assert.Empty(enemy.Hits);
        run.Seconds(0.3f);
        Assert.Equal([999_999], enemy.Hits);
        Assert.Equal([1], wall.Hits);
        Assert.True(bomb.IsParked);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_watchdog_walks_over_all_lanes_and_can_be_jumped(bool jumps)
    {
        using var run = HeadlessRun.On("middle  .........................j....");
        run.Seconds(0.5f);
        var dog = Scene.Find<PatrolDog>()!.moveModel;
        var (least, most) = (0f, 0f);
        for (var frame = 0; run.Place.Z < 44; frame++)
        {
            run.Frames(1);
            (least, most) = (MathF.Min(least, dog.WorldPosition.X), MathF.Max(most, dog.WorldPosition.X));
        }

        Assert.InRange(most - least, Landscape.Lane, 2.2f * Landscape.Lane);

        // He stands in his way, wherever he has come to.
        dog.Position = Vector3.Zero;
        Scene.Find<PatrolDog>()!.StopMove();
        run.Until(metres: 46.5f);
        if (jumps) run.Press(VirtualButton.Up);
        run.Until(metres: 60);
        Assert.Equal(jumps ? run.FullHp : run.FullHp - 1, run.Hp);
    }

    [Theory]
    [InlineData('O', 47)]
    [InlineData('U', 46)]
    [InlineData('=', 41)]
    public void Who_dives_into_a_hole_is_lost_at_once(char hole, float jumpAt)
    {
        using var run = HeadlessRun.On($"middle  .........................{hole}....");
        run.At(jumpAt).Press(VirtualButton.Up);
        run.Seconds(0.2f);
        run.Press(VirtualButton.Down);
        var deepest = 0f;
        for (var i = 0; i < 60 && run.Hp == run.FullHp; i++, run.Frames(1)) deepest = MathF.Min(deepest, run.Place.Y);
        Assert.True(run.Hp < run.FullHp && deepest > -4, $"{run.Hp} hearts, {deepest} m");
    }

    [Fact]
    public void A_cart_gives_back_its_sparks_when_it_leaves_the_road()
    {
        using var run = HeadlessRun.On("right  ..........................V...");
        var cart = Scene.Find<MoveableCar>()!;
        Assert.NotEmpty(cart.carLightPivot!.Children);
        GameElementController.Instance!.pool.SetFreeObject(cart.Owner);
        Assert.Empty(cart.carLightPivot.Children);
    }

    [Fact]
    public void A_cart_that_came_again_elsewhere_doesn_t_start_for_its_old_place()
    {
        using var run = HeadlessRun.On("right  ..........................V...");
        var cart = Scene.Find<MoveableCar>()!.Owner;
        var spawner = GameElementController.Instance!;
        spawner.pool.SetFreeObject(cart);
        while (spawner.GetFreeObject(TrackElements.Cart.Of("IceWorld")) != cart)
        {
        }

        cart.WorldPosition = new(0, 0, 118);
        cart.Get<MoveableCar>()!.Spline = run.Runner.locomotion.CurrentSpline;
        run.Until(metres: 12);
        Assert.Equal(118, cart.WorldPosition.Z, 3);
    }

    [Fact]
    public void A_hunter_keeps_behind_the_runner_surges_when_he_is_hit_and_goes_when_the_hunt_ends()
    {
        using var run = HeadlessRun.On();
        var way = run.Runner.locomotion.CurrentSpline!;
        LaneLocomotion wheels = new();
        SceneObject model = new("Model"), box = new("Box") { Components = [new AttackBox { targetTags = [Tags.Player] }] };
        var car = new HuntingCar { locomotion = wheels, spline = way, models = [model], attackBox = box.Get<AttackBox>()! };
        var hunter = run.Add(new SceneObject("Hunter")
        {
            Position = run.Runner.Owner.WorldPosition - new Vector3(0, 0, 20), Components = [wheels, car], Children = [model, box],
        });
        run.Seconds(0.5f);
        Assert.False(model.ActiveInScene || box.ActiveInScene);
        run.Runner.HandleMessage(ICollideMessageReceiver.Message.Hunting, hunter);
        car.HandleMessage(ICollideMessageReceiver.Message.Hunting, run.Runner.Owner);
        run.Seconds(1);
        Assert.True(model.ActiveInScene && box.ActiveInScene);
        var behind = Behind();
        run.Seconds(1);
        Assert.Equal(behind, Behind(), 0.5f);
        car.EnableFastMove();
        run.Seconds(1.5f);
        Assert.InRange(behind - Behind(), 2, 8);
        car.HandleMessage(ICollideMessageReceiver.Message.ExitHunting, hunter);
        Assert.False(model.ActiveInScene || box.ActiveInScene);

        float Behind() => run.Runner.Owner.WorldPosition.Z - hunter.WorldPosition.Z;
    }

    [Fact]
    public void A_gate_tells_the_runner_and_his_hunter_of_each_other()
    {
        using var run = HeadlessRun.On();
        var hunter = new Listener();
        run.Add(new SceneObject("Hunter") { Components = [hunter] });
        run.Add(Zones.Across(run.Runner.Owner.WorldPosition.Z + 3, new MessageSenderTrigger
        {
            message = ICollideMessageReceiver.Message.Hunting, owner = hunter.Owner,
        }));
        run.Seconds(1);
        Assert.Equal((ICollideMessageReceiver.Message.Hunting, run.Runner.Owner), hunter.heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_log_swings_into_the_way_and_can_be_jumped_over(bool jumps)
    {
        using var run = HeadlessRun.On("middle ....................T..");
        var log = Scene.Named("Log")!;
        Assert.True(log.WorldPosition.Y > 4);
        run.At(36.6f);
        Assert.Equal(0.5f, log.WorldPosition.Y, 0.2f);
        if (jumps) run.Press(GameInput.VirtualButton.Up);
        run.Until(45);
        Assert.Equal(jumps, run.Hp == run.FullHp);
    }

    [Fact]
    public void A_gap_carries_only_who_boosts()
    {
        using var run = HeadlessRun.On();
        var start = run.Runner.Owner.WorldPosition.Z;
        var enter = Zones.Sensor(start + 6, out var first);
        var exit = Zones.Sensor(start + 30, out var last);
        SceneObject bridge = new("Bridge");
        var gap = new BrokenRoad { road = bridge, enterTrigger = enter, exitTrigger = exit };
        run.Add(new SceneObject("Gap") { Components = [gap], Children = [bridge, first, last] });
        run.Seconds(1);
        Assert.Equal((false, gap), (bridge.Active, LevelManager.Instance!.currentBrokenRoad));
        gap.EnableRoad();
        run.Seconds(2);
        Assert.Equal((false, null), (bridge.Active, LevelManager.Instance!.currentBrokenRoad));
    }

    [Fact]
    public void Each_pane_breaks_for_itself_and_its_slow_motion_ends_with_the_window()
    {
        using var run = HeadlessRun.On();
        var pane = Zones.Sensor(run.Runner.Owner.WorldPosition.Z + 3, out var middle);
        SensorController left = Zones.Sensor(900, out var one), right = Zones.Sensor(900, out var other);
        var slow = new TimeScaleController { Duration = 10 };
        var window = new GlassWindow { leftWindow = left, centerWindow = pane, rightWindow = right, timeScale = slow };
        var made = run.Add(new SceneObject("Window") { Components = [window, slow], Children = [one, middle, other] });
        run.Seconds(1);
        Assert.Equal((true, false, true), (one.Active, middle.Active, other.Active));
        Assert.Equal(0.3f, Clock.Scale, 3);
        made.Active = false;
        run.Frames(1);
        Assert.Equal(1, Clock.Scale);
        window.ActiveInstance();
        Assert.True(middle.ActiveInScene);
    }

    [Fact]
    public void A_thing_that_hops_changes_its_lane_once_and_lands_on_the_road()
    {
        using var run = HeadlessRun.On();
        var sensor = Zones.Sensor(run.Runner.Owner.WorldPosition.Z + 3, out var zone);
        LaneLocomotion feet = new() { switchDuration = 0.5f };
        var hopper = new MoveObstacle
        {
            hop = new LaneHop(new(new(0, 0), new(0.5f, 1), new(1, 0)), 2, LaneLocomotion.SwitchDirection.Left, sensor), laneLocomotion = feet,
        };
        var thing = run.Add(new SceneObject("Hopper") { Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 30), Components = [feet, hopper] });
        run.Add(zone);
        hopper.Spline = run.Runner.locomotion.CurrentSpline;
        var highest = 0f;
        for (var i = 0; i < 120; i++)
        {
            run.Frames(1);
            highest = MathF.Max(highest, thing.WorldPosition.Y);
        }

        Assert.Equal((2, -2.5f, 0), (MathF.Round(highest, 1), MathF.Round(thing.WorldPosition.X, 2), MathF.Round(thing.WorldPosition.Y, 2)));
        Assert.False(zone.Active);
    }

    private sealed class Target : Component, IDamageable
    {
        public List<float> Hits { get; } = [];

        public bool Damage(DamageArgs args)
        {
            Hits.Add(args.damagePoint);
            return true;
        }
    }

    [Fact]
    public void Running_into_a_crate_costs_one_heart_and_breaks_it()
    {
        using var run = HeadlessRun.On("middle  ..........x...................");
        run.Runner.attackController!.Enabled = false;
        run.Seconds(0.5f);
        var crate = Scene.Find<Crate>()!;
        run.Until(metres: 24);
        Assert.Equal(run.FullHp - 1, run.Hp);
        Assert.True(crate.IsDead);
    }

    [Fact]
    public void Who_passes_a_crate_with_a_bell_meets_an_extra_further_on()
    {
        using var run = HeadlessRun.On("left  ..........!...................");
        run.Until(metres: 12);
        Assert.Null(Scene.Find<AttackEnemy>());
        run.Until(metres: 30);
        Assert.InRange(Scene.Find<AttackEnemy>()!.Owner.WorldPosition.Z, run.Runner.Owner.WorldPosition.Z, run.Runner.Owner.WorldPosition.Z + 30);
    }

    private sealed class Listener : Component, ICollideMessageReceiver
    {
        public (ICollideMessageReceiver.Message Message, SceneObject Sender)? heard;

        public void HandleMessage(ICollideMessageReceiver.Message message, SceneObject sender) => heard = (message, sender);
    }
}
