namespace Tallowen.Run.Skills;

/// <summary>Starts any of the effects that things can start.</summary>
public sealed class RandomEffectSkill : EffectSkill
{
    public float effectDuration;

    public override string SkillName => nameof(RandomEffectSkill);

    protected override string NextEffect => EffectTemplates.Surprise().ToString();

    protected override float Duration => effectDuration;

    protected override string EffectIcon => "icon_skill_15";

    public override void ModifyValue(float newValue) => effectDuration = newValue;
}
