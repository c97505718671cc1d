namespace Tallowen.Run.Powers;

/// <summary>Clears the road around him, also when he gets up from a death.</summary>
public sealed class FuryAttackEffect : BaseEffect
{
    public required AttackBox attackBox;

    public override string EffectName => nameof(EffectType.FuryAttackEffect);

    internal override IEnumerable<SceneObject> Parts() => [attackBox.Owner];
}
