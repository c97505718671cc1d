namespace Tallowen.Client.Items;

/// <summary>One ability of a pet as a row of a list.</summary>
public sealed class AbilityInfo(PetItemModel petItemModel, string abilityID) : BindableObject
{
    public float maxValue;
    public float currentValue;

    public PetItemModel NestPetItemModel { get; } = petItemModel;

    /// <summary>An ability goes by the name of the stat that it raises.</summary>
    public AbilitySkillModel NestAbilitySkillModel { get; } =
        new(Enum.TryParse<ModifyDataType>(abilityID, out var stat) ? GameDataSet.Instance.GetAbilitySkillInfoItemData(stat) : null);

    public string IconName => NestAbilitySkillModel.SkillIconName;

    public string AbilityName => NestAbilitySkillModel.SkillDescName;

    public string Desc => NestAbilitySkillModel.SkillDescInfo;

    public string CurrentValue => NestAbilitySkillModel.FormatValue;

    public bool IsNotScoreOrCoinScale => NestAbilitySkillModel.PassiveSkillType is not (ModifyDataType.ScoreScale or ModifyDataType.CoinScale);

    public float Progress { get; set => SetProperty(ref field, value); }

    /// <summary>Abilities have no levels of their own: they rise with the pet.</summary>
    public int LevelValue => 0;

    public bool IsGrowthMax => Maths.Approximately(currentValue, maxValue);

    public bool IsLevelMax => IsGrowthMax;

    public bool IsMaxStarLevel => IsGrowthMax;

    public int MaxValueUpgradeTimes { get; init; }

    public int CurValueUpgradeTimes { get; init; }

    public int NextValueUpgradeTimes { get; init; }

    /// <summary>The value follows the pet by itself.</summary>
    public void UpdateCurrentValue()
    {
    }

    public void LevelUp(int level)
    {
    }
}
