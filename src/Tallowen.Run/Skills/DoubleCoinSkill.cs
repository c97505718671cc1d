/*
 * Tells EffectSkill to start DoubleCoinEffect for coinScaleDuration seconds; a value set through
 * ModifyValue is read at the next use.
 */
namespace Tallowen.Run.Skills;

/// <summary>Coins pay twice for a while.</summary>
public sealed class DoubleCoinSkill : EffectSkill
{
    public float coinScaleDuration;

    public override string SkillName => nameof(DoubleCoinSkill);

    protected override string NextEffect => nameof(EffectType.DoubleCoinEffect);

    protected override float Duration => coinScaleDuration;

    public override void ModifyValue(float newValue) => coinScaleDuration = newValue;
}
