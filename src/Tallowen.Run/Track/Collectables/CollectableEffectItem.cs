namespace Tallowen.Run.Track.Collectables;

/// <summary>Starts a timed effect: magnet, shield, greased shoes.</summary>
public sealed class CollectableEffectItem : CollectableItem
{
    public EffectType itemType;

    /// <summary>How the model bobs, in metres over one period.</summary>
    public Curve curve = new(new(0, 0), new(0.5f, 0.22f), new(1, 0));

    /// <summary>Seconds of one bob.</summary>
    public float duration = 1.4f;

    private float effectDuration;
    private float timer;

    /// <summary>Of the effect, if the place on the track says so; 0 leaves it.</summary>
    public override void SetEffectDuration(float seconds) => effectDuration = seconds;

    protected override void OnWait(in FrameTime time)
    {
        if (model is null || markedAsMagnetEffected) return;
        timer += time.Delta;
        model.Position = model.Position with { Y = curve.At(Maths.Clamp01(timer / duration)) };
        if (timer > duration) timer = 0;
    }

    protected override void CollectionAction()
    {
        if (PlayerController.Instance is { IsDead: true })
        {
            Kill();
            return;
        }

        var type = itemType == EffectType.Random ? EffectTemplates.Surprise() : itemType;
        if (ItemEffectManager.Instance?.AddEffect(Enum.GetName(type)!, EffectDisplayType.Collected, force: false) is { } effect && effectDuration > 0)
        {
            var seconds = effectDuration;
            BaseEffect.ApplyExtraData(ref seconds, effect.ExtraDurationType);
            effect.ModifyDuration(seconds);
        }

        Kill();
        if (GameData.Instance is { } run)
        {
            run.GoldNumber += MathF.Round(run.DataSource.GetFloatParameter(ModifyDataType.EffectCollectExtraCoin));
            if (FeverTimeViewModel.Instance is { } gauge)
                gauge.CurrentValue += MathF.Round(run.DataSource.GetFloatParameter(ModifyDataType.EffectCollectExtraFeverEnergy));
        }

        if (itemType == EffectType.MagnetEffect) TaskViewModel.Instance?.AddData(1, KPIType.UseMagnetEffect);
        else if (itemType == EffectType.ShieldEffect) TaskViewModel.Instance?.AddData(1, KPIType.UseShieldEffect);
    }
}
