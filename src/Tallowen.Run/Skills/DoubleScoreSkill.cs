/*
 * Leaves starting and cancelling to EffectSkill and supplies only the score effect and its
 * seconds, which ModifyValue replaces for later uses.
 */
namespace Tallowen.Run.Skills;

/// <summary>Scores count twice for a while.</summary>
public sealed class DoubleScoreSkill : EffectSkill
{
    public float scoreScaleDuration;

    public override string SkillName => nameof(DoubleScoreSkill);

    protected override string NextEffect => nameof(EffectType.DoubleScoreEffect);

    protected override float Duration => scoreScaleDuration;

    public override void ModifyValue(float newValue) => scoreScaleDuration = newValue;
}
