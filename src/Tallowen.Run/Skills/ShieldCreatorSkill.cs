/*
 * Names the shield effect for its base class and takes the value given to ModifyValue as the
 * seconds that the effect lasts.
 */
namespace Tallowen.Run.Skills;

/// <summary>Puts pot lids around the runner.</summary>
public sealed class ShieldCreatorSkill : EffectSkill
{
    public float shiledDuration;

    public override string SkillName => nameof(ShieldCreatorSkill);

    protected override string NextEffect => nameof(EffectType.ShieldEffect);

    protected override float Duration => shiledDuration;

    public override void ModifyValue(float newValue) => shiledDuration = newValue;
}
