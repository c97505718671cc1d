namespace Tallowen.Run.Skills;

/// <summary>Draws coins for a while.</summary>
public sealed class MagnetSkill : EffectSkill
{
    public float magnetDuration;

    public override string SkillName => nameof(MagnetSkill);

    protected override string NextEffect => nameof(EffectType.MagnetEffect);

    protected override float Duration => magnetDuration;

    public override void ModifyValue(float newValue) => magnetDuration = newValue;
}
