namespace Tallowen.Run.Tests.Boss;

public sealed class BattleTests
{
    [Theory]
    [InlineData("Samurai")]
    [InlineData("Barbarian")]
    [InlineData("Water")]
    public void Who_reads_the_marks_lives_for_three_minutes(string boss)
    {
        using var arena = new Arena(boss, life: 1e9f);
        var hits = arena.HitsWithin(180, new LaneBot());
        Assert.True(hits.Count < Arena.Hearts, string.Join(' ', hits));
    }

    [Theory]
    [InlineData("Samurai")]
    [InlineData("Barbarian")]
    [InlineData("Water")]
    public void Marks_that_meet_on_the_road_lie_one_above_the_other(string boss)
    {
        using var arena = new Arena(boss, life: 1e9f);
        List<RoadMark> marks = [];
        var bot = new LaneBot();
        for (var i = 0; i < 60 * 60; i++)
        {
            arena.Play(bot);
            marks.Clear();
            Scene.FindAll(marks);
            marks.RemoveAll(static mark => !mark.IsOn);
            for (var first = 0; first < marks.Count; first++)
                for (var second = first + 1; second < marks.Count; second++)
                    if (Meet(marks[first], marks[second]))
                        Assert.True(
                            MathF.Abs(marks[first].Owner.WorldPosition.Y - marks[second].Owner.WorldPosition.Y) > 0.01f,
                            $"Those of {marks[first].Owner.Parent} and {marks[second].Owner.Parent} flicker");
        }

        static bool Meet(RoadMark a, RoadMark b)
        {
            if (a.Reach.Near > b.Reach.Far || b.Reach.Near > a.Reach.Far) return false;
            for (var x = -4f; x < 4; x += 0.25f)
                if (a.Covers(x) && b.Covers(x)) return true;
            return false;
        }
    }

    [Theory]
    [InlineData("Samurai", "ShootAttackState", "SpearAttackState")]
    [InlineData("Barbarian", "BladeAttackState", "SpikeAttackState", "HackAttackState")]
    [InlineData("Water", "ShootAttackState", "WaterCannonState")]
    public void Who_only_runs_on_is_hit_by_every_attack(string boss, params string[] attacks)
    {
        using var arena = new Arena(boss, life: 1e9f);
        var hits = arena.HitsWithin(90, null);
        Assert.Empty(attacks.Except(hits));
    }

    [Theory]
    [InlineData("Samurai")]
    [InlineData("Barbarian")]
    [InlineData("Water")]
    public void A_fight_is_won_once_and_leaves_nothing_on_the_road(string boss)
    {
        using var arena = new Arena(boss);
        var wins = 0;
        TaskViewModel.Instance!.LevelLeft += () => wins++;
        var fighter = Arena.Boss!;
        for (var seconds = 0; !fighter.IsDead; seconds++)
        {
            Assert.True(seconds < 90, "The boss is too strong");
            arena.Play(new LaneBot(), 1);
        }

        Assert.False(fighter.Damage(new() { damagePoint = 1 }));
        arena.Play(new LaneBot(), 6);
        Assert.False(fighter.Owner.Active);
        Assert.Equal(0, fighter.LiveCount);
        Assert.Null(Scene.Find<IBossThreat>());
        Assert.False(Arena.Director.EnableBossHP);
        Assert.Equal(0, wins);

        // Ten seconds later he bows, and the run ends.
        arena.Play(new LaneBot(), 20);
        Assert.Equal(1, wins);
        Assert.Equal(1, Clock.Scale);
    }

    [Theory]
    [InlineData("Samurai")]
    [InlineData("Barbarian")]
    [InlineData("Water")]
    public void Who_escapes_can_t_be_hurt_and_comes_back_far_ahead(string boss)
    {
        using var arena = new Arena(boss, life: 1e9f);
        var fighter = Arena.Boss!;
        (fighter.escapeTime, fighter.relaxTime) = (1, new(2, 2));
        fighter.Hsm.ChangeState("EscapeState");
        arena.Play(new LaneBot(), 2);
        Assert.Equal((false, false, false), (fighter.Damage(new() { damagePoint = 1 }), fighter.bossRoot.Active, Arena.Director.EnableBossHP));
        arena.Play(new LaneBot(), 1.5f);
        Assert.Equal((true, true, true), (fighter.IsValidTarget, fighter.bossRoot.Active, Arena.Director.EnableBossHP));
        Assert.True(fighter.Owner.WorldPosition.Z - Arena.Runner.Owner.WorldPosition.Z > fighter.battleDitance * 2);

        // He waits there, and fights on.
        arena.Play(new LaneBot(), 12);
        Assert.InRange(fighter.Owner.WorldPosition.Z - Arena.Runner.Owner.WorldPosition.Z, 3, fighter.battleDitance + 4);
    }

    /// <summary>Whoever falls at his entrance sees him attack before the battle begins.</summary>
    [Fact]
    public void The_tap_opens_with_drops_also_after_another_attack()
    {
        using var arena = new Arena("Water", life: 1e9f);
        while (!Arena.Director.BossBattleStart) arena.Frames(1);
        var fighter = Scene.Find<BossFighter>()!;
        fighter.ChooseAttackPattern();
        fighter.Attack();
        while (Scene.Find<BulletEx>() is null) arena.Frames(1);
    }

    [Fact]
    public void A_winner_shows_himself_before_the_result()
    {
        using var arena = new Arena("Samurai");
        var hasLeft = LeavesLater();
        Beat(arena);
        while (!Arena.Director.Hsm.In("DoVictoryState")) arena.Frames(1);
        arena.Seconds(3.5f);
        Assert.False(hasLeft.Value);
    }

    [Theory]
    [InlineData("Samurai")]
    [InlineData("Water")]
    public void The_clock_stops_with_the_last_blow(string boss)
    {
        using var arena = new Arena(boss);
        Beat(arena);
        var seconds = TaskViewModel.Instance!.DataOf(KPIType.TimeTicks);
        arena.Seconds(1);
        Assert.Equal(seconds, TaskViewModel.Instance.DataOf(KPIType.TimeTicks));
    }

    [Fact]
    public void Who_is_revived_after_the_last_blow_still_wins()
    {
        using var arena = new Arena("Samurai");
        var hasLeft = LeavesLater();
        Beat(arena);
        while (Arena.Director.IsFighting) arena.Frames(1);
        arena.Seconds(4.5f);
        while (!Arena.Runner.Damage(new() { damagePoint = 9 })) arena.Frames(1);
        while (!LevelStateMachine.GetInstance()!.IsPaused) arena.Frames(1);
        GamePropManager.Instance!.ReviveCommand.Execute();
        arena.Seconds(40);
        Assert.True(hasLeft.Value);
    }

    [Fact]
    public void Those_he_has_called_leave_with_him()
    {
        using var arena = new Arena("Samurai", life: 1e9f);
        var bot = new LaneBot();
        while (Scene.Find<AttackEnemy>() is null)
        {
            arena.Play(bot);
            Arena.Runner.attributeConfig.Reset();
        }

        Scene.Find<AttackEnemy>()!.HP = 1e9f;
        Beat(arena);
        for (var left = 60 * 8; Arena.Director.IsFighting && left > 0; left--) arena.Play(bot);
        Assert.Equal((false, null), (Arena.Director.IsFighting, Scene.Find<AttackEnemy>()));
    }

    /// <summary>What he picks up close before the boss ends at the entrance, and in the fight it does nothing.</summary>
    [Theory]
    [InlineData(EffectType.FlyingPlayerStateEffect)]
    [InlineData(EffectType.DrivingPlayerStateEffect)]
    [InlineData(EffectType.SpringPlayerStateEffect)]
    [InlineData(EffectType.BoostPlayerStateEffect)]
    [InlineData(EffectType.GaintPlayerStateEffect)]
    public void Nothing_carries_him_past_a_boss(EffectType ride)
    {
        using var scene = new HeadlessScene();
        foreach (var root in SceneDefinition.Named("BossSamurai")!.Build()) scene.Add(root);
        Scene.Find<RunEnd>()?.Destroy();
        while (Scene.Find<BossFighter>() is null || Way() > 35) scene.Frames(1);
        PickUp();
        scene.Play(new LaneBot(), 15);
        Assert.True(Way() > 0);
        PickUp();
        scene.Play(new LaneBot(), 12);
        Assert.True(Way() > 0);

        void PickUp() => ItemEffectManager.Instance!.AddEffect($"{ride}", EffectDisplayType.Collected, false);

        static float Way() => Scene.Find<BossFighter>()!.Owner.WorldPosition.Z - PlayerController.Instance!.Owner.WorldPosition.Z;
    }

    [Fact]
    public void A_shaken_tap_keeps_away_from_the_runner()
    {
        using var arena = new Arena("Water", life: 1e9f);
        var fighter = Arena.Boss!;
        List<string> course = [];
        fighter.Hsm.StateChanged += (_, now) => course.Add(now);
        fighter.Hsm.ChangeState("HurtState");
        arena.Play(new LaneBot(), 2);
        Assert.Equal(["HurtState", "BackState", "MoveState"], course.Take(3));
        Assert.InRange(fighter.Owner.WorldPosition.Z - Arena.Runner.Owner.WorldPosition.Z, 8, fighter.battleDitance + 4);
    }

    [Fact]
    public void Who_comes_jumping_lands_before_the_boss_appears()
    {
        using var run = HeadlessRun.On();
        run.Press(Key.Up);
        run.Seconds(0.25f);
        Assert.True(run.Place.Y > 0.5f);
        run.Runner.OnSignal(PlayerController.IntroMessage.BossIntroStart);
        run.Seconds(0.7f);
        Assert.Equal(0, run.Place.Y, 0.1f);
    }

    [Fact]
    public void A_giant_who_wants_to_jump_stands_still_while_a_boss_makes_his_entrance()
    {
        using var scene = new HeadlessScene();
        foreach (var root in SceneDefinition.Named("BossSamurai")!.Build()) scene.Add(root);
        while (Scene.Find<BossFighter>() is not { } boss || boss.Owner.WorldPosition.Z - Arena.Runner.Owner.WorldPosition.Z > 45) scene.Frames(1);
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.GaintPlayerStateEffect), EffectDisplayType.Collected, force: false);
        while (!Arena.Director.IsHoldingRunner) scene.Press(Key.Up);
        scene.Seconds(1);
        Assert.Equal(PlayerControllerStateName.TauntState, Arena.Runner.Hsm.CurrentStateName);
    }

    [Fact]
    public void Who_falls_as_a_boss_appears_gets_up_and_waits_for_him()
    {
        using var scene = new HeadlessScene();
        foreach (var root in SceneDefinition.Named("BossSamurai")!.Build()) scene.Add(root);
        while (Scene.Find<BossFighter>() is null || !Arena.Director.IsHoldingRunner) scene.Frames(1);
        Arena.Runner.ForceChangeState(PlayerControllerStateName.CrashState);
        while (!LevelStateMachine.GetInstance()!.IsPaused) scene.Frames(1);
        GamePropManager.Instance!.ReviveCommand.Execute();
        scene.Seconds(1);
        var place = Arena.Runner.Owner.WorldPosition.Z;
        while (!Arena.Director.BossBattleStart) scene.Frames(1);
        Assert.Equal(place, Arena.Runner.Owner.WorldPosition.Z, 0.5f);
        scene.Seconds(1);
        Assert.True(Arena.Runner.Owner.WorldPosition.Z > place + 5);
    }

    [Fact]
    public void A_pause_gives_nobody_the_keys_while_a_boss_makes_his_entrance()
    {
        using var scene = new HeadlessScene();
        foreach (var root in SceneDefinition.Named("BossSamurai")!.Build()) scene.Add(root);
        while (Scene.Find<BossFighter>() is null || !Arena.Director.IsHoldingRunner) scene.Frames(1);
        scene.Press(Key.Escape);
        scene.Press(Key.Escape);
        scene.Seconds(4);
        Assert.Equal((false, false), (LevelStateMachine.GetInstance()!.IsPaused, GameInput.Instance!.EnableInput));
        while (!Arena.Director.BossBattleStart) scene.Frames(1);
        Assert.True(GameInput.Instance.EnableInput);
    }

    private static void Beat(Arena arena)
    {
        while (!Arena.Boss!.Damage(new() { damagePoint = 1e10f })) arena.Frames(1);
    }

    private static System.Runtime.CompilerServices.StrongBox<bool> LeavesLater()
    {
        var hasLeft = new System.Runtime.CompilerServices.StrongBox<bool>();
        TaskViewModel.Instance!.LevelLeft += () => hasLeft.Value = true;
        return hasLeft;
    }
}
