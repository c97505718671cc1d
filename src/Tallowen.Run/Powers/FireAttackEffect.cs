namespace Tallowen.Run.Powers;

/// <summary>Flames run beside him and hit what comes near.</summary>
public sealed class FireAttackEffect : BaseEffect
{
    public const string Name = nameof(FireAttackEffect);

    public required AttackBox attackBox;

    public override string EffectName => Name;

    public override bool HasValue => true;

    public override void ModifyValue(float newValue)
    {
    }

    internal override IEnumerable<SceneObject> Parts() => [attackBox.Owner];
}
