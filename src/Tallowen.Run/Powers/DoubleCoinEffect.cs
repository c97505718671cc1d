namespace Tallowen.Run.Powers;

/// <summary>Makes the tips on the road fat: they pay twice.</summary>
public sealed class DoubleCoinEffect : CombinableEffect
{
    /// <summary>Where a coin has grown.</summary>
    public Template? fx;
    public Vector3 fxOffset;

    public override string EffectName => nameof(EffectType.DoubleCoinEffect);

    public override ModifyDataType ExtraDurationType => ModifyDataType.DoubleCoinExtraDuration;

    public override bool HasValue => true;

    public override void ModifyValue(float newValue)
    {
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.DoubleCoinExtraDuration);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Collectable
            || other.Entity.Get<CoinItem>() is not { effectByDoubleEffect: true, paysDouble: false, splineMove: false } coin)
            return;
        coin.paysDouble = true;
        coin.Owner.Scale = new(1.5f);
        if (fx is not null) ParticlePool.Instance?.CreateFx(fx, coin.Owner.WorldPosition + fxOffset, Quaternion.Identity);
    }
}
