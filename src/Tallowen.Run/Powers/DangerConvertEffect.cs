namespace Tallowen.Run.Powers;

/// <summary>Extras take their bow and leave coins.</summary>
public sealed class DangerConvertEffect : CombinableEffect
{
    public required Template collectableTemplate;
    public Template? fx;
    public Vector3 offset;
    public string[] enemyTags = [Tags.Enemy, Tags.FlyingEnemy];

    public override string EffectName => nameof(EffectType.DangerConvertEffect);

    public override ModifyDataType ExtraDurationType => ModifyDataType.DangerConvertExtraDuration;

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        AddExtraDuration(ModifyDataType.DangerConvertExtraDuration);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Tag.CheckTag(other, enemyTags) || other.Entity.Get<IEnemy>() is not { IsDead: false } enemy) return;

        // A boss isn't sent away so easily, and who comes to be shot with the bow has to be hit.
        if (enemy is IBossBattleElement or IFpsEnemy) return;
        var place = other.Entity.WorldPosition;
        CollectableItemSpawner.Instance?.SpawnCoin(collectableTemplate, place + offset, randomAngle: true);
        if (fx is not null) ParticlePool.Instance?.CreateFx(fx, place, Quaternion.Identity);
        other.Entity.Send("Kill");

        // For the tasks he is gone like one who was beaten; a rival is no extra.
        if (!other.Entity.Active && enemy is not NavagationEnemy) TaskViewModel.Instance?.AddData(1, KPIType.KillEnemy);
        CameraEffectManager.GetInstance()?.StartEffect(CameraEffectManager.ShakeEffect);
    }
}
