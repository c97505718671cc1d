/*
 * Checks how the car, the rocket and the spring begin, last and end, and what other effects,
 * opponents and falls do to them. Some tests notify the runner themselves, with a bare Ride as the
 * effect, and so decide when it ends. Others go through ItemEffectManager, where the effect is
 * added by name and its own rules apply. The results are read from the runner's state, speed and
 * hit points, and IsSeen tells whether the model of a ride is showing.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

public sealed class RideTests
{
    [Theory]
    [InlineData(StateEffectType.Driving, "Car", PlayerControllerStateName.DrivingCarState)]
    [InlineData(StateEffectType.Flying, "Rocket", PlayerControllerStateName.FlyingState)]
    [InlineData(StateEffectType.Spring, "Spring", PlayerControllerStateName.SpringRunState)]
    public void It_is_seen_as_long_as_it_lasts_and_changes_lanes(StateEffectType type, string ride, string state)
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var effect = run.Runner.Owner.Add(new Ride());
        // The effect is already on the runner, but only the notification may bring out the model.
        Assert.False(IsSeen(run, ride));
        run.Runner.EffectStartNotify(effect, type);
        run.Seconds(1.5f);
        Assert.StartsWith(state, run.State);
        Assert.True(IsSeen(run, ride));

        run.Press(VirtualButton.Left);
        run.Seconds(0.5f);
        Assert.Equal(-1, run.Lane, 0.05f);
        // Even with the rocket up in the air, the camera has to stay below the greatest focus
        // height of the move settings.
        Assert.InRange(RunnerCamera.Instance!.Owner.WorldPosition.Y, -0.1f, run.Runner.moveConfig.mostFocusHeight);

        // Ending takes the same effect and type as the start, and 1.5 s must be enough to get him
        // back to plain running with the model hidden.
        run.Runner.EffectEndNotify(effect, type);
        run.Seconds(1.5f);
        Assert.Equal(PlayerControllerStateName.IdleState, run.State);
        Assert.False(IsSeen(run, ride));
    }

    [Theory]
    [InlineData(EffectType.DrivingPlayerStateEffect, "........B", PlayerControllerStateName.DrivingCarState, 20)]
    [InlineData(EffectType.DrivingPlayerStateEffect, "........~~~~~~~~", PlayerControllerStateName.DrivingCarState, 20)]
    [InlineData(EffectType.DrivingPlayerStateEffect, "........--------", PlayerControllerStateName.DrivingCarState, 20)]
    [InlineData(EffectType.FlyingPlayerStateEffect, "........~~~~~~~~", PlayerControllerStateName.FlyingState, 22)]
    [InlineData(EffectType.SpringPlayerStateEffect, "........B", PlayerControllerStateName.SpringRunState, 12)]
    public void Neither_wind_nor_arrows_on_the_ground_end_it(EffectType effect, string road, string state, float pace)
    {
        using var run = HeadlessRun.On("middle  " + road);
        ItemEffectManager.Instance!.AddEffect(effect.ToString(), EffectDisplayType.Collected, force: false);
        run.Until(metres: 45);
        Assert.StartsWith(state, run.State);
        // The speed must be exactly that of the ride at 45 m, so a push or a brake from the marks
        // on the road would show even if the state had survived.
        Assert.Equal(pace, run.Runner.MoveSpeed);
    }

    [Fact]
    public void Who_is_stopped_by_an_opponent_gets_off_for_good()
    {
        using var run = HeadlessRun.On("middle  ...............K");
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.DrivingPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.UntilState(PlayerControllerStateName.CounterState);
        // Both matter: a lock that stayed would keep his skill from working, and an effect still
        // held by the manager could put him back in the car.
        Assert.Equal((false, false), (run.Runner.IsSkillLocked, ItemEffectManager.Instance.HasEffect(nameof(EffectType.DrivingPlayerStateEffect))));
    }

    [Fact]
    public void One_takes_over_from_another()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var effect = run.Runner.Owner.Add(new Ride());
        run.Runner.EffectStartNotify(effect, StateEffectType.Driving);
        run.Seconds(1);
        // The second ride starts without any end for the first, so the change itself has to hide
        // the car.
        run.Runner.EffectStartNotify(effect, StateEffectType.Flying);
        run.Seconds(2);
        Assert.Equal((false, true), (IsSeen(run, "Car"), IsSeen(run, "Rocket")));
    }

    [Theory]
    [InlineData(EffectType.BoostPlayerStateEffect)]
    [InlineData(EffectType.GaintPlayerStateEffect)]
    public void Who_finds_something_else_in_the_car_still_runs_through_everything(EffectType next)
    {
        using var run = HeadlessRun.On("middle  ........................W");
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.DrivingPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.Until(metres: 20);
        // The second effect comes while he is driving, and no button is pressed before the W. He
        // can only reach 60 m with full hit points if he is still boosting after the change.
        ItemEffectManager.Instance.AddEffect(next.ToString(), EffectDisplayType.Collected, force: false);
        run.Until(metres: 60);
        Assert.Equal((true, run.FullHp), (run.Runner.IsBoostMoving, run.Hp));
    }

    [Fact]
    public void Coins_hang_in_the_air_before_who_flies_and_none_behind_the_place_where_he_comes_down()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.FlyingPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.UntilState(PlayerControllerStateName.FallState);
        Assert.InRange(GameData.Instance!.GoldNumber, 10, 30);
        var left = new List<CoinItem>();
        Scene.FindAll(left);
        // Coins up to 3 m ahead of him are allowed as the fall begins. Any farther on would hang
        // beyond the place where his flight ended.
        Assert.DoesNotContain(left, coin => coin.Owner.WorldPosition.Z > run.Runner.Owner.WorldPosition.Z + 3);
    }

    [Fact]
    public void A_flight_that_ends_before_he_is_up_leaves_nothing_behind()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var effect = run.Runner.Owner.Add(new Ride());
        run.Runner.EffectStartNotify(effect, StateEffectType.Flying);
        // The flight is broken off after 0.3 s, while he is still rising. Its end must undo a
        // start that was never completed, including the move type and any protection; that Damage
        // returns true shows that a hit is accepted again.
        run.Seconds(0.3f);
        run.Runner.EffectEndNotify(effect, StateEffectType.Flying);
        run.Seconds(3);
        Assert.Equal((PlayerControllerStateName.IdleState, PlayerController.PlayerMoveType.Normal), (run.State, run.Runner.MoveType));
        Assert.True(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
    }

    [Fact]
    public void A_car_that_comes_as_he_falls_off_the_road_starts_on_the_road()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        // He is 3 m below the road and killed when the car comes, so the ride must not take its
        // height from where he is but put him back at 0.
        run.Runner.Owner.WorldPosition -= new Vector3(0, 3, 0);
        run.Runner.Kill();
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.DrivingPlayerStateEffect), EffectDisplayType.Collected, force: false);
        run.UntilState(PlayerControllerStateName.DrivingCarState);
        Assert.Equal(0, run.Place.Y, 0.1f);
    }

    [Fact]
    public void A_way_without_speeds_is_flown_as_fast_as_he_runs()
    {
        using var run = HeadlessRun.On();
        run.Until(metres: 20);
        var from = run.Runner.Owner.WorldPosition;
        // The way starts at the runner's place and has points 0, 12 and 24 m on, at heights 0, 3
        // and 0. He should therefore be about 24 m further when he runs again, and 20 to 30 leaves
        // room for landing.
        var way = new SceneObject("Way")
        {
            Position = from,
            Components = [new Spline()],
            Children = [.. new[] { 0, 3, 0 }.Select(static (height, i) => new SceneObject("Point")
            {
                Position = new(0, height, i * 12), Components = [new ControlPoint()],
            })],
        };
        Scene.Add(way);
        // The data holds nothing but the spline, so the pace has to come from the runner. The
        // limit of 4 seconds below leaves no room for a crawl.
        Assert.True(run.Runner.DoSplineMove(new SplineMoveData { splineData = way.Get<Spline>()! }, force: false));
        run.Frames(1);
        Assert.Equal(PlayerControllerStateName.SplineJumpState, run.State);
        run.UntilState(PlayerControllerStateName.IdleState, seconds: 4);
        Assert.InRange(run.Runner.Owner.WorldPosition.Z - from.Z, 20, 30);
    }

    /// <summary>
    /// Looks for the ride under the runner first and, only if it isn't there, on a seat of his
    /// body, such as Car below CarSeat. A ride found but hidden gives false without looking
    /// further, and one found in neither place throws.
    /// </summary>
    private static bool IsSeen(HeadlessRun run, string ride) =>
        run.Runner.Owner.Find(ride)?.ActiveInScene ?? run.Runner.customization.Body.Find(ride + "Seat")!.Find(ride)!.ActiveInScene;

    /// <summary>
    /// Adds only a name, so the rides it stands for start and end when a test notifies the runner.
    /// </summary>
    private sealed class Ride : BaseEffect
    {
        public override string EffectName => nameof(Ride);
    }
}
