using Tallowen.Core;

namespace Tallowen.Run.Tests.Powers;

public sealed class EffectTests
{
    public static TheoryData<string> Names => [.. EffectTemplates.All.Select(static template => template.Name)];

    private static ItemEffectManager Effects => ItemEffectManager.Instance!;

    [Theory]
    [MemberData(nameof(Names))]
    public void Started_twice_and_cut_off_by_a_death_an_effect_leaves_nothing_behind(string name)
    {
        using var run = HeadlessRun.On();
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
        Assert.True(run.Runner.Damage(new() { damagePoint = 1 }));
    }

    private static string Figures(HeadlessRun run)
    {
        var sheet = GameData.Instance!.DataSource;
        var hero = run.Runner;
        return string.Join(' ', Enum.GetValues<ModifyDataType>().Select(sheet.GetFloatParameter)) +
            $" {Clock.NextScale} {hero.Owner.Scale} {hero.MoveSpeed} {hero.MoveType} {hero.shieldEffect} {hero.IsSkillLocked} {hero.IsBoostMoving} {GameInput.Instance!.EnableInput} {run.State} {run.FullHp}";
    }
}
