namespace Tallowen.Run.Skills;

/// <summary>Lets the runner hit harder for a while.</summary>
public sealed class AttackPointSkill : EffectSkill
{
    public float attackPointDuration;

    /// <summary>What his attack is multiplied with.</summary>
    public float attackPointAdd = 1.5f;

    public override string SkillName => nameof(AttackPointSkill);

    protected override string NextEffect => nameof(EffectType.AttackPointModifyEffect);

    protected override float Duration => attackPointDuration;

    public override void ModifyValue(float newValue) => attackPointDuration = newValue;

    protected override void Strengthen(BaseEffect started) => started.ModifyValue(attackPointAdd);
}
