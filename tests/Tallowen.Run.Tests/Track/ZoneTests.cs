namespace Tallowen.Run.Tests.Track;

public sealed class ZoneTests
{
    [Theory]
    [InlineData(null, null, true)]
    [InlineData(Tags.Enemy, null, false)]
    [InlineData(Tags.Player, null, true)]
    [InlineData(Tags.Player, Tags.Player, false)]
    public void A_deadly_place_chooses_by_tag(string? target, string? ignored, bool isDeadly)
    {
        using var run = HeadlessRun.On();
        run.Add(Zones.Across(run.Runner.Owner.WorldPosition.Z + 3, new KillZone
        {
            targetTag = target is null ? [] : [target], ignoreTag = ignored is null ? [] : [ignored],
        }));
        run.Seconds(0.5f);
        Assert.Equal(isDeadly, run.Hp < run.FullHp);
    }

    [Fact]
    public void Whoever_falls_on_the_line_of_the_goal_wins_when_he_gets_up()
    {
        using var run = HeadlessRun.On();
        run.Runner.ForceChangeState(PlayerControllerStateName.CrashState);
        run.Add(Zones.Across(run.Runner.Owner.WorldPosition.Z, new GeneralTrigger { triggerType = GeneralTrigger.TriggerType.GoalZone }));
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        run.UntilState(PlayerControllerStateName.VictoryState);
    }

    [Fact]
    public void Whoever_is_lifted_over_the_goal_out_of_a_pit_wins_too()
    {
        using var run = HeadlessRun.On(new ChunkDrawing
        {
            Id = "end", Group = "test", Middle = new string('.', 30), Extras = [new() { At = 52, Element = nameof(TrackElements.Goal) }],
        });
        run.Until(metres: 50);
        run.Runner.attributeConfig.HP = 1;
        run.Runner.Kill();
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        run.UntilState(PlayerControllerStateName.VictoryState);
        Assert.InRange(run.Place.Z, 50, 56);
    }

    [Fact]
    public void A_slope_pays_by_the_second_for_twenty_seconds_in_all()
    {
        using var run = HeadlessRun.On();
        var data = GameData.Instance!;
        data.DataSource.SetFloatParameter(5, ModifyDataType.SlopeScore);
        var enter = Zones.Sensor(900, out var first);
        var exit = Zones.Sensor(900, out var last);
        run.Add(first);
        run.Add(last);
        var slope = run.Add(new SlopeScoreController { enterSensor = enter, exitSensor = exit });
        run.Frames(1);
        var touch = run.Runner.Owner.Get<Collider>()!;
        slope.OnEnterSlope(touch);
        run.Seconds(12.5f);
        slope.OnExitSlope(touch);
        run.Seconds(3);
        Assert.Equal(60, data.Score);
        slope.OnEnterSlope(touch);
        run.Seconds(15);
        Assert.Equal(95, data.Score);
        Assert.False(slope.IsOnSlope);
    }

    [Fact]
    public void What_the_runner_reaches_while_a_boss_holds_the_road_never_comes()
    {
        using var run = HeadlessRun.On($"middle  {new string('.', 70)}W");
        GameElementController.Instance!.disableSpawn = true;
        run.Until(metres: 60);
        GameElementController.Instance!.disableSpawn = false;
        run.Seconds(1);
        Assert.Null(Scene.Find<Obstacle>());
    }

    [Fact]
    public void Coins_lie_ahead_again_as_soon_as_a_boss_leaves_the_road()
    {
        using var run = HeadlessRun.On($"middle  {new string('.', 50)}cccc");
        GameElementController.Instance!.disableSpawn = true;
        run.Until(metres: 50);
        Assert.Null(Scene.Find<CollectableItem>());
        GameElementController.Instance!.disableSpawn = false;
        run.Seconds(0.5f);
        Assert.NotNull(Scene.Find<CollectableItem>());
    }
}
