using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Combat;

/// <summary>What each enemy does to a runner, and how he is answered.</summary>
public sealed class CrowdTests
{
    [Theory]
    [InlineData('E')]
    [InlineData('J')]
    [InlineData('S')]
    [InlineData('N')]
    [InlineData('R')]
    [InlineData('P')]
    [InlineData('t')]
    [InlineData('i')]
    [InlineData('*')]
    public void Who_runs_straight_on_is_hurt_and_warned_before(char letter)
    {
        using var run = Road(letter);
        var warned = 0;
        for (var i = 0; i < 60 * 12 && run.Hp == run.FullHp; i++)
        {
            run.Frames(1);
            if (Find<IWindUp>() is { IsWindingUp: true }) warned++;
        }

        Assert.True(run.Hp < run.FullHp);

        // Those who only stand or roll in from far away are seen long before.
        if (letter is not ('t' or 'i' or 'P' or '*')) Assert.InRange(warned / 60f, 0.4f, 1);
    }

    [Theory]
    [InlineData('E')]
    [InlineData('J')]
    [InlineData('S')]
    [InlineData('N')]
    [InlineData('R')]
    public void Who_leaves_the_lane_at_the_sign_is_safe(char letter)
    {
        using var run = Road(letter);
        while (Find<IWindUp>() is not { IsWindingUp: true }) run.Frames(1);
        run.Seconds(0.2f);
        run.Press(VirtualButton.Left);
        run.Until(metres: 160);
        Assert.Equal(run.FullHp, run.Hp);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_slide_into_the_wind_up_is_perfect_also_behind_a_shot(bool isArmed)
    {
        using var run = Road('E');
        var perfect = run.Runner.perfectAttackController!;
        while (Find<IEnemy>() is not { IsPreparingAttack: true }) run.Frames(1);
        Find<IEnemy>()!.HP = 999;
        run.Runner.attackController!.Enabled = isArmed;
        run.Seconds(0.25f);
        run.Press(VirtualButton.Down);
        run.Seconds(0.4f);
        Assert.Equal((1, run.FullHp), (perfect.ComboNumber, run.Hp));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    public void Who_falls_to_one_shot_in_his_wind_up_charges_a_power_that_waits_for_perfect_hits(float wound, int charge)
    {
        using var run = Road('E');
        var powers = PowerUpItemCreator.Instance!;
        foreach (var power in powers.weaponSkillConfigs) power.conditionType = PowerUpItemCreator.ConditionType.PerfectCombo;
        while (Find<IEnemy>() is not { IsPreparingAttack: true }) run.Frames(1);
        var enemy = Scene.Find<AttackEnemy>()!;
        enemy.HP -= wound;
        enemy.Damage(new() { damagePoint = enemy.HP });
        Assert.Equal((true, charge), (enemy.IsDead, powers.ConditionCount));
    }

    [Fact]
    public void Who_has_leapt_before_the_runner_is_aimed_at_there()
    {
        using var run = HeadlessRun.On($"left  {new string('.', 48)}J");
        while (Find<IWindUp>() is not { IsWindingUp: true }) run.Frames(1);
        while (Find<IWindUp>() is { IsWindingUp: true }) run.Frames(1);
        Assert.Null(run.Runner.attackController!.CurrentTarget);
        run.Frames(3);
        Assert.Same(Find<AttackEnemy>(), run.Runner.attackController.CurrentTarget);
    }

    [Fact]
    public void Who_slides_below_the_chandelier_slows_the_world_and_harms_nobody()
    {
        using var run = Road('*');
        run.Until(metres: 93);
        var group = Scene.Find<EnemyGroup>()!;
        run.Press(VirtualButton.Down);
        while (!group.TimeController!.IsEnabled) run.Frames(1);
        Assert.True(run.Place.Z < 97);
        run.Until(metres: 110);
        Assert.Equal(run.FullHp, run.Hp);
        Assert.False(group.CurrentAttackBox!.Owner.Active);
        run.Until(metres: 250);
        Assert.True(group.Owner.IsParked);
    }

    [Fact]
    public void Who_slides_into_the_new_one_is_rid_of_him()
    {
        using var run = Road('i');
        run.Until(metres: 92);
        run.Press(VirtualButton.Down);
        run.Until(metres: 105);
        Assert.Equal((run.FullHp, null), (run.Hp, Find<Enemy>()));
    }

    [Fact]
    public void Cabbage_flies_on_when_its_thrower_is_gone_and_is_thrown_again()
    {
        using var run = Road('S');
        while (Find<ElasticBullet>() is null) run.Frames(1);
        var (thrower, cabbage) = (Find<AttackEnemy>()!, Find<ElasticBullet>()!);
        thrower.Kill();
        run.Frames(1);
        Assert.Equal((true, true), (thrower.Owner.IsParked, cabbage.Owner.ActiveInScene));
        cabbage.Kill();
        Assert.Same(thrower.Owner, cabbage.Owner.Parent);
    }

    /// <summary>His mark lies there from the start.</summary>
    [Theory]
    [InlineData(VirtualButton.Left, false)]
    [InlineData(VirtualButton.Right, true)]
    public void The_blue_tumbler_comes_on_the_lane_next_to_his(VirtualButton step, bool isHit)
    {
        using var run = Road('Z');
        while (Find<IWindUp>() is not { IsWindingUp: true }) run.Frames(1);
        Assert.Equal((isHit, false), (Find<RoadMark>()!.Covers(step == VirtualButton.Right ? Landscape.Lane : -Landscape.Lane), Find<RoadMark>()!.Covers(0)));
        run.Press(step);
        run.Until(metres: 130);
        Assert.Equal(isHit, run.Hp < run.FullHp);
    }

    [Fact]
    public void The_bookkeeper_loses_coins_and_pays_when_a_boost_catches_him()
    {
        using var run = Road('A');
        run.Until(metres: 76);
        var (before, thief) = (GameData.Instance!.GoldNumber, Find<AttackEnemy>()!);
        Assert.Equal("BoostingState::BoostingIdleState", thief.Hsm.CurrentStateName);
        Assert.True(thief.Owner.Hit(GenericAttackType.PlayerBoost));
        Assert.False(thief.Owner.Hit(GenericAttackType.PlayerBoost));
        run.Seconds(0.4f);
        Assert.True(thief.Owner.WorldPosition.Y > 1);
        run.Seconds(4);
        Assert.True(GameData.Instance!.GoldNumber >= before + 9);
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.KillEnemy));
    }

    [Theory]
    [InlineData("......................A....W")]
    [InlineData("......................W...R")]
    public void Who_runs_into_a_wall_ends_there_and_pays_nobody(string lane)
    {
        using var run = HeadlessRun.On($"left    {lane}");
        run.Disarm();
        while (Find<AttackEnemy>() is not { IsDead: true }) run.Frames(1);
        var wall = Landscape.Length + ((lane.IndexOf('W') + 0.5f) * ChunkDrawing.Cell);
        Assert.Equal(wall, Find<AttackEnemy>()!.Owner.WorldPosition.Z, 3f);
        Assert.Equal(0, TaskViewModel.Instance!.DataOf(KPIType.KillEnemy));
    }

    [Fact]
    public void The_rival_keeps_just_ahead_and_takes_the_coins_of_his_lane()
    {
        using var run = HeadlessRun.On("""
            left    ....................Q...cccccccc
            middle  ................................
            """);
        run.Until(metres: 56);
        var rival = Find<NavagationEnemy>()!;
        Assert.InRange(rival.Owner.WorldPosition.Z - run.Runner.Owner.WorldPosition.Z, 0.5f, 2.5f);
        Assert.True(rival.Collected.Coins > 1);
        rival.OnNavagationAction(PathFindGuid.ActionType.GoAway);
        Assert.False(rival.Owner.Active);
    }

    [Fact]
    public void The_rival_jumps_and_steps_aside_as_anybody_and_leaves_after_a_while()
    {
        using var run = HeadlessRun.On("""
            left    ....................Q.....L.......W....
            middle  .......................................
            """);
        run.Disarm();
        run.Until(metres: 42);
        var rival = Find<NavagationEnemy>()!;
        var figure = rival.Owner.Find("Figure")!;
        Assert.True(At(53).Y > 0.9f);
        Assert.Equal(0, At(69).X, 1);
        run.Until(metres: 200);
        Assert.False(rival.Owner.Active);

        Vector3 At(float metres)
        {
            while (rival.Owner.WorldPosition.Z - Landscape.Length < metres) run.Frames(1);
            return figure.WorldPosition;
        }
    }

    private static T? Find<T>()
        where T : class => Scene.Find<T>();

    private static HeadlessRun Road(char letter)
    {
        var run = HeadlessRun.On($"middle  {new string('.', 48)}{letter}");
        run.Disarm();
        return run;
    }
}
