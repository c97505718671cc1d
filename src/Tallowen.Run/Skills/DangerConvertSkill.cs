/*
 * Names the effect that EffectSkill.TakeSkill adds and how long it lasts; ModifyValue changes only
 * the stored seconds, not a running effect.
 */
namespace Tallowen.Run.Skills;

/// <summary>Turns dangers into coins for a while.</summary>
public sealed class DangerConvertSkill : EffectSkill
{
    public float effectDuration;

    public override string SkillName => nameof(DangerConvertSkill);

    protected override string NextEffect => nameof(EffectType.DangerConvertEffect);

    protected override float Duration => effectDuration;

    public override void ModifyValue(float newValue) => effectDuration = newValue;
}
