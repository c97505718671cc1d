using Tallowen.Run.Tests.Track;
using static Tallowen.Run.Bow.FPSModeController;

namespace Tallowen.Run.Tests.Bow;

/// <summary>Bow episodes as the player lives through them; the first seed is that of episode 9: sixteen chasers, stars at 5, 9 and 13.</summary>
public sealed class BowTests
{
    private const int Chasers = 16, GoldOfHits = Chasers * 5, GoldOfStars = 116 + 290, Bones = 2;

    private static FPSModeController Bow => FPSModeController.Instance!;

    private static GameData Run => GameData.Instance!;

    [Fact]
    public void Who_hits_everybody_is_paid_once_and_runs_on()
    {
        using var scene = Begin();
        scene.Play(new LaneBot(), seconds: 30);
        Assert.False(Bow.EnableFpsMode);
        Assert.Equal(TargetStage.Three, Bow.Stage);
        scene.Play(new LaneBot(), seconds: 5);
        Assert.Equal((GoldOfHits + GoldOfStars, Bones), ((int)Run.GoldNumber, Run.DogFoodCount));
        AssertAllAreGone();
        var before = PlayerController.Instance!.Distance;
        scene.Seconds(1);
        Assert.InRange(PlayerController.Instance.Distance - before, 8, 16);
    }

    [Fact]
    public void What_he_has_found_makes_room_for_the_seconds()
    {
        using var scene = Begin();
        Run.DiamondCount = 1;
        Assert.Equal((true, false), (scene.IsVisible("BowTime"), scene.IsVisible("Diamonds")));
        Bow.ExitFPSMode();
        Assert.Equal("1", scene.See("Diamonds"));
    }

    [Fact]
    public void Pets_neither_make_who_aims_dash_along_nor_pay_for_those_he_has_to_hit()
    {
        using var scene = Begin();
        var effects = ItemEffectManager.Instance!;
        Assert.Null(effects.AddEffect(nameof(EffectType.BoostPlayerStateEffect), EffectDisplayType.Collected, force: false));
        effects.AddEffect(nameof(EffectType.DangerConvertEffect), EffectDisplayType.Collected, force: false)!.ModifyDuration(30);

        // Tips on the road would be his when he runs on.
        scene.Seconds(22);
        Assert.Equal((false, 0), (Bow.EnableFpsMode, (int)Run.GoldNumber));
    }

    [Fact]
    public void Who_gets_through_costs_a_second_and_without_a_hit_there_is_no_result()
    {
        using var scene = Begin();
        var hits = 0;
        PlayerController.Instance!.attributeConfig.HurtAnimationEvent.SetEvent += () => hits++;
        var seconds = 0f;
        for (; Bow.EnableFpsMode; seconds += 1 / 60f) scene.Frames(1);
        Assert.True(hits > 5);
        Assert.InRange(seconds + hits, Bow.prepareDuration + Bow.duration - 0.5f, Bow.prepareDuration + Bow.duration + 1.1f);
        for (var i = 0; i < 60 * 4; i++)
        {
            scene.Frames(1);
            Assert.False(Bow.EnableStatisticView);
        }

        Assert.Equal((0, 0), ((int)Run.GoldNumber, Run.DogFoodCount));
        AssertAllAreGone();
    }

    [Fact]
    public void A_tap_needs_an_arrow_and_time_to_reload()
    {
        using var scene = Begin();
        scene.Seconds(Bow.prepareDuration + 0.2f);
        scene.Tap(960, 600);
        scene.Tap(960, 600);
        Assert.Equal((23, ReloadingDesc), (Bow.ArrowCount, scene.See("BowNotice")));
        scene.Seconds(0.3f);

        // A hand that moves while it taps doesn't swipe.
        for (var i = 0; i < 23; i++, scene.Seconds(0.3f)) scene.Drag(new(900, 700), new(1000, 720), frames: 2);
        scene.Tap(960, 600);
        Assert.Equal((0, ArrowOver), (Bow.ArrowCount, scene.See("BowNotice")));
    }

    [Fact]
    public void Who_taps_while_he_slows_down_at_the_next_gate_has_his_bow_all_the_same()
    {
        using var scene = Begin();
        foreach (var isOn in new[] { false, true })
            while (Bow.EnableFpsMode != isOn) scene.Play(new LaneBot(), seconds: 0.1f);
        scene.Tap(960, 600);
        scene.Seconds(4);
        Assert.True(PlayerController.Instance!.customization.bow!.ActiveInScene);
    }

    [Fact]
    public void A_tap_on_a_button_is_no_shot()
    {
        using var scene = Begin();
        scene.Seconds(Bow.prepareDuration + 0.2f);
        scene.Click("Pause");
        Assert.Equal((24, true), (Bow.ArrowCount, LevelStateMachine.GetInstance()!.IsPaused));
    }

    [Fact]
    public void A_star_that_comes_after_the_end_is_still_paid_and_the_next_episode_begins_with_none()
    {
        using var scene = Begin();
        for (var i = 0; i < 4; i++) Bow.OnKillEnemy();
        Assert.Equal(TargetStage.None, Bow.Stage);
        Bow.ExitFPSMode();
        Bow.OnKillEnemy();
        Assert.Equal((TargetStage.One, 1), (Bow.Stage, Bow.RewardModelList.Count));
        scene.Seconds(2);
        Assert.True(Bow.EnableStatisticView);

        // The next one pays what the result still shows.
        Bow.EnterFPSMode();
        Bow.EnterFPSMode();
        Assert.Equal((TargetStage.None, 0, 24), (Bow.Stage, Bow.RewardModelList.Count, Bow.ArrowCount));
        scene.Seconds(1);
        Bow.ExitFPSMode();
        scene.Seconds(6);
        Assert.Equal(25 + 116, Run.GoldNumber);
    }

    [Fact]
    public void A_text_about_the_run_waits_until_he_runs_again()
    {
        using var scene = Begin();
        var (flights, lessons) = (GameElementSplineMove.Instance!, TutorialManager.Instance!);
        lessons.SetEndlessTutorial(TutorialTrigger.SpeedUpHint);
        Assert.False(flights.IsHintShown);
        Bow.ExitFPSMode();
        lessons.SetEndlessTutorial(TutorialTrigger.SpeedUpHint);
        Assert.True(flights.IsHintShown);
    }

    [Fact]
    public void Who_comes_jumping_beside_the_middle_stands_behind_his_crates()
    {
        using var scene = Begin();
        Bow.ExitFPSMode();
        scene.Seconds(1);
        scene.Press(Key.Left);
        scene.Seconds(0.6f);
        scene.Press(Key.Up);
        scene.Seconds(0.2f);
        var runner = PlayerController.Instance!;
        Assert.True(runner.Owner.WorldPosition.Y > 0.5f);
        Bow.EnterFPSMode();
        scene.Seconds(1.5f);
        var way = runner.Owner.WorldPosition - Bow.Owner.WorldPosition;
        Assert.InRange(way.Length(), 0, 0.3f);
        Assert.Equal(PlayerControllerStateName.BowAttackIdle, runner.Hsm.CurrentStateName);
    }

    [Fact]
    public void Whoever_falls_at_the_gate_takes_the_bow_when_he_gets_up()
    {
        using var scene = new HeadlessScene();
        foreach (var root in new ForestScene().Build()) scene.Add(root);
        scene.Play(new LaneBot(), 8);
        var runner = PlayerController.Instance!;
        runner.ForceChangeState(PlayerControllerStateName.CrashState);
        scene.Add(Zones.Across(runner.Owner.WorldPosition.Z, new GeneralTrigger { triggerType = GeneralTrigger.TriggerType.FPSMode }));
        while (runner.Hsm.CurrentStateName != PlayerControllerStateName.WaittingReviveState) scene.Frames(1);
        runner.Revive();
        scene.Seconds(6);
        Assert.Equal(PlayerControllerStateName.BowAttackIdle, runner.Hsm.CurrentStateName);
    }

    [Theory]
    [InlineData(EffectType.FlyingPlayerStateEffect)]
    [InlineData(EffectType.DrivingPlayerStateEffect)]
    public void A_ride_ends_at_the_bow(EffectType ride)
    {
        using var scene = new HeadlessScene();
        foreach (var root in new ForestScene().Build()) scene.Add(root);
        scene.Play(new LaneBot(), 8);
        ItemEffectManager.Instance!.AddEffect($"{ride}", EffectDisplayType.Collected, false);
        scene.Seconds(1.5f);

        // A burst of speed in the car outlasts the ride.
        PlayerController.Instance!.SmallBoost();
        scene.Seconds(0.3f);
        Bow.EnterFPSMode();
        scene.Seconds(2);
        Assert.InRange(Vector3.Distance(PlayerController.Instance.Owner.WorldPosition, Bow.Owner.WorldPosition), 0, 0.3f);
    }

    [Fact]
    public void A_gate_on_a_road_without_an_episode_lets_him_pass()
    {
        using var run = HeadlessRun.On("middle  .....I....");
        run.Until(metres: 30);
        Assert.False(Bow.EnableFpsMode);
        Assert.Equal(0, Bow.FirstTarget);
    }

    [Fact]
    public void The_serial_leads_to_a_bow_episode_in_each_place()
    {
        using var scene = new HeadlessScene();
        foreach (var root in new ForestScene().Build()) scene.Add(root);
        Assert.All(Enum.GetNames<ChunkStyle>(), static place => Assert.Contains(
            ChunkLibrary.Instance.Drawings, piece => piece.Group == nameof(ChunkGroup.GroupMixture) && (piece.Style ?? place) == place
                && piece.Things(ChunkLibrary.Instance.Legend).Exists(static thing => thing.Element == RoadParts.BowTower)));
        scene.Play(new LaneBot(), 8);
        Bow.EnterFPSMode();
        Assert.True(Bow.EnableFpsMode);
        scene.Play(new LaneBot(), 34);
        Assert.Equal((false, true), (Bow.EnableFpsMode, Bow.Stage > TargetStage.None));
        AssertAllAreGone();
    }

    private static HeadlessScene Begin()
    {
        var scene = new HeadlessScene();
        foreach (var root in new BowStage().Build()) scene.Add(root);
        while (!(FPSModeController.Instance?.EnableFpsMode ?? false)) scene.Frames(1);
        return scene;
    }

    private static void AssertAllAreGone()
    {
        List<BowEnemy> enemies = [];
        List<Arrow> arrows = [];
        Scene.FindAll(enemies);
        Scene.FindAll(arrows);
        Assert.Empty(enemies);
        Assert.Empty(arrows);
    }
}
