/*
 * Runs the effects and pickups of the game and checks what they change, how long they last and
 * whether anything of them stays. They start by name through ItemEffectManager or by being touched
 * on the road. The outcome is read from the manager, the runner, the gold in GameData and the
 * counters of TaskViewModel. Figures writes the values that effects may alter into one text, so a
 * single comparison before and after can serve for every template.
 */
namespace Tallowen.Run.Tests.Powers;

public sealed class EffectTests
{
    /// <summary>
    /// Takes the names from the templates themselves, so a new template is tested without a change
    /// here.
    /// </summary>
    public static TheoryData<string> Names => [.. EffectTemplates.All.Select(static template => template.Name)];

    private static ItemEffectManager Effects => ItemEffectManager.Instance!;

    [Theory]
    [MemberData(nameof(Names))]
    public void Started_twice_and_cut_off_by_a_death_an_effect_leaves_nothing_behind(string name)
    {
        using var run = HeadlessRun.On();
        // Must be taken before the first start, as it is what the run has to come back to after
        // the second start, the crash and the revival.
        var before = Figures(run);
        Assert.NotNull(Effects.AddEffect(name, EffectDisplayType.Collected, force: false));
        run.Seconds(1.5f);
        Assert.NotNull(Effects.AddEffect(name, EffectDisplayType.Collected, force: false));
        run.Seconds(0.5f);

        run.Runner.ForceChangeState(PlayerControllerStateName.CrashState);
        run.Seconds(4);
        Assert.Equal(PlayerControllerStateName.WaittingReviveState, run.State);
        run.Runner.Revive();

        // What protects him after it, and the longest that a death doesn't end.
        run.Seconds(8);
        Assert.Equal(before, Figures(run));
        // Figures doesn't show whether he can be hit, so protection left over from an effect has
        // to be tried out.
        Assert.True(run.Runner.Damage(new() { damagePoint = 1 }));
    }

    [Fact]
    public void A_second_start_prolongs_the_first_and_the_screen_shows_what_runs()
    {
        using var run = HeadlessRun.On();
        var magnet = Add(nameof(EffectType.MagnetEffect));
        run.Seconds(4);
        Assert.Same(magnet, Add(nameof(EffectType.MagnetEffect)));
        // With 10 s for each start, 6 are left after 4 s and the second start adds 10, which makes
        // 16. ModifyDuration(3) brings that to 9, equal to the 6 with 3 in place of the 10.
        Assert.Equal(16, magnet.CurrentTimer, 0.1f);
        magnet.ModifyDuration(3);
        Assert.Equal(9, magnet.CurrentTimer, 0.1f);

        // One that nobody is told of, and one of a kind that runs beside its like.
        Effects.AddEffect(nameof(EffectType.PerfectPlayerStateEffect), EffectDisplayType.None, force: false);
        var first = Add(nameof(EffectType.DoubleScoreEffect));
        Assert.NotSame(first, Add(nameof(EffectType.DoubleScoreEffect)));
        // The effect added with None takes no place, so the magnet comes first, then the two
        // scores, then null.
        Assert.Equal(
            (magnet.Model, first.Model, true, (ItemEffectModel?)null),
            (Effects.GetDisplayEffect(0), Effects.GetDisplayEffect(1), Effects.GetDisplayEffect(2) is not null, Effects.GetDisplayEffect(3)));
        // The magnet had 9 s left, so after 9.2 s it is over and the first score moves up to place
        // 0. One second later the scores have ended as well, and nothing is left to show.
        run.Seconds(9.2f);
        Assert.Equal((true, true), (magnet.IsTimeEnd, Effects.GetDisplayEffect(0) == first.Model));
        run.Seconds(1);
        Assert.Equal((false, false), (Effects.HasEffect(first.EffectName), Effects.CurrentDisplayEffect.ValidSource));
    }

    [Fact]
    public void One_state_takes_the_place_of_another_and_a_boost_takes_its_magnet_along()
    {
        using var run = HeadlessRun.On();
        Add(nameof(EffectType.BoostPlayerStateEffect));
        // This one runs beside the boost and outlives the rest of the test. The invincible state,
        // however, pushes out the boost together with its magnet, and CancelEffect then ends only
        // the invincible state.
        Add(nameof(EffectType.PerfectPlayerStateEffect));
        Assert.True(run.Runner.IsBoostMoving && Effects.HasEffect(nameof(EffectType.MagnetEffect)));
        Add(nameof(EffectType.InvinciblePlayerStateEffect));
        Assert.False(run.Runner.IsBoostMoving || Effects.HasEffect(nameof(EffectType.MagnetEffect)));
        Effects.CancelEffect();
        Assert.Equal(
            (false, true),
            (Effects.HasEffect(nameof(EffectType.InvinciblePlayerStateEffect)), Effects.HasEffect(nameof(EffectType.PerfectPlayerStateEffect))));
    }

    [Fact]
    public void A_magnet_draws_coins_from_all_lanes_and_those_on_their_way_arrive_after_its_end()
    {
        using var run = HeadlessRun.On("""
            left    ......cccccccc..........
            right   ......cccccccc..........
            """);
        var magnet = Add(nameof(EffectType.MagnetEffect));
        run.Until(metres: 8);
        Effects.RemoveEffect(magnet);
        Assert.True(magnet.IsTimeEnd);
        var caught = GameData.Instance!.GoldNumber;
        run.Until(metres: 40);
        // He stays in the middle, so only the magnet can bring him coins. At least one must arrive
        // after its end, yet not all 16 may, or it would have gone on drawing.
        Assert.InRange(GameData.Instance.GoldNumber, caught + 1, 15);
        // IsTimeEnd was true at once, but the object is checked for being parked only here, after
        // the last coins on their way have come in.
        Assert.True(magnet.Owner.IsParked);
    }

    [Theory]
    [InlineData(nameof(EffectType.DoubleCoinEffect), 10)]
    [InlineData(nameof(EffectType.CoinUpgradeEffect), 10)]
    [InlineData(nameof(EffectType.CoinScaleModifyEffect), 7.5)]
    public void Coins_are_worth_more_while_it_lasts_and_not_after(string name, double worth)
    {
        // Five coins come while the effect runs and five after a long gap in which it runs out. At
        // 1.5 each the first five make 7.5, and the later ones must add just 5.
        using var run = HeadlessRun.On($"middle  ....ccccc{new string('.', 80)}ccccc");
        Add(name);
        run.Until(metres: 24);
        Assert.Equal(worth, GameData.Instance!.GoldNumber);
        run.Until(metres: 192);
        Assert.Equal(worth + 5, GameData.Instance.GoldNumber);
    }

    [Fact]
    public void A_shield_takes_one_hit()
    {
        using var run = HeadlessRun.On();
        var shield = Add(nameof(EffectType.ShieldEffect));
        run.Seconds(3);
        // Damage returns true although no hit point is lost, so the return value alone doesn't
        // tell that a hit has hurt. The counter holds the 3 seconds that the shield was carried.
        Assert.True(run.Runner.Damage(new() { damagePoint = 1 }));
        Assert.Equal((run.FullHp, 3), (run.Hp, MathF.Round(TaskViewModel.Instance!.DataOf(KPIType.ShiledDuration), 1)));
        run.Seconds(1.2f);
        Assert.True(shield.IsTimeEnd);
        run.Runner.Damage(new() { damagePoint = 1 });
        Assert.Equal(run.FullHp - 1, run.Hp);
    }

    [Fact]
    public void Powers_on_the_road_start_when_they_are_touched()
    {
        using var run = HeadlessRun.On("middle  ....n...d...");
        run.Until(metres: 20);
        Assert.True(Effects.HasEffect(nameof(EffectType.MagnetEffect)) && Effects.HasEffect(nameof(EffectType.ShieldEffect)));
        // Nothing is added by the test itself, so the shield has to count its use when it is
        // picked up from the road.
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.UseShieldEffect));
    }

    [Theory]
    [InlineData(nameof(EffectType.DangerConvertEffect), 20)]
    [InlineData(nameof(EffectType.FuryAttackEffect), 0)]
    [InlineData(FireAttackEffect.Name, 0)]
    public void Extras_in_the_way_are_no_match_for_it(string name, int gold)
    {
        using var run = HeadlessRun.On("middle  ..........E...........");
        run.Until(metres: 6);
        Add(name);
        // No button is pressed, so full hit points mean that the effect dealt with the opponent.
        // The range of 10 above the expected gold tolerates a few extra coins, and the kill must
        // be counted exactly once.
        run.Until(metres: 34);
        Assert.Equal(run.FullHp, run.Hp);
        Assert.InRange(GameData.Instance!.GoldNumber, gold, gold + 10);
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.KillEnemy));
        Assert.Empty(EnemiesAhead());

        static IEnumerable<IEnemy> EnemiesAhead()
        {
            var found = new List<IEnemy>();
            Scene.FindAll(found);
            return found;
        }
    }

    [Fact]
    public void Some_things_work_at_once()
    {
        using var run = HeadlessRun.On();
        // Lowered so that there is something to heal.
        run.Runner.attributeConfig.HP = 1;
        GameData.Instance!.DataSource.SetFloatParameter(1.9f, ModifyDataType.ResumeHpExtraValue);
        SceneObject coins = new("Coins");
        Put(8, new ImmediatelyEffect { effectType = ImmediatelyEffect.EffectType.HPRecoverEffect, flyMoveTemplate = CollectableTemplates.FlyingHeart });
        Put(10, new ImmediatelyEffect { coinGroupRoot = run.Add(coins) });
        run.Frames(1);
        // The coin group was added active, so the effect that holds it must hide it at the start
        // and show it only when touched.
        Assert.False(coins.Active);
        run.Seconds(1.2f);
        Assert.Equal((3, true), (run.Hp, coins.Active));

        // Places a trigger ahead of the runner at 0.8 m, within a radius of 0.7 m, so that he
        // touches it just by running on. Its distance must be one he covers within the 1.2 s
        // above.
        void Put(float ahead, Component thing) => run.Add(new SceneObject("Thing")
        {
            Layer = Layers.Items, Position = run.Runner.Owner.WorldPosition + new Vector3(0, 0.8f, ahead),
            Components = [thing, new Collider { shape = Volume.Sphere(0.7f), isTrigger = true }],
        });
    }

    [Fact]
    public void Hot_tea_heals_and_a_gong_throws_tips_on_the_road_behind_it()
    {
        using var run = HeadlessRun.On("middle  ..u....zzzzzzzzzzzz....");
        // Set to 1 so that the one point from the pickup can be seen at 8 m.
        run.Runner.attributeConfig.HP = 1;
        run.Until(metres: 8);
        Assert.Equal(2, run.Hp);
        run.Until(metres: 48);
        Assert.Equal(18, GameData.Instance!.GoldNumber);
    }

    /// <summary>
    /// Uses Collected, so effects started here also appear in the display list, unlike those
    /// started with None.
    /// </summary>
    private static BaseEffect Add(string name) => Effects.AddEffect(name, EffectDisplayType.Collected, force: false)!;

    /// <summary>
    /// Joins all values of the data sheet with the time scale and the runner's own settings. A
    /// value that isn't listed here can stay changed without failing the test, so a new kind of
    /// change by an effect needs its value added. FullHp is included, but the current hit points
    /// are not.
    /// </summary>
    private static string Figures(HeadlessRun run)
    {
        var sheet = GameData.Instance!.DataSource;
        var hero = run.Runner;
        return string.Join(' ', Enum.GetValues<ModifyDataType>().Select(sheet.GetFloatParameter))
            + $" {Clock.NextScale} {hero.Owner.Scale} {hero.MoveSpeed} {hero.MoveType} {hero.shieldEffect}"
            + $" {hero.IsSkillLocked} {hero.IsBoostMoving} {GameInput.Instance!.EnableInput} {run.State} {run.FullHp}";
    }
}
