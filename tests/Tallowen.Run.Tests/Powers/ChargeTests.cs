/*
 * Checks how kills charge the weapon and how a tap spends the charge, and besides that the boost
 * energy of the car and the power each weapon brings. Kill reports to TaskViewModel, and
 * ConditionRatio of PowerUpItemCreator falls from 1 to 0 as the kills come in. At 0 a tap starts
 * the invincible effect, which is what Runs looks for, and the ratio goes back to 1.
 */
using static Tallowen.Run.Player.Controls.GameInput;

namespace Tallowen.Run.Tests.Powers;

public sealed class ChargeTests
{
    [Fact]
    public void Ten_kills_charge_the_weapon_and_a_tap_fires_it_unless_he_is_in_a_special_state()
    {
        using var run = HeadlessRun.On();
        var powers = PowerUpItemCreator.Instance!;
        // Nine of the ten kills leave a ratio of 0.1, so the tap must do nothing.
        Kill(9);
        run.Press(VirtualButton.SingleTap);
        Assert.Equal((0.1f, false), (MathF.Round(powers.ConditionRatio, 2), Runs()));
        // Makes twelve kills in all, and the ratio must stop at 0 rather than go below it. During
        // the boost a tap neither fires nor uses up the charge, so the same tap works once the
        // boost is removed.
        Kill(3);
        var boost = ItemEffectManager.Instance!.AddEffect(nameof(EffectType.BoostPlayerStateEffect), EffectDisplayType.None, force: false)!;
        run.Press(VirtualButton.SingleTap);
        Assert.Equal((0, false, false), (powers.ConditionRatio, Runs(), powers.EnableWeaponView));
        ItemEffectManager.Instance.RemoveEffect(boost);
        run.Press(VirtualButton.SingleTap);
        Assert.Equal((1, true, 1), (powers.ConditionRatio, Runs(), TaskViewModel.Instance!.DataOf(KPIType.UseSkillTimes)));
        Assert.Equal("Icon_PU_SHIELD", ItemEffectManager.Instance.CurrentDisplayEffect.IconName);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_tap_on_the_road_fires_it_but_not_one_on_a_widget(bool isCovered)
    {
        using var run = HeadlessRun.On();
        Kill(10);
        // The picture lies on a canvas of depth 99 and takes the pointer. Only when it is visible
        // may it keep the tap from the weapon.
        run.Add(new SceneObject("Screen")
        {
            Components = [new Canvas { depth = 99 }], Children = [new Picture("Cover") { TakesPointer = true, Visible = isCovered }.Build()],
        });
        run.Tap(900, 500);
        Assert.Equal(!isCovered, Runs());
    }

    [Fact]
    public void Who_taps_too_late_still_has_the_power_when_he_is_up_again()
    {
        using var run = HeadlessRun.On();
        Kill(10);
        run.Runner.Damage(new() { damagePoint = 99 });
        // The tap falls into his collapse, five frames after the deadly hit. It must leave the
        // ratio at 0, meaning fully charged, so that a tap after the revival still fires.
        run.Frames(5);
        run.Press(VirtualButton.SingleTap);
        Assert.Equal(0, PowerUpItemCreator.Instance!.ConditionRatio);
        run.UntilState(PlayerControllerStateName.WaittingReviveState);
        run.Runner.Revive();
        run.Seconds(3);
        run.Press(VirtualButton.SingleTap);
        Assert.True(Runs());
    }

    [Fact]
    public void No_run_begins_with_the_charge_of_the_one_before()
    {
        using var run = HeadlessRun.On();
        Kill(10);
        Assert.Equal(0, PowerUpItemCreator.Instance!.ConditionRatio);
        Scene.Load("Story01");
        run.Seconds(1);
        // Calls the skill directly, so a charge carried over would show without any tap. The count
        // of 1 after one more kill then proves that the earlier ten are forgotten.
        PowerUpItemCreator.Instance!.TakeWeaponSkill();
        Assert.False(Runs());
        Kill(1);
        Assert.Equal(1, PowerUpItemCreator.Instance.ConditionCount);
    }

    [Fact]
    public void Small_boosts_in_the_car_live_on_energy_that_comes_back()
    {
        using var run = HeadlessRun.On();
        ItemEffectManager.Instance!.AddEffect(nameof(EffectType.DrivingPlayerStateEffect), EffectDisplayType.None, force: false);
        run.UntilState(PlayerControllerStateName.DrivingCarState);
        var (boosts, pace) = (run.Runner.boostController!, run.Runner.MoveSpeed);
        run.Press(VirtualButton.Bomb);
        Assert.True(run.Runner.MoveSpeed > pace && boosts.DisplayEnergy);
        // One small boost costs about 10 of 100, and within the next 2.3 s both the speed and the
        // energy must be back where they were.
        Assert.Equal(90, boosts.Energy, 1f);
        run.Seconds(2.3f);
        Assert.Equal((pace, 100), (run.Runner.MoveSpeed, MathF.Round(boosts.Energy)));
    }

    [Fact]
    public void Every_weapon_brings_one_power()
    {
        using var run = HeadlessRun.On();
        var powers = RunTuning.Instance.Powers;
        foreach (var weapon in GameDataSet.Instance.WeaponItemDataDictionary.Keys)
        {
            // Each weapon gets a fresh sheet, since values left from the one before would make
            // more than one power positive.
            GameDataSourceModel sheet = new();
            powers.AddUsual(sheet, weapon);
            Assert.Single(powers.Weapon, power => sheet.GetFloatParameter(power.dataType) > 0);
        }
    }

    private static bool Runs() => ItemEffectManager.Instance!.HasEffect(nameof(EffectType.InvinciblePlayerStateEffect));

    private static void Kill(int count)
    {
        for (var i = 0; i < count; i++) TaskViewModel.Instance!.AddData(1, KPIType.KillEnemy);
    }
}
