namespace Tallowen.Run.Powers;

/// <summary>Turns the tips on the road into better ones.</summary>
public sealed class CoinUpgradeEffect : BaseEffect, IEffectCombinable
{
    /// <summary>What their worth is multiplied with.</summary>
    public int value = 2;

    /// <summary>How they shine then.</summary>
    public Color tint = Color.White;

    private int authoredValue;

    public override string EffectName => nameof(EffectType.CoinUpgradeEffect);

    public override bool HasValue => true;

    public override void ResetData()
    {
        base.ResetData();
        value = authoredValue;
    }

    public override void ModifyValue(float newValue) => value = (int)newValue;

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.CoinUpgradeExtraDuration);
    }

    public bool CombineEffect(BaseEffect other)
    {
        CurrentTimer += other.EffectDuration * 0.5f;
        return true;
    }

    protected override void OnCreate() => authoredValue = value;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Collectable && other.Entity.Get<CoinItem>() is { splineMove: false } coin) coin.Upgrade(value, tint);
    }
}
