namespace Tallowen.Run.Tests.Combat;

public sealed class WeaponTests
{
    [Fact]
    public void He_shoots_the_nearest_on_his_lane_and_lowers_his_arm_behind_the_last()
    {
        using var run = HeadlessRun.On();
        run.At(4);
        Dummy far = Dummy.Stand(run, 0, 24), near = Dummy.Stand(run, 0, 20), beside = Dummy.Stand(run, 1, 14);
        run.Until(13);
        Assert.NotEmpty(near.Hits);
        Assert.Empty(far.Hits);
        Assert.Empty(beside.Hits);
        Assert.All(near.Hits, static hit => Assert.Equal(10, hit.damagePoint));
        Assert.True(run.Runner.attackController!.IsAttackValid);
        near.Owner.Active = false;
        run.Until(20);
        Assert.NotEmpty(far.Hits);
        run.Until(25);
        Assert.False(run.Runner.attackController.IsAttackValid);
    }

    [Theory]
    [InlineData("middle ......W", false)]
    [InlineData("middle ......x", true)]
    public void A_wall_hides_who_stands_behind_it_and_a_crate_does_not(string road, bool isSeen)
    {
        using var run = HeadlessRun.On(road);
        run.At(2);
        var hidden = Dummy.Stand(run, 0, 17);
        run.Until(7);
        Assert.Equal(isSeen, hidden.Hits.Count > 0 || run.Runner.attackController!.CurrentTarget is not null);
    }

    [Fact]
    public void The_second_stage_sends_letters_to_all_lanes_and_the_third_shoots_over_them()
    {
        using var run = HeadlessRun.On();
        var weapon = run.Runner.attackController!;
        weapon.targetLockPrefab = WeaponShots.Letter;
        run.At(4);
        var rows = Rows(from: 20);
        run.Until(70);
        Assert.Equal((true, true), Sides(rows));

        (weapon.targetLockPrefab, weapon.enableMultipleBullet) = (null, true);
        run.Until(80);
        rows = Rows(from: 100);
        run.Until(100);
        Assert.Equal((true, true), Sides(rows));

        List<Dummy> Rows(float from) => [.. Enumerable.Range(0, 15).Select(i => Dummy.Stand(run, (i % 3) - 1, from + (i / 3 * 12)))];
        static (bool Left, bool Right) Sides(List<Dummy> rows) =>
            (
                rows.Exists(static one => one.Owner.Position.X < 0 && one.Hits.Count > 0),
                rows.Exists(static one => one.Owner.Position.X > 0 && one.Hits.Count > 0));
    }

    [Fact]
    public void A_shot_whose_target_is_gone_flies_on_and_comes_back_to_the_weapon()
    {
        using var run = HeadlessRun.On();
        run.At(4);
        var target = Dummy.Stand(run, 0, 22);
        run.Until(9);
        var shot = Scene.Find<Bullet>()!;
        target.IsValid = false;
        target.Owner.Active = false;
        run.Seconds(1);
        Assert.True(shot.Owner.ActiveInScene && shot.Owner.WorldPosition.Z > target.Owner.WorldPosition.Z);
        run.Seconds(1);
        Assert.True(shot.Owner.IsParked);
    }

    [Fact]
    public void Shooting_takes_no_memory()
    {
        using var run = HeadlessRun.On();
        run.At(4);
        var target = Dummy.Stand(run, 0, 18);
        target.Refuses = true;
        target.Owner.SetParent(run.Runner.Owner, keepWorldPose: true);
        run.Seconds(2);

        // On a busy machine the framework now and then takes back the buffers that it lends: a shot that took memory would do so each time.
        Assert.Contains(0L, Enumerable.Range(0, 3).Select(_ => Allocations.During(() => run.Seconds(2))));
        Assert.True(run.Runner.attackController!.IsAttackValid);
    }

    [Fact]
    public void What_is_thrown_from_above_comes_down_on_the_runner()
    {
        using var run = HeadlessRun.On();
        run.At(10);
        var bag = new TargetLockBullet { distanceError = default, fallSpeed = 20, initVerticalVelocity = 2, targetTags = [Tags.Player] };
        Scene.Add(new SceneObject("Bag") { Components = [bag] });
        bag.InitBullet(
            run.Runner.Owner, Scene.Add(new SceneObject("Hand") { Position = run.Runner.Owner.WorldPosition + new Vector3(0, 3, 12) }),
            run.Runner.MoveSpeed);
        run.Seconds(bag.Duration);
        Assert.InRange(Vector3.Distance(bag.Owner.WorldPosition, run.Runner.Owner.WorldPosition), 0, 0.6f);
    }
}
