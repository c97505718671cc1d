using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Combat;

public sealed class CounterTests
{
    private const string Road = "middle ...........K";

    private static CounterController Counter => Scene.Find<CounterController>()!;

    [Theory]
    [InlineData(VirtualButton.None)]
    [InlineData(VirtualButton.Left)]
    [InlineData(VirtualButton.Up)]
    public void Who_answers_all_swipes_gets_past_the_sparring_actor_unhurt(VirtualButton evasion)
    {
        using var run = HeadlessRun.On(Road);
        run.At(18.5f);
        if (evasion != VirtualButton.None) run.Press(evasion);
        run.UntilState(PlayerControllerStateName.CounterState);
        var actor = Scene.Find<CounterEnemy>()!;
        run.Seconds(0.2f);
        while (Counter.IsRunning)
        {
            run.Press(Counter.CurrentWantedUserInput);
            run.Frames(2);
        }

        Assert.True(Counter.EnablePerfectHint);
        run.UntilState(PlayerControllerStateName.IdleState);
        run.Seconds(1);
        Assert.True(actor.Owner.IsParked);
        Assert.Equal((run.FullHp, 1), (run.Hp, TaskViewModel.Instance!.DataOf(KPIType.KillEnemy)));
        Assert.Equal(1, Clock.Scale);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_wrong_swipe_or_no_time_left_costs_a_heart_and_he_asks_no_second_time(bool isWrong)
    {
        using var run = HeadlessRun.On(Road);
        run.UntilState(PlayerControllerStateName.CounterState);
        var actor = Scene.Find<CounterEnemy>()!;
        run.Frames(5);
        if (isWrong) run.Press(Counter.CurrentWantedUserInput == VirtualButton.Up ? VirtualButton.Down : VirtualButton.Up);
        run.Seconds(isWrong ? 1.1f : actor.CounterMaxCount * actor.CounterTimeSpan);
        Assert.Equal((run.FullHp - 1, true), (run.Hp, actor.IsCountered));
        run.UntilState(PlayerControllerStateName.IdleState);
        run.Seconds(1);
        Assert.False(Counter.IsRunning);
    }

    [Fact]
    public void The_actor_stops_who_comes_on_the_far_lane_and_asks_for_as_many_swipes_as_drawn()
    {
        using var run = HeadlessRun.On(new ChunkDrawing
        {
            Id = "duel", Group = "test", Extras = [new() { At = 24, Lane = "right", Element = nameof(EnemyType.CounterEnemy), Swipes = 5 }],
        });
        run.At(5).Press(VirtualButton.Left);
        run.UntilState(PlayerControllerStateName.CounterState);
        Assert.Equal(5, Scene.Find<CounterEnemy>()!.CounterMaxCount);
    }

    [Fact]
    public void A_giant_tramples_the_sparring_actor_down()
    {
        using var run = HeadlessRun.On("middle  ....................K");
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.Until(metres: 45);
        Assert.Equal((PlayerControllerStateName.IdleState, run.FullHp), (run.State, run.Hp));
    }

    [Theory]
    [InlineData(nameof(EffectType.DangerConvertEffect))]
    [InlineData(nameof(EffectType.FuryAttackEffect))]
    public void Nobody_answers_an_actor_whom_a_power_has_seen_off(string power)
    {
        using var run = HeadlessRun.On(Road);
        run.UntilState(PlayerControllerStateName.CounterState);
        run.Seconds(0.5f);
        var actor = Scene.Find<CounterEnemy>()!;
        ItemEffectManager.Instance!.AddEffect(power, EffectDisplayType.Collected, force: false);
        run.Frames(3);
        Assert.False(Counter.IsRunning);
        run.UntilState(PlayerControllerStateName.IdleState);
        run.Seconds(4);
        Assert.Equal((run.FullHp, true), (run.Hp, actor.Owner.IsParked));
    }

    [Fact]
    public void A_boost_gathers_speed_again_behind_a_rival()
    {
        using var run = HeadlessRun.On("middle  ..................Q");
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.BoostPlayerStateEffect), EffectDisplayType.Collected, force: false);
        while (!Counter.IsRunning) run.Frames(1);
        while (run.State != PlayerControllerStateName.IdleState) run.Frames(1);
        run.Seconds(1);
        Assert.Equal((true, 24f), (run.Runner.IsBoostMoving, run.Runner.MoveSpeed));
    }

    [Fact]
    public void A_rival_runs_along_with_who_comes_on_the_far_lane()
    {
        using var run = HeadlessRun.On("right  ....................Q...................");
        run.At(5).Press(VirtualButton.Left);
        run.Until(metres: 70);
        Assert.True(Scene.Find<NavagationEnemy>()!.Owner.WorldPosition.Z > run.Runner.Owner.WorldPosition.Z);
    }

    [Fact]
    public void Who_steps_behind_the_rival_catches_him()
    {
        using var run = HeadlessRun.On("""
            left    ....................Q...................
            middle  ........................................
            """);
        run.Until(metres: 50);
        var rival = Scene.Find<NavagationEnemy>()!;
        run.Press(VirtualButton.Left);
        for (var i = 0; i < 60 && !Counter.IsRunning; i++) run.Frames(1);
        Assert.True(Counter.IsRunning, $"{rival.Owner.WorldPosition - run.Runner.Owner.WorldPosition}");
    }

    [Fact]
    public void Tapping_a_rival_stops_the_world_and_lets_it_go_on()
    {
        using var run = HeadlessRun.On();
        run.At(5);
        var rival = new Rival();
        Scene.Add(new SceneObject("Rival")
        {
            Tag = Tags.Enemy, Layer = Layers.Enemy, Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 3),
            Components = [rival, new Engine.Collisions.Body(), new Engine.Collisions.Collider()],
        });
        run.Seconds(0.4f);
        Assert.Equal(0, Clock.Scale);
        for (var i = 0; i < 3; i++) run.Tap(960, 540);
        run.Seconds(2.2f);
        Assert.Equal((1f, true, 1), (Clock.Scale, rival.HasEnded, rival.Hits));
        run.UntilState(PlayerControllerStateName.IdleState);
    }

    [Fact]
    public void Buttons_all_over_the_screen_are_pressed_one_by_one_and_then_he_rushes_on()
    {
        using var run = HeadlessRun.On();
        run.At(5);
        var rival = new Rival { InputType = CounterInputType.MultipleTouch };
        run.Runner.counterController!.OnMultipleCounterTargetEnter(rival);
        run.Frames(2);
        var buttons = Scene.Find<RandomButtonController>()!.Owner;
        var taps = new List<Engine.Widgets.Controls.ButtonControl>();
        buttons.GetAllBelow(taps, activeOnly: true);
        taps = taps.FindAll(static one => one.Owner.Name == "Tap");
        Assert.Equal(rival.CounterMaxCount, taps.Count);
        foreach (var tap in taps) tap.Click();
        run.Frames(3);
        Assert.True(rival.HasEnded && !run.Runner.counterController.IsRunning);
        Assert.Equal(PlayerControllerStateName.SpecialMoveState, run.State);
    }

    private sealed class Rival : Component, ISupportCounter, ICounterZoneSupport, IDamageable
    {
        public int Hits { get; private set; }

        public bool HasEnded { get; private set; }

        public IDamageable DamageInstance => this;

        public int CounterMaxCount => 4;

        public float CounterTimeSpan => 0.5f;

        public bool IsCountered { get; set; }

        public CounterInputType InputType { get; init; } = CounterInputType.ClickAndCounterZone;

        public void OnCounterEnd(bool success) => HasEnded = true;

        public void SetTarget2CounterZone(Vector3 position)
        {
        }

        public void UpdateAnimator(float deltaTime)
        {
        }

        public bool Damage(DamageArgs args)
        {
            if (args.attackType != GenericAttackType.PlayerSkill) Hits++;
            return true;
        }
    }
}
