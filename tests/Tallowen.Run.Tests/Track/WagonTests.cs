using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Track;

/// <summary>The long wagon, and the mark from which he jumps onto it.</summary>
public sealed class WagonTests
{
    private const int Coins = 6;

    [Theory]
    [InlineData(1, 0)]
    [InlineData(1.25f, 0)]
    [InlineData(1.5f, 0)]
    [InlineData(1, -2)]
    [InlineData(1.5f, 2)]
    public void Who_jumps_at_the_mark_runs_along_on_the_wagon_and_takes_its_coins(float pace, float late)
    {
        using var run = Road();
        run.Runner.SpeedUpByDistance(pace - 1);
        JumpAtMark(run, late);
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(0.9f, run.Place.Y, 0.05f);
        run.Seconds(0.3f);
        Assert.Equal((0.9f, false), (MathF.Round(run.Place.Y, 1), Mark.IsOn));
        run.Until(metres: 70);
        Assert.Equal((run.FullHp, 0, Coins), (run.Hp, MathF.Round(run.Place.Y, 2), GameData.Instance!.GoldNumber));
        Assert.Equal(1, TaskViewModel.Instance!.DataOf(KPIType.JumpOverObstacle));
    }

    [Theory]
    [InlineData(VirtualButton.Left)]
    [InlineData(VirtualButton.Up)]
    [InlineData(VirtualButton.Down)]
    [InlineData(null)]
    public void Nothing_up_there_hurts_him_or_holds_him(VirtualButton? key)
    {
        using var run = Road();
        JumpAtMark(run);
        run.UntilState(PlayerControllerStateName.IdleState);
        var wagon = Scene.Find<KnockOutController>()!;
        if (key is { } pressed) run.Press(pressed);
        else ItemEffectManager.Instance!.AddEffect(nameof(EffectType.FlyingPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.Seconds(1.5f);
        Assert.Equal((run.FullHp, key is null ? 4 : 0, false), (run.Hp, MathF.Round(run.Place.Y, 2), wagon.IsFloating));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_stays_on_the_road_steps_aside_or_kicks_it_away_with_its_mark(bool aside)
    {
        using var run = Road();
        run.Until(metres: 28);
        Assert.True(Mark.IsOn);
        if (aside) run.Press(VirtualButton.Left);
        var (wagon, mark) = (Scene.Find<KnockOutController>()!, Mark);
        run.Until(metres: 46);
        Assert.Equal((aside ? run.FullHp : run.FullHp - 1, !aside, false), (run.Hp, wagon.IsFloating, mark.IsOn));
        if (aside) return;

        // What comes back from the pool is whole.
        run.Seconds(2);
        Assert.True(wagon.Owner.IsParked);
        var spawner = GameElementController.Instance!;
        while (spawner.GetFreeObject(MovingThings.Wagon.Of("IceWorld")) != wagon.Owner)
        {
        }

        wagon.Owner.WorldPosition = run.Runner.Owner.WorldPosition + new Vector3(0, 0, 40);
        wagon.Owner.Get<MoveableCar>()!.Spline = run.Runner.locomotion.CurrentSpline;
        run.Seconds(0.2f);
        JumpAtMark(run);
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(0.9f, run.Place.Y, 0.05f);
    }

    private static RoadMark Mark => Scene.Find<JumpPointController>()!.hintPoint!.Get<RoadMark>()!;

    private static HeadlessRun Road() => HeadlessRun.On(new ChunkDrawing
    {
        Id = "wagon", Group = "Test", Middle = "......................cccccc..", Extras = [new() { At = 49, Element = nameof(MovingThings.Wagon) }],
    });

    private static void JumpAtMark(HeadlessRun run, float late = 0)
    {
        run.Seconds(0.1f);
        for (var i = 0; i < 600 && run.Runner.Owner.WorldPosition.Z < Mark.Owner.WorldPosition.Z + late; i++) run.Frames(1);
        run.Press(VirtualButton.Up);
    }
}
