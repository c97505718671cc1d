namespace Tallowen.Run.Powers;

/// <summary>Snacks score twice.</summary>
public sealed class DoubleScoreEffect : BaseEffect
{
    public override string EffectName => nameof(EffectType.DoubleScoreEffect);

    public override ModifyDataType ExtraDurationType => ModifyDataType.DoubleScoreExtraDuration;

    public override bool HasValue => true;

    public override void ModifyValue(float newValue)
    {
    }

    /// <summary>Works without being seen.</summary>
    public void DisableFx() => ParticleSystemPlayHelper.PlayFx(effectFx, false);

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.DoubleScoreExtraDuration);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag == Tags.Collectable && other.Entity.Get<ScoreItem>() is { splineMove: false } snack)
            (snack.isDoubleScale, snack.Owner.Scale) = (true, new(1.3f));
    }
}
