namespace Tallowen.Run.Tests.Combat;

public sealed class ScoringTests
{
    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(2, 10, false)]
    [InlineData(5, 25, true)]
    public void A_row_of_hits_pays_when_it_ends_and_is_shown_from_the_third_on(int hits, int pays, bool isShown)
    {
        using var run = HeadlessRun.On();
        var combo = run.Runner.comboController!;
        var target = new SceneObject("Target");
        for (var i = 0; i < hits; i++)
        {
            run.Seconds(0.3f);
            combo.DamagedTarget(target);
        }

        Assert.Equal((hits, isShown), (combo.ComboNumber, combo.EnableComboDisplay));
        run.Seconds(0.6f);
        Assert.Equal(pays, combo.StepComboScore);
        run.Seconds(0.6f);
        Assert.Equal((0, pays, false), (combo.ComboNumber, combo.ComboScore, combo.EnableComboDisplay));
    }

    [Fact]
    public void Perfect_hits_pay_more_each_until_a_plain_one()
    {
        using var run = HeadlessRun.On();
        var (perfect, totals) = (run.Runner.perfectAttackController!, GameData.Instance!);
        List<float> scores = [];
        for (var i = 0; i < 3; i++)
        {
            perfect.SetPerfectAttack();
            perfect.ApplyPerfectAttack(perfect.PerfectAttackCheck(), targetIsDead: true);
            scores.Add(perfect.PerfectScore);
        }

        Assert.Equal([100, 150, 200], scores);
        Assert.Equal((3, 3), (perfect.ComboNumber, TaskViewModel.Instance!.DataOf(KPIType.PerfectKillEnemy)));
        var score = totals.Score;
        perfect.ApplyPerfectAttack(perfect.PerfectAttackCheck(), targetIsDead: true);
        Assert.Equal((0, score, false), (perfect.ComboNumber, totals.Score, perfect.PerfectDisplayActive));
        run.Seconds(0.6f);
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void A_swipe_up_locks_who_came_last_into_reach_and_the_leap_strikes_him()
    {
        using var run = HeadlessRun.On();
        run.At(4);
        var first = Dummy.Stand(run, 0, 13, Tags.FlyingEnemy, height: 2.2f);
        var last = Dummy.Stand(run, 0, 15, Tags.FlyingEnemy, height: 2.2f);
        var aside = Dummy.Stand(run, 1, 15, Tags.FlyingEnemy, height: 2.2f);
        run.Until(6);
        run.Runner.attackController!.Enabled = false;
        run.Press(GameInput.VirtualButton.Up);
        Assert.Equal(PlayerControllerStateName.PreAirAttackState, run.State);
        Assert.Same(last, run.Runner.availableTargets!.CurrentLockedIndicator!.slicableTarget);
        run.Seconds(1);
        Assert.Equal(GenericAttackType.PlayerAirAttack, Assert.Single(last.Hits, static hit => hit.attackType == GenericAttackType.PlayerAirAttack).attackType);
        Assert.DoesNotContain(first.Hits.Concat(aside.Hits), static hit => hit.attackType == GenericAttackType.PlayerAirAttack);
    }

    [Fact]
    public void A_strike_on_the_ground_reaches_who_stands_beside_and_uses_up_a_perfect_moment()
    {
        using var run = HeadlessRun.On();
        run.At(4);
        Dummy target = Dummy.Stand(run, -1, 10), neighbour = Dummy.Stand(run, -1, 11.4f);
        run.Until(5);
        neighbour.IsMoving = true;
        var strikes = run.Runner.availableTargets!;
        run.Runner.perfectAttackController!.SetPerfectAttack();
        Assert.False(strikes.CheckHasTargetToAttack(InputDirectionType.Down, isGrounded: true));
        Assert.True(strikes.CheckHasTargetToAttack(InputDirectionType.Left, isGrounded: true));
        target.Hits.Clear();
        strikes.OnDamageTarget(default, InputDirectionType.Left);
        Assert.Equal(
            [(GenericAttackType.LeftSliceAttack, AdditionalEffect.PerfectAttack), (GenericAttackType.LeftSliceAttack, AdditionalEffect.None)],
            target.Hits.Select(static hit => (hit.attackType, hit.additionalEffect)));
        Assert.Contains(neighbour.Hits, static hit => hit.attackType == GenericAttackType.LeftSliceAttack);
        Assert.False(run.Runner.perfectAttackController.PerfectAttackCheck());
        Assert.Null(strikes.CurrentLockedIndicator);
    }

    [Fact]
    public void The_guide_shows_what_comes_from_behind_until_it_is_seen()
    {
        using var run = HeadlessRun.On();
        run.At(10);
        var guide = DirectionGuider.Instance!;
        var car = new SceneObject("Car")
        {
            Position = run.Runner.Owner.WorldPosition - new Vector3(2, 0, 20), Components = [new Engine.Drawing.ModelRenderer()],
        };
        Scene.Add(car);
        guide.SetDirectionTarget(car);
        guide.StartSearch();
        run.Seconds(1.5f);
        Assert.False(guide.arrow.Owner.ActiveInScene);
        run.Seconds(0.7f);
        Assert.True(guide.arrow.Owner.ActiveInScene);
        Assert.True(guide.arrow.Area.Center.X < 960);
        car.WorldPosition = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 12);
        run.Frames(2);
        Assert.False(guide.arrow.Owner.ActiveInScene);
    }
}
