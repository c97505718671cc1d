namespace Tallowen.Run.Tests.Combat;

/// <summary>Hits, lives and payment of enemies.</summary>
public sealed class EnemyRuleTests
{
    [Fact]
    public void Each_step_of_a_weapon_fells_more_of_the_same_kind()
    {
        using var run = HeadlessRun.On("middle  ......E...E...E...E...E...E...E...E...E...E...E...E......");
        var extras = new List<EnemySpawnPoint>();
        Scene.FindAll(extras);
        int[] fallen = [.. new[] { 7, 8, 9, 10 }.Select(strength => extras.Count(extra => extra.enemyHP <= 2 * strength))];
        Assert.Equal(fallen.Order().Distinct(), fallen);
        Assert.Equal((12, 12), (extras.Count, fallen[^1]));
    }

    [Fact]
    public void A_shield_takes_hits_first_and_a_giant_breaks_it()
    {
        using var run = HeadlessRun.On();
        var enemy = run.Call(EnemyType.ShieldAttack, setUp: static place => place.initConfig.shiledHp = 15);
        var shield = enemy.Get<Shield>()!;
        var full = enemy.Get<IEnemy>()!.HP;
        Assert.False(enemy.Hit());
        foreach (var expected in new[] { full, full, full - 10 })
        {
            run.Seconds(0.35f);
            Assert.True(enemy.Hit());
            Assert.False(enemy.Hit());
            Assert.Equal(expected, enemy.Get<IEnemy>()!.HP);
        }

        shield.Init(15);
        run.Seconds(0.35f);
        Assert.True(enemy.Hit(GenericAttackType.PlayerSpecialSkill));
        Assert.Equal((full - 20, 0), (enemy.Get<IEnemy>()!.HP, shield.hp));
    }

    [Theory]
    [InlineData(GenericAttackType.PlayerSlide, false)]
    [InlineData(GenericAttackType.PlayerAirAttack, false)]
    [InlineData(GenericAttackType.PlayerSkill, true)]
    [InlineData(GenericAttackType.PlayerBoost, true)]
    [InlineData(GenericAttackType.EnemyCollideAttack, true)]
    public void Walking_scenery_yields_only_to_skills_boosts_and_giants(GenericAttackType type, bool isTaken)
    {
        using var run = HeadlessRun.On();
        var tree = run.Call(EnemyType.TankEnemy);
        run.Seconds(0.4f);
        Assert.Equal(isTaken, tree.Hit(type));
        Assert.True(tree.Hit(effect: AdditionalEffect.DizzyAttack));
    }

    [Fact]
    public void Each_end_is_paid_once_and_the_next_life_begins_alive()
    {
        using var run = HeadlessRun.On();
        var (paid, tasks) = (GameData.Instance!.Score, TaskViewModel.Instance!);
        var first = run.Call(EnemyType.NormalAttack);
        run.Seconds(0.4f);
        Assert.True(first.Hit(points: 99));
        Assert.False(first.Hit(points: 99));
        Assert.Equal((1, 1), (tasks.DataOf(KPIType.KillNormalEnemy), tasks.DataOf(KPIType.KillEnemy)));
        Assert.True(GameData.Instance!.Score > paid);

        // His piece of road is cleared before he has fallen.
        first.Get<IDynamicGroupElement>()!.Kill();
        SceneObject again;
        do again = run.Call(EnemyType.NormalAttack);
        while (again != first);
        run.Seconds(0.4f);
        Assert.False(again.Get<IEnemy>()!.IsDead);
        Assert.True(again.Hit());
        run.Seconds(2);
        Assert.True(again.ActiveInScene);
    }

    [Fact]
    public void Everybody_goes_back_when_his_piece_of_road_is_cleared()
    {
        using var run = HeadlessRun.On("middle  ......................tEEi....YQ");
        run.Disarm();
        var pool = EnemySpawner.Instance!.enemyPool;
        run.Until(metres: 20);
        Assert.True(pool.Instances.Count(static one => one.ActiveInScene) >= 4);
        run.Until(metres: 200);
        Assert.DoesNotContain(pool.Instances, static one => !one.IsParked);
    }

    [Fact]
    public void No_more_come_than_are_ready_and_each_place_gives_one()
    {
        using var run = HeadlessRun.On();
        var copies = EnemyKind.Of(EnemyType.NormalAttack)!.Copies;
        for (var i = 0; i < copies; i++) Assert.NotNull(run.Call(EnemyType.NormalAttack));
        Assert.Null(run.Call(EnemyType.NormalAttack));
    }

    [Fact]
    public void A_hit_that_causes_another_keeps_its_own_figures()
    {
        using var scene = new HeadlessScene();
        var (inner, outer) = (new Echo(null), new DamageArgs { damagePoint = 1 });
        var first = new Echo(new DamageArgs { damagePoint = 5 }) { next = inner };
        Assert.True(outer.Strike(first));
        Assert.Equal((1, 5, 1), (first.after, inner.after, outer.damagePoint));
    }

    private sealed class Echo(DamageArgs? answer) : IDamageable
    {
        public Echo? next;
        public float after;

        public bool Damage(DamageArgs args)
        {
            if (answer is not null) answer.Strike(next!);
            after = args.damagePoint;
            args.damagePoint = 99;
            return true;
        }
    }
}
