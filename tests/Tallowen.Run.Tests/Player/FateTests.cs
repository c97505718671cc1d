/*
 * Hurts, kills, revives and crowns the runner and checks that he gets through each fate in the
 * right state, with the right hearts and in the right place. Most tests call Damage, Kill, Revive
 * or DoVictory directly and then let the run go on until a state or a place is reached. The last
 * one mixes such calls at random: it draws names from Wishes, Wish turns them into calls, and in
 * the end he must be running or have won.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Player;

/// <summary>Hits, deaths, revives and victories.</summary>
public sealed class FateTests
{
    /// <summary>
    /// The names from which the random run draws. BossIntroEnd and CounterEnd are not among them:
    /// they come only in its closing round.
    /// </summary>
    private static readonly string[] Wishes =
    [
        "EndSpeedUp", "GlideOn", "GlideOff", "Taunt", "BossIntro", "BowOn", "BowOff", "Skill",
        "SkillOff", "Flying", "FlyingEnd", "Spring", "SpringEnd", "Driving", "DrivingEnd",
        "SpeedUp", "Bumper", "Victory", "Hit", "Kill", "Left", "Right", "Up", "Down", "Counter",
    ];

    [Fact]
    public void A_hit_costs_a_heart_and_protects_for_a_moment()
    {
        using var run = HeadlessRun.On();
        Assert.True(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
        // The second blow falls in the same moment and must be refused, so only one heart is gone;
        // a second later the protection is over and a blow counts again.
        Assert.False(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
        Assert.Equal(run.FullHp - 1, run.Hp);
        run.Seconds(1);
        Assert.True(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
        Assert.Equal(run.FullHp - 2, run.Hp);
    }

    /// <summary>
    /// Nine points are more than his hearts, so the blow is deadly in each row; its type and
    /// additional effect decide which death he dies.
    /// </summary>
    [Theory]
    [InlineData(GenericAttackType.None, AdditionalEffect.None, PlayerControllerStateName.DeadState)]
    [InlineData(GenericAttackType.GPEBombAttack, AdditionalEffect.None, PlayerControllerStateName.KnockBackState)]
    [InlineData(GenericAttackType.BossBullet, AdditionalEffect.BackCrash, PlayerControllerStateName.KnockBackState)]
    [InlineData(GenericAttackType.EnemyCounter, AdditionalEffect.None, PlayerControllerStateName.CounterDeadState)]
    public void Each_way_to_die_ends_with_the_offer_to_go_on(GenericAttackType type, AdditionalEffect effect, string state)
    {
        using var run = HeadlessRun.On();
        run.At(metres: 20);
        run.Runner.Damage(new DamageArgs { damagePoint = 9, attackType = type, additionalEffect = effect });
        run.Frames(1);
        Assert.Equal(state, run.State);
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(run.FullHp, run.Hp);
        var start = run.Place.Z;
        run.Seconds(1);
        Assert.Equal((12, 0), (MathF.Round(run.Place.Z - start), MathF.Round(run.Place.Y, 3)));
        // Some deaths throw him back, and the revive sets him on the road again; the distance
        // counted for him still has to agree with his place.
        Assert.Equal(run.Place.Z, run.Runner.calculatedDistance, 0.5f);
    }

    [Fact]
    public void Who_is_called_back_by_the_audience_can_be_hurt_only_when_the_gift_has_ended()
    {
        using var run = HeadlessRun.On();
        run.Runner.Damage(new DamageArgs { damagePoint = 9 });
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.ReviveWithProp(new ReviveItem(nameof(EffectType.InvinciblePlayerStateEffect), Duration: 3));
        // The gift lasts 3 seconds, yet after 5 he is still protected, so its time can't simply
        // count from this call. After 8 it has ended.
        run.Seconds(5);
        Assert.False(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
        run.Seconds(3);
        Assert.True(run.Runner.Damage(new DamageArgs { damagePoint = 1 }));
    }

    /// <summary>
    /// The column is the number of free places before the cart. After the revive a cart at column
    /// 10 comes so soon that the protection lasts until he is past it; at column 16 it has ended
    /// before, and the cart costs a heart.
    /// </summary>
    [Theory]
    [InlineData(10, 0)]
    [InlineData(16, 1)]
    public void Protection_doesnt_end_close_before_the_next_thing(int column, int lost)
    {
        using var run = HeadlessRun.On($"middle  {new string('.', column)}W.....");
        run.Runner.Damage(new DamageArgs { damagePoint = 9 });
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        // A column is two metres long, so this is 8 metres behind the cart's column: 28 for column
        // 10, 40 for column 16.
        run.Until(metres: (column * 2) + 8);
        Assert.Equal(run.FullHp - lost, run.Hp);
    }

    [Fact]
    public void Whoever_falls_into_a_pit_stands_up_at_the_next_safe_place()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 20);
        var lane = run.Runner.locomotion.CurrentSpline!;
        var safe = new SceneObject("Safe") { Position = new(0, 0, 31), Components = [new Tallowen.Engine.Splines.ControlPoint(), new SafeSegment()] };
        // The world pose is not kept, so the 31 is measured along the lane that becomes its
        // parent.
        safe.SetParent(lane.Owner, keepWorldPose: false);
        safe.Index = 1;
        // With hearts left, Kill costs just one of them and sets him down at the safe place ahead,
        // from 20 to 31, within a frame.
        run.Runner.Kill();
        run.Frames(1);
        Assert.Equal((31, run.FullHp - 1), (MathF.Round(run.Place.Z), run.Hp));
        run.UntilState(PlayerControllerStateName.IdleState);
        Assert.Equal(0, run.Place.Y, 3);
    }

    [Fact]
    public void A_won_level_cannot_be_lost()
    {
        using var run = HeadlessRun.On();
        run.At(metres: 20);
        run.Runner.DoVictory(null);
        var prize = new TestEffect();
        // For 400 frames everything that could pull him out of the victory is tried in each frame.
        // Damage has to refuse every time; the other calls return nothing, so the state at the end
        // judges them.
        for (var i = 0; i < 400; i++)
        {
            Assert.False(run.Runner.Damage(new DamageArgs { damagePoint = 9, attackType = GenericAttackType.GPEBombAttack }));
            run.Runner.Kill();
            run.Runner.EndSpeedUp();
            run.Runner.EnterFPS(false);
            run.Runner.EffectStartNotify(prize, StateEffectType.Flying);
            run.Frames(1);
        }

        Assert.Equal(PlayerControllerStateName.VictoryViewState, run.State);
        Assert.True(TaskViewModel.Instance!.HasReachedGoal);
    }

    [Fact]
    public void What_reaches_him_behind_the_goal_stands_in_the_result()
    {
        using var run = HeadlessRun.On();
        var record = run.Add(new GameDataManager());
        run.At(metres: 20);
        run.Runner.DoVictory(null);
        while (!TaskViewModel.Instance!.HasReachedGoal) run.Frames(1);
        // The coins come after the goal is reached but before the result is loaded; a result fixed
        // at the goal would lack these 5.
        GameData.Instance!.GoldNumber += 5;
        TaskViewModel.Instance.LoadStatisticLevel();
        Assert.Equal(5, record.statisticData.coinCount);
    }

    /// <summary>Whatever others wish in whatever moment: he runs on in the end, or has won, or waits for the player's decision.</summary>
    [Fact]
    public void No_wish_leaves_him_in_a_state_without_end()
    {
        // The seed decides both the road and the wishes, so a failure can be repeated with the
        // seed named in the message.
        for (var seed = 1; seed <= 30; seed++)
        {
            using var run = HeadlessRun.On(seed: seed);
            var chance = new Tallowen.Core.RandomStream(seed);
            for (var i = 0; i < 60 && run.Place.Z < 1000; i++)
            {
                Wish(run, Wishes[chance.Next(0, Wishes.Length)]);
                // Pauses of 0 to 29 frames let a wish fall into the middle of the move before it,
                // or into the same frame.
                run.Frames(chance.Next(0, 30));
                // Waiting for a revive is a proper end that only the player can leave, so the test
                // decides for him and goes on.
                if (run.State == PlayerControllerStateName.WaittingReviveState) run.Runner.Revive();
            }

            // A glide, a ride or a drawn bow may still be open and would rightly go on. Ending
            // them all leaves only states that have to finish by themselves.
            foreach (var end in new[] { "GlideOff", "BowOff", "SkillOff", "FlyingEnd", "SpringEnd", "DrivingEnd", "EndSpeedUp", "BossIntroEnd", "CounterEnd" })
                Wish(run, end);
            // Twelve seconds are for a death still under way to reach the offer to revive; the
            // five after it are for standing up and running again.
            run.Seconds(12);
            if (run.State == PlayerControllerStateName.WaittingReviveState) run.Runner.Revive();
            run.Seconds(5);
            Assert.True(run.State is PlayerControllerStateName.IdleState or PlayerControllerStateName.VictoryViewState, $"seed {seed}: {run.State}");
        }
    }

    /// <summary>
    /// Turns a name into the call that another part of the game would make. A name without a case
    /// does nothing, since the switch has no default.
    /// </summary>
    private static void Wish(HeadlessRun run, string wish)
    {
        var runner = run.Runner;
        // Each call makes a new effect, so the one reported as ended is not the object that was
        // reported as started.
        var effect = new TestEffect();
        switch (wish)
        {
            case "EndSpeedUp": runner.EndSpeedUp(); break;
            case "SpeedUp": runner.StartSpeedUp(20, false, true, GenericAttackType.AccelerationAttack); break;
            case "GlideOn": runner.OnEnterGlide(true, 0, new()); break;
            case "GlideOff": runner.OnEnterGlide(false, 0, new()); break;
            case "Taunt": runner.TauntEnemy(); break;
            case "BossIntro": runner.OnSignal(PlayerController.IntroMessage.BossIntroStart); break;
            case "BossIntroEnd": runner.OnSignal(PlayerController.IntroMessage.BossIntroEnd); break;
            case "BowOn": runner.EnterFPS(true); break;
            case "BowOff": runner.EnterFPS(false); break;
            case "SkillOff": runner.TakeCharacterSkill(true); break;
            case "Flying": runner.EffectStartNotify(effect, StateEffectType.Flying); break;
            case "FlyingEnd": runner.EffectEndNotify(effect, StateEffectType.Flying); break;
            case "Spring": runner.EffectStartNotify(effect, StateEffectType.Spring); break;
            case "SpringEnd": runner.EffectEndNotify(effect, StateEffectType.Spring); break;
            case "Driving": runner.EffectStartNotify(effect, StateEffectType.Driving); break;
            case "DrivingEnd": runner.EffectEndNotify(effect, StateEffectType.Driving); break;
            case "Counter": runner.OnCounterEnter(); break;
            case "CounterEnd": runner.OnCounterExit(null); break;
            // Before 900 metres the condition fails and the wish has no effect; otherwise an early
            // victory would leave the other wishes little to disturb.
            case "Victory" when run.Place.Z > 900: runner.DoVictory(null); break;
            case "Hit": runner.Damage(new DamageArgs { damagePoint = 1 }); break;
            case "Kill": runner.Kill(); break;
            // These four names equal those of the buttons, so they can be parsed directly.
            case "Left" or "Right" or "Up" or "Down": run.Press(Enum.Parse<VirtualButton>(wish)); break;
        }
    }

    /// <summary>
    /// Adds only the name that BaseEffect asks for, so that the notifications can be sent without a
    /// real item.
    /// </summary>
    private sealed class TestEffect : BaseEffect
    {
        public override string EffectName => "Test";
    }
}
