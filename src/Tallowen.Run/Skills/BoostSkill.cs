/*
 * Gives EffectSkill the boost effect and its seconds. TakeSkill reads boostDuration when it starts
 * the effect, so ModifyValue counts for later uses.
 */
namespace Tallowen.Run.Skills;

/// <summary>Lets the runner storm along for a while.</summary>
public sealed class BoostSkill : EffectSkill
{
    public float boostDuration;

    public override string SkillName => nameof(BoostSkill);

    protected override string NextEffect => nameof(EffectType.BoostPlayerStateEffect);

    protected override float Duration => boostDuration;

    protected override string EffectIcon => "";

    public override void ModifyValue(float newValue) => boostDuration = newValue;
}
