namespace Tallowen.Run.Combat.Hits;

/// <summary>One hit. What deals hits keeps one as a pattern and hands out copies.</summary>
public sealed class DamageArgs
{
    public float damagePoint;
    public SceneObject? sender;
    public GenericAttackType attackType;
    public AdditionalEffect additionalEffect;

    /// <summary>Coins dropped by what it knocks away; null leaves that to the thing itself.</summary>
    public int? overridedNumber;

    public void CopyFrom(DamageArgs other)
    {
        (damagePoint, sender, attackType) = (other.damagePoint, other.sender, other.attackType);
        (additionalEffect, overridedNumber) = (other.additionalEffect, other.overridedNumber);
    }

    public DamageArgs Clone() => (DamageArgs)MemberwiseClone();
}
