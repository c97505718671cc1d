namespace Tallowen.Run.Powers;

/// <summary>Takes the next hit for the runner, and breaks.</summary>
public sealed class ShieldEffect : CombinableEffect
{
    /// <summary>Seconds that the pieces stay.</summary>
    public float delayBrokenTime = 0.6f;

    /// <summary>Seconds in which nothing hurts him after the hit.</summary>
    public float invicinbleTime = 1;

    /// <summary>Seen while it is whole.</summary>
    public SceneObject? glowFx;
    public ParticleEffect? brokenFx;

    private float ownTime;

    public override string EffectName => nameof(EffectType.ShieldEffect);

    public override ModifyDataType ExtraDurationType => ModifyDataType.ShieldExtraDuration;

    public override void ResetData()
    {
        base.ResetData();
        ownTime = 0;
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        if (EffectDuration != 0) GameAudioManager.GetInstance()?.PlayMultipleAudio(AudioName.Shield, this);
        AddExtraDuration(ModifyDataType.ShieldExtraDuration);
        Protect();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        ownTime += Clock.Delta;
    }

    /// <summary>A hit has come: it breaks.</summary>
    public void HandleDamage()
    {
        EffectDuration = delayBrokenTime;
        CurrentTimer = delayBrokenTime;
        if (glowFx is not null) glowFx.Active = false;
        ParticleSystemPlayHelper.PlayFx(brokenFx, true);
        TaskViewModel.Instance?.AddData(ownTime, KPIType.ShiledDuration);
        GameAudioManager.GetInstance()?.StopMultipleAudio(AudioName.Shield, this);
    }

    /// <summary>A broken one is whole again.</summary>
    public override bool CombineEffect(BaseEffect other)
    {
        base.CombineEffect(other);
        Protect();
        return true;
    }

    public override void OnRemoveEffect()
    {
        GameAudioManager.GetInstance()?.StopMultipleAudio(AudioName.Shield, this);
        if (PlayerController.Instance is { } runner && runner.shieldEffect == this) runner.shieldEffect = null;
        base.OnRemoveEffect();
    }

    internal override IEnumerable<SceneObject> Parts() => brokenFx is null ? [] : [brokenFx.Owner];

    protected override void OnCreate() => glowFx ??= effectFx?.Owner.Find("Glow");

    private void Protect()
    {
        if (PlayerController.Instance is { } runner) runner.shieldEffect = this;
        if (glowFx is not null) glowFx.Active = true;
    }
}
