namespace Tallowen.Run.Tests.Skills;

/// <summary>What the things do that a runner carries.</summary>
public sealed class ThingSkillTests
{
    [Theory]
    [InlineData(nameof(DoubleCoinSkill), EffectType.DoubleCoinEffect)]
    [InlineData(nameof(DoubleScoreSkill), EffectType.DoubleScoreEffect)]
    [InlineData(nameof(DangerConvertSkill), EffectType.DangerConvertEffect)]
    [InlineData(nameof(BoostSkill), EffectType.BoostPlayerStateEffect)]
    [InlineData(nameof(MagnetSkill), EffectType.MagnetEffect)]
    [InlineData(nameof(ShieldCreatorSkill), EffectType.ShieldEffect)]
    [InlineData(nameof(AttackPointSkill), EffectType.AttackPointModifyEffect)]
    public void A_thing_works_for_its_seconds_and_has_to_rest(string name, EffectType effect)
    {
        using var run = HeadlessRun.On();
        var skill = Take(name, 3);
        Assert.True(ItemEffectManager.Instance!.HasEffect($"{effect}"));
        run.Seconds(2.8f);
        Assert.True(ItemEffectManager.Instance.HasEffect($"{effect}"));
        Assert.False(skill.SkillCanTake());
        run.Seconds(1.4f);
        Assert.False(ItemEffectManager.Instance.HasEffect($"{effect}"));
        run.Seconds(1.5f);
        Assert.True(skill.SkillCanTake());
    }

    [Fact]
    public void A_snack_gives_back_a_heart_but_never_one_too_many()
    {
        using var run = HeadlessRun.On();
        run.Runner.Damage(new DamageArgs { damagePoint = 1 });
        var skill = Take(nameof(ResumeHPSkill), 1);
        Assert.Equal(run.FullHp, run.Hp);
        skill.TakeSkill();
        Assert.Equal(run.FullHp, run.Hp);
        run.Seconds(3);
    }

    [Fact]
    public void A_lucky_bag_always_does_something_that_ends()
    {
        using var run = HeadlessRun.On();
        for (var i = 0; i < 24; i++)
        {
            Take(nameof(RandomEffectSkill), 1);
            run.Seconds(2);
        }

        run.Seconds(8);
        Assert.Equal(("IdleState", 1f), (run.State, Clock.NextScale));
    }

    private static BaseSkill Take(string name, float value)
    {
        var skill = SkillManager.Instance!.CreateSkill(new() { templateName = name, para = value, coolDownTime = 5 }, equipmentSkill: true)!;
        skill.TakeSkill();
        return skill;
    }
}
