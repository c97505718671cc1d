namespace Tallowen.Run.Powers;

/// <summary>Turns the smallest snacks into coins.</summary>
public sealed class ScoreConvertEffect : BaseEffect
{
    public const string Name = nameof(ScoreConvertEffect);

    public required Template collectableTemplate;
    public Template? fx;
    public Vector3 offset;
    public string[] targetTags = [Tags.Collectable];

    public override string EffectName => Name;

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.DangerConvertExtraDuration);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, targetTags) || other.Entity.Get<ScoreItem>() is not { gpeType: CollectableGPEType.ScoreSmall1, splineMove: false } snack)
            return;
        var place = other.Owner.WorldPosition;
        CollectableItemSpawner.Instance?.SpawnCoin(collectableTemplate, place + offset, randomAngle: true);
        if (fx is not null) ParticlePool.Instance?.CreateFx(fx, place, Quaternion.Identity);
        snack.Kill();
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }
}
