namespace Tallowen.Run.Powers;

/// <summary>Raises one figure of the run's sheet while it lasts: what snacks, tips or blows are worth, or the hearts.</summary>
public sealed class ScoreModifyEffect : CombinableEffect, IDataModifier
{
    public OprationType oprationType;
    public ModifyDataType modifyType;
    public float value;

    private string? effectName;
    private (OprationType Operation, float Value) authored;

    /// <summary>How the value is applied.</summary>
    public enum OprationType
    {
        Add,
        Multiple,
    }

    public override string EffectName => effectName ??= modifyType == ModifyDataType.Hp ? nameof(EffectType.HPModifyEffect) : $"{modifyType}ModifyEffect";

    public override ModifyDataType ExtraDurationType => modifyType switch
    {
        ModifyDataType.ScoreScale => ModifyDataType.ScoreScaleExtraDuration,
        ModifyDataType.CoinScale => ModifyDataType.CoinUpgradeExtraDuration,
        _ => ModifyDataType.None,
    };

    public override bool HasValue => true;

    public override void ResetData()
    {
        base.ResetData();
        (oprationType, value) = authored;
    }

    public override void ModifyValue(float newValue)
    {
        value = newValue;
        GameData.Instance?.Refresh();
    }

    public override void OnAddEffect()
    {
        base.OnAddEffect();
        GameData.Instance?.AddModifier(this);
        if (modifyType == ModifyDataType.ScoreScale) AddExtraDuration(ModifyDataType.ScoreScaleExtraDuration);
        else if (modifyType == ModifyDataType.CoinScale) AddExtraDuration(ModifyDataType.CoinScaletExtraDuration);
    }

    /// <summary>A second heart can't make room for more, but it fills what is there.</summary>
    public override bool CombineEffect(BaseEffect other)
    {
        if (modifyType == ModifyDataType.Hp) PlayerController.Instance?.attributeConfig.Reset();
        return base.CombineEffect(other);
    }

    public override void OnRemoveEffect()
    {
        base.OnRemoveEffect();
        GameData.Instance?.RemoveModifier(this);
    }

    public void Modify(GameDataSourceModel sourceModel)
    {
        var before = sourceModel.GetFloatParameter(modifyType);
        sourceModel.SetFloatParameter(oprationType == OprationType.Multiple ? before * value : before + value, modifyType);
    }

    protected override void OnCreate() => authored = (oprationType, value);

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Owner.Tag != Tags.Collectable || other.Entity.Get<CollectableItem>() is not { splineMove: false } item) return;
        if (modifyType == ModifyDataType.CoinScale && item is not CoinItem) return;
        if (modifyType == ModifyDataType.ScoreScale && item is not ScoreItem) return;
        item.isDoubleScale = true;
        item.Owner.Scale = new(1.3f);
    }
}
